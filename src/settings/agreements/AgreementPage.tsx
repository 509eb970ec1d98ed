/*
 * Derives the address of an agreement from the app state, puts its title above and loads it in a
 * PageArea. Each address that PageArea asks about goes through staysHere, while progress is passed
 * on to the caller untouched.
 */
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import type { Progress } from '../../courses/ListState';
import { openOutside } from '../../grownUps/openOutside';
import { PageArea } from '../../media/viewers/PageArea';
import { isWebAddress } from '../../platform/fileTypes';
import { HeardTitle } from '../../ui/HeardTitle';
import { type Agreement, agreementAddress, agreementTitles } from './agreements';

interface Props {
  app: App;
  agreement: Agreement;
  onProgress?: (progress: Progress) => void;
}
/** What an agreement says, in the language of the app. Links to other places open beside the app. */
export function AgreementPage({ app, agreement, onProgress }: Props) {
  const uri = agreementAddress(app.state, agreement);
  // Keeps the last slash: '/agreement/x.html' gives '/agreement/', so a neighbour such as
  // '/agreement-b/' does not count as the same folder.
  const folder = uri.slice(0, uri.lastIndexOf('/') + 1);
  const staysHere = (url: string): boolean => {
    if (!isWebAddress(url) || url.startsWith(folder)) return true;
    void openOutside(app, url);
    return false;
  };
  return (
    <>
      <HeardTitle text={say(app, agreementTitles, agreement)} />
      <PageArea app={app} uri={uri} onNavigate={staysHere} onProgress={onProgress} />
    </>
  );
}
