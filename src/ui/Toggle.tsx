import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { glide } from './motion';
import { Tap } from './Tap';
import { colors, radius, shadow, touch } from './theme';

interface Props {
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  color?: string;
}
const WIDTH = 72;
const KNOB = touch - 10;

/** On or off, at a touch. */
export function Toggle({ label, isOn, onChange, color = colors.green }: Props) {
  const [place] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => glide(place, isOn ? 1 : 0, 180).start(), [place, isOn]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH - KNOB - 10] });
  return (
    <Tap
      label={label}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn }}
      onPress={() => onChange(!isOn)}
      style={[styles.track, { backgroundColor: isOn ? color : '#b3b3bd' }]}
    >
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
    </Tap>
  );
}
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
