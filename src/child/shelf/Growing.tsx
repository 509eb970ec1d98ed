/*
 * Moves a picture between the card it came from and its full size in the middle of the page, while
 * the page darkens behind it. The passage brings both the picture and the animated size: 0 is on
 * the card, 1 is fully grown.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { colors, radius } from '../../ui/theme';
import { useAllSides } from '../../ui/window';
import type { Passage } from './Passage';
import { grownPicture } from './sizes';

interface Props {
  passage: Passage;
  /** Of the page. */
  width: number;
  height: number;
}
/** A picture between its card and the whole page, which darkens behind it. Nothing below it can be touched meanwhile. */
export function Growing({ passage: { picture, size }, width, height }: Props) {
  const allSides = useAllSides();
  if (!picture) return null;
  const { card, source } = picture;
  const grown = grownPicture(width, height);
  const from = (start: number, end: number) =>
    size.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  // The picture keeps its own shape, so its height follows from the card's width. For a card at
  // 20, 100 with a width of 200 and a grown picture of 800 by 600, the middle is 120, 175 and the
  // scale starts at 0.25.
  const middle = { x: card.x + card.width / 2, y: card.y + (card.width * grown.height) / grown.width / 2 };
  // The page centres the picture, so shifts count from the middle of the page. They come before
  // the scale, which would otherwise shrink them.
  const transform = [
    { translateX: from(middle.x - width / 2, 0) },
    { translateY: from(middle.y - height / 2, 0) },
    { scale: from(card.width / grown.width, 1) },
  ];
  return (
    <View style={styles.page}>
      <Animated.View style={[styles.dark, allSides, { opacity: size }]} />
      <Animated.View style={[grown, { transform }]}>
        <Picture source={source} style={styles.picture} />
      </Animated.View>
    </View>
  );
}
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dark: { position: 'absolute', backgroundColor: colors.black },
  picture: { width: '100%', height: '100%', borderRadius: radius.l },
});
