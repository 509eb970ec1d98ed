import { ScrollView, StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { FriendsWord } from '../../ui/FriendsWord';
import { ListRow } from '../../ui/list/ListRow';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { space } from '../../ui/theme';
import { childTexts } from '../texts';
import { parentItems } from './parentItems';

interface Props {
  app: App;
  /** Each item closes the menu before it does anything else. */
  onClose: () => void;
}
/** What grown-ups do from a child's home. Whatever leads out of it asks for one of them first. */
export function ParentMenu({ app, onClose }: Props) {
  // Held across, a phone has room for the items alone.
  const hasFriend = useShape() !== 'phoneAcross';
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {hasFriend && <FriendsWord friend={pictures.bearHappy} text={say(app, childTexts, 'forParents')} />}
      {parentItems(app).map(({ text, run, ...look }) => (
        <ListRow
          key={text}
          title={say(app, childTexts, text)}
          {...look}
          onPress={() => {
            onClose();
            run(app);
          }}
        />
      ))}
    </ScrollView>
  );
}
const styles = StyleSheet.create({
  list: { flexGrow: 1, justifyContent: 'center', paddingVertical: space.l, gap: space.xs },
});
