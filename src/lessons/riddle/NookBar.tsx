import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape, useTightWords } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { useWindow } from '../../ui/window';

/** Small phones have room for long words beside the owl and the voice only in smaller letters. */
const NARROW = 375;

interface Props {
  title: string;
  /** Buttons at both ends. */
  before?: ReactNode;
  after: ReactNode;
}
/** The owl that knows much, and what it asks about; beside the riddle where that has no height to spare. */
export function NookBar({ title, before, after }: Props) {
  const isBeside = useShape() === 'phoneAcross';
  const isTight = useTightWords();
  const { width } = useWindow();
  return (
    <View style={[styles.bar, isBeside ? styles.column : styles.row]}>
      {before}
      <Picture source={pictures.wondernook} fit="contain" style={styles.owl} />
      <Txt
        accessibilityRole="header"
        bold
        kind={isBeside || isTight || width < NARROW ? 'body' : 'large'}
        inBar={isTight}
        center={isBeside}
        lines={isBeside ? 4 : isTight ? 3 : 2}
        style={!isBeside && styles.title}
      >
        {title}
      </Txt>
      {after}
    </View>
  );
}

const styles = StyleSheet.create({
  // What its buttons bring out lies over the riddle.
  bar: { zIndex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingTop: space.m,
  },
  column: { width: 132, alignItems: 'center', justifyContent: 'center', gap: space.m, paddingLeft: space.m },
  // On the smallest phones it gives way to the title.
  owl: { width: 64, minWidth: 0, height: 64, flexShrink: 1 },
  title: { flex: 1 },
});
