import { Keyboard, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { CloseButton } from '../../ui/CloseButton';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { markingTexts } from './texts';

interface Props {
  app: App;
  /** Whose work it is. */
  name: string;
  /** As many as the list says. */
  notMarked: number;
  /** The keyboard has taken the room of the rest, and this line has its way out. */
  isWriting: boolean;
  onClose: () => void;
}
/** Stays where it is while the rest makes room: a touch on the cross never misses. */
export const PanelTitle = ({ app, name, notMarked, isWriting, onClose }: Props) => (
  <View style={styles.title}>
    <View style={styles.names}>
      <Txt bold kind="large" lines={1} accessibilityRole="header">
        {name}
      </Txt>
      {notMarked > 0 && (
        <Txt
          kind="small"
          color={colors.orangeDark}
        >{`${say(app, markingTexts, 'notMarked')} ${notMarked}`}</Txt>
      )}
    </View>
    {isWriting && (
      <Button small kind="plain" title={say(app, markingTexts, 'done')} onPress={() => Keyboard.dismiss()} />
    )}
    <CloseButton onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  names: { flex: 1 },
});
