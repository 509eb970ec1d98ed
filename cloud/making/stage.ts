import { Resvg } from '@resvg/resvg-js';

/**
 * Scenes are drawn on a stage of 1200 × 600. A picture (4:3) shows its middle 800, a film (16:9) its middle 1067:
 * what matters stands between 220 and 980, and the backdrop fills the whole width.
 */
export type Scene = (seconds: number) => string;

export interface View {
  box: string;
  width: number;
  height: number;
}

export const pictureView: View = { box: '200 0 800 600', width: 800, height: 600 };
export const filmView: View = { box: '66.67 0 1066.67 600', width: 640, height: 360 };

export const svg = (view: View, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${view.width}" height="${view.height}" ` +
  `viewBox="${view.box}">${content}</svg>`;

export const paint = (view: View, content: string) =>
  new Resvg(svg(view, content), { font: { loadSystemFonts: false } }).render();
