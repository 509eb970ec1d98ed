/*
 * Draws the drawer's content: a header with the signed-in user, the entries that drawerItemsOf
 * offers, and a picture in the room left below. Menu measures once with menuSize and passes the
 * widths on to MenuHeader and MenuRow. The header and the area under the entries close the drawer
 * when tapped, while a row hands its name to runDrawerItem, which closes the drawer itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { OwnFace } from '../../app/members/MemberFace';
import { say } from '../../app/talk';
import { FingerArea } from '../../ui/FingerArea';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { accentOf, childTouch, colors, darkOf, radius, space } from '../../ui/theme';
import { drawerItemsOf, type FuncName, menuLook } from '../items';
import { navigationTexts } from '../texts';
import { menuTitle } from '../titles';
import { runDrawerItem } from './actions';
import { menuSize } from './sizes';

/** Who is signed in, and where one can go from here. A tap beside the entries closes it. */
export function Menu({ app }: { app: App }) {
  // whole is the full width and width the menu's own share. An upright phone 400 wide has about
  // 264 for the menu, which leaves 136 for beside.
  const { shape, whole, width } = menuSize(app.state);
  const { left, bottom } = app.insets;
  const items = drawerItemsOf(app);
  const beside = whole - width;
  // The menu's view fills its parent, so this padding is what keeps the entries out from under the
  // app on the right and clear of the inset on the left.
  const clear = { paddingLeft: left, paddingRight: beside };
  // Built once and placed in one of two spots: fixed above the list, or inside the scroll view on
  // a phone held across, where the height is short and the header has to scroll away with the
  // entries.
  const header = <MenuHeader app={app} width={width} beside={beside} />;
  const list = items.map((name) => <MenuRow key={name} app={app} name={name} width={width} />);
  return (
    <View style={styles.menu}>
      {shape !== 'phoneAcross' && header}
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + space.s }]}
      >
        {shape === 'phoneAcross' && header}
        <View accessibilityRole="menu" style={[styles.items, clear]}>
          {list}
        </View>
        <FingerArea onPress={() => app._drawer?.close()} style={[styles.rest, clear]}>
          <Picture source={pictures.fourAnimals as number} fit="contain" style={styles.animals} />
        </FingerArea>
      </ScrollView>
    </View>
  );
}

function MenuHeader({ app, width, beside }: { app: App; width: number; beside: number }) {
  const { asyncStorage, language, statusBarHeight } = app.state;
  const size = width * 0.3;
  // The key follows the language, as in name_english. Without a school, or without its name in
  // this language, the second line is left out.
  const school = asyncStorage.intranet?.school?.[`name_${language}`];
  return (
    <FingerArea
      onPress={() => app._drawer?.close()}
      style={[
        styles.header,
        {
          backgroundColor: darkOf(accentOf(app.state)),
          paddingTop: space.l + statusBarHeight,
          // Its colour goes on behind the app.
          paddingLeft: app.insets.left + space.l,
          paddingRight: beside + space.s,
        },
      ]}
    >
      <OwnFace app={app} size={size} style={styles.photo} />
      <View style={styles.names}>
        <Txt bold kind="large" lines={2} color={colors.white}>
          {asyncStorage.first_name}
        </Txt>
        {school ? (
          <Txt kind="small" lines={2} color={colors.white}>
            {school}
          </Txt>
        ) : null}
      </View>
    </FingerArea>
  );
}

interface RowProps {
  app: App;
  name: FuncName;
  width: number;
}
function MenuRow({ app, name, width }: RowProps) {
  const { isTablet } = app.state;
  const { icon, tile } = menuLook(name);
  const title = menuTitle(app, name);
  // A menu 264 wide gives a tile of about 42; from a width of 300 on it stays at 48. The icon
  // takes 0.66 of whatever comes out.
  const size = Math.min(48, width * 0.16);
  return (
    <Tap
      label={title}
      accessibilityRole="menuitem"
      onPress={() => runDrawerItem(app, name)}
      style={styles.row}
    >
      <View style={[styles.tile, { width: size, height: size, backgroundColor: tile }]}>
        <Icon name={icon} size={size * 0.66} color={colors.white} />
      </View>
      <Txt kind={isTablet ? 'large' : 'body'} style={styles.title}>
        {title}
      </Txt>
      {name === 'godot' && (
        <View style={styles.beta}>
          <Txt inBar bold kind="tiny" color={colors.white}>
            {say(app, navigationTexts, 'trial')}
          </Txt>
        </View>
      )}
    </Tap>
  );
}

/**
 * flexGrow on list stretches short content to the height of the scroll view, and rest then takes
 * what the entries leave. Its basis of 44 keeps a strip to tap when the list is long, and overflow
 * cuts the picture off there.
 */
const styles = StyleSheet.create({
  menu: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l },
  photo: { borderWidth: 2, borderColor: colors.white, backgroundColor: colors.white },
  names: { flex: 1 },
  list: { flexGrow: 1 },
  items: { paddingTop: space.s },
  // The animals stand where there is room for them.
  rest: { flexGrow: 1, flexBasis: 44, overflow: 'hidden', justifyContent: 'flex-end' },
  animals: { width: 220, height: 88, marginBottom: -space.s, marginLeft: space.m },
  row: {
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
  },
  tile: { borderRadius: radius.s, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  beta: {
    height: 24,
    paddingHorizontal: 5,
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.red,
    justifyContent: 'center',
  },
});
