import { AudioModule, type AudioRecorder } from 'expo-audio';
import { device } from './device';

/** It never records: only a recorder is told what is plugged in. */
let listener: AudioRecorder | undefined;

/**
 * How many things to speak into there are; headphones bring one of their own. Android's players play on aloud when those
 * are pulled out or switched off, so whoever plays looks whether one has gone. Apple's stop by themselves.
 */
export function countMicrophones(): number {
  if (device.os !== 'android') return 0;
  try {
    listener ??= new AudioModule.AudioRecorder({ extension: '.mp4' });
    return listener.getAvailableInputs().length;
  } catch {
    return 0;
  }
}
