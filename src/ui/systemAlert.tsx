import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { IsAnswer } from './goingOn';
import { HeadingGroup } from './Heading';
import { Layer } from './Layer';
import { grown } from './letters';
import { createStore, useUntilClosed } from './store';
import { Txt } from './Txt';
import { colors, radius, shadow, space } from './theme';
import { useWindow } from './window';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  /** It leaves everything as it is: the Escape key and the system's back button press it, too. */
  isWayOut?: boolean;
}
/** It stays until one of its buttons is pressed, or until that has come about which leaves nothing to answer. */
type ShowAlert = (title: string, message?: string, buttons?: AlertButton[], until?: Promise<unknown>) => void;
interface Shown {
  title: string;
  message?: string;
  buttons: AlertButton[];
}
/**
 * One on top of the other, the last one first. The systems' own won't do: a browser's stop the page, Android has one at a
 * time, and an iPhone opens nothing else while one goes.
 */
const NONE: Shown[] = [];
const waiting = createStore(NONE);

const takeBack = (alert: Shown): void => waiting.set(waiting.get().filter((one) => one !== alert));

export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK', isWayOut: true }], until) => {
  const alert = { title, message, buttons };
  waiting.set([...waiting.get(), alert]);
  void until?.then(() => takeBack(alert));
};

/** So wide is a letter; a Chinese character is about as wide as two. */
const LETTER = 8.5;
const widthOf = ({ text }: AlertButton): number => grown(text.replace(/[^\0-\u2fff]/g, '00').length * LETTER);

export function AlertHost() {
  const { width } = useWindow();
  const alert = useUntilClosed(waiting, NONE).at(-1);
  if (!alert) return null;
  const press = ({ onPress }: AlertButton) => {
    takeBack(alert);
    onPress?.();
  };
  const wayOut = alert.buttons.find(({ isWayOut }) => isWayOut);
  const card = Math.min(width * 0.86, 380);
  const half = (card - 2 * space.xl - space.s) / 2;
  const isRow =
    alert.buttons.length === 2 && alert.buttons.every((button) => widthOf(button) < half - 2 * space.s);
  return (
    <Layer onBack={() => wayOut && press(wayOut)}>
      <View accessibilityRole="alert" style={[styles.card, { width: card }]}>
        <ScrollView bounces={false} style={styles.scroll}>
          <HeadingGroup words={[alert.title, alert.message].filter(Boolean).join('. ')} style={styles.words}>
            {alert.title ? (
              <Txt bold kind="large" center>
                {alert.title}
              </Txt>
            ) : null}
            {alert.message ? <Txt center>{alert.message}</Txt> : null}
          </HeadingGroup>
        </ScrollView>
        <View style={[styles.buttons, isRow && styles.row]}>
          <IsAnswer.Provider value={true}>
            {alert.buttons.map((button, place) => (
              <Button
                key={button.text}
                title={button.text}
                kind={place === 0 ? 'main' : 'plain'}
                onPress={() => press(button)}
                style={isRow && styles.half}
              />
            ))}
          </IsAnswer.Provider>
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    backgroundColor: colors.white,
    borderRadius: radius.l + 4,
    padding: space.xl,
    gap: space.m,
    ...shadow.lifted,
  },
  // Schools write long notices: whatever they say, its buttons stay in view.
  scroll: { flexGrow: 0, flexShrink: 1 },
  words: { gap: space.m },
  buttons: { gap: space.s, marginTop: space.s },
  row: { flexDirection: 'row' },
  half: { flex: 1, paddingHorizontal: space.s },
});
