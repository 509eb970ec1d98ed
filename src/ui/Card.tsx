import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors, radius, shadow, space } from './theme';

export const Card = ({ style, ...props }: ViewProps) => <View style={[styles.card, style]} {...props} />;

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radius.l, padding: space.l, ...shadow.soft },
});
