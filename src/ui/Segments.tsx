import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from './Icon';
import { grown } from './letters';
import { Badge } from './RoundButton';
import { useShortPhone } from './shape';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { childTouch, colors, radius, shadow, size, space, touch } from './theme';

export interface Segment<Key> {
  key: Key;
  text: string;
  icon?: IconName;
  /** Of the icon, and of the line below the chosen one. */
  color?: string;
  count?: number;
  countColor?: string;
}
interface Props<Key> {
  items: readonly Segment<Key>[];
  chosen: Key;
  onChoose: (key: Key) => void;
  /** One line where there is little height; else icons stand above the words. */
  isLow?: boolean;
}
/** Two to four sides of one thing, of which one shows. */
export function Segments<Key extends string | number>({ items, chosen, onChoose, isLow }: Props<Key>) {
  // One line of words is worth more there than icons.
  const isShort = useShortPhone();
  return (
    <View accessibilityRole="tablist" style={[styles.bar, isLow && styles.thin]}>
      {items.map(({ key, text, icon: sign, color = colors.green, count, countColor }) => {
        const icon = isShort ? undefined : sign;
        const isChosen = key === chosen;
        const isInLine = isLow || !icon;
        const badge = count !== undefined && <Badge count={count} color={countColor} />;
        return (
          <Tap
            key={key}
            label={count === undefined ? text : `${text} ${count}`}
            accessibilityRole="tab"
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChoose(key)}
            style={[
              styles.segment,
              isInLine ? styles.low : styles.high,
              { flexBasis: grown(LEAST, size.small) + (isInLine && icon ? BESIDE_ICON : 0) },
              isChosen && styles.chosen,
            ]}
          >
            {icon && (
              <View style={styles.line}>
                <Icon name={icon} size={24} color={color} />
                {!isInLine && badge}
              </View>
            )}
            <Txt
              bold
              center
              kind="small"
              lines={2}
              // Larger ones would break the words, or take a second line from what they lead to.
              inBar={isShort}
              color={isChosen ? colors.ink : colors.inkSoft}
              style={styles.text}
            >
              {text}
            </Txt>
            {isInLine && badge}
            {isChosen && <View style={[styles.mark, { backgroundColor: color }]} />}
          </Tap>
        );
      })}
    </View>
  );
}

/** Where large letters leave no room beside each other, some go below. */
const LEAST = 76;
/** What an icon takes in the line of the words. */
const BESIDE_ICON = 60;
const styles = StyleSheet.create({
  bar: {
    padding: space.xs,
    borderRadius: radius.l,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.xs,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  thin: { padding: 2 },
  segment: {
    flexGrow: 1,
    paddingHorizontal: space.xs,
    borderRadius: radius.l - space.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Two lines stay clear of the mark below them.
  low: { minHeight: touch, paddingVertical: 7, flexDirection: 'row', gap: space.s },
  high: { minHeight: childTouch, paddingTop: space.xs, paddingBottom: 9, gap: 2 },
  chosen: { backgroundColor: colors.ground },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  text: { flexShrink: 1 },
  mark: { position: 'absolute', bottom: 3, width: 28, height: 4, borderRadius: 2 },
});
