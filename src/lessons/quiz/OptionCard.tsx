import { StyleSheet, View } from 'react-native';
import { Gesture, type Move } from '../../ui/Gesture';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import type { Mark } from './marking';
import type { Option } from './questions';

/** What tells options apart; each quiz has colours of its own. */
export type MarkColors = Record<'picked' | 'right' | 'wrong', string>;

const MOVES: Partial<Record<Mark, Move>> = { picked: 'pop', right: 'pop', wrong: 'shake' };
export const OPTION_RATIO = 4 / 3;

interface Props {
  option: Option;
  mark: Mark;
  width: number;
  look: MarkColors;
  onPress: () => void;
}
/** A picture to choose. */
export function OptionCard({ option: { text, picture }, mark, width, look, onPress }: Props) {
  const isMarked = mark === 'right' || mark === 'wrong';
  const frame = mark === 'free' || mark === 'idle' ? colors.white : look[mark];
  return (
    <Gesture does={MOVES[mark]}>
      <Tap
        label={text}
        accessibilityState={{ selected: mark === 'picked' }}
        give={0.93}
        onPress={onPress}
        style={[styles.card, { width, height: width / OPTION_RATIO, borderColor: frame }]}
      >
        <Picture source={picture} style={styles.picture} />
        {text ? (
          <View style={styles.name}>
            <Txt bold kind={width > 220 ? 'large' : 'small'} lines={1}>
              {text}
            </Txt>
          </View>
        ) : null}
        {mark === 'idle' && <View style={styles.veil} />}
        {isMarked && (
          <View style={[styles.mark, { backgroundColor: look[mark] }]}>
            <Icon name={mark === 'right' ? 'check' : 'close'} size={26} color={colors.white} />
          </View>
        )}
      </Tap>
    </Gesture>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: radius.l,
    borderWidth: 6,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow.soft,
  },
  picture: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255,255,255,0.55)' },
  name: {
    position: 'absolute',
    top: 0,
    left: 0,
    maxWidth: '100%',
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderBottomRightRadius: radius.m,
    backgroundColor: colors.white,
  },
  mark: {
    position: 'absolute',
    right: space.s,
    bottom: space.s,
    width: 44,
    height: 44,
    borderRadius: radius.round,
    borderWidth: 3,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
