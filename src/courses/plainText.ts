const REPLACED: [mark: RegExp, by: string][] = [
  [/<p><\/p>|<p>|<\/?ul>|<\/?strong>/g, ''],
  [/<\/p>|<br>|<BR>|<\/li>/g, '\n'],
  [/<li>/g, '-'],
  [/<[^>]*>?/g, ''],
];

/** Descriptions come with the simple marks of a web page. */
export const plainText = (marked: string): string =>
  REPLACED.reduce((text, [mark, by]) => text.replace(mark, by), marked);
