import { ScrollView, StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';
import { childTexts } from '../texts';
import { parentItems } from './parentItems';

interface Props {
  app: App;
  /** Each item closes the menu before it does anything else. */
  onClose: () => void;
}
/** What grown-ups do from a child's home. Whatever leads out of it asks for one of them first. */
export const ParentMenu = ({ app, onClose }: Props) => (
  <ScrollView contentContainerStyle={styles.list}>
    {parentItems(app).map(({ text, icon, run }) => (
      <Tap
        key={text}
        label={say(app, childTexts, text)}
        give={1.05}
        onPress={() => {
          onClose();
          run(app);
        }}
        style={styles.item}
      >
        <Icon name={icon} size={30} color={colors.green} />
        <Txt bold lines={2} style={styles.text}>
          {say(app, childTexts, text)}
        </Txt>
      </Tap>
    ))}
  </ScrollView>
);
const styles = StyleSheet.create({
  list: { flexGrow: 1, justifyContent: 'center', padding: space.l, gap: space.xs },
  item: {
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    borderRadius: radius.l,
  },
  text: { flex: 1 },
});
