import type { ParentAccount } from '../../api/joining';
import type { AccountRecord } from '../../api/records';
import { tidyEntry } from '../emailPhone';
import { isGoodPassword, type PasswordRule } from '../passwordRules';

/** What the sign-in hands over to whoever has to register first. */
export interface FromSignIn {
  /** Of a parent who registered before but never entered the code. */
  parentData?: AccountRecord;
  /** What was typed. */
  userAccPassport?: string;
  userAccPassword?: string;
}
/** A parent who registered before but never entered the code finds all that was written then. */
export const accountKnownBy = ({
  parentData,
  userAccPassport,
  userAccPassword,
}: FromSignIn): ParentAccount => ({
  emailPhone: (parentData && userAccPassport) ?? '',
  password: (parentData && userAccPassword) ?? '',
  first_name: parentData?.first_name ?? '',
});
export type ParentField = keyof ParentAccount;

/** As it is sent. A blank inside a password belongs to it. */
export const tidy = ({ emailPhone, password, first_name }: ParentAccount): ParentAccount => ({
  emailPhone: tidyEntry(emailPhone),
  password: password.trim(),
  first_name: first_name.trim(),
});
export const isFilled = ({ emailPhone, password, first_name }: ParentAccount, rule?: PasswordRule): boolean =>
  emailPhone.trim() !== '' && isGoodPassword(password, rule) && first_name.trim() !== '';
