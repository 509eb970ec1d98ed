/*
 * Shows one of an opera's lists of links as numbered rows in a dialog. A tap passes the link to
 * openOutside and leaves the dialog as it is; closing is up to the caller through onClose.
 */
import { StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { openOutside } from '../../grownUps/openOutside';
import { Dialog } from '../../ui/Dialog';
import { Icon, type IconName } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, space } from '../../ui/theme';
import type { Link, ListName } from './operaOf';
import { operaTexts } from './texts';

/**
 * The type asks for an icon for each list, so a new ListName can't be added without one.
 */
export const listIcons: Record<ListName, IconName> = { game: 'game', song: 'film', download: 'download' };

interface Props {
  app: App;
  /**
   * Also the key under which the title is found in operaTexts.
   */
  name: ListName;
  /**
   * operaOf admits only links that pass isWebAddress. A name can be empty there, and its row then
   * shows just the number.
   */
  list: Link[];
  onClose: () => void;
}
/** What there is beside the lesson; it opens outside the app. */
export const LinkList = ({ app, name, list, onClose }: Props) => (
  <Dialog title={say(app, operaTexts, name)} onClose={onClose}>
    {list.map((one, place) => (
      <Tap
        key={`${one.link}-${place.toString()}`}
        label={one.name}
        onPress={() => void openOutside(app, one.link)}
        style={styles.row}
      >
        <Txt bold style={styles.title}>{`${place + 1}. ${one.name}`}</Txt>
        <Icon name="undock" size={24} color={colors.greenDark} />
      </Tap>
    ))}
  </Dialog>
);
/**
 * The title takes the spare width and so keeps the icon at the far end; a long name makes the row
 * higher.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  row: {
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    backgroundColor: colors.greenPale,
  },
});
