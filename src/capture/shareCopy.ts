import type { App } from '../app/App';
import { withGrownUp } from '../app/grownUp';
import { namedCopy } from '../media/namedCopy';
import { fileExtension } from '../platform/fileTypes';
import { shareFile } from '../platform/share';

/** Gives a file of the app, under a name that others understand, to whoever a grown-up likes. */
export const shareCopy = (app: App, path: string, name: string): void =>
  withGrownUp(app, 'OPENLINK', () => {
    void namedCopy(path, name, fileExtension(name) || undefined)
      .then(shareFile)
      .catch(() => undefined);
  });
