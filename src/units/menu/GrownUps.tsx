/*
 * Draws a menu that slides down from the top over a backdrop, with one row for each entry it is
 * given. Whether it is open is up to the owner: the backdrop and the escape action only call
 * onClose. Closing takes a moment, during which the menu is still drawn but lets touches through.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Backdrop } from '../../ui/Backdrop';
import { Cover } from '../../ui/Cover';
import { Icon, type IconName } from '../../ui/Icon';
import { useReveal } from '../../ui/Reveal';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { useBothSides, useWindow } from '../../ui/window';

/**
 * The icon is also the key of the row, so two entries of one menu need different icons.
 */
export interface Entry {
  icon: IconName;
  label: string;
  /**
   * Choosing an entry calls this and nothing else; a menu that should close then has to be closed
   * by the owner.
   */
  onPress: () => void;
}
interface Props {
  /** What a screen reader calls it. */
  name: string;
  isOpen: boolean;
  entries: Entry[];
  onClose: () => void;
}
/**
 * The right inset is added to both the width and the padding: with an inset of 44 the panel may be
 * 564 wide, and the rows keep their room.
 */
const WIDEST = 520;
/** What parents and teachers find behind the button above the menu. */
export function GrownUps({ name, isOpen, entries, onClose }: Props) {
  const reveal = useReveal(isOpen);
  const sides = useBothSides();
  const { right } = useWindow().insets;
  // Asks the reveal and not isOpen, or the panel would vanish before it could slide away.
  if (!reveal.isShown) return null;
  return (
    <Cover
      name={name}
      isOn={isOpen}
      isMenu
      onEscape={onClose}
      style={[styles.layer, sides, !isOpen && styles.going]}
    >
      <Backdrop onPress={onClose} opacity={reveal.progress} />
      <Animated.View
        style={[
          styles.panel,
          { maxWidth: WIDEST + right, paddingRight: space.m + right },
          { transform: [{ translateY: reveal.from(-320, 0) }] },
        ]}
      >
        {entries.map(({ icon, label, onPress }) => (
          <Tap key={icon} label={label} onPress={onPress} style={styles.entry}>
            <View style={styles.disc}>
              <Icon name={icon} size={22} color={colors.greenDark} />
            </View>
            <Txt bold style={styles.label}>
              {label}
            </Txt>
          </Tap>
        ))}
      </Animated.View>
    </Cover>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  going: { pointerEvents: 'none' },
  panel: {
    width: '100%',
    alignSelf: 'flex-end',
    minHeight: space.xl,
    padding: space.m,
    backgroundColor: colors.white,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    ...shadow.lifted,
  },
  entry: {
    minHeight: 56,
    paddingVertical: space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  disc: {
    width: 44,
    height: 44,
    borderRadius: radius.round,
    backgroundColor: colors.greenPale,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flex: 1 },
});
