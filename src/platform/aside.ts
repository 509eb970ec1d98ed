import type { ViewStyle } from 'react-native';

/**
 * Where a screen waits below the one that has opened from it. What isn't displayed an iPhone takes apart: pages would begin
 * anew, and pictures be fetched once more.
 */
export const aside: ViewStyle = { left: '-200%', right: '200%' };
