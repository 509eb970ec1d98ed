import type { App } from '../app/App';
import { goOut } from '../app/door';
import { namedCopy } from '../media/namedCopy';
import { fileExtension } from '../platform/fileTypes';

/** Gives a file of the app, under a name that others understand, to whoever a grown-up likes. */
export const shareCopy = (app: App, path: string, name: string): void =>
  void goOut(app, ({ shareFile }) =>
    namedCopy(path, name, fileExtension(name) || undefined)
      .then(shareFile)
      .catch(() => undefined),
  );
