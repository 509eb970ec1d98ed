/*
 * Draws the chosen fields of a parent's account as controlled inputs. The account lives with the
 * caller: each keystroke sends a whole new account up through onChange, and the fields show it
 * once it comes back as a prop. Leaving a field tidies it, and submitting it moves the focus on.
 * Only whether the password is hidden is kept here.
 */
import { createRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { ParentAccount } from '../../api/joining';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { faultOf } from '../emailPhone';
import { NewPasswordField } from '../form/NewPasswordField';
import { TextField } from '../form/TextField';
import { formTexts } from '../form/texts';
import { isGoodPassword, type PasswordRule } from '../passwordRules';
import { type ParentField, tidy } from './parentAccount';
import { joinTexts } from './texts';
import { type Hint, WithHint } from './WithHint';

interface ParentFieldsProps {
  app: App;
  /** From the top down. */
  fields: readonly ParentField[];
  account: ParentAccount;
  onChange: (account: ParentAccount) => void;
  /** Told whenever something has been written, and "" where nothing is wrong with the address. */
  onFault: (text: string) => void;
  hints: Record<ParentField, Hint>;
  /**
   * Is given the tidied address, never an empty one, and answers with a key of formTexts, or with
   * nothing where the address is fine.
   */
  faultIn?: typeof faultOf;
  passwordRule?: PasswordRule;
}
/** The parent's account, field by field: what is right leads on to the next that is empty. */
export function ParentFields({
  app,
  fields,
  account,
  onChange,
  onFault,
  hints,
  faultIn = faultOf,
  passwordRule = 'longPassword',
}: ParentFieldsProps) {
  const [hidden, setHidden] = useState(true);
  // The first set of refs is kept through all renders, so goOn can focus an input that was drawn
  // earlier.
  const inputs = useRef({
    emailPhone: createRef<TextInput>(),
    password: createRef<TextInput>(),
    first_name: createRef<TextInput>(),
  }).current;

  const othersThan = (field: ParentField) => fields.filter((one) => one !== field);
  // An address that is still empty counts as no fault, so nobody is blamed before they have begun.
  const faultNow = () => {
    const { emailPhone } = tidy(account);
    return emailPhone ? faultIn(emailPhone) : undefined;
  };
  const tellFault = () => {
    const fault = faultNow();
    onFault(fault ? say(app, formTexts, fault) : '');
  };
  // Puts the tidied text into the field. The fault is judged on the old account prop, which gives
  // the same answer because faultNow tidies for itself.
  const check = (field: ParentField) => {
    onChange({ ...account, [field]: tidy(account)[field] });
    tellFault();
  };
  const isRight = {
    emailPhone: () => !faultNow(),
    password: () => isGoodPassword(account.password, passwordRule),
    first_name: () => true,
  };
  // The search starts at the top, not below the field: with the address and the name still empty,
  // a good password leads back up to the address. When nothing is empty, the focus isn't moved.
  const goOn = (field: ParentField) => {
    if (!account[field].trim() || !isRight[field]()) return;
    const next = othersThan(field).find((one) => !account[one].trim());
    if (next) inputs[next].current?.focus();
  };
  const common = (field: ParentField) => ({
    app,
    ref: inputs[field],
    placeholder: say(app, joinTexts, field),
    value: account[field],
    onChangeText: (text: string) => {
      onChange({ ...account, [field]: text });
      // Nobody is told what is wrong with the field that they are writing in.
      if (field === 'emailPhone') onFault('');
      else tellFault();
    },
    onEnd: () => check(field),
    onSubmitEditing: () => goOn(field),
  });
  // Functions, so that only the fields asked for are drawn.
  const drawings = {
    emailPhone: () => <TextField {...common('emailPhone')} icon="mail" keyboardType="email-address" />,
    password: () => (
      <NewPasswordField
        {...common('password')}
        rule={passwordRule}
        hidden={hidden}
        onToggle={() => setHidden(!hidden)}
      />
    ),
    first_name: () => <TextField {...common('first_name')} icon="account" autoCapitalize="words" />,
  };
  // Where the rule leaves no choice there is no advice.
  const isAdvised = (field: ParentField) => field !== 'password' || passwordRule === 'longPassword';
  return fields.map((field) => (
    <WithHint key={field} app={app} hint={isAdvised(field) ? hints[field] : undefined}>
      {drawings[field]()}
    </WithHint>
  ));
}
