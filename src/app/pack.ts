import type { Language } from '../api/records';

/** One text in the three languages: traditional Chinese, simplified Chinese, English. */
export type Three = readonly [zh: string, cn: string, english: string];
/** The texts of a screen or a folder. A key that lacks a language does not compile. */
export type Pack<Key extends string = string> = Readonly<Record<Key, Three>>;
export const pack = <Key extends string>(texts: Record<Key, Three>): Pack<Key> => texts;

const PLACE: Record<Language, 0 | 1 | 2> = { zh: 0, cn: 1, english: 2 };
export type Replacements = Record<string, string | number>;

/** Keys that are put together: `step${number}` fits where there is a "step1". What fits no text does not compile. */
export type Composed<Key extends string, Asked extends string> = Asked extends string
  ? string extends Asked
    ? never
    : Extract<Key, Asked> extends never
      ? never
      : Asked
  : never;

/** `{ name: 'Mei' }` takes the place of "%name%". Keys put together at run time may be missing: they read "". */
export function textOf<Key extends string, Asked extends string>(
  texts: Pack<Key>,
  language: Language,
  key: NoInfer<Key> | (Asked & Composed<Key, Asked>),
  replacements: Replacements = {},
): string {
  const text = (texts as Partial<Pack>)[key]?.[PLACE[language]] ?? '';
  return Object.entries(replacements).reduce(
    (made, [name, value]) => made.replaceAll(`%${name}%`, () => String(value)),
    text,
  );
}
