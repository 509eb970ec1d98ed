import { writeFileSync } from 'node:fs';
import { paint, type View } from './stage';
import { ffmpeg } from './tools';

const withFewColours =
  '[0]split[a][b];[a]palettegen=max_colors=160:reserve_transparent=0[p];[b][p]paletteuse=dither=none';

/** Flat drawings need few colours: a palette makes the file a third as large. */
export function savePicture(file: string, view: View, content: string): void {
  const png = paint(view, content).asPng();
  ffmpeg(['-f', 'png_pipe', '-i', '-', '-filter_complex', withFewColours, '-pred', 'none', file], png);
}

/** Keeps what is transparent. */
export const saveCutOut = (file: string, view: View, content: string) =>
  writeFileSync(file, paint(view, content).asPng());
