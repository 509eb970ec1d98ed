import type { App } from '../../app/App';
import type { Progress } from '../../courses/ListState';
import { openOutside } from '../../grownUps/openOutside';
import { isWebAddress } from '../../platform/fileTypes';
import { PageArea } from '../PageArea';
import { type Agreement, agreementAddress } from './agreements';

interface Props {
  app: App;
  agreement: Agreement;
  onProgress?: (progress: Progress) => void;
}
/** What an agreement says, in the language of the app. Links to other places open beside the app. */
export function AgreementPage({ app, agreement, onProgress }: Props) {
  const uri = agreementAddress(app.state, agreement);
  const folder = uri.slice(0, uri.lastIndexOf('/') + 1);
  const staysHere = (url: string): boolean => {
    if (!isWebAddress(url) || url.startsWith(folder)) return true;
    void openOutside(app, url);
    return false;
  };
  return <PageArea app={app} uri={uri} onNavigate={staysHere} onProgress={onProgress} />;
}
