import {
  AudioModule,
  AudioQuality,
  IOSOutputFormat,
  type RecordingOptions,
  setAudioModeAsync,
} from 'expo-audio';
import { device } from './device';
import { files } from './files';
import type { RecordVoice } from './microphone.types';

const isIos = device.os === 'ios';
const OPTIONS: RecordingOptions = {
  isMeteringEnabled: true,
  extension: '.mp4',
  numberOfChannels: 1,
  sampleRate: isIos ? 32_000 : 16_000,
  bitRate: 32_000,
  android: { outputFormat: 'mpeg4', audioEncoder: 'aac' },
  ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.MEDIUM },
  web: {},
};
/** In decibels; what is softer counts as silence. */
const SOFTEST = -50;

export const recordVoice: RecordVoice = async (path, onLevel) => {
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const recorder = new AudioModule.AudioRecorder({});
  await recorder.prepareToRecordAsync(OPTIONS);
  recorder.record();
  const listening = setInterval(() => {
    const { metering = SOFTEST } = recorder.getStatus();
    onLevel(Math.max(0, 1 - metering / SOFTEST));
  }, 100);
  return {
    async stop() {
      clearInterval(listening);
      const seconds = recorder.getStatus().durationMillis / 1000;
      await recorder.stop();
      // Otherwise everything later would sound from the small speaker at the ear.
      await setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });
      if (!recorder.uri) throw new Error('nothing recorded');
      await files.copy(recorder.uri, path);
      await files.remove(recorder.uri);
      return { path, seconds };
    },
  };
};
