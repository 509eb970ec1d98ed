/*
 * Draws the tabs that switch between the parts of a lesson, one picture for each entry of `parts`
 * and in that order. The chosen part comes from the caller and a press only reports back through
 * `onChoose`. A part's name is also the key to its picture in `studies` and to its label, so a new
 * part needs an entry in both.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../ui/Picture';
import { type Shape, useLowPhone, useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';
import { studies } from '../pictures';
import { parts, type QuillPart } from './parts';
import type { QuillText } from './texts';

/**
 * The side of a square tab for each shape of the device; low phones take `childTouch` instead.
 */
const SIDES: Record<Shape, number> = { phone: 76, phoneAcross: 68, tablet: 124, tabletAcross: 124 };

interface Props {
  part: QuillPart;
  say: (key: QuillText) => string;
  onChoose: (part: QuillPart) => void;
}
/** A picture for each part of the lesson: below it, or beside it where the device is held across. */
export function PartsMenu({ part, say, onChoose }: Props) {
  const shape = useShape();
  // `useLowPhone` is asked first because the shape alone does not tell a low phone from others.
  const side = useLowPhone() ? childTouch : SIDES[shape];
  return (
    <View accessibilityRole="tablist" style={[styles.menu, shape.endsWith('Across') && styles.beside]}>
      {parts.map((one) => (
        <Tap
          key={one}
          label={say(one)}
          accessibilityRole="tab"
          aria-selected={one === part}
          give={0.88}
          onPress={() => onChoose(one)}
          style={[styles.part, { width: side, height: side }, one === part && styles.chosen]}
        >
          <Picture source={studies[one]} fit="contain" style={styles.picture} />
        </Tap>
      ))}
    </View>
  );
}

/**
 * The tabs may shrink below their side when the menu has no room: on an upright phone four of 76
 * already take 304 before gaps and padding, and `maxWidth` holds the menu to its parent. Held
 * across, `maxHeight` does the same for the column.
 */
const styles = StyleSheet.create({
  menu: {
    alignSelf: 'center',
    maxWidth: '100%',
    maxHeight: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space.s,
    padding: space.s,
    borderRadius: radius.l,
    backgroundColor: 'rgba(255,255,255,0.65)',
  },
  beside: { flexDirection: 'column' },
  part: { flexShrink: 1, padding: space.xs, borderRadius: radius.m, opacity: 0.75 },
  chosen: { opacity: 1, backgroundColor: colors.white, ...shadow.soft },
  picture: { flex: 1 },
});
