import type { ParentAccount } from '../../api/joining';
import type { AccountRecord } from '../../api/records';
import { faultOf, withoutBlanks } from '../emailPhone';
import type { formTexts } from '../form/texts';
import { isLongEnough } from '../passwordRules';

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
  emailPhone: withoutBlanks(emailPhone),
  password: password.trim(),
  first_name: first_name.trim(),
});
export const isFilled = (account: ParentAccount): boolean =>
  account.emailPhone.trim() !== '' && isLongEnough(account.password) && account.first_name.trim() !== '';

/** What is wrong with a field; nothing while it is empty. */
export type FieldFault = (field: ParentField, value: string) => keyof typeof formTexts | undefined;
export const fieldFault: FieldFault = (field, value) => {
  if (!value || field === 'first_name') return undefined;
  if (field === 'emailPhone') return faultOf(value);
  return isLongEnough(value) ? undefined : 'passwordTooShort';
};
