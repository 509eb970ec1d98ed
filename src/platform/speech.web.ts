import type { Pronounce } from './speech.types';
import { voiceFor } from './tongues';

const { speechSynthesis: speech } = window;
/** Browsers begin to look for their voices when they are first asked. */
speech?.getVoices();

export const pronounce: Pronounce = (sentence, tongue) => {
  hush();
  const voice = speech && voiceFor(speech.getVoices(), tongue, ({ lang }) => lang);
  if (!voice) return;
  const words = new SpeechSynthesisUtterance(sentence);
  // The first of a language may be a joke: the browser knows its best one.
  words.lang = voice.lang;
  speech.speak(words);
};

export function hush(): void {
  if (speech?.speaking || speech?.pending) speech.cancel();
}
for (const touch of ['pointerdown', 'keydown', 'pagehide']) addEventListener(touch, hush, true);
export const hushing = {};
