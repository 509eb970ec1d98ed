/*
 * Lays out a guide of two A4 pages as SVG fragments, with positions in points. The first has the
 * aim, word cards and questions with answers; the second has the facts with their pictures. Most
 * places are fixed, but the questions run down the page by the measured height of their text, so
 * longer texts push the later ones down.
 */
import type { Language } from '../../../deployment/types';
import { draw } from '../../making/drawings';
import { box, cut } from '../../making/shapes';
import { type Text, words } from '../../making/words';
import type { Page, Unit } from '../../world/series';
import { things } from '../../world/series/things';
import { sceneAt } from '../scene';
import { paragraph, write } from './text';

const texts = {
  words: words('一起說', '一起说', 'Say it together'),
  talk: words('一起聊', '一起聊', 'Talk about it'),
  wonder: words('一起猜一猜', '一起猜一猜', 'Wonder together'),
  listen: words(
    '沒有錯的答案。聽孩子說完，再說說你自己的想法。',
    '没有错的答案。听孩子说完，再说说你自己的想法。',
    'No answer is wrong. Listen to the end, then say what you think yourself.',
  ),
};

const green = '#3f7d34';
const title = (text: Text, y: number, language: Language): string =>
  write(text[language], 40, y, { language, size: 20, colour: green, anchor: 'start' });

const wordCards = ({ words: all }: Unit, language: Language): string =>
  all
    .map((thing, place) => {
      // Four cards to a row. The sixth word, place 5, goes to column 1 of row 1, at x 171 and y
      // 364. A second row ends at y 482, above the next title at 528; a third would run into it.
      const [x, y] = [40 + (place % 4) * 131, 236 + Math.floor(place / 4) * 128];
      const { name, pinyin } = things[thing];
      return (
        box(x, y, 122, 118, '#f7f9f2', 18) +
        draw(thing, x + 61, y + 42, 62) +
        write(name[language], x + 61, y + 92, { language, size: 15 }) +
        write(pinyin[language], x + 61, y + 109, { language: 'zh', size: 11, colour: '#6a6a78' })
      );
    })
    .join('');

function talk({ thoughts }: Unit, language: Language): string {
  const style = { language, size: 17, anchor: 'start' } as const;
  // The running height of the talk. The map below moves it on, so the thoughts must be laid out in
  // order.
  let y = 560;
  const said = thoughts.map(({ question, answer }) => {
    const asked = paragraph(question[language], 64, y, 480, style);
    // Starts where the question ends, however many lines that took.
    const answered = paragraph(answer[language], 64, y + asked.height, 480, {
      ...style,
      size: 15,
      colour: '#6a6a78',
    });
    const drawing = draw('speech-balloon', 47, y - 5, 20) + asked.drawing + answered.drawing;
    // Both texts and a gap of 12: a question 40 high with an answer of 20 puts the next one 72
    // lower.
    y += asked.height + answered.height + 12;
    return drawing;
  });
  // Has to come after the map, when y stands below the last answer.
  const advice = paragraph(texts.listen[language], 40, y + 12, 515, { ...style, size: 13, colour: green });
  return said.join('') + advice.drawing;
}

const wonder = (facts: Page[], language: Language): string =>
  facts
    .map((fact, place) => {
      // Facts begin at y 100, 336 and 572, and the third picture ends at 782. A fourth would begin
      // at 808 and pass the foot of an A4 page, which is 842 points high.
      const y = 100 + place * 236;
      // The inner viewBox shrinks 800 by 600 to 280 by 210, the same proportion, so nothing is
      // squeezed.
      const picture = `<svg x="40" y="${y}" width="280" height="210" viewBox="200 0 800 600">${cut(200, 0, 800, 600, sceneAt(fact))}</svg>`;
      const text = paragraph(fact.text[language], 340, y + 70, 215, { language, size: 17, anchor: 'start' });
      return picture + text.drawing;
    })
    .join('');

/** Tells parents and teachers what there is to say, to ask and to wonder about. */
export const guide = (name: Text, unit: Unit, language: Language): string[] => [
  box(0, 0, 595, 170, '#dcf3cf') +
    write(name[language], 40, 72, { language, size: 34, colour: green, anchor: 'start' }) +
    paragraph(unit.aim[language], 40, 108, 400, { language, size: 15, anchor: 'start' }).drawing +
    draw(unit.words[0], 510, 88, 110) +
    title(texts.words, 212, language) +
    wordCards(unit, language) +
    title(texts.talk, 528, language) +
    talk(unit, language),
  title(texts.wonder, 70, language) + wonder(unit.facts, language),
];
