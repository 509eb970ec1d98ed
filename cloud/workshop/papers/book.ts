/*
 * Lays out a picture book as SVG fragments, the cover first and then one for each page of the
 * story.
 */
import type { Language } from '../../../deployment/types';
import { box, cut } from '../../making/shapes';
import type { Text } from '../../making/words';
import type { Page } from '../../world/series';
import { sceneAt } from '../scene';
import { caption } from './text';

/**
 * The picture takes 600 of the height and the strip for the words the other 140.
 */
export const bookSize = { width: 800, height: 740 };

/**
 * Keeps x 200 to 1000 of a scene and moves it to the left edge, so what stands further out is not
 * seen.
 */
const shown = (scene: string) => `<g transform="translate(-200 0)">${cut(200, 0, 800, 600, scene)}</g>`;

/** A picture book: its cover, and a picture with its words on every page. */
export const book = (name: Text, pages: Page[], language: Language): string[] => [
  shown(sceneAt(pages[0])) +
    box(0, 600, 800, 140, '#dcf3cf') +
    caption(name[language], 400, 670, 740, { language, size: 64, colour: '#3f7d34' }),
  ...pages.map(
    (page) =>
      shown(sceneAt(page)) +
      box(0, 600, 800, 140, '#ffffff') +
      caption(page.text[language], 400, 670, 740, { language, size: 36 }),
  ),
];
