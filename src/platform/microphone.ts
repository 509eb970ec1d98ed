import { AudioModule, AudioQuality, IOSOutputFormat } from 'expo-audio';
import { setAudioMode } from './audioMode';
import { device } from './device';
import { files } from './files';
import type { RecordVoice } from './microphone.types';

const OPTIONS = {
  isMeteringEnabled: true,
  extension: '.mp4',
  numberOfChannels: 1,
  bitRate: 32_000,
  ...(device.os === 'ios'
    ? { sampleRate: 32_000, outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.MEDIUM }
    : { sampleRate: 16_000, outputFormat: 'mpeg4', audioEncoder: 'aac' }),
};
/** In decibels; what is softer counts as silence. */
const SOFTEST = -50;

async function begin() {
  await setAudioMode({ records: true });
  try {
    // What it isn't told at its making it never does.
    const recorder = new AudioModule.AudioRecorder(OPTIONS);
    await recorder.prepareToRecordAsync();
    recorder.record();
    return recorder;
  } catch (error) {
    await setAudioMode({ records: false });
    throw error;
  }
}

export const recordVoice: RecordVoice = async (path, onLevel) => {
  const recorder = await begin();
  const listening = setInterval(() => {
    const { metering = SOFTEST } = recorder.getStatus();
    onLevel(Math.max(0, 1 - metering / SOFTEST));
  }, 100);
  return {
    async stop() {
      clearInterval(listening);
      const seconds = recorder.getStatus().durationMillis / 1000;
      await recorder.stop();
      const { uri } = recorder;
      recorder.release();
      // Otherwise everything later would sound from the small speaker at the ear.
      await setAudioMode({ records: false });
      if (!uri) throw new Error('nothing recorded');
      await files.copy(uri, path);
      await files.remove(uri);
      return { path, seconds };
    },
  };
};
