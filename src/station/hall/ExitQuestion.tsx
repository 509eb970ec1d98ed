import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { DialogFrame } from '../../ui/DialogFrame';
import { useCalm, useNativeDriver } from '../../ui/motion';
import { pictures } from '../../ui/pictures';
import { colors, space } from '../../ui/theme';
import { HallCover } from './HallCover';
import { stationTexts } from './texts';

interface Props {
  app: App;
  onYes: () => void;
  onNo: () => void;
}
/** Shall we go home? */
export const ExitQuestion = ({ app, onYes, onNo }: Props) => (
  <HallCover onClose={onNo}>
    <DialogFrame
      title={say(app, stationTexts, 'exitGodot')}
      foot={
        <View style={styles.buttons}>
          <Button
            large
            kind="plain"
            color={colors.blue}
            title={say(app, stationTexts, 'yes')}
            onPress={onYes}
            style={styles.button}
          />
          <Button
            large
            color={colors.blue}
            title={say(app, stationTexts, 'no')}
            onPress={onNo}
            style={styles.button}
          />
        </View>
      }
    >
      <Runners />
    </DialogFrame>
  </HallCover>
);

const RUNNERS = [pictures.catHappy, pictures.dogHappy, pictures.dragonHappy, pictures.bearHappy];
const STEP = 520;

/** The animals hop along, each a little later than the one before. */
function Runners() {
  const isCalm = useCalm();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isCalm) return;
    const run = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: STEP * 2,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      }),
    );
    run.start();
    return () => run.stop();
  }, [time, isCalm]);
  return (
    <View style={styles.runners}>
      {RUNNERS.map((source, place) => {
        const late = place / (RUNNERS.length * 2);
        const range = [0, late, late + 0.2, late + 0.4, 1];
        const translateY = time.interpolate({ inputRange: range, outputRange: [0, 0, -14, 0, 0] });
        return (
          <Animated.Image
            key={`runner-${place.toString()}`}
            source={source}
            resizeMode="contain"
            style={[styles.runner, { transform: [{ translateY }] }]}
          />
        );
      })}
    </View>
  );
}
const styles = StyleSheet.create({
  runners: { flexDirection: 'row', justifyContent: 'center', gap: space.xs, paddingTop: 14 },
  runner: { width: 64, height: 70 },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1, paddingHorizontal: space.s },
});
