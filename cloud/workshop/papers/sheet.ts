import type { Language } from '../../../deployment/types';
import { draw } from '../../making/drawings';
import { box, stroke } from '../../making/shapes';
import { type Text, words } from '../../making/words';
import { write } from './text';

export const a4 = { width: 595, height: 842 };

const childsName = words('名字', '名字', 'Name');

/** The head of a paper to work on, with a line for the child's name. */
export const heading = (title: Text, language: Language): string =>
  box(24, 24, 547, 74, '#eaf7e4', 24) +
  draw('cat-face', 64, 61, 48) +
  write(title[language], 100, 69, { language, size: 23, anchor: 'start', colour: '#3f7d34' }) +
  write(childsName[language], 420, 68, { language, size: 13, colour: '#5b7f4e' }) +
  stroke('M442 72H548', '#9cc48c', 1.5);
