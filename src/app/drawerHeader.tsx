/*
 * Builds the header options for screens reached from the menu, with a button on the left that
 * opens or closes the drawer. Colours and banner come from the app's state.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../ui/Icon';
import { Picture } from '../ui/Picture';
import { Tap } from '../ui/Tap';
import { space } from '../ui/theme';
import type { App } from './App';
import type { HeaderOptions, ScreenContext } from './Screen';
import { say } from './talk';
import { commonTexts } from './texts/common';

/** The bar above the screens of the menus: it leads to the others, not back. */
export const drawerScreenHeader = ({ app }: ScreenContext, title?: string): HeaderOptions => ({
  title,
  color: app.state.appColor.navBarBG,
  ink: app.state.appColor.navBarText,
  left: <DrawerButton app={app} hasName={!title} />,
});

/** The product's name gives way to the screen's. */
function DrawerButton({ app, hasName }: { app: App; hasName: boolean }) {
  // An empty title counts as none, so the banner shows then too.
  const { isDrawerOpened, appColor, appBanner } = app.state;
  // One button does both, going by `isDrawerOpened`; a tap does nothing while there is no drawer
  // yet.
  return (
    <Tap
      label={say(app, commonTexts, 'menu')}
      onPress={() => (isDrawerOpened ? app._drawer?.close() : app._drawer?.open())}
      style={styles.menu}
    >
      <Icon name="menu" size={28} color={appColor.navBarText} />
      {hasName && <Picture source={appBanner.long} fit="contain" style={styles.banner} />}
    </Tap>
  );
}

/**
 * In a narrow bar the banner gives way first: its `minWidth` of 0 lets it shrink below its
 * picture, while the button keeps 44 to tap on.
 */
const styles = StyleSheet.create({
  menu: {
    minWidth: 44,
    height: 44,
    flexShrink: 1,
    paddingLeft: space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  banner: { width: 162.5, height: 44, minWidth: 0, flexShrink: 1 },
});
