import { useEffect, useLayoutEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { inReach } from '../platform/focus';
import { createStore, useStore } from './store';

/** Sooner nobody can have seen what has come: the finger was on its way to what stood there before. */
const FIRST_MOMENT = 300;

/** How often something has gone from above the rest. */
const gone = createStore(0);
/** For what lies over the screens: when it goes, the second of two quick taps isn't meant for what lay below. */
export const useGoing = (isThere = true): void =>
  useLayoutEffect(() => (isThere ? () => gone.set(gone.get() + 1) : undefined), [isThere]);

/**
 * Lies over a view that has just come, or come into sight again, and takes the taps that were meant for the one before.
 * Where one view follows another in the same place each has a `key` of its own, this one included.
 */
export const FirstMoment = (props: Props) => <Shield key={useStore(gone)} {...props} />;

interface Props {
  /** It still moves: until it rests, nobody can say where on it a finger is. */
  isMoving?: boolean;
}
function Shield({ isMoving = false }: Props) {
  const [isOver, end] = useReducer(() => true, false);
  const [taps, countTap] = useReducer((count: number) => count + 1, 0);
  // Whoever goes on tapping hasn't looked yet.
  useEffect(() => {
    const timer = setTimeout(end, FIRST_MOMENT);
    return () => clearTimeout(timer);
  }, [taps]);
  const take = () => {
    countTap();
    return true;
  };
  // Out of a menu's reach, a browser would let the taps through.
  return isOver && !isMoving ? null : (
    <View {...inReach} onStartShouldSetResponder={take} style={styles.shield} />
  );
}
const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
