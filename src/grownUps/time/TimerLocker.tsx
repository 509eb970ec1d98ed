/*
 * Covers the app once the day's play is used up: a sky with stars and ships behind, the sleeping
 * bear with its words in front. The motion of the sky starts with the first drawing and is stopped
 * when the dialog goes. The way out is the button, which hands over to askForPlayTime; nothing
 * here closes the dialog itself.
 */
import { useEffect, useState } from 'react';
import { Animated, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { sayAloud } from '../../app/aloud';
import { wordsOf } from '../../app/texts/dialogWords';
import { takeDisplay } from '../../platform/takeDisplay';
import { Button } from '../../ui/Button';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useTightWords } from '../../ui/shape';
import { colors } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { Asleep } from './Asleep';
import { startLockerMotion } from './lockerMotion';
import { askForPlayTime } from './playTime';

declare module '../../app/dialogProps' {
  interface DialogProps {
    TimerLocker: object;
  }
}

/** The day's play is over: a night sky, a sleeping bear, and a button for parents. */
export function TimerLocker({ app }: { app: App }) {
  const say = wordsOf(app);
  const { width, height } = useWindow();
  // The function is handed over uncalled, so React runs it for the first drawing and keeps its
  // result. Calling it here would start a new motion at each drawing.
  const [{ values, stop }] = useState(startLockerMotion);
  // Returns stop as the cleanup instead of calling it: the motion runs until the dialog is taken
  // away.
  useEffect(() => stop, [stop]);
  // A square window counts as held across, as it does in Asleep, so sky and bear agree.
  const isUpright = height > width;
  const isTight = useTightWords();
  const sentence = say('timeIsUp');
  useEffect(() => sayAloud(app, sentence), [app, sentence]);
  useEffect(takeDisplay, []);
  // Matched by place with pictures.stars: the first value fades the first picture, and so on. A
  // further value needs a further picture.
  const stars = [values.starAnimation1, values.starAnimation2, values.starAnimation3];
  return (
    <Layer>
      <View style={styles.sky}>
        <Picture
          source={(isUpright ? pictures.lockerPortrait : pictures.lockerLandscape) as number}
          style={[StyleSheet.absoluteFill, styles.whole]}
        />
        {stars.map((opacity, place) => (
          <Animated.Image
            key={`stars-${place.toString()}`}
            source={pictures.stars[place]}
            resizeMode="cover"
            style={[styles.stars, isUpright ? styles.above : styles.beside, { opacity }]}
          />
        ))}
        {isUpright && !isTight && (
          <>
            <Ship source={pictures.spaceship1} offset={values.spaceshipAnimation1} style={styles.left} />
            <Ship source={pictures.spaceship2} offset={values.spaceshipAnimation2} style={styles.right} />
          </>
        )}
      </View>
      <Asleep title={sentence} text={say('askForMore')}>
        <Button
          title={say('unlock')}
          icon="lock"
          kind="plain"
          color={colors.orange}
          onPress={() => askForPlayTime(app)}
        />
      </Asleep>
    </Layer>
  );
}

interface ShipProps {
  source: ImageSourcePropType;
  offset: Animated.Value;
  style: object;
}
/**
 * The offset shifts the ship up or down from the top set in its style. The style handed in comes
 * after the common one and may override it: the right ship starts at 24% instead of 14%.
 */
const Ship = ({ source, offset, style }: ShipProps) => (
  <Animated.Image
    source={source}
    resizeMode="contain"
    style={[styles.ship, style, { transform: [{ translateY: offset }] }]}
  />
);

/**
 * The stars keep to the bear's part of the screen. Held upright that is the top, 344 of 800
 * points; held across it is the right side, since Asleep reverses its row and puts the bear there.
 */
const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, backgroundColor: '#1b2350' },
  whole: { width: '100%', height: '100%' },
  // None lies behind the words.
  stars: { position: 'absolute', top: 0, right: 0 },
  above: { width: '100%', height: '43%' },
  beside: { width: '36%', height: '60%' },
  ship: { position: 'absolute', width: 90, height: 90, top: '14%' },
  left: { left: 24 },
  right: { right: 24, top: '24%' },
});
