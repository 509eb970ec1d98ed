import { AudioModule, AudioQuality, type AudioRecorder, IOSOutputFormat } from 'expo-audio';
import { listenAgain, setAudioMode } from './audioMode';
import { stayAwake } from './awake';
import { device } from './device';
import { files } from './files';
import { isSlip, type RecordVoice } from './microphone.types';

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
  // What it isn't told at its making it never does.
  const recorder = new AudioModule.AudioRecorder(OPTIONS);
  try {
    await recorder.prepareToRecordAsync();
    recorder.record();
    return recorder;
  } catch (error) {
    recorder.release();
    throw error;
  }
}
/** Where it is after its end; Android alone tells when nothing came out, and leaves a broken file. */
async function end(recorder: AudioRecorder): Promise<string | null | undefined> {
  const told: unknown = await recorder.stop();
  return told ? (told as { url?: string }).url : recorder.uri;
}
/** On a full device it stays where it is, and can be used right away. */
async function keep(uri: string, path: string): Promise<string> {
  try {
    await files.copy(uri, path);
  } catch {
    return uri;
  }
  await files.remove(uri).catch(() => undefined);
  return path;
}

export const recordVoice: RecordVoice = async (path, { onLevel, onTaken }) => {
  const recorder = await begin().catch(async (error) => {
    await listenAgain();
    throw error;
  });
  let seconds = 0;
  const look = () => {
    // What an iPhone's status says counts on after a call, though nothing is heard any more.
    const { isRecording, currentTime } = recorder;
    // One that the system has ended has forgotten how long it was.
    seconds = Math.max(seconds, currentTime);
    if (isRecording) onLevel(Math.max(0, 1 - (recorder.getStatus().metering ?? SOFTEST) / SOFTEST));
    return isRecording;
  };
  const looking = setInterval(() => look() || onTaken(), 100);
  const sleepAgain = stayAwake();
  return {
    async stop() {
      clearInterval(looking);
      sleepAgain();
      look();
      try {
        const uri = await end(recorder);
        if (isSlip(seconds)) return undefined;
        if (!uri) throw new Error('nothing recorded');
        // First of all it is kept: what comes after it may fail.
        return { path: await keep(uri, path), seconds };
      } finally {
        recorder.release();
        // Otherwise everything later would sound from the small speaker at the ear.
        await listenAgain();
      }
    },
  };
};
