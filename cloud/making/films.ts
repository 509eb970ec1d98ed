import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { asInput, bytesOf, type Sound } from './sound/sound';
import { filmView, paint, type Scene } from './stage';
import { ffmpeg } from './tools';

const framesPerSecond = 24;

const { width, height } = filmView;

const asFrames = [
  '-f',
  'rawvideo',
  '-pix_fmt',
  'rgba',
  '-s',
  `${width}x${height}`,
  '-r',
  `${framesPerSecond}`,
  '-i',
  '-',
];

/** Every phone plays this kind, and flat drawings need few bits. */
const encoded = [
  ...[
    '-c:v',
    'libx264',
    '-profile:v',
    'baseline',
    '-pix_fmt',
    'yuv420p',
    '-preset',
    'veryslow',
    '-tune',
    'animation',
  ],
  ...['-crf', '28', '-g', `${framesPerSecond * 4}`],
];

/** The pictures of a film, without sound. */
export async function film(file: string, scene: Scene, seconds: number): Promise<void> {
  const encoder = spawn('ffmpeg', ['-v', 'error', '-y', ...asFrames, ...encoded, file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const ended = once(encoder, 'close');
  for (let frame = 0; frame < seconds * framesPerSecond; frame++)
    if (!encoder.stdin.write(paint(filmView, scene(frame / framesPerSecond)).pixels))
      await once(encoder.stdin, 'drain');
  encoder.stdin.end();
  const [status] = await ended;
  if (status !== 0) throw new Error(`${file} could not be encoded`);
}

const withSound = ['-map', '0:v', '-map', '1:a', '-c:v', 'copy', '-c:a', 'aac', '-b:a', '56k'];

/** Adds the sound to the pictures; the film can start before all of it has arrived. */
export const addSound = (pictures: string, sound: Sound, file: string) =>
  ffmpeg(['-i', pictures, ...asInput, ...withSound, '-movflags', '+faststart', file], bytesOf(sound));

/** The film in pieces of a few seconds, with the list that names them. */
export const asStream = (pictures: string, sound: Sound, list: string) =>
  ffmpeg(
    [
      ...['-i', pictures, ...asInput, ...withSound],
      ...[
        '-f',
        'hls',
        '-hls_time',
        '4',
        '-hls_playlist_type',
        'vod',
        '-hls_segment_filename',
        list.replace(/index\.m3u8$/, 'piece-%d.ts'),
        list,
      ],
    ],
    bytesOf(sound),
  );
