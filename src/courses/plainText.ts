import { UNSEEN } from '../media/viewers/unseen';
import { decoded } from '../platform/letterCodes';

/** What editors put around the words of a cell. */
const AIR = String.raw`(?:\s|</?(?:p|div|br)\b[^>]*>)*`;
const find = (marks: string): RegExp => new RegExp(marks.replace(/~/g, AIR), 'gi');
const REPLACED: [mark: RegExp, by: string][] = [
  [UNSEEN, ''],
  [find('~</t[dh]>~<t[dh]\\b[^>]*>~'), ' · '],
  [find('([^>\\s])\\s*(?=<table\\b)'), '$1\n'],
  [find('\\s*<(?:/?(?:table|thead|tbody|tfoot)|tr|t[dh])\\b[^>]*>~'), ''],
  [find('~(?:</t[dh]>)?~</tr>\\s*'), '\n'],
  // The corner of a table is often empty.
  [/^ ?· /gm, ''],
  [/<p><\/p>/g, ''],
  [/(?:<\/(?:p|div|li|h\d)>)+|<br\b[^>]*>/gi, '\n'],
  [/<li\b[^>]*>/gi, '-'],
  // A sign before a number is no mark.
  [/<[a-z/!][^>]*>/gi, ''],
];

/** Descriptions come with the marks and codes of a web page. */
export const plainText = (marked: string): string =>
  decoded(REPLACED.reduce((text, [mark, by]) => text.replace(mark, by), marked));
