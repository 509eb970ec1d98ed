import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Badge } from './RoundButton';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { childTouch, colors, darkOf, paleOf, radius, shadow, space, touch } from './theme';

export interface Segment<Key> {
  key: Key;
  text: string;
  icon?: IconName;
  /** Of the icon and of what marks the chosen one. */
  color?: string;
  count?: number;
  countColor?: string;
}
interface Props<Key> {
  items: readonly Segment<Key>[];
  chosen: Key;
  onChoose: (key: Key) => void;
  /** One line where there is little height; icons stand above the words otherwise. */
  isLow?: boolean;
}
/** Two to four sides of one thing; the chosen one is tinted. */
export const Segments = <Key extends string | number>({ items, chosen, onChoose, isLow }: Props<Key>) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {items.map(({ key, text, icon, color = colors.green, count, countColor }) => {
      const isChosen = key === chosen;
      return (
        <Tap
          key={key}
          label={count === undefined ? text : `${text} ${count}`}
          accessibilityRole="tab"
          accessibilityState={{ selected: isChosen }}
          onPress={() => onChoose(key)}
          style={[
            styles.segment,
            isLow || !icon ? styles.low : styles.high,
            isChosen && { backgroundColor: paleOf(color) },
          ]}
        >
          <View style={styles.line}>
            {icon && <Icon name={icon} size={24} color={color} />}
            {!isLow && count !== undefined && <Badge count={count} color={countColor} />}
          </View>
          <Txt
            bold={isChosen}
            center
            kind="small"
            lines={icon && !isLow ? 1 : 2}
            color={isChosen ? darkOf(color) : colors.inkSoft}
            style={styles.text}
          >
            {text}
          </Txt>
          {isLow && count !== undefined && <Badge count={count} color={countColor} />}
        </Tap>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    padding: space.xs,
    borderRadius: radius.l,
    flexDirection: 'row',
    gap: space.xs,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  segment: {
    flex: 1,
    paddingHorizontal: space.xs,
    borderRadius: radius.l - space.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  low: { minHeight: touch, flexDirection: 'row', gap: space.s },
  high: { minHeight: childTouch, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  text: { flexShrink: 1 },
});
