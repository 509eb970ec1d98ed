/*
 * Draws square picture buttons with a caption in the chosen language. Two scenes are prepared once
 * around their own zero point; a shared function sets one of them into a small landscape, adds a
 * coloured strip with the words and passes the result to framed.
 */
import { figure, glasses } from './animals';
import { blossom, hill, sky, tree } from './grove';
import { box, colours, emoji, framed, line, place, rounded, text } from './svg';

/**
 * Each of these keys is looked up in both captions and letters, so a new language needs an entry
 * in all of them.
 */
export type Language = 'zh' | 'cn' | 'english';

const captions = {
  parentChild: { zh: '親子模式', cn: '亲子模式', english: 'Parent-Child Mode' },
  childOnly: { zh: '兒童模式', cn: '儿童模式', english: 'Child-Only Mode' },
};
/**
 * Spread straight into the options of text, so the names must be ones it takes. The longer English
 * captions get a smaller size, and a baseline 5 higher keeps them near the middle of the strip.
 */
const letters = {
  zh: { font: 'Noto Sans CJK HK', size: 34, y: 225 },
  cn: { font: 'Noto Sans CJK SC', size: 34, y: 225 },
  english: { font: 'Fredoka', size: 20, y: 220 },
};

/** An open book, 120 wide. */
const book = [
  rounded('M-60-30Q-30-40 0-28Q30-40 60-30V34Q30 24 0 36Q-30 24-60 34Z', colours.plum, 6),
  line('M0-24V32', '#c58ac6', 4),
  place(blossom(30), { x: -30, y: 0 }) + place(blossom(30), { x: 30, y: 0 }),
].join('');

/** A grown-up bear and its child behind one book. */
export const readingTogether = [
  place(figure('bear', 'laughing', 'down') + glasses, { x: -38, y: -34, scale: 0.92 }),
  place(figure('bear', 'happy', 'down'), { x: 50, y: 0, scale: 0.68 }),
  place(book, { x: 2, y: 56, scale: 0.94 }),
].join('');

export const exploring = [
  place(figure('cat', 'happy', 'waving'), { x: 6, y: -26, scale: 0.96, flip: true }),
  place(emoji('magnifying-glass-tilted-left', 56), { x: 70, y: -18 }),
  place(emoji('butterfly', 34), { x: -74, y: -60, turn: -14 }),
  place(emoji('lady-beetle', 24), { x: 80, y: 58, turn: 70 }),
].join('');

/**
 * The strip follows the scene in the list, so it covers whatever hangs below 186 and the caption
 * stays readable. The scene's zero point goes to 118,108, a little above the middle, to allow for
 * that strip.
 */
function button(scene: string, caption: string, language: Language, colour: string) {
  const card = [
    sky(240, 240, ['#c4ebff', '#f3fbe8']),
    place(tree(), { x: 222, y: 150, scale: 0.52 }) + place(tree(), { x: 14, y: 146, scale: 0.44 }),
    hill(240, 240, [146, 134, 146], '#b4e29c'),
    place(scene, { x: 118, y: 108 }),
    box(0, 186, 240, 54, 0, colour),
    text(caption, { ...letters[language], x: 120, fill: '#fff' }),
  ];
  return framed(card.join(''), 240, 240, 36);
}

/** Square buttons of 240, one for each way to use the app. */
export const parentChildMode = (language: Language) =>
  button(readingTogether, captions.parentChild[language], language, '#2f78c2');
export const childOnlyMode = (language: Language) =>
  button(exploring, captions.childOnly[language], language, '#3f9f2e');
