import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { grown } from '../../ui/letters';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { Friend, type Mood } from './Friend';

const SIZES = { phone: 120, phoneAcross: 68, tablet: 150, tabletAcross: 130 } as const;
const LOW = 780;
/** Phones below this width have no room for large words beside the animals. */
const NARROW = 375;
const KINDS = { phone: 'large', phoneAcross: 'large', tablet: 'huge', tabletAcross: 'title' } as const;

/** So wide is a window that has room for the animal beside its words, which need more of it in large letters. */
const FOR_BOTH = { phone: 200, phoneAcross: 420, tablet: 0, tabletAcross: 0 } as const;

interface Props {
  text: string;
  /** Colour of the speaker in it. */
  color: string;
  turn: number;
  mood: Mood;
  /** Somebody else who says it. */
  speaker?: ReactNode;
  /** It has little room beside a picture. */
  isTight?: boolean;
  /** There is nothing else on the page. */
  isAlone?: boolean;
  /** Says it again. */
  onPress: () => void;
}
/** What one of the animals says; a tap lets it say that aloud. */
export function Bubble(props: Props) {
  const { text, color, turn, mood, speaker, isAlone, onPress } = props;
  const shape = useShape();
  const { width, height } = useWindow();
  const isNarrow = width < NARROW;
  const size = (isNarrow ? 64 : shape === 'phone' && height < LOW ? 96 : SIZES[shape]) * (isAlone ? 2 : 1);
  // Who leads through a lesson says more than the animals, and small phones have little room for it.
  const isTight = props.isTight || (Boolean(speaker) && (shape === 'phoneAcross' || isNarrow));
  const isHeardOnly = !isAlone && width < grown(FOR_BOTH[shape]);
  return (
    <View style={[styles.row, isAlone && styles.alone, isAlone && shape !== 'phoneAcross' && styles.below]}>
      {speaker || (!isHeardOnly && <Friend turn={turn} mood={mood} size={size} />)}
      <Tap label={text} give={0.96} onPress={onPress} style={[styles.bubble, isTight && styles.tight]}>
        {!isAlone && !isHeardOnly && <View style={styles.tail} />}
        <Txt bold kind={isAlone ? 'title' : isTight || isNarrow ? 'body' : KINDS[shape]} style={styles.text}>
          {text}
        </Txt>
        <View style={[styles.speaker, isTight && styles.small, { backgroundColor: color }]}>
          <Icon name="soundOn" size={isTight ? 18 : 24} color={colors.white} />
        </View>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 900,
    gap: space.m,
  },
  alone: { flex: 1 },
  below: { flexDirection: 'column', justifyContent: 'center' },
  bubble: {
    flexShrink: 1,
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  tight: { gap: space.s, paddingHorizontal: space.m },
  tail: {
    position: 'absolute',
    left: -7,
    width: 16,
    height: 16,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1 },
  speaker: {
    width: 44,
    height: 44,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  small: { width: 32, height: 32 },
});
