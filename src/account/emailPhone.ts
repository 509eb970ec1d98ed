export type EntryFault = 'invalidEmail' | 'invalidPhone' | 'invalidEntry';

export const isEmail = (entry: string): boolean => entry.includes('@');
/** How the user is told where a code went. */
export type EntryKind = 'email' | 'phone';
export const entryKind = (entry: string): EntryKind => (isEmail(entry) ? 'email' : 'phone');

/** As the cloud wants it: one of the two is empty. */
export const entryFields = (entry: string): { email: string; tel: string } =>
  isEmail(entry) ? { email: entry, tel: '' } : { email: '', tel: entry };

/** Chinese keyboards have blanks of their own, and numbers copied from contacts lie between signs that nobody sees. */
export const withoutBlanks = (entry: string): string => entry.replace(/[\s\p{Cf}]/gu, '');
/** What stands before a number in its own country in place of the country's. */
const AT_HOME: Record<string, string> = { 852: '', 853: '', 86: '', 886: '0', 60: '0' };
const ABROAD = new RegExp(`^\\+(${Object.keys(AT_HOME).join('|')})`);
/** An address or a number as it is sent: numbers are often typed in groups, and contacts write them as from abroad. */
export function tidyEntry(entry: string): string {
  const whole = withoutBlanks(entry);
  if (!/^\+?[\d\p{Pd}()]+$/u.test(whole)) return whole;
  return whole.replace(/[\p{Pd}()]/gu, '').replace(ABROAD, (_, country) => AT_HOME[country]);
}

/**
 * An e-mail address needs two letters before its "@" and a dot after it; a phone number is nothing but digits. Of other
 * words nobody knows which of the two they were to be.
 */
export function faultOf(entry: string): EntryFault | undefined {
  if (!isEmail(entry) && /\p{L}/u.test(entry)) return 'invalidEntry';
  if (!isEmail(entry)) return /^[0-9]+$/.test(entry) ? undefined : 'invalidPhone';
  return /^[^@]{2,}@[^@.]+(\.[^@.]+)+$/.test(entry) ? undefined : 'invalidEmail';
}
const SHORTEST_NUMBER = 8;
/** In mainland China no number is shorter. */
export const faultInMainland = (entry: string): EntryFault | undefined =>
  faultOf(entry) ?? (isEmail(entry) || entry.length >= SHORTEST_NUMBER ? undefined : 'invalidPhone');

/** An account's code, and often the school's after an "@": no address has letters without a dot after them. */
export const isOfSchool = (entry: string): boolean => /^(?=.*[a-z])[^@]+(@[^@.]+)?$/i.test(entry);
