/*
 * Makes an MP4 film from pages of SVG pictures and text. For each page the speech decides how long
 * it lasts, and the sound is cut to the same number of frames. Pictures and sound are then encoded
 * apart, as H.264 and MP3, and their packets are copied into one file without being encoded again.
 */
import hme from 'h264-mp4-encoder';
import {
  BufferSource,
  BufferTarget,
  EncodedAudioPacketSource,
  EncodedPacketSink,
  EncodedVideoPacketSource,
  Input,
  MP3,
  MP4,
  Mp4OutputFormat,
  Output,
} from 'mediabunny';
import { paint } from './picture.mjs';
import { asMp3, inARow, rate, speak } from './speech.mjs';

const framesPerSecond = 4;
const pause = 0.9;

/** Reads a story aloud. The pictures of a page take turns, as paper puppets move. */
export async function film({ width, height, voice, pages }) {
  const told = pages.map(({ text, pictures, isOnce, beat }) => {
    const words = text ? speak(text, voice) : new Float32Array();
    // Two seconds of speech and the pause of 0.9 make 11.6 frames, rounded up to 12, so the page
    // lasts 3 seconds. A page without text gets 4 frames, or more if its pictures come once and
    // are more.
    const spoken = Math.ceil((words.length / rate + pause) * framesPerSecond);
    const frames = isOnce ? Math.max(spoken, pictures.length) : spoken;
    // The length comes from the frames, not from the speech; otherwise sound and pictures would
    // drift apart from page to page.
    const sound = new Float32Array((frames / framesPerSecond) * rate);
    // A third of the pause goes before the words, and the rest follows them.
    sound.set(words, (pause / 3) * rate);
    if (beat) clap(sound, beat);
    return { frames, sound, pictures, isOnce };
  });
  return joined(await moving(told, width, height), asMp3(inARow(told.map(({ sound }) => sound))));
}

/** Two pieces of wood, struck softly. */
function clap(sound, beat) {
  const lasts = 0.08 * rate;
  // Stops before a clap that would run past the end. Rounding keeps the start a whole number,
  // because a fractional index would change no sample. Claps are added to the speech, not put in
  // its place.
  for (let start = 0; start + lasts < sound.length; start += Math.round(beat * rate))
    for (let at = 0; at < lasts; at++)
      sound[start + at] += 0.14 * Math.sin((at / rate) * 2 * Math.PI * 1100) * Math.exp(-at / (0.015 * rate));
}

async function moving(pages, width, height) {
  const encoder = await hme.createH264MP4Encoder();
  Object.assign(encoder, { width, height, frameRate: framesPerSecond, quantizationParameter: 30, speed: 10 });
  encoder.groupOfPictures = framesPerSecond * 4;
  encoder.initialize();
  for (const { frames, pictures, isOnce } of pages) {
    // Each picture is painted once, however many frames show it. With three pictures that take
    // turns, the frames show 0, 1, 2, 0; with isOnce, they show 0, 1, 2, 2.
    const painted = pictures.map((svg) => paint(svg).pixels);
    const last = painted.length - 1;
    for (let frame = 0; frame < frames; frame++)
      encoder.addFrameRgba(painted[isOnce ? Math.min(frame, last) : frame % painted.length]);
  }
  encoder.finalize();
  // The finished film must be read before delete, which frees the encoder.
  const bytes = encoder.FS.readFile(encoder.outputFilename);
  encoder.delete();
  return bytes;
}

async function joined(pictures, sound) {
  const output = new Output({
    format: new Mp4OutputFormat({ fastStart: 'in-memory' }),
    target: new BufferTarget(),
  });
  const [video, audio] = [new EncodedVideoPacketSource('avc'), new EncodedAudioPacketSource('mp3')];
  output.addVideoTrack(video);
  output.addAudioTrack(audio);
  // Both tracks have to be added before the output starts.
  await output.start();
  await Promise.all([
    copy(await opened(pictures, MP4).getPrimaryVideoTrack(), video),
    copy(await opened(sound, MP3).getPrimaryAudioTrack(), audio),
  ]);
  await output.finalize();
  return new Uint8Array(output.target.buffer);
}

const opened = (bytes, format) => new Input({ formats: [format], source: new BufferSource(bytes) });

async function copy(track, target) {
  const decoderConfig = await track.getDecoderConfig();
  for await (const packet of new EncodedPacketSink(track).packets())
    await target.add(packet, { decoderConfig });
  target.close();
}
