/*
 * Shows what can be chosen for the pen, as dots for the width of the line or as crayons for a
 * colour, depending on the pen's setting mode. Nothing is remembered here: a tap hands a changed
 * pen to `onChange`, and the choice shows when that pen comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { childTouch, colors } from '../../ui/theme';
import { Path, Svg } from '../../ui/vector';
import { chooseColor, colorsFor, type Pen, WIDTHS } from './pen';
import type { DrawingText } from './texts';

interface Props {
  pen: Pen;
  say: (key: DrawingText) => string;
  onChange: (pen: Pen) => void;
}
/** The crayons in their colours, or points as wide as the line will be. */
export const Choices = (props: Props) =>
  props.pen.settingMode === 'strokeWidth' ? <Widths {...props} /> : <Crayons {...props} />;

/**
 * The dot exaggerates the width to make it easy to tell apart: a width of 3 would give 4 + 4 * 3 =
 * 16 points.
 */
const Widths = ({ pen, onChange }: Props) =>
  WIDTHS.map((strokeWidth) => (
    <Tap
      key={strokeWidth}
      label={`${strokeWidth}`}
      aria-selected={strokeWidth === pen.strokeWidth}
      onPress={() => onChange({ ...pen, strokeWidth })}
      style={[styles.cell, strokeWidth === pen.strokeWidth && styles.chosenWidth]}
    >
      <View style={[styles.dot, { width: 4 + 4 * strokeWidth, height: 4 + 4 * strokeWidth }]} />
    </Tap>
  ));

const Crayons = ({ pen, say, onChange }: Props) => {
  // Only the mode for filling looks at the fill; in any other, the crayon of the line's colour is
  // the raised one.
  const chosen = pen.settingMode === 'fillColor' ? pen.fillColor : pen.strokeColor;
  return colorsFor(pen).map((color) => (
    <Tap
      key={color}
      label={say(`crayon.${color}`)}
      aria-selected={color === chosen}
      onPress={() => onChange(chooseColor(pen, color))}
      style={[styles.cell, color === chosen && styles.raised]}
    >
      {color === 'transparent' ? (
        <Icon name="noColor" size={36} color={colors.inkSoft} />
      ) : (
        <Crayon color={color} isLarge={color === chosen} />
      )}
    </Tap>
  ));
};

/**
 * Both sizes share one viewBox, so the whole crayon scales: 36 by 47 has nearly the proportions of
 * 46 by 60.
 */
const Crayon = ({ color, isLarge }: { color: string; isLarge: boolean }) => (
  <Svg width={isLarge ? 46 : 36} height={isLarge ? 60 : 47} viewBox="0 0 46 60">
    <Path
      d="M9 60V26L18 5Q23 1 28 5L37 26V60Z"
      fill={color}
      stroke={color === 'white' ? colors.inkFaint : 'rgba(0,0,0,0.25)'}
      strokeWidth={1.5}
    />
    <Path d="M9 34H37V38H9ZM9 50H37V54H9Z" fill="rgba(0,0,0,0.2)" />
    <Path d="M14 28L20 9V60H14Z" fill="rgba(255,255,255,0.3)" />
  </Svg>
);

/**
 * A cell clips what is larger than itself; `raised` lifts that for the chosen crayon, so its tip
 * is not cut off.
 */
const styles = StyleSheet.create({
  cell: {
    width: childTouch,
    height: childTouch,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  raised: { overflow: 'visible' },
  chosenWidth: { borderRadius: childTouch / 2, backgroundColor: colors.line },
  dot: { borderRadius: 30, margin: 'auto', backgroundColor: colors.ink },
});
