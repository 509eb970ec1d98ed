/*
 * Turns an address into an order that says which craft is needed and gives it all it needs. The
 * first word picks a maker, which checks the remaining words, looks up the content and has the SVG
 * or the film's pages put together. An unknown folder, and content that a maker looks for and does
 * not find, give undefined, which index.ts answers with 404. Orders hold plain data, since they
 * are posted to a worker thread, and a function could not be sent there.
 */
import type { Language } from '../../deployment/types';
import { pictureView, svg } from '../making/stage';
import { languages } from '../services/service';
import { ideas } from '../world/ideas';
import { media } from '../world/media';
import { type Unit, unitAbout } from '../world/series';
import { grades, storyFor } from '../world/series/story';
import { type ThingName, things } from '../world/series/things';
import type { Grade } from '../world/types';
import { award, card, lineDrawing, sticker } from './cards';
import { childDrawing } from './crayon';
import { dance, isDance, pose } from './dances';
import { type FilmOrder, filmOrder, isVoice, type Voice } from './films';
import { articlePicture, badgePicture, bannerPicture, coverPicture } from './magazine';
import { book, bookSize } from './papers/book';
import { guide } from './papers/guide';
import { a4 } from './papers/sheet';
import { worksheet } from './papers/worksheets';
import { isPlace, sceneAt } from './scene';
import { writing } from './writing';

/**
 * Each page is a whole SVG, and the title becomes that of the document.
 */
interface PaperOrder {
  title: string;
  /** In points. */
  width: number;
  height: number;
  pages: string[];
}
/** What the worker is told to make. */
export type Order =
  | { craft: 'picture'; order: { svg: string } }
  | { craft: 'recording'; order: { text: string; voice: Voice } }
  | { craft: 'film'; order: FilmOrder }
  | { craft: 'paper'; order: PaperOrder };

/**
 * Gets the decoded words after the folder, in the order of the address. Words that are left out
 * arrive as undefined.
 */
type Maker = (parts: string[]) => Order | undefined;

const picture = (drawing: string): Order => ({ craft: 'picture', order: { svg: drawing } });

const isThing = (text: string): text is ThingName => Object.hasOwn(things, text);
/**
 * Passes a missing drawing on as undefined, so that no order is made for it.
 */
const pictureIf = (drawing?: string) => (drawing ? picture(drawing) : undefined);

const isGrade = (text: string): text is Grade => grades.includes(text as Grade);
const isLanguage = (text: string): text is Language => languages.includes(text as Language);

/** Pixels for each point: sharp on a screen, and good enough to print. */
const sharpness = 2;

/**
 * The viewBox stays in points while the canvas has twice as many pixels each way: a book page of
 * 800 by 740 is painted at 1600 by 1480. The white ground comes first because the paper craft
 * drops transparency.
 */
function paper(title: string, { width, height }: typeof a4, pages: string[]): Order {
  const view = { box: `0 0 ${width} ${height}`, width: width * sharpness, height: height * sharpness };
  const white = `<rect width="${width}" height="${height}" fill="#ffffff"/>`;
  return {
    craft: 'paper',
    order: { title, width, height, pages: pages.map((page) => svg(view, white + page)) },
  };
}

/**
 * Undefined when the media list has no topic of that slug; a guide is then not made.
 */
const nameOf = ({ topic }: Unit) => media.topics.find(({ slug }) => slug === topic)?.name;

/** By the first word of an address; the others say what is wanted. */
const makers: Record<string, Maker> = {
  // Asks for at least one letter of any script, so that a text of signs or digits alone is not
  // sent to be spoken.
  voices: ([voice, text]) =>
    isVoice(voice) && /\p{Letter}/u.test(text) ? { craft: 'recording', order: { voice, text } } : undefined,
  things: ([thing]) => picture(card(thing)),
  stickers: ([drawing]) => picture(sticker(drawing)),
  // At most four stars are drawn: "7" gives the same picture as "4".
  awards: ([stars]) => picture(award(Math.min(Number(stars), 4))),
  lines: ([thing]) => picture(lineDrawing(thing)),
  drawings: ([thing, child]) => (isThing(thing) ? picture(childDrawing(thing, Number(child))) : undefined),
  // The kind is thoughts, facts, story or ideas, and the place counts from 0. Ideas are looked up
  // by topic and do not need a unit. Any gap on the way ends in undefined.
  scenes: ([topic, kind, place]) => {
    const { thoughts, facts, story } = unitAbout(topic) ?? {};
    const scene = { thoughts, facts, story: story?.pages, ideas: ideas[topic] }[kind]?.[Number(place)];
    return scene && picture(svg(pictureView, sceneAt(scene)));
  },
  covers: ([id, language]) => (isLanguage(language) ? pictureIf(coverPicture(id, language)) : undefined),
  banners: ([id]) => pictureIf(bannerPicture(id)),
  articles: ([id]) => pictureIf(articlePicture(id)),
  badges: ([article, state]) => pictureIf(badgePicture(article, state === 'won')),
  places: ([place]) => (isPlace(place) ? picture(svg(pictureView, sceneAt({ place, cast: [] }))) : undefined),
  films: ([topic, what, language, voice]) => {
    // False when voice or language is unknown, undefined when there are no pages; the next line
    // treats both as no film.
    const order = isVoice(voice) && isLanguage(language) && filmOrder(topic, what, language, voice);
    return order ? { craft: 'film', order } : undefined;
  },
  poses: ([name]) => (isDance(name) ? picture(pose(name)) : undefined),
  dances: ([name, code, language, voice]) => {
    // isDance has to come before dance, which reads the moves by name and would fail on an unknown
    // one.
    const order =
      isVoice(voice) && isLanguage(language) && isDance(name) && dance(name, code, language, voice);
    return order ? { craft: 'film', order } : undefined;
  },
  writing: ([thing, language, voice]) =>
    isVoice(voice) && isThing(thing) && isLanguage(language)
      ? { craft: 'film', order: writing(thing, language, voice) }
      : undefined,
  books: ([topic, grade, language]) => {
    const unit = unitAbout(topic);
    if (!unit || !isGrade(grade) || !isLanguage(language)) return undefined;
    const { name } = unit.story;
    // The unit's story gives the title, while the grade decides which telling of it fills the
    // pages.
    return paper(name[language], bookSize, book(name, storyFor(unit, grade), language));
  },
  worksheets: ([topic, grade, language]) => {
    const unit = unitAbout(topic);
    if (!unit || !isGrade(grade) || !isLanguage(language)) return undefined;
    return paper(`${topic} ${grade}`, a4, [worksheet(unit, grade, language)]);
  },
  guides: ([topic, language]) => {
    const unit = unitAbout(topic);
    const name = unit && nameOf(unit);
    if (!name || !isLanguage(language)) return undefined;
    return paper(name[language], a4, guide(name, unit, language));
  },
};

export function orderFor(address: string): Order | undefined {
  // "/badges/a1/won.png" loses its ending and splits into "", "badges", "a1" and "won"; the empty
  // first piece is skipped. Decoding comes after the split, so an encoded slash stays within its
  // word.
  const [, folder, ...parts] = address
    .replace(/\.\w+$/, '')
    .split('/')
    .map(decodeURIComponent);
  // Own keys only: a folder called "constructor" must not find an inherited function.
  return Object.hasOwn(makers, folder) ? makers[folder](parts) : undefined;
}
