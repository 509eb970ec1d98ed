const REPLACED: [mark: RegExp, by: string][] = [
  [/<p><\/p>|<p>|<\/?ul>|<\/?strong>/g, ''],
  [/<\/p>|<br>|<BR>|<\/li>/g, '\n'],
  [/<li>/g, '-'],
  // A sign before a number is no mark.
  [/<[a-z/!][^>]*>/gi, ''],
];

/** Descriptions come with the simple marks of a web page. */
export const plainText = (marked: string): string =>
  REPLACED.reduce((text, [mark, by]) => text.replace(mark, by), marked);
