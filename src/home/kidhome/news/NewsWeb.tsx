import { useState } from 'react';
import type { App } from '../../../app/App';
import { PageArea, type PageProgress } from '../../../media/viewers/PageArea';
import { isWebAddress } from '../../../platform/fileTypes';

interface Props {
  app: App;
  uri: string;
  onLink: (url: string) => void;
}
/** The page of a notice; its links lead out of it. */
export function NewsWeb({ app, uri, onLink }: Props) {
  const [progress, setProgress] = useState<PageProgress>('busy');
  const staysHere = (url: string): boolean => {
    if (progress !== 'done' || !isWebAddress(url)) return true;
    onLink(url);
    return false;
  };
  return <PageArea app={app} uri={uri} onProgress={setProgress} onNavigate={staysHere} />;
}
