import type { Language } from '../../deployment/types';

/** The same text as a Hong Kong parent, a mainland parent and an English speaker says it. */
export type Text = Record<Language, string>;

export const words = (zh: string, cn: string, english: string): Text => ({ zh, cn, english });
