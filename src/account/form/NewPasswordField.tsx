/*
 * Puts the rule for a new password below the password field and judges the value only while nobody
 * writes. Focus and the end of an edit flip one flag; each render derives from it and the value
 * whether the rule is broken, which sets the colour, the weight and what is spoken.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { say } from '../../app/talk';
import { announce } from '../../platform/heard';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { isGoodPassword, type PasswordRule } from '../passwordRules';
import { PasswordField, type PasswordFieldProps } from './PasswordField';
import { formTexts } from './texts';

interface NewPasswordFieldProps extends PasswordFieldProps {
  rule?: PasswordRule;
}
/** Where a password is chosen, the rule stands below. It turns red where it isn't kept, once nobody writes any more. */
export function NewPasswordField({ onEnd, rule = 'longPassword', ...field }: NewPasswordFieldProps) {
  const { app, value } = field;
  const [isWriting, setWriting] = useState(false);
  // An empty field isn't wrong, so nothing turns red before something has been written.
  const isWrong = !isWriting && value !== '' && !isGoodPassword(value, rule);
  const words = say(app, formTexts, rule);
  useEffect(() => {
    if (isWrong) announce(words);
  }, [isWrong, words]);
  return (
    <View style={styles.place}>
      <PasswordField
        {...field}
        onFocus={() => setWriting(true)}
        onEnd={() => {
          setWriting(false);
          onEnd?.();
        }}
      />
      <Txt even bold={isWrong} kind="small" color={isWrong ? colors.red : colors.inkSoft} style={styles.rule}>
        {words}
      </Txt>
    </View>
  );
}
const styles = StyleSheet.create({
  place: { gap: space.xs },
  rule: { paddingHorizontal: space.l },
});
