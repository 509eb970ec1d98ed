/*
 * Shows one line of contact details and offers, on a tap, to call, to write or to cancel. The
 * details come from the app's state, phone and mail by region and the hours by language. The line
 * either stands still, when useCalm says so, or runs: RunningText measures its text, then shifts
 * two copies to the left by one width and one gap. At that point the second copy is where the
 * first began, so the jump back can't be seen.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { callHotline, writeSupportMail } from '../../settings/support/contact';
import { repeat, useCalm, useNativeDriver } from '../../ui/motion';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { useReach } from '../../ui/window';
import { navigationTexts as common } from '../texts';
import { contactTexts } from './contactTexts';

const GAP = 50;
/** Points in a second. */
const SPEED = 60;

/** A line that runs along the bottom of the homes: how to reach the people who help. */
export function ContactBar({ app }: { app: App }) {
  const isCalm = useCalm();
  const text = say(app, 'contactUs');
  return (
    <Tap label={text} give={1} onPress={() => offerContact(app)} style={[styles.bar, useReach(5)]}>
      {isCalm ? (
        <Txt kind="tiny" color={colors.white}>
          {text}
        </Txt>
      ) : (
        <RunningText text={text} />
      )}
    </Tap>
  );
}

function say({ state }: App, key: keyof typeof contactTexts): string {
  const { language, region, hotline, supportEmail, serviceHours } = state;
  const names = { phone: hotline[region], mail: supportEmail[region], hours: serviceHours[language] };
  return textOf(contactTexts, language, key, names);
}

/**
 * The question has neither title nor message, as the buttons carry the number and the address
 * themselves. Cancel has no handler and merely closes it.
 */
function offerContact(app: App): void {
  app._alert('', '', [
    { text: say(app, 'callPhone'), onPress: () => void callHotline(app) },
    { text: say(app, 'sendMail'), onPress: () => void writeSupportMail(app) },
    { text: textOf(common, app.state.language, 'cancel') },
  ]);
}

function RunningText({ text }: { text: string }) {
  const [width, setWidth] = useState(0);
  const [time] = useState(() => new Animated.Value(0));
  const length = width + GAP;
  useEffect(() => {
    // The width is 0 until the first layout has been reported; a run started before that would
    // cover the gap alone.
    if (!width) return;
    // The duration grows with the text, which keeps the speed the same: a text of 550 and the gap
    // of 50 make 600 points, so a round takes 10,000 ms.
    const duration = (length / SPEED) * 1000;
    const run = repeat(
      Animated.timing(time, { toValue: 1, duration, easing: Easing.linear, useNativeDriver }),
    );
    run.start();
    return () => run.stop();
  }, [width, length, time]);

  const translateX = time.interpolate({ inputRange: [0, 1], outputRange: [0, -length] });
  // Both copies report their layout, but they hold the same text, so the second report sets the
  // same width and restarts nothing.
  return (
    <Animated.View style={[styles.line, { transform: [{ translateX }] }]}>
      {['first', 'next'].map((copy) => (
        <View key={copy} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          <Txt kind="tiny" lines={1} color={colors.white}>
            {text}
          </Txt>
        </View>
      ))}
    </Animated.View>
  );
}

/**
 * The row is made far wider than the bar so that a copy takes the full width of its text instead
 * of being cut to the screen; the bar hides what sticks out.
 */
const styles = StyleSheet.create({
  bar: { paddingVertical: 5, overflow: 'hidden', backgroundColor: '#175fd4' },
  line: { flexDirection: 'row', gap: GAP, width: 100_000 },
});
