/*
 * Draws a keypad that keeps no text of its own: the owner passes in `typed` and receives the whole
 * new text through `onType`. Digits, clearing and erasing all go that way, while `onOther` asks
 * the owner for another question. Whether `onOther` is given decides both the key at the lower
 * left and what a digit does once the answer is full.
 */
import { StyleSheet, View } from 'react-native';
import type { wordsOf } from '../../app/texts/dialogWords';
import { Icon, type IconName } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, touch } from '../../ui/theme';
import { useWindow } from '../../ui/window';

interface KeyProps {
  /**
   * Serves as the spoken name and, on digit keys, as the text shown. A key with neither an icon
   * nor a digit shows "C".
   */
  label: string;
  icon?: IconName;
  isDigit?: boolean;
  disabled?: boolean;
  onPress: () => void;
}
function Key({ label, icon, isDigit, disabled, onPress }: KeyProps) {
  const { height } = useWindow();
  // `disabled` is asked first, so a key out of use looks faint whatever its kind.
  const ink = disabled ? colors.inkFaint : isDigit ? colors.blueDark : colors.greenDark;
  const ground = disabled ? colors.ground : isDigit ? colors.bluePale : colors.greenPale;
  // Windows under 700 high get the smaller keys, so that four rows leave room for the rest.
  const minHeight = height < 700 ? touch : 56;
  return (
    <Tap
      label={label}
      give={0.85}
      disabled={disabled}
      onPress={onPress}
      style={[styles.key, { minHeight, backgroundColor: ground }]}
    >
      {icon ? (
        <Icon name={icon} size={24} color={ink} />
      ) : (
        <Txt bold kind="title" color={ink}>
          {isDigit ? label : 'C'}
        </Txt>
      )}
    </Tap>
  );
}

interface Props {
  say: ReturnType<typeof wordsOf>;
  typed: string;
  /** How many there is room for. */
  digits: number;
  /**
   * Gets the complete text, not the key that was pressed: 6 after '5' passes '56'.
   */
  onType: (text: string) => void;
  /** Asks something else; where nothing else can be asked all digits are cleared at once. */
  onOther?: () => void;
}
/**
 * Laid out as on a calculator, with 7 to 9 on top. The 0 is missing because it stands in the last
 * row between the two other keys.
 */
const ROWS = [
  [7, 8, 9],
  [4, 5, 6],
  [1, 2, 3],
];

/** The twelve keys of an answer that is handed in with a button. */
export function AnswerPad({ say, typed, digits, onType, onOther }: Props) {
  // A full answer takes no further digit if another question can be asked. Otherwise the digit
  // starts a new answer: with room for four, 5 after '1234' gives '5'.
  const add = (digit: number) => {
    if (typed.length < digits) onType(`${typed}${digit}`);
    else if (!onOther) onType(`${digit}`);
  };
  // The digit is the React key as well, which is unique within a row.
  const keyOf = (digit: number) => <Key key={digit} isDigit label={`${digit}`} onPress={() => add(digit)} />;
  return (
    <View style={styles.pad}>
      {ROWS.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map(keyOf)}
        </View>
      ))}
      <View style={styles.row}>
        {onOther ? (
          <Key icon="retry" label={say('newQuestion')} onPress={onOther} />
        ) : (
          <Key label={say('clear')} disabled={!typed} onPress={() => onType('')} />
        )}
        {keyOf(0)}
        <Key icon="erase" label={say('erase')} disabled={!typed} onPress={() => onType(typed.slice(0, -1))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { gap: 6 },
  row: { flexDirection: 'row', gap: 6 },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.round },
});
