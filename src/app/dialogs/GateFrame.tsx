/*
 * The shared parts of dialogs that ask for digits: a frame that can shake, a keypad and a row of
 * boxes for what has been typed. They hold no digits themselves. The keypad reports each press to
 * the caller, who keeps the text and passes it back to the boxes. The shaking comes from
 * `shakeOffset`, a value shared through its module, so whatever animates it needs no reference to
 * the frame.
 */
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DialogFrame } from '../../ui/DialogFrame';
import { Icon } from '../../ui/Icon';
import { Layer } from '../../ui/Layer';
import { shapeOf } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { shakeOffset } from './shake';

interface FrameProps {
  /**
   * May hold a line break. On windows lower than 500 the first one becomes a space, which saves a
   * line of height.
   */
  title: string;
  message: string;
  closeLabel: string;
  onClose: () => void;
  children: ReactNode;
}
/** The dialog with a keypad in which a parent proves to be one; it shakes its head at a wrong answer. */
export function GateFrame({ title, message, closeLabel, onClose, children }: FrameProps) {
  // Read through the hook, so turning the device lays the dialog out again. The content scrolls as
  // well, for windows where even the smaller text doesn't fit.
  const { height } = useWindowDimensions();
  return (
    <Layer veil="rgba(0,0,0,0.65)">
      <Animated.View style={{ transform: [{ translateX: shakeOffset }] }}>
        <DialogFrame
          title={height < 500 ? title.replace('\n', ' ') : title}
          closeLabel={closeLabel}
          onClose={onClose}
        >
          <ScrollView contentContainerStyle={styles.content} bounces={false}>
            <Txt center kind={height < 500 ? 'small' : 'body'} color={colors.inkSoft}>
              {message}
            </Txt>
            {children}
          </ScrollView>
        </DialogFrame>
      </Animated.View>
    </Layer>
  );
}

interface KeypadProps {
  clearLabel: string;
  onDigit: (digit: number) => void;
  onClear: () => void;
}
/**
 * In the order in which the keys are laid out, starting with 0.
 */
const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Five keys a row, and all ten in one where a phone lies across. */
export function Keypad({ clearLabel, onDigit, onClear }: KeypadProps) {
  const { width, height } = useWindowDimensions();
  const isLow = shapeOf(width, height) === 'phoneAcross';
  // The widths decide how many keys fit a row. Five of 18% take 90% and leave a tenth for four
  // gaps of 5, and a sixth would pass 100%. Ten of 8.6% take 86%, and the nine gaps need 45 from
  // the other 14%, so the row must be at least about 322 wide. Widening the keys or the gap can
  // push the last key onto a new line.
  const key = [styles.key, isLow ? styles.lowKey : styles.tallKey];
  return (
    <View style={styles.keys}>
      {DIGITS.map((digit) => (
        <Tap key={digit} label={String(digit)} give={0.85} onPress={() => onDigit(digit)} style={key}>
          <Txt bold kind={isLow ? 'large' : 'title'} color={colors.greenDark}>
            {digit}
          </Txt>
        </Tap>
      ))}
      <Tap label={clearLabel} onPress={onClear} style={styles.clear}>
        <Icon name="back" size={18} color={colors.inkSoft} />
        <Txt bold kind="small" color={colors.inkSoft}>
          {clearLabel}
        </Txt>
      </Tap>
    </View>
  );
}

interface BoxesProps {
  /**
   * How many boxes are drawn, however much is typed; digits beyond it don't show.
   */
  count: number;
  /**
   * Read by position: with '12' and a count of 4, the first two boxes are filled and the other two
   * stay empty.
   */
  typed: string;
  /** A passcode shows as dots. */
  secret?: boolean;
  dark?: boolean;
}
export const Boxes = ({ count, typed, secret, dark }: BoxesProps) => (
  <View style={styles.boxes}>
    {Array.from({ length: count }, (_, place) => (
      // The places of the digits are all that tells them apart.
      <View key={`place-${place.toString()}`} style={[styles.box, dark && styles.dark]}>
        <Txt bold kind="title">
          {typed[place] === undefined ? '' : secret ? '●' : typed[place]}
        </Txt>
      </View>
    ))}
  </View>
);

/**
 * The boxes share the row evenly up to 48 each, so a short code doesn't stretch across the dialog.
 */
const styles = StyleSheet.create({
  content: { gap: space.m, alignItems: 'center' },
  keys: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  key: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.greenPale,
  },
  tallKey: { width: '18%', minHeight: 54 },
  lowKey: { width: '8.6%', minHeight: 44 },
  clear: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 44,
    paddingHorizontal: space.l,
  },
  boxes: { alignSelf: 'stretch', flexDirection: 'row', gap: space.s, justifyContent: 'center' },
  box: {
    flex: 1,
    maxWidth: 48,
    height: 52,
    borderRadius: radius.m,
    borderWidth: 2,
    borderColor: colors.green,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dark: { backgroundColor: colors.greenPale, borderColor: colors.greenDark },
});
