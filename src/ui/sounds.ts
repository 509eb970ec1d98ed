import { startSound } from '../platform/sound';

/** A kind word before the play time ends. */
export const remindKid = {
  zh: require('../../assets/sounds/remindKid_zh.mp3'),
  cn: require('../../assets/sounds/remindKid_cn.mp3'),
  english: require('../../assets/sounds/remindKid_english.mp3'),
} as const;

/** Two short knocks where a voice is missing. */
export const voUnavailable: number = require('../../assets/sounds/voUnavailable.mp3');

/** What answers a finger or an attempt. */
export const effects = {
  tap: require('../../assets/sounds/tap.mp3'),
  right: require('../../assets/sounds/right.mp3'),
  wrong: require('../../assets/sounds/wrong.mp3'),
  finale: require('../../assets/sounds/finale.mp3'),
  /** For children: a bubble that pops, and a welcome. */
  pop: require('../../assets/sounds/sound_6.mp3'),
  welcome: require('../../assets/sounds/sound_5.mp3'),
  giggle: require('../../assets/sounds/giggle.mp3'),
} as const;
export type Effect = keyof typeof effects;

let stop = () => {};
/** A new one takes the place of the one before. What can't be played stays silent. */
export function playEffect(name: Effect): void {
  stop();
  const release = () => stop();
  stop = startSound(effects[name], { onMove: () => undefined, onEnd: release, onError: release });
}
