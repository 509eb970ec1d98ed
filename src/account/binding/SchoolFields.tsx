/*
 * Draws the three inputs of a school account and keeps none of their text itself. The caller owns
 * the account: each keystroke goes up as a new object through onChange, and a field that is left
 * is tidied and handed up once more. The only state held here is whether the password is hidden,
 * next to the refs by which the keyboard's submit key reaches a field that is still blank.
 */
import { createRef, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { withoutBlanks } from '../emailPhone';
import { PasswordField } from '../form/PasswordField';
import { TextField } from '../form/TextField';
import { bindTexts } from './texts';

export interface SchoolAccount {
  userCode: string;
  schoolCode: string;
  password: string;
}
type Field = keyof SchoolAccount;
const FIELDS: readonly Field[] = ['userCode', 'schoolCode', 'password'];

/** Once a field has been left. Whoever wrote the whole account into the first one has filled in the school's code too. */
function tidied(account: SchoolAccount, field: Field): SchoolAccount {
  // Only the blanks around a password go, since one inside may belong to it. A code loses them
  // wherever they stand.
  if (field === 'password') return { ...account, password: account.password.trim() };
  const code = withoutBlanks(account[field]);
  const [userCode, schoolCode] = code.split('@');
  // "bo@orchard " in the first field gives userCode "bo" and schoolCode "orchard". After "bo@" the
  // second part is empty, so the text stays whole where it was written.
  return field === 'userCode' && schoolCode
    ? { ...account, userCode, schoolCode }
    : { ...account, [field]: code };
}

interface SchoolFieldsProps {
  app: App;
  account: SchoolAccount;
  onChange: (account: SchoolAccount) => void;
  /** What was refused is no longer what stands there. */
  onWrite: () => void;
}
/** A school account as it stands in the school's letter: two codes with an "@" between them, and a password. */
export function SchoolFields({ app, account, onChange, onWrite }: SchoolFieldsProps) {
  const [hidden, setHidden] = useState(true);
  const inputs = useRef({
    userCode: createRef<TextInput>(),
    schoolCode: createRef<TextInput>(),
    password: createRef<TextInput>(),
  }).current;

  const common = (field: Field) => ({
    app,
    ref: inputs[field],
    placeholder: say(app, bindTexts, field),
    value: account[field],
    onChangeText: (text: string) => {
      onWrite();
      onChange({ ...account, [field]: text });
    },
    onEnd: () => onChange(tidied(account, field)),
    onSubmitEditing: () => {
      // Looks from the first field on, not from this one, so a gap further up is found too. With
      // no gap left the focus stays.
      const next = FIELDS.find((one) => one !== field && !account[one].trim());
      if (next && account[field].trim()) inputs[next].current?.focus();
    },
  });
  return (
    <>
      <View style={styles.codes}>
        <View style={styles.code}>
          <TextField {...common('userCode')} keyboardType="email-address" />
        </View>
        <Txt bold kind="large">
          @
        </Txt>
        <View style={styles.code}>
          <TextField {...common('schoolCode')} keyboardType="email-address" />
        </View>
      </View>
      <PasswordField {...common('password')} hidden={hidden} onToggle={() => setHidden(!hidden)} />
    </>
  );
}
const styles = StyleSheet.create({
  codes: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  code: { flex: 1 },
});
