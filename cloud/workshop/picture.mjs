/*
 * Renders SVG markup to PNG bytes; system fonts are switched off, so text can be set in just the
 * three font files listed here.
 */
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';

const fontFiles = [
  '../media/letters/traditional.otf',
  '../media/letters/simplified.otf',
  import.meta.resolve('@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf'),
].map((file) => fileURLToPath(new URL(file, import.meta.url)));

export const paint = (svg) => new Resvg(svg, { font: { loadSystemFonts: false, fontFiles } }).render();

export const picture = ({ svg }) => paint(svg).asPng();
