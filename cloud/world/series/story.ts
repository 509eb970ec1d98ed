import type { Grade } from '../types';
import { things } from './things';
import type { Page, Unit } from './unit';

export const grades: Grade[] = ['PN', 'K1', 'K2', 'K3'];

/**
 * The picture book of a unit, as a grade reads it: the smallest name things, then come the story in few words, the
 * whole story, and the story with what there is to know.
 */
export function storyFor({ words, story, facts }: Unit, grade: string): Page[] {
  const whole: Page[] = story.pages;
  const books: Record<string, Page[]> = {
    PN: words
      .slice(0, 6)
      .map((word) => ({ place: 'meadow', cast: [[word, 600, 520, 330]], text: things[word].name })),
    K1: story.pages.map((page) => ({ ...page, text: page.short })),
    K2: whole,
    K3: [...whole, facts[0]],
  };
  return books[grade] ?? [];
}
