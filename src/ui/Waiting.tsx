import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { waitWord } from './closeWord';
import { useStore } from './store';

/** The system's own sign of waiting, where a `Spinner` would find no room. */
export const Waiting = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel={useStore(waitWord)} {...props} />
);
