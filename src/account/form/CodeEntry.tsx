/*
 * Shows a code as six boxes while one transparent text field, laid over them, does the typing. The
 * value belongs to the caller: the field reports each change through onChange, and the boxes are
 * drawn from what comes back. The time of the last touch is shared between noteTap and begin,
 * which tells a tap on the boxes from a focus that returns by itself.
 */
import { type Ref, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import type { App } from '../../app/App';
import { useWriting } from '../../app/useWriting';
import { Field } from '../../ui/Field';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { withoutBlanks } from '../emailPhone';
import { useEditEnd } from './useEditEnd';

/**
 * Sets both the number of boxes and where the text is cut.
 */
export const CODE_LENGTH = 6;
const PLACES = Array.from({ length: CODE_LENGTH }, (_, place) => place);

interface CodeEntryProps {
  app: App;
  label: string;
  value: string;
  /**
   * Gets the text after withoutBlanks, cut to six characters, or '' when a tap begins anew.
   */
  onChange: (code: string) => void;
  onEnd?: () => void;
  ref?: Ref<TextInput>;
}
/** Within this time a tap gives the field the keyboard. */
const TAP = 1000;

/** Six boxes for the code that was sent. A tap on them begins anew; whoever comes back from the message goes on. */
export function CodeEntry({ app, label, value, onChange, onEnd, ref }: CodeEntryProps) {
  // A ref, as noting a touch needs no new drawing. The 0 makes a start without any touch count as
  // long ago.
  const tappedAt = useRef(0);
  // Handed to useWriting. A touch 200 ms ago empties the code; one 5 seconds ago, or none, leaves
  // it as it was.
  const begin = () => Date.now() - tappedAt.current < TAP && onChange('');
  const { isWriting, events } = useWriting(app, begin, useEditEnd(onEnd));
  // Runs in the capture phase, before the field can take the touch, so the time is already set
  // when begin asks for it. Returning false is essential: with true the row would keep the touch
  // and the field would not get it.
  const noteTap = () => {
    tappedAt.current = Date.now();
    return false;
  };
  // With "123" the first three boxes are filled, the fourth shows the bar, and the last two stay
  // empty; its orange border appears only while writing. With six characters no place equals the
  // length, so the bar is gone.
  return (
    <View onStartShouldSetResponderCapture={noteTap} style={styles.row}>
      {PLACES.map((place) => (
        <View
          key={place}
          // The field says what is in it.
          aria-hidden
          style={[
            styles.box,
            place < value.length && styles.filled,
            isWriting && place === value.length && styles.next,
          ]}
        >
          <Txt bold kind="title" center color={place === value.length ? colors.inkFaint : colors.ink}>
            {place === value.length ? '|' : value[place]}
          </Txt>
        </View>
      ))}
      <Field
        ref={ref}
        accessibilityLabel={label}
        value={value}
        onChangeText={(text) => onChange(withoutBlanks(text).slice(0, CODE_LENGTH))}
        {...events}
        keyboardType="number-pad"
        returnKeyType="done"
        autoComplete="one-time-code"
        autoCorrect={false}
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

/**
 * The input fills the whole row and is drawn after the boxes, so it lies on top and a tap on a box
 * reaches it. Its own text and caret are hidden, because the boxes show both.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center', gap: space.s },
  box: {
    flex: 1,
    maxWidth: 56,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    borderWidth: 2,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  filled: { borderColor: colors.green, backgroundColor: colors.greenPale },
  next: { borderColor: colors.orange },
  // An iPhone passes taps through what is fully transparent as a whole.
  input: {
    ...StyleSheet.absoluteFill,
    fontSize: 16,
    color: 'transparent',
  },
});
