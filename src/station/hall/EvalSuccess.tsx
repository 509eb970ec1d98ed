import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { Dialog } from '../../ui/Dialog';
import { Icon } from '../../ui/Icon';
import { useCalm, useNativeDriver } from '../../ui/motion';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';
import { stationTexts } from './texts';

/** It has been handed in: stars fly, and the cat is proud. */
export const EvalSuccess = ({ app, onReturn }: { app: App; onReturn: () => void }) => (
  <Dialog title={say(app, stationTexts, 'success')} onBack={onReturn}>
    <View style={styles.scene}>
      <Fireworks />
      <Picture source={pictures.catHappy} fit="contain" style={styles.cat} />
    </View>
    <Button large title={say(app, stationTexts, 'return')} onPress={onReturn} />
  </Dialog>
);

const SPARKS = [
  colors.orange,
  colors.blue,
  colors.red,
  colors.green,
  colors.plum,
  '#ffc531',
  '#ef8fb4',
  '#3fb8d9',
];
const REACH = 96;

/** Stars that fly out of the middle, again and again. */
function Fireworks() {
  const isCalm = useCalm();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isCalm) return time.setValue(0.7);
    const burst = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: 1500,
        easing: Easing.out(Easing.quad),
        useNativeDriver,
        isInteraction: false,
      }),
    );
    burst.start();
    return () => burst.stop();
  }, [time, isCalm]);
  const opacity = time.interpolate({ inputRange: [0, 0.1, 0.7, 1], outputRange: [0, 1, 1, 0] });
  return SPARKS.map((color, place) => {
    const angle = (2 * Math.PI * place) / SPARKS.length;
    const fly = (way: number) => time.interpolate({ inputRange: [0, 1], outputRange: [0, way * REACH] });
    return (
      <Animated.View
        key={color}
        style={[
          styles.spark,
          {
            opacity,
            transform: [{ translateX: fly(Math.sin(angle)) }, { translateY: fly(-Math.cos(angle)) }],
          },
        ]}
      >
        <Icon name="star" size={26} color={color} />
      </Animated.View>
    );
  });
}
const styles = StyleSheet.create({
  scene: { height: 190, alignItems: 'center', justifyContent: 'center' },
  cat: { width: 130, height: 140 },
  spark: { position: 'absolute' },
});
