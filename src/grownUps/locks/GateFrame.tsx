import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { heardAs } from '../../platform/page';
import { DialogFrame } from '../../ui/DialogFrame';
import { Icon, type IconName } from '../../ui/Icon';
import { Layer } from '../../ui/Layer';
import { shapeOf, useShortPhone } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { useShake } from './shake';

/** Windows that are less high have no room to spare beside a pad of four rows. */
const LOW = 620;

interface FrameProps {
  title: string;
  message: string;
  /** The message says what went wrong. */
  isWarning?: boolean;
  /** How many there have been. */
  mistakes?: number;
  /** Without it a right answer is the only way out. */
  onClose?: () => void;
  /** Stands beside all else where a phone lies across. */
  pad?: ReactNode;
  /** Hands the answer in. */
  submit?: ReactNode;
  /** Comes last: where room is short it can be missed best. */
  note?: string;
  children: ReactNode;
}
/** The dialog with a keypad in which a parent proves to be one; it shakes its head at a wrong answer. */
export function GateFrame(props: FrameProps) {
  const { title, message, isWarning, mistakes = 0, onClose, pad, submit, note, children } = props;
  const { width, height } = useWindow();
  const hasPad = pad !== undefined;
  const isAcross = shapeOf(width, height) === 'phoneAcross';
  const isAbreast = hasPad && isAcross;
  const isWide = useShortPhone() || isAbreast;
  const isLow = isAcross || (hasPad && height < LOW);
  const content = [styles.content, isLow && styles.close];
  const smallPrint = note && (
    <Txt kind="small" center color={colors.inkSoft}>
      {note}
    </Txt>
  );
  return (
    <Layer onBack={onClose}>
      <Animated.View style={{ transform: [{ translateX: useShake(mistakes) }] }}>
        <DialogFrame
          title={height < 500 ? title.replace('\n', ' ') : title}
          onClose={onClose}
          foot={!isAbreast && submit}
          isLow={isLow}
          style={isWide && { width: Math.min(width * 0.9, 560) }}
        >
          <ScrollView contentContainerStyle={isAbreast ? styles.abreast : content} bounces={false}>
            <View style={[content, isAbreast && styles.beside]}>
              <Txt
                center
                kind={height < 500 ? 'small' : 'body'}
                color={isWarning ? colors.redDark : colors.inkSoft}
              >
                {message}
              </Txt>
              {children}
              {isAbreast && submit}
              {isAbreast && smallPrint}
            </View>
            {hasPad && <View style={isAbreast ? styles.pad : styles.wide}>{pad}</View>}
            {!isAbreast && smallPrint}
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
  /** A key beside the one that clears. */
  more?: ReactNode;
}
const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Five keys a row, and all ten in one where a phone lies across. */
export function Keypad({ clearLabel, onDigit, onClear, more }: KeypadProps) {
  const { width, height } = useWindow();
  const isLow = shapeOf(width, height) === 'phoneAcross';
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
      {more}
      <WordKey icon="back" label={clearLabel} onPress={onClear} />
    </View>
  );
}
const WordKey = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Tap label={label} onPress={onPress} style={styles.word}>
    <Icon name={icon} size={18} color={colors.inkSoft} />
    <Txt bold kind="small" color={colors.inkSoft}>
      {label}
    </Txt>
  </Tap>
);

/** What an answer was worth, as its boxes show it. */
export type AnswerTone = 'right' | 'wrong';
const TONES = {
  right: { backgroundColor: colors.bluePale, borderColor: colors.blue },
  wrong: { backgroundColor: colors.redPale, borderColor: colors.red },
};

export const sumText = (factors: readonly number[]): string => `${factors.join(' x ')} =`;
/** "7 x 8 = ?" */
export const Sum = ({ factors, typed, tone }: { factors: number[]; typed: string; tone?: AnswerTone }) => (
  <View accessible style={styles.sum}>
    <Txt bold kind="huge">
      {sumText(factors)}
    </Txt>
    <View style={[styles.answer, tone && TONES[tone]]}>
      <Txt bold kind="huge" color={typed ? colors.ink : colors.off}>
        {typed || '?'}
      </Txt>
    </View>
  </View>
);

interface BoxesProps {
  count: number;
  typed: string;
  /** A passcode shows as dots. */
  secret?: boolean;
  dark?: boolean;
  tone?: AnswerTone;
}
export const Boxes = ({ count, typed, secret, dark, tone }: BoxesProps) => (
  <View accessible {...heardAs(`${typed.length}/${count}`)} style={styles.boxes}>
    {Array.from({ length: count }, (_, place) => (
      // The places of the digits are all that tells them apart.
      <View key={`place-${place.toString()}`} style={[styles.box, dark && styles.dark, tone && TONES[tone]]}>
        {typed[place] !== undefined && (
          <Txt bold kind="title">
            {secret ? '●' : typed[place]}
          </Txt>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', gap: space.m, alignItems: 'center' },
  abreast: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  close: { gap: space.s },
  beside: { flex: 1 },
  pad: { width: 216 },
  wide: { width: '100%', maxWidth: 300 },
  keys: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  key: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.greenPale,
  },
  tallKey: { width: '18.5%', minHeight: 54 },
  lowKey: { width: '9%', minHeight: 44 },
  word: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 44,
    paddingHorizontal: space.l,
  },
  sum: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  answer: {
    minWidth: 76,
    height: 60,
    paddingHorizontal: space.s,
    borderRadius: radius.m,
    borderWidth: 3,
    borderColor: colors.green,
    alignItems: 'center',
    justifyContent: 'center',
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
