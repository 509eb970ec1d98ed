/*
 * Draws the lines of a settings page: Group sets a heading over a card, and Line is a row in it
 * with a coloured icon, a title and perhaps a value. Whether isOn is given decides what a Line is:
 * a switch, or else a button. Nothing is kept here, so a tap shows a change only when the caller
 * passes new props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../ui/Card';
import { Icon, type IconName } from '../../ui/Icon';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { ToggleSign } from '../../ui/Toggle';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

/** What belongs together, under one word. */
export const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Txt bold kind="small" color={colors.inkSoft} accessibilityRole="header" style={styles.title}>
      {title}
    </Txt>
    <Card style={styles.group}>{children}</Card>
  </View>
);

export interface LineProps {
  icon: IconName;
  /** Fill behind the icon, by which the line is found again. */
  color: string;
  title: string;
  /** How it stands now. */
  value?: string;
  /** Only for what is on or off. */
  isOn?: boolean;
  /** Something new waits behind it. */
  isNew?: boolean;
  /** Without it there is nothing to change. */
  onPress?: () => void;
}
export function Line({ icon, color, title, value, isOn, isNew, onPress }: LineProps) {
  // True for 'tablet' and 'tabletAcross' alike; 'phoneAcross' keeps the small sizes.
  const isLarge = useShape().startsWith('tablet');
  // Title and value are joined for the label, as in "Language: English"; without a value the colon
  // goes too. isOn is compared with undefined because false is a state as well and must still show
  // a switch. Without onPress the row is disabled and has no forward sign.
  return (
    <Tap
      label={[title, value].filter(Boolean).join(': ')}
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      accessibilityState={isOn === undefined ? undefined : { checked: isOn }}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.line, isLarge && styles.largeLine]}
    >
      <View style={[styles.tile, isLarge && styles.largeTile, { backgroundColor: color }]}>
        <Icon name={icon} size={isLarge ? 34 : 28} color={colors.white} />
      </View>
      <View style={styles.words}>
        <Txt bold lines={1} kind={isLarge ? 'large' : 'body'}>
          {title}
        </Txt>
        {value ? (
          <Txt kind="small" lines={2} bold={isNew} color={isNew ? colors.red : colors.inkSoft}>
            {value}
          </Txt>
        ) : null}
      </View>
      {isOn !== undefined && <ToggleSign isOn={isOn} />}
      {isOn === undefined && onPress && <Icon name="forward" size={20} color={colors.inkFaint} />}
    </Tap>
  );
}

/**
 * The card has no padding at its sides. Each line brings its own, so that the area to tap reaches
 * from edge to edge, and the heading uses the same space.l to stand flush with the icons.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: space.l, paddingBottom: space.xs },
  group: { paddingVertical: space.s, paddingHorizontal: 0 },
  line: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
  },
  tile: { width: 46, height: 46, borderRadius: radius.m, alignItems: 'center', justifyContent: 'center' },
  largeLine: { minHeight: 76 },
  largeTile: { width: 56, height: 56 },
  words: { flex: 1 },
});
