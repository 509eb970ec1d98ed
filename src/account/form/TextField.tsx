import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { useWriting } from '../../app/useWriting';
import { Field } from '../../ui/Field';
import { Icon, type IconName } from '../../ui/Icon';
import { RoundButton } from '../../ui/RoundButton';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { formTexts } from './texts';
import { useEditEnd } from './useEditEnd';

export interface TextFieldProps
  extends Omit<TextInputProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'style'> {
  app: App;
  value: string;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  /** The keyboard's "done", or a tap elsewhere. */
  onEnd?: () => void;
  icon?: IconName;
  /** Stands at the end in place of the cross that empties the field. */
  right?: ReactNode;
  ref?: Ref<TextInput>;
}
/** A line to write in. The app knows while somebody writes. */
export function TextField({ app, icon, right, value, onFocus, onEnd, ...input }: TextFieldProps) {
  const { isWriting, events } = useWriting(app, onFocus, useEditEnd(onEnd));
  return (
    <View style={[styles.field, isWriting && styles.active]}>
      {icon && <Icon name={icon} size={24} color={isWriting ? colors.green : colors.inkFaint} />}
      <View style={styles.entry}>
        {value === '' && (
          // A field's own placeholder can't take a second line.
          <Txt kind="small" color={colors.inkSoft} aria-hidden>
            {input.placeholder}
          </Txt>
        )}
        <Field
          accessibilityLabel={input.placeholder}
          placeholderTextColor="transparent"
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          {...input}
          value={value}
          style={styles.input}
          {...events}
        />
      </View>
      {right ??
        (value !== '' && (
          <RoundButton
            icon="close"
            label={say(app, formTexts, 'clear')}
            color={colors.inkFaint}
            onPress={() => input.onChangeText('')}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    width: '100%',
    minHeight: 54,
    paddingHorizontal: space.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.green },
  entry: { flex: 1, minHeight: 50, justifyContent: 'center' },
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
  },
});
