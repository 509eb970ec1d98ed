import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native';

/** The system's own sign of waiting, where a `Spinner` would find no room. What it stands on says it in words. */
export const Waiting = ({ style, ...props }: ActivityIndicatorProps) => (
  <View aria-hidden style={[styles.middle, style]}>
    <ActivityIndicator {...props} />
  </View>
);
const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
