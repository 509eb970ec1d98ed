/*
 * Shows a layer that invites to the product site of the user's region. It starts hidden, asks the
 * storage once after mounting and appears only if nothing is kept under the switch. The cross and
 * the way back hide it for this mount alone, while the "don't show" line also writes the switch,
 * so that later mounts stay quiet.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { displayParentalGate } from '../../app/grownUp';
import type { AppState } from '../../app/state';
import { openOutside } from '../../grownUps/openOutside';
import { device } from '../../platform/device';
import { storage } from '../../platform/storage';
import { CornerCross } from '../../ui/CloseButton';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { homeText } from '../texts';

/**
 * The storage key. Any non-empty value counts as sent away, not just the 'NO' written below; under
 * another key the invitation would return to those who had declined it.
 */
const SWITCH = 'plumgroveShowBanner';

/** Upright it goes by the width of the screen, across by its height. */
function pictureSize({ orientation, isTablet, screenWidth, screenHeight }: AppState) {
  // A phone 360 wide gets a picture of 280 by about 467. Across, a phone 360 high gets one of 360
  // by 180.
  if (orientation === 'portrait') {
    const width = screenWidth * (isTablet ? 1 / 3 : 7 / 9);
    return { width, height: (width * 15) / 9 };
  }
  const height = screenHeight * (isTablet ? 1 / 3 : 1 / 2);
  return { width: 2 * height, height };
}

/** Invites to the web site, until it is closed or for good sent away. */
export function SiteInvitation({ app }: { app: App }) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    // A failed read leaves the layer hidden.
    storage.getItem(SWITCH).then(
      (kept) => setShown(!kept),
      () => undefined,
    );
  }, []);
  const { state } = app;
  const openSite = () => {
    // isShown isn't touched here, so going to the site doesn't count as closing the invitation.
    const open = () => void openOutside(app, state.productSites[state.region]);
    if (device.os === 'ios') open();
    else displayParentalGate(app, 'GOPLUMGROVE', open);
  };
  const sendAway = () => {
    // Hidden first, without waiting for the write, so the tap answers at once.
    setShown(false);
    void storage.setItem(SWITCH, 'NO');
  };
  const picture = state.orientation === 'portrait' ? pictures.grovePortrait : pictures.groveLandscape;
  return (
    <Layer
      name={homeText(app, 'goWeb')}
      visible={isShown && !state.dialogs.length}
      onBack={() => setShown(false)}
    >
      <Tap label={homeText(app, 'goWeb')} onPress={openSite} style={styles.line}>
        <Txt bold center color={colors.white}>
          {homeText(app, 'goWeb')}
        </Txt>
      </Tap>
      <Picture source={picture} style={[styles.picture, pictureSize(state)]} />
      <Tap label={homeText(app, 'dontShow')} onPress={sendAway} style={styles.line}>
        <Txt center color={colors.line}>
          {homeText(app, 'dontShow')}
        </Txt>
      </Tap>
      <CornerCross onPress={() => setShown(false)} top={15} right={15} />
    </Layer>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: touch, justifyContent: 'center', paddingHorizontal: space.l },
  picture: { borderRadius: radius.l },
});
