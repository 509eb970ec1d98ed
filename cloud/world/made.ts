import type { Language } from '../../deployment/types';
import type { Path } from '../http';
import type { Text } from '../making/words';
import type { ThingName } from './series/things';
import type { Place } from './series/unit';
import type { Grade, Sound } from './types';

/** Where one gets what the cloud makes when somebody asks for it; see `workshop/`. */
const made = (...parts: (string | number)[]): Path => `/made/${parts.map(encodeURIComponent).join('/')}`;

export const cardOf = (thing: ThingName): Path => made('things', `${thing}.png`);

/** A drawing alone. */
export const stickerOf = (drawing: string): Path => made('stickers', `${drawing}.png`);

/** Of the parents' magazine: its covers with their names, the strips above what lies behind them, and its articles. */
export const coverOf = (id: string, language: Language): Path => made('covers', id, `${language}.png`);
export const bannerOf = (id: string): Path => made('banners', `${id}.png`);
export const pictureOfArticle = (id: string): Path => made('articles', `${id}.png`);
export const badgeOf = (article: string, isWon: boolean): Path =>
  made('badges', article, isWon ? 'won.png' : 'open.png');

/** What a teacher gives for a piece of work: as many stars as she likes it. */
export const awardOf = (stars: number): Path => made('awards', `${stars}.png`);

/** To colour in. */
export const lineDrawingOf = (thing: ThingName): Path => made('lines', `${thing}.png`);

/** The picture of one of a unit's thoughts, facts, pages of its story or ideas, the first being 0. */
export const sceneOf = (topic: string, kind: 'thoughts' | 'facts' | 'ideas' | 'story', place: number): Path =>
  made('scenes', topic, kind, `${place}.png`);

/** What a child has made of it with crayons; each draws in its own way. */
export const drawingBy = (child: number, thing: ThingName): Path => made('drawings', thing, `${child}.png`);

type Track = 'cantonese' | 'putonghua' | 'english';

/** A place with nobody in it, to lay things on. */
export const placeOf = (place: Place): Path => made('places', `${place}.png`);

/**
 * A film about the facts of a unit or its picture book for a grade; of every topic there are also the riddle and the
 * line that says what it is.
 */
export const filmOf = (
  topic: string,
  what: 'facts' | 'riddle' | 'line' | Grade,
  track: Track,
  language: Language,
): Path => made('films', topic, what, language, `${track}.mp4`);

/** A film that writes a word, one character after the other. */
export const writingOf = (thing: ThingName, language: Language, track: Track): Path =>
  made('writing', thing, language, `${track}.mp4`);

export const poseOf = (dance: 'clouds' | 'sleeves'): Path => made('poses', `${dance}.png`);

/** A dance of the opera, in one of the ways in which a lesson shows it. */
export const danceOf = (dance: 'clouds' | 'sleeves', code: string, language: Language, track: Track): Path =>
  made('dances', dance, code, language, `${track}.mp4`);

type Papers = 'books' | 'worksheets';

/** The picture book of a unit or its worksheet, for a grade. */
export const paperOf = (topic: string, kind: Papers, grade: Grade, language: Language): Path =>
  made(kind, topic, grade, `${language}.pdf`);

export const guideOf = (topic: string, language: Language): Path => made('guides', topic, `${language}.pdf`);

/** Any text, read aloud in the three languages. */
export const spoken = ({ zh, cn, english }: Text): Sound[] => [
  { voice: 'CANTONESE', file: made('voices', 'cantonese', `${zh}.mp3`) },
  { voice: 'PUTONGHUA', file: made('voices', 'putonghua', `${cn}.mp3`) },
  { voice: 'ENGLISH', file: made('voices', 'english', `${english}.mp3`) },
];
