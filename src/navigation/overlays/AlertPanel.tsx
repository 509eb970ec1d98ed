/*
 * Draws the alert whose title, message and buttons lie in the app's state, and runs the handler of
 * the button that was pressed. The panel keeps no state of its own: a press first clears
 * alertModalVisible, and the handler follows later, from the callback of that change. While
 * isRefreshing is set, a second layer with the busy box lies over the card, within the same panel.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { waits } from '../../app/waits';
import type { AlertButton } from '../../ui/systemAlert.types';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { BusyBox } from './Busy';

/** A question of the app's own in the middle of the screen; only its buttons close it. */
export function AlertPanel({ app }: { app: App }) {
  const { alertTitle, alertMessage, alertButtons, screenWidth, isRefreshing } = app.state;
  // The handler waits for the cleared flag and then for waits.afterModal, so a handler that raises
  // the next alert isn't undone by the closing of this one. A button without onPress just closes.
  const press = ({ onPress }: AlertButton) =>
    app.setState({ alertModalVisible: false }, () => onPress && setTimeout(onPress, waits.afterModal));
  // On a screen 390 wide the card is 260 wide and the message at least 130 high. The texts of the
  // buttons are their keys, so two buttons of one alert must not share a text.
  return (
    <View style={[styles.layer, styles.veil]}>
      <View accessibilityRole="alert" style={[styles.card, { width: (screenWidth * 2) / 3 }]}>
        <Txt bold center>
          {alertTitle}
        </Txt>
        <View style={[styles.message, { minHeight: screenWidth / 3 }]}>
          <Txt center>{alertMessage}</Txt>
        </View>
        {alertButtons.map((button) => (
          <Tap key={button.text} label={button.text} onPress={() => press(button)} style={styles.button}>
            <Txt center lines={1}>
              {button.text}
            </Txt>
          </Tap>
        ))}
      </View>
      {isRefreshing && (
        <View style={styles.layer}>
          <BusyBox />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: 'rgba(0,0,0,0.45)' },
  card: { backgroundColor: colors.white, borderRadius: radius.l, padding: space.l, gap: space.m },
  message: {
    justifyContent: 'center',
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: colors.ground,
  },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.blue,
    borderRadius: radius.m,
    backgroundColor: colors.bluePale,
  },
});
