import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from './Button';
import { IsAnswer } from './goingOn';
import { HeadingGroup } from './Heading';
import { Layer } from './Layer';
import { grown } from './letters';
import { useShape } from './shape';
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

/** In points, of the card. */
const WIDEST = 380;
const WIDEST_ABREAST = 620;

export function AlertHost() {
  const { width, height } = useWindow();
  const isLow = useShape() === 'phoneAcross';
  const alert = useUntilClosed(waiting, NONE).at(-1);
  if (!alert) return null;
  const press = ({ onPress }: AlertButton) => {
    takeBack(alert);
    onPress?.();
  };
  const wayOut = alert.buttons.find(({ isWayOut }) => isWayOut);
  const card = Math.min(width * 0.86, WIDEST);
  const half = (card - 2 * space.xl - space.s) / 2;
  const isRow =
    alert.buttons.length === 2 && alert.buttons.every((button) => widthOf(button) < half - 2 * space.s);
  // Below each other, and below the words, they have no room in a low window.
  const isAbreast = isLow && !isRow && alert.buttons.length > 1;
  return (
    <Layer onBack={() => wayOut && press(wayOut)}>
      <View
        accessibilityRole="alert"
        style={[
          styles.card,
          { width: isAbreast ? Math.min(width * 0.94, WIDEST_ABREAST) : card, maxHeight: height * 0.96 },
          isAbreast && styles.abreast,
        ]}
      >
        <ScrollView
          bounces={false}
          style={isAbreast ? styles.side : styles.scroll}
          contentContainerStyle={styles.middle}
        >
          <HeadingGroup words={[alert.title, alert.message].filter(Boolean).join('. ')} style={styles.words}>
            {alert.title ? (
              <Txt bold kind="large" center>
                {alert.title}
              </Txt>
            ) : null}
            {alert.message ? <Txt center>{alert.message}</Txt> : null}
          </HeadingGroup>
        </ScrollView>
        <ScrollView
          bounces={false}
          style={isAbreast ? styles.side : [styles.foot, { maxHeight: height / 2 }]}
          contentContainerStyle={[styles.middle, styles.buttons, isRow && styles.row]}
        >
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
        </ScrollView>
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
    gap: space.l,
    ...shadow.lifted,
  },
  abreast: { flexDirection: 'row', padding: space.l },
  side: { flex: 1 },
  // Schools write long notices: whatever they say, its buttons stay in view. So do the words over long answers.
  scroll: { flexGrow: 0, flexShrink: 1 },
  foot: { flexGrow: 0, flexShrink: 0 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  words: { gap: space.m },
  buttons: { gap: space.s },
  row: { flexDirection: 'row' },
  half: { flex: 1, paddingHorizontal: space.s },
});
