/*
 * Draws an icon named 'parents' with an arrow beside it, up while `isOpen` is true and down
 * otherwise. It keeps no state: `onPress` only reports the tap, and the caller must pass the new
 * `isOpen` back.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { colors, touch } from '../../ui/theme';

interface Props {
  label: string;
  isOpen: boolean;
  onPress: () => void;
}
export const GrownUpsButton = ({ label, isOpen, onPress }: Props) => (
  <Tap label={label} accessibilityState={{ expanded: isOpen }} onPress={onPress} style={styles.button}>
    <Icon name="parents" size={26} color={colors.ink} />
    <Icon name={isOpen ? 'up' : 'down'} size={16} color={colors.ink} />
  </Tap>
);

const styles = StyleSheet.create({
  button: {
    minWidth: 56,
    height: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
