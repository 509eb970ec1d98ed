/*
 * Draws the acts of an opera as picture tiles, and the curtain that darkens the lesson meanwhile.
 * The caller owns which act is current and whether the sheet is open; a tap is only reported, and
 * the sheet glides when isOpen comes back changed. How far it glides follows from its own measured
 * height.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { glide } from '../../ui/motion';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Touchable } from '../../ui/Touchable';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';
import { hosts } from '../pictures';
import type { OperaPage as OperaView } from './operaOf';

/** As much of the closed programme as stays in view. */
export const HANDLE = 44;
/**
 * Shared by the sheet and the curtain, so that both take equally long.
 */
const SLIDE = 450;

/**
 * The label is also the key of the tile, so two acts in one programme must not share it.
 */
export interface Act {
  /** None for the games, which open above the lesson. */
  view?: OperaView;
  picture?: string | number;
  label: string;
  onPress: () => void;
}
interface Props {
  acts: Act[];
  current: OperaView;
  isOpen: boolean;
  label: string;
  onToggle: () => void;
}
/** What there is to see: a sheet that is drawn up from below, or a column where the device is held across. */
export function Programme({ acts, current, isOpen, label, onToggle }: Props) {
  const isAcross = useShape().endsWith('Across');
  // Only the sheet reports its height; it is zero until the first layout.
  const [height, setHeight] = useState(0);
  // The function makes the value once for the life of the component. It begins at 1, so a
  // programme that starts closed is first seen open and then glides down.
  const [open] = useState(() => new Animated.Value(1));
  // The sheet that goes at a turn leaves its place half-way.
  useEffect(() => glide(open, isOpen ? 1 : 0, SLIDE).start(), [isOpen, isAcross, open]);
  // A sheet 300 high goes down by 256 when closed and leaves the 44 of its handle in view. Before
  // it is measured, 0 - 44 would lift it, so the distance is held at 0.
  const translateY = open.interpolate({ inputRange: [0, 1], outputRange: [Math.max(0, height - HANDLE), 0] });
  // The same tiles serve the sheet and the column. An act without a view never equals current, so
  // the games are never marked.
  const drawn = acts.map(({ view, picture, label: name, onPress }) => (
    <Tap
      key={name}
      label={name}
      aria-selected={view === current}
      onPress={onPress}
      style={[styles.act, isAcross ? styles.inColumn : styles.inRow, view === current && styles.current]}
    >
      <Picture fit="contain" source={picture} placeholder={hosts.singer.speaks} style={styles.picture} />
    </Tap>
  ));
  // This return must stay below the hooks, which have to run in the same order after the device is
  // turned. The column has no handle and takes no notice of isOpen.
  if (isAcross)
    return (
      <View style={styles.column}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {drawn}
        </ScrollView>
      </View>
    );
  // Layout doesn't count the transform, so the height stays the same while the sheet glides.
  return (
    <Animated.View
      onLayout={onSize((size) => setHeight(size.height))}
      style={[styles.sheet, { transform: [{ translateY }] }]}
    >
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={onToggle}
        style={styles.handle}
      >
        <Icon name={isOpen ? 'down' : 'up'} size={28} color={colors.inkSoft} />
      </Touchable>
      <View style={styles.acts}>{drawn}</View>
    </Animated.View>
  );
}

/** The lesson is dark while the programme is read; a tap raises the curtain. */
export function StageCurtain({ label, onPress }: { label: string; onPress: () => void }) {
  // Starts clear and darkens once mounted. There is no way back here: when the caller takes the
  // curtain away, it is gone at once.
  const [veil] = useState(() => new Animated.Value(0));
  useEffect(() => glide(veil, 1, SLIDE).start(), [veil]);
  // The touchable fills the whole curtain, so a tap beside the round sign counts too.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: veil }]}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={onPress}
        style={styles.curtain}
      >
        <View style={styles.go}>
          <Icon name="play" size={34} color={colors.greenDark} />
        </View>
      </Touchable>
    </Animated.View>
  );
}

/**
 * An act has its border from the start, only transparent, so that marking it changes the colour
 * and not the size. At 47% two acts fit in a row of the sheet. The handle must be as high as
 * HANDLE, since that is what the closed sheet leaves in view.
 */
const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
  handle: { height: HANDLE, alignItems: 'center', justifyContent: 'center' },
  acts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.s,
    padding: space.m,
    paddingTop: 0,
  },
  column: { width: 150, backgroundColor: colors.white },
  list: { flexGrow: 1, justifyContent: 'center', gap: space.s, padding: space.s },
  act: {
    aspectRatio: 16 / 9,
    padding: 3,
    borderRadius: radius.m,
    borderWidth: 5,
    borderColor: 'transparent',
  },
  inRow: { width: '47%', maxWidth: 320 },
  inColumn: { width: '100%' },
  current: { borderColor: '#23AE84' },
  picture: { flex: 1, borderRadius: radius.s },
  curtain: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  go: {
    width: childTouch,
    height: childTouch,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
