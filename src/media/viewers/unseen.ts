/** What stands in a web page without being a part of its text: notes, and how it looks and acts. */
export const UNSEEN = /<!--.*?(-->|$)|<(style|script|title)\b.*?(<\/\2\s*>|$)/gis;
