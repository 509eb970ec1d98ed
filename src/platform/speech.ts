import { getAvailableVoicesAsync, speak, stop } from 'expo-speech';
import { AppState } from 'react-native';
import { device } from './device';
import type { Pronounce } from './speech.types';
import { voiceFor } from './tongues';

/** What is being said, or about to be. */
let current: object | undefined;

export const pronounce: Pronounce = async (sentence, tongue) => {
  hush();
  const mine = {};
  current = mine;
  const voices = await getAvailableVoicesAsync().catch(() => []);
  // Some of Android's voices speak only with a network.
  const own = voices.filter(({ identifier }) => !identifier.endsWith('-network'));
  const voice = voiceFor(own, tongue, ({ language }) => language);
  if (!voice || mine !== current) return;
  const { language, identifier } = voice;
  // Apple has a good voice for each language, and strange ones beside it; Android understands only names.
  speak(sentence, device.os === 'ios' ? { language } : { voice: identifier });
};

export function hush(): void {
  if (!current) return;
  current = undefined;
  stop().catch(() => undefined);
}
// Android would finish its sentence in the pocket, and an iPhone once it is taken out again.
AppState.addEventListener('change', (now) => now === 'background' && hush());
/** For a view that fills the display: whoever touches it has heard enough. */
export const hushing = { onTouchStart: hush };
