import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../Icon';
import { IconTile } from '../IconTile';
import { useFewLetters } from '../shape';
import { Tap, type TapProps } from '../Tap';
import { Txt } from '../Txt';
import { childTouch, colors, radius, shadow, space } from '../theme';

export interface ListRowProps
  extends Pick<TapProps, 'accessibilityRole' | 'accessibilityState' | 'disabled'> {
  title: string;
  /** Explains the title, or says what is set. */
  text?: string;
  icon?: IconName;
  color?: string;
  iconSize?: number;
  /** A picture of its own in place of the icon. */
  left?: ReactNode;
  /** Stands at its end, such as a switch or a number; an arrow by itself where it can be tapped. */
  right?: ReactNode;
  onPress?: () => void;
}
/** One of several things below each other; put them into a `ListCard`. */
export function ListRow({
  title,
  text,
  icon,
  color = colors.green,
  iconSize,
  left,
  right,
  onPress,
  ...own
}: ListRowProps) {
  const row = [styles.row, useFewLetters() && styles.close];
  const content = (
    <>
      {left ?? (icon && <IconTile icon={icon} color={color} size={iconSize} />)}
      <View style={styles.words}>
        <Txt bold>{title}</Txt>
        {text ? (
          <Txt kind="small" color={colors.inkSoft}>
            {text}
          </Txt>
        ) : null}
      </View>
      {right ?? (onPress && <Icon name="forward" size={20} color={colors.inkFaint} />)}
    </>
  );
  if (!onPress) return <View style={row}>{content}</View>;
  return (
    <Tap
      label={text ? `${title}: ${text}` : title}
      give={0.98}
      onPress={onPress}
      style={[row, own.disabled && styles.off]}
      {...own}
    >
      {content}
    </Tap>
  );
}

/** Rows that belong together, with room between this group and the next. */
export const ListCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    paddingVertical: space.xs,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  row: {
    minHeight: childTouch,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  close: { paddingHorizontal: space.s, gap: space.s },
  off: { opacity: 0.45 },
  words: { flex: 1, gap: 2 },
});
