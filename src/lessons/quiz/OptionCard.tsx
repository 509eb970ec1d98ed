/*
 * Shows one option of a question as a card with its picture, a name if it has one, and the sign of
 * a verdict. The mark it is given decides on frame, movement, veil and sign, while its measures
 * come from optionSize, so all cards of a question match. It keeps no state: a tap goes to its
 * owner, which hands back a new mark.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, type GestureName } from '../../ui/Gesture';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Stars } from '../../ui/Stars';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow } from '../../ui/theme';
import type { OptionMark } from './marking';
import { isNameLarge, nameKind, type OptionSize, signSide } from './optionSize';
import type { Option } from './questions';

/** What tells options apart; each quiz has colours of its own. */
export type MarkColors = Record<'picked' | 'right' | 'wrong', string>;

/**
 * Free and idle have no entry, so those cards rest unless a nudge moves the free ones.
 */
const MOVES: Partial<Record<OptionMark, GestureName>> = { picked: 'pop', right: 'peek', wrong: 'shake' };

interface Props {
  option: Option;
  /** What a screen reader says. */
  label: string;
  mark: OptionMark;
  size: OptionSize;
  look: MarkColors;
  /** How often it has asked to be chosen. */
  nudges: number;
  /**
   * Called whatever the mark is, as an idle or judged card can still be tapped; QuestionPage drops
   * taps once the answer is given.
   */
  onPress: () => void;
}
/** A picture to choose. A wrong one shakes its head, and makes room for the right one. */
export function OptionCard({ option: { text, picture }, label, mark, size, look, nudges, onPress }: Props) {
  const { width, height, name } = size;
  // Free and idle have no colour in the look, which knows just the three other marks; their frame
  // is white like the card, so it doesn't show.
  const frame = mark === 'free' || mark === 'idle' ? colors.white : look[mark];
  // A card 100 wide gets a sign of 36; from about 122 on it stays at 44.
  const side = signSide(size);
  const isJudged = mark === 'right' || mark === 'wrong';
  // Stars and sign lie inside the moving part and go along with it. The name's strip is 6 lower
  // than the room planned for it because the frame's lower edge takes those 6: of 34, the words
  // get 28.
  return (
    <Gesture
      does={mark === 'free' && nudges ? 'pop' : MOVES[mark]}
      again={nudges}
      style={mark === 'right' && styles.above}
    >
      {mark === 'right' && <Stars reach={width * 0.75} />}
      <Tap
        label={label}
        accessibilityState={{ selected: mark === 'picked' }}
        give={0.93}
        onPress={onPress}
        style={[styles.card, { width, height, borderColor: frame }]}
      >
        <View style={styles.picture}>
          <Picture source={picture} />
        </View>
        {text ? (
          <View style={[styles.name, { height: name - 6 }]}>
            <Txt bold center kind={nameKind(size)} inBar={!isNameLarge(size)} lines={1}>
              {text}
            </Txt>
          </View>
        ) : null}
        {mark === 'idle' && <View style={styles.veil} />}
        {isJudged && (
          <View style={[styles.mark, { width: side, height: side, backgroundColor: look[mark] }]}>
            <Icon name={mark === 'right' ? 'check' : 'close'} size={side * 0.6} color={colors.white} />
          </View>
        )}
      </Tap>
    </Gesture>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  card: {
    borderRadius: radius.l,
    borderWidth: 6,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow.soft,
  },
  picture: { flex: 1, borderRadius: radius.m, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255,255,255,0.55)' },
  name: { justifyContent: 'center' },
  mark: {
    position: 'absolute',
    right: 0,
    top: 0,
    borderRadius: radius.round,
    borderWidth: 3,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
