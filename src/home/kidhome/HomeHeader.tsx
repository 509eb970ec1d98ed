/*
 * Builds the header options of the home: the common drawer header with members, news and scan
 * buttons on the right. The number on the news button travels through the navigation parameter
 * newsBadgeNum, which HomeNews sets after loading or moving notices. A tap on news goes back to
 * the screen below through showNews, on some systems only by way of the parental gate.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { drawerScreenHeader } from '../../app/drawerHeader';
import { displayParentalGate } from '../../app/grownUp';
import { MembersButton } from '../../app/members/MembersButton';
import { textOf } from '../../app/pack';
import { checkMultiplePermissions } from '../../app/permissions';
import type { HeaderContext, HeaderOptions } from '../../app/Screen';
import { device } from '../../platform/device';
import { Badge, RoundButton } from '../../ui/RoundButton';
import { colors } from '../../ui/theme';
import { homeBarTexts } from './texts';

const label = ({ state }: App, key: keyof typeof homeBarTexts): string =>
  textOf(homeBarTexts, state.language, key);

/** What the bar asks of the home below it. */
interface HomeBelow {
  showNews(): void;
}

/** The bar above the home. While the menu beside the app is open, only the way back from it is left. */
export function homeHeader({ app, navigation, screen }: HeaderContext<HomeBelow>): HeaderOptions {
  // `right` must follow the spread, or a value from drawerScreenHeader would replace it. The
  // screen is looked up at the tap, and without one the tap does nothing.
  return {
    ...drawerScreenHeader({ app }),
    right: !app.state.isDrawerOpened && (
      <Buttons
        app={app}
        navigation={navigation}
        count={navigation.params.newsBadgeNum}
        onNews={() => screen?.showNews()}
      />
    ),
  };
}

type Props = Pick<HeaderContext, 'app' | 'navigation'> & { count?: number; onNews: () => void };
/**
 * An undefined or negative count draws no badge. 0 draws a dark blue one and leaves the label
 * bare; 3 draws a red one and adds "3" to the label, as the badge itself takes no touches.
 */
function Buttons({ app, navigation, count, onNews }: Props) {
  const { appColor, isTaiwanVersion } = app.state;
  const color = appColor.navBarText;
  const scan = () => {
    // The scanner opens from the callback, so navigation is left to the permission check.
    void checkMultiplePermissions(app, 'qrcodeCamera', () => navigation.navigate('QRCodeCamera'));
  };
  return (
    <>
      <MembersButton app={app} />
      {!isTaiwanVersion && (
        <View>
          <RoundButton
            icon="news"
            label={[label(app, 'news'), ...(count && count > 0 ? [count] : [])].join(' ')}
            color={color}
            onPress={() => askForNews(app, onNews)}
          />
          {count !== undefined && count > -1 && (
            <View pointerEvents="none" style={styles.badge}>
              <Badge count={count} color={count > 0 ? colors.red : colors.blueDark} />
            </View>
          )}
        </View>
      )}
      <RoundButton icon="qr" label={label(app, 'scan')} color={color} onPress={scan} />
    </>
  );
}

function askForNews(app: App, open: () => void): void {
  if (device.os === 'ios') open();
  else displayParentalGate(app, 'TIMESETTING', open);
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, right: -2 },
});
