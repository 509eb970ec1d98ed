/*
 * Plays a short scene in which a yawning bear fades into a sleeping one with three drifting
 * letters. Both pictures lie in the same place from the start, and one reveal value drives their
 * opacities in opposite directions. A timer sets it going after the yawn, or without delay when
 * calm motion is wanted.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { waits } from '../../app/waits';
import { Stillness } from '../../platform/stillness';
import { Dance } from '../../ui/Dance';
import { useCalm } from '../../ui/motion';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useReveal } from '../../ui/Reveal';
import { Txt } from '../../ui/Txt';
import { Waver } from '../../ui/Waver';

const YAWNING: number = require('../../../assets/images/bear_yawning.png');
/**
 * Width to height of the bear's place: 230 high gives 300 wide.
 */
const RATIO = 300 / 230;

/** Shows without a word that it is time to rest: while all else is still the bear yawns, lies down, and sleeps. */
export function SleepyBear({ height }: { height: number }) {
  const sleep = useReveal();
  const isCalm = useCalm();
  useEffect(() => {
    const lyingDown = setTimeout(() => sleep.move(true), isCalm ? 0 : waits.yawn);
    // Stops a bear that has left the screen from being moved, and keeps a change of calmness from
    // leaving two timers running.
    return () => clearTimeout(lyingDown);
  }, [sleep, isCalm]);
  return (
    <Stillness value={false}>
      <View style={[styles.place, { width: height * RATIO, height }]}>
        <Animated.View style={{ opacity: sleep.from(1, 0) }}>
          <Waver friend="bear" body={YAWNING} height={height} seconds={4} />
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: sleep.progress }]}>
          <Dance name="doze" seconds={4} style={styles.sleeper}>
            <Picture source={pictures.sleepingBear} fit="contain" />
          </Dance>
          {[0, 1, 2].map((third) => (
            <Dance key={third} name="dream" seconds={4.5} ahead={third / 3} style={styles.dream}>
              <Txt bold kind="title" color="#cfd8ff" aria-hidden>
                z
              </Txt>
            </Dance>
          ))}
        </Animated.View>
      </View>
    </Stillness>
  );
}
/**
 * The three letters share one spot, so their different starts of 0, 1/3 and 2/3 are what sets them
 * apart. Percentages keep that spot by the bear at any height.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  sleeper: { flex: 1 },
  dream: { position: 'absolute', left: '24%', top: '8%' },
});
