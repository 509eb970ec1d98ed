import { Resvg } from '@resvg/resvg-js';

export const paint = (svg) => new Resvg(svg, { font: { loadSystemFonts: false } }).render();

export const picture = ({ svg }) => paint(svg).asPng();
