import { inflate } from 'pako';

/** A picture's points, row by row from the top: red, green, blue and, with four channels, how dense it is. */
export interface Pixels {
  width: number;
  height: number;
  channels: 3 | 4;
  data: Uint8Array;
}

const HEAD = 8;
/** How a PNG says that a point has eight bits for each of its three or four channels: as phones write them. */
const KINDS: Record<string, Pixels['channels'] | undefined> = { '8 2': 3, '8 6': 4 };
const channelsOf = (png: Uint8Array) => KINDS[`${png[HEAD + 16]} ${png[HEAD + 17]}`];
/** Whether something behind it may show through. */
export const isClear = (png: Uint8Array): boolean => channelsOf(png) === 4;

export function pixelsOf(png: Uint8Array): Pixels {
  const view = new DataView(png.buffer, png.byteOffset, png.byteLength);
  const [width, height] = [view.getUint32(HEAD + 8), view.getUint32(HEAD + 12)];
  const channels = channelsOf(png);
  if (!channels) throw new Error('another kind of picture');
  const rows = inflate(packedIn(png, view));
  return { width, height, channels, data: unfiltered(rows, width * channels, channels) };
}

/** All parts that hold points, one after the other. */
function packedIn(png: Uint8Array, view: DataView): Uint8Array {
  const parts: Uint8Array[] = [];
  for (let place = HEAD; place < png.length; place += view.getUint32(place) + 12) {
    const isData = String.fromCharCode(...png.subarray(place + 4, place + 8)) === 'IDAT';
    if (isData) parts.push(png.subarray(place + 8, place + 8 + view.getUint32(place)));
  }
  const packed = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let place = 0;
  for (const part of parts) {
    packed.set(part, place);
    place += part.length;
  }
  return packed;
}

/** Each row says what its bytes are counted from: those on the left, above, between, or the likeliest of these. */
function unfiltered(rows: Uint8Array, length: number, step: number): Uint8Array {
  const height = rows.length / (length + 1);
  const data = new Uint8Array(height * length);
  for (let row = 0, from = 0, to = 0; row < height; row++) {
    const filter = rows[from++];
    for (let x = 0; x < length; x++, from++, to++) {
      const left = x < step || filter === 2 ? 0 : data[to - step];
      const above = row === 0 || filter === 1 ? 0 : data[to - length];
      if (filter === 0) data[to] = rows[from];
      else if (filter < 3) data[to] = rows[from] + left + above;
      else if (filter === 3) data[to] = rows[from] + ((left + above) >> 1);
      else
        data[to] = rows[from] + likeliest(left, above, x < step || row === 0 ? 0 : data[to - length - step]);
    }
  }
  return data;
}
function likeliest(left: number, above: number, corner: number): number {
  const [byLeft, byAbove] = [Math.abs(above - corner), Math.abs(left - corner)];
  const byCorner = Math.abs(left + above - 2 * corner);
  if (byLeft <= byAbove && byLeft <= byCorner) return left;
  return byAbove <= byCorner ? above : corner;
}

const BITMAP_HEAD = 54;
/** As a file that every system reads, with white where there is nothing. */
export function onWhite({ width, height, channels, data }: Pixels): Uint8Array {
  const row = 4 * Math.ceil((3 * width) / 4);
  const file = new Uint8Array(BITMAP_HEAD + row * height);
  const view = new DataView(file.buffer);
  file.set([0x42, 0x4d]);
  for (const [place, value] of [
    [2, file.length],
    [10, BITMAP_HEAD],
    [14, 40],
    [18, width],
    // Upside down by itself.
    [22, -height],
    [26, 1 + (24 << 16)],
  ])
    view.setInt32(place, value, true);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const from = channels * (y * width + x);
      const to = BITMAP_HEAD + y * row + 3 * x;
      const density = channels === 4 ? data[from + 3] : 255;
      for (let color = 0; color < 3; color++)
        file[to + 2 - color] = 255 + ((data[from + color] - 255) * density) / 255;
    }
  }
  return file;
}
