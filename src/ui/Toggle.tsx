/*
 * Shows a switch whose state belongs to the caller: a tap only reports the opposite of `isOn`, and
 * the knob moves once the new value comes back as a prop. The sign is separate from the tap, so it
 * can also stand in something else that is tapped.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { glide } from './motion';
import { Tap } from './Tap';
import { colors, radius, shadow, touch } from './theme';

interface SignProps {
  isOn: boolean;
  color?: string;
}
const WIDTH = 72;
const KNOB = touch - 10;

/** Shows whether something is on; what it stands in takes the tap. */
export function ToggleSign({ isOn, color = colors.green }: SignProps) {
  // Starts where the switch already stands, so one that is on doesn't slide there when it first
  // appears.
  const [place] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => glide(place, isOn ? 1 : 0, 180).start(), [place, isOn]);
  // The track's padding of 5 on both sides is taken off, so the knob stops as far from the right
  // edge as from the left.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH - KNOB - 10] });
  return (
    <View style={[styles.track, { backgroundColor: isOn ? color : '#b3b3bd' }]}>
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
    </View>
  );
}

interface Props extends SignProps {
  label: string;
  onChange: (isOn: boolean) => void;
}
/** On or off, at a touch. */
export const Toggle = ({ label, onChange, ...sign }: Props) => (
  <Tap
    label={label}
    accessibilityRole="switch"
    accessibilityState={{ checked: sign.isOn }}
    onPress={() => onChange(!sign.isOn)}
  >
    <ToggleSign {...sign} />
  </Tap>
);

const styles = StyleSheet.create({
  track: { width: WIDTH, height: touch, padding: 5, borderRadius: radius.round },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: radius.round,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
});
