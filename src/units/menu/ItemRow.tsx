/*
 * Draws one tile for something a unit offers beside its sections, and hands a tap to the caller
 * without keeping any state. A cover fills the tile behind the label; without one, `item_type`
 * picks both the drawing and the tint. The shape of the window then decides whether drawing and
 * label stand above each other or side by side.
 */
import { StyleSheet, View } from 'react-native';
import type { ResourceItemRecord } from '../../api/records';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape, useTightWords } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { useTightCards } from './SectionCard';

const tints: Record<string, string> = {
  redirect_rs: '#d4eafa',
  redirect: '#d9f3ee',
  document: '#facc9b',
  game: '#89c4f5',
  guide: '#a8e69a',
  missing: colors.white,
};

interface Props {
  item: ResourceItemRecord;
  label: string;
  onPress: () => void;
}
/** Something beside the sections: another unit, a page, a paper, a game. */
export function ItemRow({ item: { item_type, cover }, label, onPress }: Props) {
  const shape = useShape();
  // Called on a line of its own: behind the `||` below it would be skipped whenever
  // `useTightCards` gives true, and hooks must run in the same order on each render.
  const hasTightWords = useTightWords();
  const isTight = useTightCards() || hasTightWords;
  // A cover lies absolutely behind the label and takes no room in the layout, so only a tile with
  // a drawing has two things to set side by side.
  const isBeside = shape === 'phoneAcross' && !cover;
  return (
    <Tap
      label={label}
      onPress={onPress}
      give={0.96}
      style={[styles.row, isBeside && styles.low, { backgroundColor: tints[item_type] }]}
    >
      {cover ? (
        <Picture source={cover} style={styles.cover} />
      ) : (
        <Picture
          source={pictures.extras[item_type as keyof typeof pictures.extras]}
          fit="contain"
          style={isBeside ? styles.beside : styles.drawing}
        />
      )}
      <View style={[styles.label, isBeside && styles.words]}>
        <Txt bold center={!isBeside} kind={shape === 'phone' ? 'small' : 'body'} inBar={isTight}>
          {label}
        </Txt>
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.xs,
    padding: space.s,
    borderRadius: radius.l,
    ...shadow.soft,
  },
  // There is no room for one above the other.
  low: { flexDirection: 'row', justifyContent: 'flex-start', gap: space.s },
  beside: { width: '27%', height: '100%' },
  cover: { ...StyleSheet.absoluteFill, borderRadius: radius.l },
  drawing: { flex: 1, minHeight: 0, alignSelf: 'stretch' },
  label: {
    maxWidth: '100%',
    paddingHorizontal: space.xs,
    borderRadius: radius.m,
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  words: { flexShrink: 1, backgroundColor: 'transparent' },
});
