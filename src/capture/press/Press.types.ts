import type { Content } from '../../platform/files.types';

/** How it is turned, mirrored, made larger and moved, as canvases know it. */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];
interface PictureLayer {
  matrix: Matrix;
  /** In the letters of a data address. */
  picture: string;
  box: [x: number, y: number, width: number, height: number];
  isBlurred?: boolean;
}
interface MarkLayer {
  matrix: Matrix;
  path: string;
  fill: string;
  stroke: string;
  line: number;
}
/** Centred on the point that the matrix leads to. */
interface WordLayer {
  matrix: Matrix;
  words: string;
  size: number;
  fill: string;
}
export type PrintLayer = PictureLayer | MarkLayer | WordLayer;
export interface Print {
  width: number;
  height: number;
  type: 'image/png' | 'image/jpeg';
  layers: PrintLayer[];
}
export interface PagePicture {
  picture: string;
  width: number;
  height: number;
}
export interface Press {
  /** Takes a PDF file, and says how many pages it has. */
  open(file: Content): Promise<number>;
  /** A page of it, the first being 1, so many pixels wide. */
  page(place: number, width: number): Promise<PagePicture>;
  /** The finished picture as a data address. */
  print(sheet: Print): Promise<string>;
}
