/*
 * In browsers the view is a DOM element, so its height is read at once and `tell` has run before
 * this returns; without a view it isn't called.
 */
import type { View } from 'react-native';

export const heightNow = (view: View | null, tell: (height: number) => void): void => {
  if (view) tell((view as unknown as HTMLElement).offsetHeight);
};
