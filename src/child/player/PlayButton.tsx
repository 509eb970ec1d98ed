/*
 * Draws a large round play button with a white border, and leaves its place and what a tap does to
 * the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { RoundButton } from '../../ui/RoundButton';
import { colors } from '../../ui/theme';

interface Props {
  label: string;
  onPress: () => void;
  /**
   * Applied after the button's own style, so it can add a position or replace the border.
   */
  style?: StyleProp<ViewStyle>;
}
/** A riddle or a game waits for a tap on it. */
export const PlayButton = ({ label, onPress, style }: Props) => (
  <RoundButton
    icon="play"
    label={label}
    size={88}
    color={colors.white}
    fill={colors.greenDark}
    onPress={onPress}
    style={[styles.play, style]}
  />
);
const styles = StyleSheet.create({ play: { borderWidth: 5, borderColor: colors.white } });
