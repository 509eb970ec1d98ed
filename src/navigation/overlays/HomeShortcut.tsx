/*
 * Draws a round button that floats at the lower left, inside the insets, and leads to one of two
 * routes, depending on isAtStation.
 */
import { StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { shapeIn } from '../../app/layout';
import { say } from '../../app/talk';
import { commonTexts } from '../../app/texts/common';
import { isAtStation } from '../../grownUps/sides';
import { device } from '../../platform/device';
import { RoundButton } from '../../ui/RoundButton';
import { colors, shadow } from '../../ui/theme';

/** Out of a pile of course pages, straight home: for a child at the station, that is the station. */
export function HomeShortcut({ app }: { app: App }) {
  const { screenWidth, safeBottomHeight, navigator } = app.state;
  // Asked anew at each render, so the target follows the state of the app.
  const home = isAtStation(app) ? 'GodotWebView' : 'KidHome';
  // A seventh of the width on a phone and a fourteenth on other shapes: 390 gives about 56, 1024
  // about 73.
  const size = screenWidth / (shapeIn(app.state) === 'phone' ? 7 : 14);
  // The navigator is optional in the state; without one, a press does nothing.
  return (
    <RoundButton
      icon="home"
      label={say(app, commonTexts, 'home')}
      size={size}
      color={colors.ink}
      fill="rgba(240,240,240,0.8)"
      onPress={() => navigator?.navigate(home)}
      style={[
        styles.place,
        device.os === 'android' && styles.ring,
        { bottom: safeBottomHeight + 15, left: app.insets.left + 15 },
      ]}
    />
  );
}
const styles = StyleSheet.create({
  place: { position: 'absolute', ...shadow.lifted },
  ring: { borderWidth: 3, borderColor: colors.blue },
});
