import type { Language } from '../../deployment/types';
import { meadow } from '../making/backdrops';
import { stand } from '../making/drawings';
import { bounce } from '../making/motion';
import { box } from '../making/shapes';
import { filmView, type Scene as Moving, svg } from '../making/stage';
import { topics } from '../making/topics';
import { type Text, words } from '../making/words';
import { riddles } from '../world/riddles';
import { unitAbout } from '../world/series';
import { storyFor } from '../world/series/story';
import { type Question, shuffled } from '../world/series/unit';
import { caption } from './papers/text';
import { sceneAt } from './scene';

export type Voice = 'cantonese' | 'putonghua' | 'english';

const script: Record<Voice, Language> = { cantonese: 'zh', putonghua: 'cn', english: 'english' };
export const isVoice = (text: string): text is Voice => Object.hasOwn(script, text);

interface Shown {
  text: Text;
  picture: Moving;
}
export interface Page {
  text: string;
  /** They take turns while the text is read. */
  pictures: string[];
  /** They come once, and the last one stays. */
  isOnce?: boolean;
  /** Something to dance to: so many seconds from one beat to the next. */
  beat?: number;
}
export interface FilmOrder {
  voice: Voice;
  width: number;
  height: number;
  pages: Page[];
}

/** A quarter of a second each, and again from the first. */
const moments = [0, 0.25, 0.5, 0.75];
const foot = 84;

const frame = (picture: string, text: string, language: Language): string =>
  svg(
    filmView,
    `<g transform="translate(0 ${-foot})">${picture}</g>` +
      box(0, 600 - foot, 1200, foot, '#ffffff') +
      caption(text, 600, 600 - foot / 2, 1010, { language, size: 36 }),
  );

/** The facts of a unit, its story as it is told to a grade, or what there is to say of any topic. */
function pagesOf(topic: string, what: string): Shown[] {
  const about = topics.find(({ slug }) => slug === topic);
  if (what === 'line') return about ? [{ text: nameAndLine(about), picture: about.scene }] : [];
  if (what === 'riddle') return riddles[topic] ? [asked(riddles[topic])] : [];
  const unit = unitAbout(topic);
  if (!unit) return [];
  const pages = what === 'facts' ? unit.facts : storyFor(unit, what);
  return pages.map((page) => ({ text: page.text, picture: (seconds) => sceneAt(page, seconds) }));
}

/** All whom it could be, next to each other. */
function asked({ text, right, wrong }: Question): Shown {
  const all = shuffled([right, ...wrong], 1);
  const put = (who: string, index: number, seconds: number) =>
    stand(who, 255 + index * 230, 470, 190, { up: bounce(seconds + index * 0.3, 1, 14) });
  return {
    text,
    picture: (seconds) => meadow() + all.map((who, index) => put(who, index, seconds)).join(''),
  };
}

const nameAndLine = ({ name, line }: { name: Text; line: Text }): Text =>
  words(`${name.zh}！${line.zh}`, `${name.cn}！${line.cn}`, `${name.english}! ${line.english}`);

/** In Hong Kong people read in their own script what is said in Putonghua. */
export function filmOrder(
  topic: string,
  what: string,
  language: Language,
  voice: Voice,
): FilmOrder | undefined {
  const pages = pagesOf(topic, what).map(({ text, picture }) => ({
    text: text[script[voice]],
    pictures: moments.map((moment) => frame(picture(moment), text[language], language)),
  }));
  return pages.length ? { voice, width: filmView.width, height: filmView.height, pages } : undefined;
}
