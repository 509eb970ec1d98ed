import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { useWriting } from '../../app/useWriting';
import { Field } from '../../ui/Field';
import { Icon, type IconName } from '../../ui/Icon';
import { growthOf } from '../../ui/letters';
import { onSize } from '../../ui/onSize';
import { RoundButton } from '../../ui/RoundButton';
import { useTightWords } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, size, space, touch } from '../../ui/theme';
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
/** A mobile number has so many digits, and each is so wide beside its height. */
const DIGITS = 11;
const DIGIT = 0.6;
/** The cross comes once something has been written. */
const CROSS = touch + space.s;

/** A line to write in. The app knows while somebody writes. */
export function TextField({ app, icon, right, value, onFocus, onEnd, ...input }: TextFieldProps) {
  const { isWriting, events } = useWriting(app, onFocus, useEditEnd(onEnd));
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const room = value === '' && !right ? width - CROSS : width;
  // Nobody can check a number of which the end can't be seen.
  const most = Math.min(growthOf(size.body), Math.max(1, room / (DIGITS * DIGIT * size.body)));
  const isTight = useTightWords();
  return (
    <View style={[styles.field, isWriting && styles.active]}>
      {icon && !isTight && <Icon name={icon} size={24} color={isWriting ? colors.green : colors.inkFaint} />}
      <View style={styles.entry} onLayout={onSize((area) => setWidth(area.width))}>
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
          most={most}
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
    // A placeholder of several lines keeps clear of it.
    borderRadius: 27,
    borderWidth: 2,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.green },
  entry: { flex: 1, minHeight: 50, paddingVertical: 6, justifyContent: 'center' },
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
  },
});
