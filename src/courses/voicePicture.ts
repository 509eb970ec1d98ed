/*
 * Picks the picture that stands for a voice. Only putonghua depends on the region, with a picture
 * of its own in tw; otherwise the voice itself is the key.
 */
import type { Region } from '../api/records';
import type { VoiceLanguage } from '../app/launcher/voices';

const PICTURES = {
  cantonese: require('../../assets/images/wondernook_cantonese.png'),
  putonghua: require('../../assets/images/wondernook_putonghua.png'),
  putonghuaOfTaiwan: require('../../assets/images/wondernook_putonghua_tw.png'),
  english: require('../../assets/images/wondernook_english.png'),
};
/** Each voice has an animal that speaks it. */
export const voicePicture = (region: Region, voice: VoiceLanguage): number =>
  PICTURES[region === 'tw' && voice === 'putonghua' ? 'putonghuaOfTaiwan' : voice];
