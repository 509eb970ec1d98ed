import { sha256Hex } from '../../platform/crypto';
import { files } from '../../platform/files';
import type { Pages } from './Sketch';

/** A drawing that isn't finished. It outlives the app, until it is handed over or wiped away. */
export interface Draft {
  /** The shape of white paper, which was that of the screen it was begun on. */
  ratio?: number;
  pages: Pages;
  /** What was there when it was begun. */
  follows?: string;
}
export interface DraftPlace {
  read(): Promise<Draft | undefined>;
  write(draft: Draft): Promise<void>;
  remove(): Promise<void>;
}

/** Each person has one for each thing to draw on. */
export function draftOf(...about: unknown[]): DraftPlace {
  const path = files.at('documents', `drawing-${sha256Hex(JSON.stringify(about)).slice(0, 16)}.json`);
  // One after the other, so that what was drawn last is what stays.
  let last: Promise<unknown> = Promise.resolve();
  const next = <T>(step: () => Promise<T>, otherwise: T): Promise<T> => {
    const done = last.then(step).catch(() => otherwise);
    last = done;
    return done;
  };
  return {
    read: () => next(async () => JSON.parse(await files.text(path)), undefined),
    write: (draft) => next(() => files.write(path, [JSON.stringify(draft)]), undefined),
    remove: () => next(() => files.remove(path), undefined),
  };
}
