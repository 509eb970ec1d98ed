import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say, tell } from '../../app/talk';
import { RoundButton } from '../../ui/RoundButton';
import { colors, space } from '../../ui/theme';
import { joinTexts } from './texts';

export type Hint = 'regEmailTelHint' | 'bindEmailTelHint' | 'passwordHint' | 'firstNameHint';

/** A field with the reason why it is asked for. */
export const WithHint = ({ app, hint, children }: { app: App; hint?: Hint; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.field}>{children}</View>
    {hint && (
      <RoundButton
        icon="info"
        label={say(app, joinTexts, 'hint')}
        color={colors.greenDark}
        onPress={() => tell(app, say(app, joinTexts, hint))}
        style={styles.hint}
      />
    )}
  </View>
);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.xs },
  field: { flex: 1 },
  // Beside the field's middle, also where something stands below it.
  hint: { marginTop: 5 },
});
