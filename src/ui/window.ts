import { createContext, useContext } from 'react';
import { Dimensions, type ViewStyle } from 'react-native';
import { createStore, useStore } from './store';

/** What the system's bars and buttons, an island and the clock of a child's time to play cover. */
export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}
/** How large the window is without what is covered. */
export interface Room {
  width: number;
  height: number;
  insets: Insets;
}
export const noInsets: Insets = { top: 0, bottom: 0, left: 0, right: 0 };

const whole: Room = { ...Dimensions.get('window'), insets: noInsets };
/** What a screen has of the window. No keyboard changes it, nor do two fingers that zoom. */
export const windowRoom = createStore(whole);
/** What lies over the whole app has: there is no clock above it. */
export const roomOverAll = createStore(whole);
/** True around that. */
export const LiesOverAll = createContext(false);
export const useWindow = (): Room => useStore(useContext(LiesOverAll) ? roomOverAll : windowRoom);

/** For what fills the window: all that lies in it can be read and tapped. */
export function useSafety(): ViewStyle {
  const { top, bottom, left, right } = useWindow().insets;
  return { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right };
}
/**
 * For a ground, a picture or a bar in there: it goes on to both sides of the window, and what lies on it stays where it
 * is. `padding` is its own.
 */
export function useReach(padding = 0): ViewStyle {
  const { left, right } = useWindow().insets;
  return {
    marginLeft: -left,
    marginRight: -right,
    paddingLeft: left + padding,
    paddingRight: right + padding,
  };
}
/** The same for what lies over a whole screen, placed at its edges. */
export function useBothSides(): ViewStyle {
  const { left, right } = useWindow().insets;
  return { left: -left, right: -right };
}

/** What the system's bars take above and below a screen that draws up to them, and how much of it an iPhone's line covers. */
export const Ends = createContext({ top: 0, bottom: 0, line: 0 });
/** Pictures go on below that line. What is to be read stays above it. */
export const useLine = (): number => useContext(Ends).line;
/** For a ground that goes on to all edges of the window; what lies on it stays where it is. */
export function useGround(): ViewStyle {
  const { top, bottom } = useContext(Ends);
  return { ...useReach(), marginTop: -top, marginBottom: -bottom, paddingTop: top, paddingBottom: bottom };
}
/** The same for what lies over a whole screen, placed at its edges. */
export function useAllSides(): ViewStyle {
  const { top, bottom } = useContext(Ends);
  return { ...useBothSides(), top: -top, bottom: -bottom };
}
