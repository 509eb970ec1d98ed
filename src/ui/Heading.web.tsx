import { View, type ViewProps } from 'react-native';

/** A browser finds headings by itself. */
export { Text as Heading } from 'react-native';
export const HeadingGroup = ({ words, ...props }: ViewProps & { words: string }) => (
  <View accessibilityRole="header" accessibilityLabel={words} {...props} />
);
