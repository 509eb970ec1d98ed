import type { App } from '../app/App';
import { withGrownUp } from '../app/grownUp';
import { files } from '../platform/files';
import { shareFile } from '../platform/share';

/** Gives a file of the app, under a name that others understand, to whoever a grown-up likes. */
export const shareCopy = (app: App, path: string, name: string): void =>
  withGrownUp(app, 'OPENLINK', () => {
    const copy = files.at('temporary', name);
    void files
      .copy(path, copy)
      .then(() => shareFile(copy))
      .catch(() => undefined);
  });
