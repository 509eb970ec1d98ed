import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { say } from '../../app/talk';
import { announce } from '../../platform/heard';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { isGoodPassword, passwordRule } from '../passwordRules';
import { PasswordField, type PasswordFieldProps } from './PasswordField';
import { formTexts } from './texts';

/** Where a password is chosen, the rule stands below. It turns red where it isn't kept, once nobody writes any more. */
export function NewPasswordField({ onEnd, ...field }: PasswordFieldProps) {
  const { app, value } = field;
  const [isWriting, setWriting] = useState(false);
  const isWrong = !isWriting && value !== '' && !isGoodPassword(app, value);
  const rule = say(app, formTexts, passwordRule(app));
  useEffect(() => {
    if (isWrong) announce(rule);
  }, [isWrong, rule]);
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
      <Txt bold={isWrong} kind="small" color={isWrong ? colors.red : colors.inkSoft} style={styles.rule}>
        {rule}
      </Txt>
    </View>
  );
}
const styles = StyleSheet.create({
  place: { gap: space.xs },
  rule: { paddingHorizontal: space.l },
});
