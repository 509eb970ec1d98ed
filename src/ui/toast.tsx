/*
 * Shows one short message at a time over the app. `showToast` can be called from anywhere and puts
 * the message into a store; `ToastHost` draws what the store holds, announces it and empties the
 * store after `STAY`. The callbacks of a message run from the host's effect, so without a mounted
 * host neither of them is called.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { announce } from '../platform/heard';
import { glide } from './motion';
import { createStore, useUntilClosed } from './store';
import { Txt } from './Txt';
import { radius, space } from './theme';

interface Toast {
  text: string;
  place: 'bottom' | 'center';
  onShown?: () => void;
  onHidden?: () => void;
}
const shown = createStore<Toast | null>(null);
/**
 * In milliseconds. The timer starts together with the fade-in, so the time for that is part of it.
 */
const STAY = 2000;

/** A short word that goes by itself; a tap doesn't hide it. */
export const showToast = (text: string, options: Partial<Omit<Toast, 'text'>> = {}): void =>
  shown.set({ place: 'bottom', ...options, text });

export function ToastHost() {
  const toast = useUntilClosed(shown, null);
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!toast) return;
    announce(toast.text);
    // The animated value outlives a single message, so each one has to start from transparent
    // again.
    opacity.setValue(0);
    glide(opacity, 1, 150).start(() => toast.onShown?.());
    const timer = setTimeout(() => {
      glide(opacity, 0, 200).start();
      shown.set(null);
    }, STAY);
    // Runs when the message is replaced or cleared and when the host goes. Without `clearTimeout`
    // the timer of an older message would empty the store under a newer one.
    return () => {
      clearTimeout(timer);
      // Also when another one has taken its place: somebody may wait for it.
      toast.onHidden?.();
    };
  }, [toast, opacity]);
  if (!toast) return null;
  return (
    <View pointerEvents="none" style={[styles.layer, toast.place === 'center' && styles.center]}>
      <Animated.View style={[styles.bubble, { opacity }]}>
        <Txt bold center color="#fff">
          {toast.text}
        </Txt>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: space.l,
    paddingVertical: 90,
  },
  center: { justifyContent: 'center' },
  bubble: {
    backgroundColor: 'rgba(20,20,26,0.92)',
    borderRadius: radius.l,
    paddingHorizontal: space.xl,
    paddingVertical: space.m,
    minWidth: 180,
    maxWidth: 420,
  },
});
