import { draw } from '../drawings';
import { box, stroke } from '../shapes';
import { write } from './paper';

export const a4 = { width: 595, height: 842 };

/** The head of a sheet, with a line for the child's name. */
export const heading = (chinese: string, english: string) =>
  box(24, 24, 547, 74, '#eaf7e4', 24) +
  draw('cat-face', 64, 61, 48) +
  write(chinese, 210, 56, 22, 'chinese') +
  write(english, 210, 82, 15, 'english', '#5b7f4e') +
  write('名字 Name', 390, 68, 13, 'chinese', '#5b7f4e') +
  stroke('M432 72H548', '#9cc48c', 1.5);
