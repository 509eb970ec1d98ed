/*
 * Gives each section code two colours: on a card, `ground` fills it and `strip` marks its left
 * edge. `Record` makes a missing code a type error.
 */
import type { SectionCode } from '../../courses/sections';

interface Look {
  strip: string;
  ground: string;
}
/** Each section has a colour of its own. */
export const looks: Record<SectionCode, Look> = {
  MAIN: { strip: '#3a9ce8', ground: '#d4eafa' },
  VOCAB: { strip: '#ff9934', ground: '#fce3ca' },
  MC: { strip: '#a372f0', ground: '#dfd0f7' },
  EXTEND: { strip: '#ff6c6c', ground: '#ffdbdb' },
  STORYBOOK: { strip: '#6ccc5e', ground: '#d9fad4' },
  EXPLORE: { strip: '#f2b705', ground: '#fff0bf' },
};
