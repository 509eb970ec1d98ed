/*
 * Draws four round buttons with one to four stars and tells the caller which was touched. The
 * caller keeps the choice, and touching the chosen one sends 0, which means none. A round bounces
 * when it becomes chosen, and also when it first appears chosen.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { bounce } from '../../ui/motion';
import { Tap } from '../../ui/Tap';
import { colors, radius, space } from '../../ui/theme';
import type { Marks } from './marks';

/**
 * Serves twice: as the choices, and cut to `count` as the places of the stars inside a round.
 */
const CHOICES = [1, 2, 3, 4] as const;
const GOLD = '#ffb800';

interface Props {
  label: string;
  star: Marks['star'];
  size: number;
  /** The chosen one again takes it back. */
  onChoose: (star: Marks['star']) => void;
}
/** One to four stars, as the child will get them. */
export const Rating = ({ label, star, size, onChoose }: Props) => (
  <View style={styles.row}>
    {CHOICES.map((count) => (
      <Award
        key={count}
        label={`${label} ${count}`}
        count={count}
        size={size}
        isChosen={count === star}
        onPress={() => onChoose(count === star ? 0 : count)}
      />
    ))}
  </View>
);

interface AwardProps {
  label: string;
  count: number;
  size: number;
  isChosen: boolean;
  onPress: () => void;
}
function Award({ label, count, size, isChosen, onPress }: AwardProps) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isChosen) bounce(scale).start();
  }, [isChosen, scale]);
  // In a round of 100 a single star measures 62 and sits in the middle. Several measure 36 each,
  // with their middles 20 from the centre.
  const star = size * (count > 1 ? 0.36 : 0.62);
  const far = count > 1 ? size * 0.2 : 0;
  return (
    <Tap
      label={label}
      accessibilityState={{ selected: isChosen }}
      onPress={onPress}
      style={[styles.award, { width: size, height: size }, isChosen && styles.chosen]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scale }] }]}>
        {CHOICES.slice(0, count).map((place) => {
          // Places are spread evenly around the circle, the last one at the top. Two stand one
          // above the other, three form a triangle with its tip up, and four are turned by 45
          // degrees into a square.
          const angle = (2 * Math.PI * place) / count - Math.PI / 2 + (count === 4 ? Math.PI / 4 : 0);
          // Positions count from inside the border, so its width comes off: (100 - 36) / 2 - 3 =
          // 29.
          const middle = (size - star) / 2 - BORDER;
          const at = { left: middle + far * Math.cos(angle), top: middle + far * Math.sin(angle) };
          return (
            <View key={place} style={[styles.star, at]}>
              <Icon name="star" size={star} color={GOLD} />
            </View>
          );
        })}
      </Animated.View>
    </Tap>
  );
}

/**
 * Award reads this when it renders, by which time the module has run to its end.
 */
const BORDER = 3;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.m },
  award: {
    borderRadius: radius.round,
    borderWidth: BORDER,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.plum, backgroundColor: colors.plumPale },
  star: { position: 'absolute' },
});
