const SHORTEST = 6;
/** Letters and digits only, with a small one, a capital and a digit among them. */
const MIXED = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[a-zA-Z\d]{6,30}$/;

/** What a new password must be. Whoever registers in mainland China is asked for more. */
export type PasswordRule = 'longPassword' | 'mixedPassword';
export function isGoodPassword(password: string, rule: PasswordRule = 'longPassword'): boolean {
  const chosen = password.trim();
  return rule === 'mixedPassword' ? MIXED.test(chosen) : chosen.length >= SHORTEST;
}

/** The service's word for a new password that is the old one; it is in force all the same. */
export const SAME_AS_BEFORE = 208;
