/*
 * Draws bold green words that can be tapped; the title is both the visible text and the label of
 * the tap area, and a caller's style comes last, so it overrides the row's own.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, space, touch } from '../../ui/theme';

interface LinkTextProps {
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}
/** Words that lead somewhere. */
export const LinkText = ({ title, onPress, style }: LinkTextProps) => (
  <Tap label={title} onPress={onPress} style={[styles.link, style]}>
    <Txt bold kind="small" color={colors.greenDark}>
      {title}
    </Txt>
  </Tap>
);
const styles = StyleSheet.create({
  link: { minHeight: touch, paddingHorizontal: space.s, justifyContent: 'center' },
});
