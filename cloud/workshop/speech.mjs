/*
 * Turns a text into speech samples and those into MP3 bytes. Speaker and encoder are made once,
 * while the module loads, and shared by later calls, which is why speak and asMp3 set them up anew
 * each time.
 */
import load from '@echogarden/espeak-ng-emscripten';
import { createMp3Encoder } from 'wasm-media-encoders';

export const rate = 22050;
const speakers = { cantonese: 'yue+f3', putonghua: 'cmn+f3', english: 'en+f3' };
const loudest = 0.85;

const { eSpeakNGWorker: Speaker } = await load();
const speaker = new Speaker();
const encoder = await createMp3Encoder();

/** Samples between -1 and 1, slowly enough for a small child. */
export function speak(text, voice) {
  speaker.set_voice(speakers[voice]);
  speaker.set_rate(135);
  speaker.set_pitch(60);
  const parts = [];
  // The parts are copied as they come, and an empty one stands in where the speaker passes
  // nothing.
  speaker.synthesize(text, (part) => void parts.push(Float32Array.from(part ?? [])));
  const samples = inARow(parts);
  // Starting from 1 means that quiet speech is not made louder: a peak of 0.5 becomes 0.425, while
  // a peak of 2 is brought down to 0.85.
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 1);
  return samples.map((sample) => (sample / peak) * loudest);
}

export function inARow(sounds) {
  const whole = new Float32Array(sounds.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const sound of sounds) {
    whole.set(sound, at);
    at += sound.length;
  }
  return whole;
}

export function asMp3(samples) {
  encoder.configure({ sampleRate: rate, channels: 1, bitrate: 32 });
  // What the encoder gives back is overwritten by its next step.
  return Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())]);
}

export const recording = ({ text, voice }) => asMp3(speak(text, voice));
