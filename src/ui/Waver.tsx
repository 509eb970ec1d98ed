import { StyleSheet, View } from 'react-native';
import { Dance } from './Dance';
import { Picture } from './Picture';
import { pictures } from './pictures';

export type FriendName = keyof typeof pictures.waving;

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
export function Waver({ friend, height, body = pictures.waving[friend].body, seconds = 1.4 }: Props) {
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
        <Picture source={pictures.waving[friend].arm} fit="contain" style={StyleSheet.absoluteFill} />
      </Dance>
    </View>
  );
}
const styles = StyleSheet.create({ arm: { position: 'absolute' } });
