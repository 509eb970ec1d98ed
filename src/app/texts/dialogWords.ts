import type { App } from '../App';
import { type Replacements, textOf } from '../pack';
import { dialogTexts } from './dialogs';

type DialogWord = keyof typeof dialogTexts;

/** The words of the app's own dialogs, in its language. */
export const wordsOf =
  ({ state }: App) =>
  (key: DialogWord, names?: Replacements): string =>
    textOf(dialogTexts, state.language, key, names);
