import type { Size } from '../../media/viewers/zoom';
import { type Point, SHEET_WIDTH } from './marks';

/** What is drawn on: white paper, a picture or a page of a document. */
export interface DrawingSheet {
  /** Width through height. */
  ratio: number;
  /** What is printed on it, as a data address. */
  picture?: string;
}
export const sheetHeight = ({ ratio }: DrawingSheet): number => SHEET_WIDTH / ratio;

/** As large as it can be without anything of it leaving the window. */
export function fitInto({ width, height }: Size, { ratio }: DrawingSheet): Size {
  const fitted = Math.min(width, height * ratio);
  return { width: fitted, height: fitted / ratio };
}

/** From a place in the window, measured from its middle, to one on the sheet or beside it. */
export function pointOn(sheet: DrawingSheet, window: Size, { x, y }: Point): Point {
  const unit = fitInto(window, sheet).width / SHEET_WIDTH;
  return { x: x / unit + SHEET_WIDTH / 2, y: y / unit + sheetHeight(sheet) / 2 };
}
export const isOn = (sheet: DrawingSheet, { x, y }: Point): boolean =>
  x >= 0 && y >= 0 && x <= SHEET_WIDTH && y <= sheetHeight(sheet);
