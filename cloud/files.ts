/*
 * Answers requests for media with a whole file or a stretch of it. A path is first turned into a
 * file below the media folder and checked; its bytes then go to fileReply, which needs just bytes
 * and a name and never touches the disk itself.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { type CloudReply, plain, reply, type Visit } from './http';

const folder = path.join(__dirname, 'media');

const types: Record<string, string> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  m3u8: 'application/vnd.apple.mpegurl',
  ts: 'video/mp2t',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  pdf: 'application/pdf',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
};

export const extensionOf = (name: string): string => path.extname(name).slice(1).toLowerCase();

export function mediaFile({ path: name, headers }: Visit): CloudReply {
  const file = path.join(folder, decodeURIComponent(name));
  // The check comes after decoding and joining, when two dots in the name have already been
  // resolved. The separator at the end keeps out a neighbouring folder whose name merely begins
  // the same way.
  const isServed = file.startsWith(folder + path.sep) && extensionOf(file) in types && existsSync(file);
  if (!isServed) return plain('Not found', 404);
  const whole = fileReply(readFileSync(file), file, headers.range);
  const changedAt = statSync(file).mtime.toUTCString();
  return { ...whole, headers: { ...whole.headers, 'last-modified': changedAt } };
}

/** The whole file or the stretch of bytes that a player asks for. */
export function fileReply(bytes: Uint8Array, name: string, range?: string): CloudReply {
  const type = types[extensionOf(name)] ?? 'application/octet-stream';
  const ranged = { 'accept-ranges': 'bytes' };
  const asked = /^bytes=(\d*)-(\d*)$/.exec(range ?? '');
  // A header that does not fit, such as one with several ranges or a bare bytes=-, gets the whole
  // file with status 200.
  if (!asked || (!asked[1] && !asked[2])) return reply(200, type, bytes, ranged);
  const [from, to] = stretch(asked[1], asked[2], bytes.length);
  if (from > to) return reply(416, type, '', { ...ranged, 'content-range': `bytes */${bytes.length}` });
  const told = { ...ranged, 'content-range': `bytes ${from}-${to}/${bytes.length}` };
  // The last byte of a range is included but subarray stops before its end, hence the 1.
  return reply(206, type, bytes.subarray(from, to + 1), told);
}

function stretch(first: string, last: string, size: number): [from: number, to: number] {
  // No first number means the last bytes: -500 of 2000 gives 1500 to 1999, and asking for more
  // than there is starts at 0.
  if (!first) return [Math.max(0, size - Number(last)), size - 1];
  return [Number(first), last ? Math.min(Number(last), size - 1) : size - 1];
}
