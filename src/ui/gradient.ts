import type { ViewStyle } from 'react-native';

/** A ground whose colours run into each other, as style sheets of the web write it. */
export const gradient = (colours: string): ViewStyle => ({
  experimental_backgroundImage: `linear-gradient(${colours})`,
});
