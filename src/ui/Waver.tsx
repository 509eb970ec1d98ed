import { StyleSheet, View } from 'react-native';
import { Dance } from './Dance';
import { Picture } from './Picture';

/** Friends who laugh, and the arm of each around its shoulder. */
const FRIENDS = {
  bear: {
    body: require('../../assets/images/bear_laughing.png'),
    arm: require('../../assets/images/bear_arm.png'),
  },
  cat: {
    body: require('../../assets/images/cat_laughing.png'),
    arm: require('../../assets/images/cat_arm.png'),
  },
  dog: {
    body: require('../../assets/images/dog_laughing.png'),
    arm: require('../../assets/images/dog_arm.png'),
  },
  dragon: {
    body: require('../../assets/images/dragon_laughing.png'),
    arm: require('../../assets/images/dragon_arm.png'),
  },
};
export type FriendName = keyof typeof FRIENDS;

/** Of the drawing, 170 by 184: where the shoulder is, and how far the arm's picture reaches around it. */
const SHOULDER = { x: 60 / 184, y: 126 / 184 };
const REACH = 40 / 184;
const WIDTH = 170 / 184;

interface Props {
  friend: FriendName;
  height: number;
  /** Another picture of it, with the same shoulder. */
  body?: number;
  /** So long takes a wave. */
  seconds?: number;
}
/** One of the friends waves. */
export function Waver({ friend, height, body = FRIENDS[friend].body, seconds = 1.4 }: Props) {
  const arm = {
    left: (SHOULDER.x - REACH) * height,
    top: (SHOULDER.y - REACH) * height,
    width: 2 * REACH * height,
    height: 2 * REACH * height,
  };
  return (
    <View style={{ width: WIDTH * height, height }}>
      <Picture source={body} fit="contain" style={StyleSheet.absoluteFill} />
      <Dance name="wave" seconds={seconds} style={[styles.arm, arm]}>
        <Picture source={FRIENDS[friend].arm} fit="contain" style={StyleSheet.absoluteFill} />
      </Dance>
    </View>
  );
}
const styles = StyleSheet.create({ arm: { position: 'absolute' } });
