import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, space, touch } from '../../ui/theme';
import { LinkText } from '../form/LinkText';

interface ConsentRowProps {
  text: string;
  isOn: boolean;
  onToggle: () => void;
  /** Leads to what is agreed to; the box stays as it is. */
  link?: string;
  onRead?: () => void;
}
/** Something that a parent agrees to. */
export const ConsentRow = ({ text, isOn, onToggle, link, onRead }: ConsentRowProps) => (
  <View>
    <Tap
      label={link ? `${text} ${link}` : text}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isOn }}
      onPress={onToggle}
      style={styles.row}
    >
      <Icon
        name={isOn ? 'checkbox' : 'checkboxEmpty'}
        size={30}
        color={isOn ? colors.greenDark : colors.inkFaint}
      />
      <Txt kind="small" style={styles.text}>
        {text}
      </Txt>
    </Tap>
    {link && onRead && <LinkText title={link} onPress={onRead} style={styles.link} />}
  </View>
);
const styles = StyleSheet.create({
  row: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  text: { flex: 1 },
  // In large letters it takes two lines, and still begins below the sentence.
  link: { marginLeft: 30, marginTop: -space.s, paddingVertical: space.s },
});
