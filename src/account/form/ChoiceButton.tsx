/*
 * Draws a button with a small label above the value now chosen. The label's row is measured after
 * layout, and the down arrow is shown only where label and both icons fit. Choosing happens
 * elsewhere: a tap just calls onPress.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../ui/Icon';
import { grown } from '../../ui/letters';
import { onSize } from '../../ui/onSize';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, size, space } from '../../ui/theme';

interface Props {
  icon: IconName;
  label: string;
  value: string;
  /** There is only this one. */
  fixed?: boolean;
  /**
   * Handed on even when fixed is set, which only greys the arrow and passes another give to Tap.
   */
  onPress: () => void;
}
/** A label in two languages is so long. */
const LABEL = 84;
/** The two icons beside it, with the gaps between them. */
const ICONS = 40;

/** Shows what is chosen, and leads to the rest. */
export function ChoiceButton({ icon, label, value, fixed, onPress }: Props) {
  // Only the label's share goes through grown, since the icons keep their size. With letters at
  // their usual size that is 84 + 40 = 124.
  const whole = grown(LABEL, size.tiny) + ICONS;
  // Starts at the full need, so the arrow is there until a layout reports less: a row of 110
  // against 124 drops it and leaves its room to the label.
  const [room, setRoom] = useState(whole);
  return (
    <Tap
      label={`${label}: ${value}`}
      give={fixed ? 1 : undefined}
      onPress={onPress}
      style={[styles.button, { flexBasis: grown(110, size.tiny) }]}
    >
      <View style={styles.row} onLayout={onSize(({ width }) => setRoom(width))}>
        <Icon name={icon} size={18} color={colors.blue} />
        <Txt kind="tiny" color={colors.inkSoft} style={styles.label}>
          {label}
        </Txt>
        {room >= whole && <Icon name="down" size={14} color={fixed ? colors.off : colors.blue} />}
      </View>
      <Txt bold kind="small" center>
        {value}
      </Txt>
    </Tap>
  );
}

/**
 * The button grows from its basis to fill the line it stands in, so its width, and with it the
 * arrow, depends on its neighbours.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: space.s,
    justifyContent: 'center',
    gap: 2,
    borderRadius: radius.l,
    backgroundColor: colors.bluePale,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  label: { flex: 1 },
});
