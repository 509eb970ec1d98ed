/*
 * Records the microphone in a browser. While the stream runs, its level is measured and what has
 * been recorded so far is written to the path again and again; stopping writes the whole once
 * more.
 */
import { stayAwake } from './awake';
import { isSlip, type RecordVoice } from './microphone.types';
import { keepBlob, recordStream, silence } from './recording.web';

const VOICE_BITS = 32_000;

/** Tells how loud a stream is, a few times a second. */
function listen(stream: MediaStream, onLevel: (level: number) => void): () => void {
  const sound = new AudioContext();
  const ear = sound.createAnalyser();
  sound.createMediaStreamSource(stream).connect(ear);
  const heard = new Uint8Array(ear.fftSize);
  const listening = setInterval(() => {
    ear.getByteTimeDomainData(heard);
    // Silence lies at 128. A loudest value of 173 is 45 away and gives 45 / 90 = 0.5; from 90 on
    // it is 1.
    const loudest = heard.reduce((most, value) => Math.max(most, Math.abs(value - 128)), 0);
    onLevel(Math.min(1, loudest / 90));
  }, 100);
  return () => {
    clearInterval(listening);
    void sound.close();
  };
}

const ask = (event: BeforeUnloadEvent) => event.preventDefault();

export const recordVoice: RecordVoice = async (path, { onLevel, onKept, onTaken }) => {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
  const start = performance.now();
  let writing: Promise<void> | undefined;
  const keep = async (soFar: Blob): Promise<void> => {
    const seconds = (performance.now() - start) / 1000;
    // Told only if the recording really lies at the path asked for.
    if ((await keepBlob(soFar, path)) === path) onKept({ path, seconds });
    writing = undefined;
  };
  const recording = recordStream(stream, 'audio', VOICE_BITS, (soFar) => {
    // While one state is being written, newer ones are passed over.
    writing ??= keep(soFar);
  });
  const stopListening = listen(stream, onLevel);
  const sleepAgain = stayAwake();
  for (const track of stream.getTracks()) track.addEventListener('ended', onTaken);
  // Who closes the page now ends it.
  window.addEventListener('beforeunload', ask);
  return {
    async stop() {
      // Taken first, so that the waiting below doesn't count.
      const seconds = (performance.now() - start) / 1000;
      stopListening();
      sleepAgain();
      const voice = await recording.stop();
      silence(stream);
      // An older, shorter state still being written could otherwise land on top of the final one.
      await writing;
      window.removeEventListener('beforeunload', ask);
      if (isSlip(seconds)) return undefined;
      if (!voice.size) throw new Error('nothing recorded');
      return { path: await keepBlob(voice, path), seconds };
    },
  };
};
