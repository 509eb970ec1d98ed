import type { Language } from '../../deployment/types';
import type { Path } from '../http';
import { type Text, words } from '../making/words';
import { cardOf, filmOf, paperOf, spoken } from './made';
import { media, type Song, served, songIn, type Topic, turn } from './media';
import { riddles } from './riddles';
import { type ThingName, things } from './series/things';
import { shuffled } from './series/unit';
import type { Item, Sound, Variant, Voice } from './types';

export const item = (type: string, name: Text, file: Path, more: Partial<Item> = {}): Item => ({
  type,
  name,
  file,
  variants: [],
  sounds: [],
  ...more,
});

type Track = 'cantonese' | 'putonghua' | 'english';

/** Voices with the script that goes with them; Putonghua is read in both. */
const voices: { language: Language; voice: Voice; track: Track }[] = [
  { language: 'zh', voice: 'CANTONESE', track: 'cantonese' },
  { language: 'zh', voice: 'PUTONGHUA', track: 'putonghua' },
  { language: 'cn', voice: 'PUTONGHUA', track: 'putonghua' },
  { language: 'english', voice: 'ENGLISH', track: 'english' },
];

/** A version for each voice. */
export const inVoices = (made: (track: Track, language: Language) => Omit<Variant, 'language'>): Variant[] =>
  voices.map(({ track, ...variant }) => ({ ...variant, ...made(track, variant.language) }));

/** A file for each voice. */
export const voiced = (fileOf: (track: Track, language: Language) => Path): Variant[] =>
  inVoices((track, language) => ({ file: fileOf(track, language) }));

/** The same file, or none, beside the texts of each language. */
export const written = (file: Path = ''): Variant[] =>
  (['zh', 'cn', 'english'] as const).map((language) => ({ language, file }));

export const filmItem = (
  name: Text,
  fileOf: (track: Track, language: Language) => Path,
  more: Partial<Item> = {},
): Item =>
  item('video', name, fileOf('cantonese', 'zh'), { section: 'MAIN', variants: voiced(fileOf), ...more });

export const filmItems = ({ name, film }: Topic): Item[] =>
  film ? [filmItem(name, (track) => served(film[track]))] : [];

export const pictureItem = ({ name, picture }: Topic): Item => item('image', name, served(picture));

export const gamePages = (topic: string): Variant[] =>
  voiced((track, language) => `/pages/play/${topic}/${language}/${track}`);

export const gameItem = ({ name, slug }: Pick<Topic, 'name' | 'slug'>, more: Partial<Item> = {}): Item =>
  item('game', name, `/pages/play/${slug}`, { section: 'GAME', variants: gamePages(slug), ...more });

export const paperItem = (place: number): Item => {
  const { name, file } = turn(media.documents, place);
  return item('document', name, served(file));
};

/** The film is sung; the sound beside it is the music alone, to sing to. */
export const songItem = ({ name, film, music }: Song, variant: Omit<Variant, 'file'>): Item =>
  item('video', name, served(film), {
    section: 'KTV',
    variants: [{ ...variant, file: served(film) }],
    sounds: [{ voice: variant.voice ?? 'PUTONGHUA', file: served(music) }],
  });

/** Whoever learns in a language also sings in it. */
export const singAlong = (section: string, more: Partial<Item> = {}): Item =>
  item('video', words('唱一唱', '唱一唱', 'Sing along'), served(songIn('cantonese').film), {
    section,
    variants: voiced((track) => served(songIn(track).film)),
    ...more,
  });
/** The music alone of each song. */
export const musicToSingTo = (): Sound[] =>
  media.songs.map(({ voice, music }) => ({ voice: voice.toUpperCase() as Voice, file: served(music) }));

export const wordItem = (thing: ThingName): Item => {
  const { name, pinyin } = things[thing];
  const file = cardOf(thing);
  return item('vocab', name, file, { text: name, pinyin, variants: written(file), sounds: spoken(name) });
};

/** A paper in the language of whoever reads it. */
export const readItem = (
  name: Text,
  fileIn: (language: Language) => Path,
  more: Partial<Item> = {},
): Item => {
  const variants = written().map(({ language }) => ({ language, file: fileIn(language) }));
  return item('document', name, variants[0].file, { variants, ...more });
};
export const worksheetItem = (name: Text, topic: string): Item =>
  readItem(name, (language) => paperOf(topic, 'worksheets', 'K2', language));

/** Asks a riddle, and then tells about whoever it was; one riddle is a film itself. */
export function quizItems(topic: Topic): Item[] {
  const { slug, name, film } = topic;
  const { text, right, wrong } = riddles[slug];
  const answer = film ? filmItems(topic) : [filmItem(name, (...voice) => filmOf(slug, 'line', ...voice))];
  if (slug === 'planets') return [filmItem(text, (...voice) => filmOf(slug, 'riddle', ...voice)), ...answer];
  const answers = shuffled([right, ...wrong], slug.length).map((thing) => ({
    thing,
    isRight: thing === right,
  }));
  return [item('mc_question', text, '', { variants: written(''), sounds: spoken(text), answers }), ...answer];
}

/** A question to talk over, written on its picture. */
export const thinkItem = (text: Text, file: Path): Item =>
  item('multi', text, file, { text, isExplore: true, variants: written(file), sounds: spoken(text) });
