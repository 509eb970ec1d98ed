import { StyleSheet, View, type ViewProps } from 'react-native';
import { Tap, type TapProps } from './Tap';
import { colors, radius, shadow, space } from './theme';

/** Holds what belongs together; it lies on the `ground`. */
export const Card = ({ style, ...props }: ViewProps) => <View style={[styles.card, style]} {...props} />;

/** A card that leads somewhere, all of it. */
export const CardButton = ({ style, ...props }: TapProps) => (
  <Tap give={0.97} style={[styles.card, style]} {...props} />
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radius.l, padding: space.l, ...shadow.soft },
});
