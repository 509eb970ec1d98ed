/*
 * Writes the gradient under the style name browsers know; the cast satisfies `ViewStyle`.
 */
import type { ViewStyle } from 'react-native';

export const gradient = (colours: string) =>
  ({ backgroundImage: `linear-gradient(${colours})` }) as ViewStyle;
