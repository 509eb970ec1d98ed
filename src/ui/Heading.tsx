import type { ReactNode } from 'react';
import { Text, type TextProps, View, type ViewProps } from 'react-native';
import { heading } from '../platform/heard';
import { useName } from './names';

const wordsOf = (text: ReactNode): string =>
  Array.isArray(text)
    ? text.map(wordsOf).join('')
    : ['string', 'number'].includes(typeof text)
      ? `${text}`
      : '';

/** A text that names what it stands over. */
export function Heading(props: TextProps) {
  useName('heading', wordsOf(props.children));
  return <Text {...heading} {...props} />;
}

interface Props extends ViewProps {
  /** All that is written in it. */
  words: string;
}
/** Several texts that do so together: whoever listens hears them at once. */
export function HeadingGroup({ words, ...props }: Props) {
  useName('heading', words);
  return <View {...heading} accessible accessibilityRole="header" accessibilityLabel={words} {...props} />;
}
