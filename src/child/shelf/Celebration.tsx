/*
 * Scatters fourteen icons over the card it is laid on and lets each burst at its own time. They
 * let touches through, and the caller fades them all with one value.
 */
import { Animated, StyleSheet } from 'react-native';
import { Dance } from '../../ui/Dance';
import { Icon, type IconName } from '../../ui/Icon';

const COLOURS = ['#ffd352', '#ff8fb3', '#7ed96a', '#6cc4f7', '#ffa53d'];
const SHAPES: IconName[] = ['star', 'heart', 'star'];
/**
 * Remainders spread the pieces without chance, so each render looks alike. Place 3 gives a star of
 * 20 + 21 % 18 = 23, at 23% from the left and 77% from the top.
 */
const pieces = Array.from({ length: 14 }, (_, place) => ({
  icon: SHAPES[place % SHAPES.length],
  color: COLOURS[place % COLOURS.length],
  size: 20 + ((place * 7) % 18),
  left: `${(place * 37 + 4) % 92}%` as const,
  top: `${(place * 23 + 8) % 78}%` as const,
  ahead: (place * 0.38) % 1,
}));

/** Stars and hearts that burst all over a card. */
export const Celebration = ({ opacity }: { opacity: Animated.Value }) => (
  <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, { opacity }]}>
    {pieces.map(({ icon, color, size, left, top, ahead }) => (
      <Dance
        key={`${left} ${top}`}
        name="burst"
        seconds={1.6}
        ahead={ahead}
        style={[styles.piece, { left, top }]}
      >
        <Icon name={icon} size={size} color={color} />
      </Dance>
    ))}
  </Animated.View>
);

const styles = StyleSheet.create({ piece: { position: 'absolute' } });
