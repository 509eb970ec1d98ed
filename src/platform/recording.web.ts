import { files } from './files';

/** The one that phones play as well, where the browser can write it. */
const TYPES = {
  video: ['video/mp4;codecs=avc1,mp4a.40.2', 'video/mp4', 'video/webm'],
  audio: ['audio/mp4;codecs=mp4a.40.2', 'audio/mp4', 'audio/webm'],
};

const LONGEST_START = 2000;

export interface Recording {
  /** Ends it, and says what came out. */
  stop(): Promise<Blob>;
}
/** Writes down what a camera or a microphone brings. Once a second it hands over all that it has so far. */
export function recordStream(
  stream: MediaStream,
  kind: keyof typeof TYPES,
  bits?: number,
  onPart?: (soFar: Blob) => void,
): Recording {
  const mimeType = TYPES[kind].find((type) => MediaRecorder.isTypeSupported(type));
  const rate = kind === 'video' ? { videoBitsPerSecond: bits } : { audioBitsPerSecond: bits };
  const recorder = new MediaRecorder(stream, { mimeType, ...rate });
  const parts: Blob[] = [];
  const soFar = () => new Blob(parts, { type: recorder.mimeType.replace(/;.*/, '') });
  recorder.ondataavailable = ({ data }) => {
    parts.push(data);
    if (recorder.state !== 'inactive') onPart?.(soFar());
  };
  const ended = new Promise<void>((done) => {
    recorder.onstop = () => done();
  });
  const begun = new Promise<void>((done) => {
    recorder.onstart = () => done();
  });
  recorder.start(1000);
  return {
    async stop() {
      // Ended before the first sound has come it would hold nothing. Some microphones bring none at all.
      await Promise.race([begun, new Promise((done) => setTimeout(done, LONGEST_START))]);
      if (recorder.state !== 'inactive') recorder.stop();
      await ended;
      return soFar();
    },
  };
}
/** On a full device it stays where it is for as long as the page is open. */
export async function keepBlob(content: Blob, path: string): Promise<string> {
  const address = URL.createObjectURL(content);
  try {
    await files.copy(address, path);
  } catch {
    return address;
  }
  URL.revokeObjectURL(address);
  return path;
}
export const silence = (stream?: MediaStream): void => {
  for (const track of stream?.getTracks() ?? []) track.stop();
};
