/*
 * Turns touches, arrow keys and a screen reader's steps into values between two ends, and draws
 * the line and knob from the value handed in. It keeps no value for drawing: the knob moves once
 * the parent passes back what onChange told it. Touches go through handlers made once, which read
 * current props from a ref, while keys and screen reader steps go through jump. Both ways report
 * in the order onStart, onChange, onEnd.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { stepping } from '../platform/heard';
import { keepTouches } from '../platform/touches';
import { isDown, OwnFingers } from './fingers';
import { colors, radius, shadow } from './theme';

export interface SliderProps {
  value: number;
  min?: number;
  max?: number;
  /**
   * 0 lets a finger choose values without steps.
   */
  step?: number;
  /** What a screen reader says: what it is for, and where it stands. */
  label: string;
  valueText: string;
  /** How far a press of an arrow key leads; by itself one step, or a twentieth. */
  keyStep?: number;
  color?: string;
  /** What has been loaded so far, drawn more faintly. */
  loaded?: number;
  disabled?: boolean;
  onChange: (value: number) => void;
  onStart?: () => void;
  onEnd?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}
const KNOB = 28;

/** A thick line with a round knob; the whole height around it can be touched. */
export function Slider({
  value,
  min = 0,
  max = 1,
  step = 0,
  label,
  valueText,
  keyStep = step || (max - min) / 20,
  color = colors.green,
  loaded,
  disabled,
  style,
  ...events
}: SliderProps) {
  // Stays 0 until the first layout; the sums below allow for that.
  const [width, setWidth] = useState(0);
  const area = useRef<View>(null);
  useEffect(() => keepTouches(area.current), []);
  const [own] = useState(() => new OwnFingers(() => area.current));
  /** The one that holds the knob, whatever else touches the display. */
  const holder = useRef<string>(undefined);
  // The touch handlers are from the first render and would see its props for good, so each render
  // refreshes this.
  const latest = useRef({ value, min, max, step, width, ...events });
  latest.current = { value, min, max, step, width, ...events };

  const valueAt = (x: number): number => {
    const { min, max, step, width } = latest.current;
    // The middle of the knob travels from 14 to width - 14. With a width of 228, x = 114 gives
    // (114 - 14) / 200 = 0.5. The divisor is at least 1, also before the first layout.
    const part = Math.min(Math.max((x - KNOB / 2) / Math.max(width - KNOB, 1), 0), 1);
    const exact = min + part * (max - min);
    // With a step of 0.25, 0.6 becomes 2.4 steps, then 2, then 0.5. Steps are counted from 0, not
    // from min.
    return step > 0 ? Math.round(exact / step) * step : exact;
  };
  const follow = (event: GestureResponderEvent) => {
    const finger = own.in(event).find(({ id }) => id === holder.current);
    if (!finger) return;
    const next = valueAt(finger.x);
    // Kept so that letGo can report the last value even if the parent hasn't drawn again since.
    latest.current.value = next;
    latest.current.onChange(next);
  };
  const letGo = () => {
    // With no holder there is no drag to finish, so onEnd runs once for a hold even if both an end
    // and a termination arrive.
    if (holder.current === undefined) return;
    holder.current = undefined;
    latest.current.onEnd?.(latest.current.value);
  };
  const [handlers] = useState(() => {
    const pan = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        holder.current = event.nativeEvent.identifier;
        latest.current.onStart?.();
        follow(event);
      },
      onPanResponderMove: follow,
      // Another finger that lifts doesn't end the drag while the holding one is still down.
      onPanResponderEnd: (event) => isDown(holder.current, event) || letGo(),
      onPanResponderTerminate: letGo,
    });
    return own.lasting(pan.panHandlers);
  });

  // One complete change without a finger: 0.98 plus a key step of 0.05 is held at a max of 1. The
  // result isn't rounded to step.
  const jump = (to: number) => {
    const next = Math.min(Math.max(to, min), max);
    events.onStart?.();
    events.onChange(next);
    events.onEnd?.(next);
  };
  const targets: Record<string, number> = {
    ArrowRight: value + keyStep,
    ArrowUp: value + keyStep,
    ArrowLeft: value - keyStep,
    ArrowDown: value - keyStep,
    Home: min,
    End: max,
  };
  const keys = {
    tabIndex: disabled ? -1 : 0,
    onKeyDown(event: KeyboardEvent) {
      const target = targets[event.key];
      if (target === undefined || disabled) return;
      // Comes after the check, so that Tab and other keys keep their effect while arrows, Home and
      // End don't scroll the page.
      event.preventDefault();
      jump(target);
    },
  } as object;

  // An empty range gives 0 instead of a division by zero. From 0 to 200, 50 gives 0.25; at a width
  // of 228 the knob's left edge is then at 50 and its middle at 64, which valueAt turns back into
  // 50.
  const part = (at: number): number => (max > min ? Math.min(Math.max((at - min) / (max - min), 0), 1) : 0);
  return (
    <View
      ref={area}
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-disabled={disabled}
      aria-valuetext={valueText}
      {...stepping((way) => jump(value + way * keyStep), { min, max, value })}
      {...keys}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.area, disabled && styles.disabled, style]}
      {...(disabled ? {} : handlers)}
    >
      <View pointerEvents="none" style={styles.line}>
        {loaded !== undefined && (
          <View style={[styles.done, { width: `${part(loaded) * 100}%`, backgroundColor: '#b9b9c3' }]} />
        )}
        <View style={[styles.done, { width: `${part(value) * 100}%`, backgroundColor: color }]} />
      </View>
      <View
        pointerEvents="none"
        style={[styles.knob, { borderColor: color, left: part(value) * Math.max(width - KNOB, 0) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The page around it stays where it is.
  area: { height: 44, justifyContent: 'center', flexGrow: 1, touchAction: 'none' } as object,
  disabled: { opacity: 0.4 },
  line: {
    height: 8,
    marginHorizontal: KNOB / 2,
    borderRadius: radius.round,
    backgroundColor: colors.line,
    overflow: 'hidden',
  },
  done: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB,
    borderWidth: 5,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
});
