/*
 * Builds the lists of films, books, guides, worksheets and tools that belong to a unit. Two
 * helpers shape the files: inLanguages for what differs by language, inVoices for what may differ
 * by voice too. Both put one choice at the top and the whole range under lang, so a reader that
 * ignores lang still finds a file. A worksheet's id is the given id followed by the place of its
 * grade, counted from 1: "42" gives "421" for the first grade. The records in resources.ts use
 * booksOf as well.
 */
import type { Language } from '../../deployment/types';
import { words } from '../making/words';
import { gamePages, voiced } from '../world/items';
import { filmOf, guideOf, lineDrawingOf, paperOf, sceneOf } from '../world/made';
import { media, served, turn } from '../world/media';
import { type Unit, units } from '../world/series';
import { grades } from '../world/series/story';
import type { Variant } from '../world/types';
import { about } from './about';
import { listOf } from './series';
import { type Endpoints, languages, type MemberCall, ownLanguage, refused } from './service';

/** Picture books, and what parents and teachers find behind the menu of a course. */
export const papers: Endpoints = {
  '/trek/get_storybook': about(({ unit }, call) =>
    unit ? { result: 1, data: { resource: { package: booksOf(unit, call) } } } : refused,
  ),
  '/trek/get_guide': listOf(({ topic }, call) => [
    { type: 'PDF', ...inLanguages((language) => ({ file: call.link(guideOf(topic, language)) }), call) },
  ]),
  '/trek/get_worksheet': listOf(({ topic }, call, { id }) =>
    grades.map((grade, place) => ({
      id: `${id}${place + 1}`,
      type: 'PDF',
      grade_type: grade,
      ...inLanguages(
        (language) => ({ file: call.link(paperOf(topic, 'worksheets', grade, language)) }),
        call,
      ),
    })),
  ),
  '/trek/get_resources': listOf(teachingResources),
  '/trek/get_teach_tools': listOf(({ topic }, { link }) => [
    { item_type: 'game', ...inVoices(gamePages(topic), link) },
  ]),
};

/** Per grade, the story as a film and as a book. */
export const booksOf = ({ topic, story }: Unit, { me, link }: MemberCall) =>
  Object.fromEntries(
    grades.map((grade) => {
      const films = voiced((...voice) => filmOf(topic, grade, ...voice));
      // A book depends on the grade and language alone. The first argument is passed over, so
      // variants that differ only in voice share one file.
      const books = voiced((_track, language) => paperOf(topic, 'books', grade, language));
      // One name per grade, in the family's own language, though the files beside it come in each
      // variant.
      const name = story.name[ownLanguage(me)];
      // Each pair becomes a property of the package, with the grade as its key.
      return [grade, { video: [inVoices(films, link)], document: [{ name, ...inVoices(books, link) }] }];
    }),
  );

const happyEyes = words('一起愛護眼睛', '一起爱护眼睛', 'Happy eyes');

/** One of each kind. */
function teachingResources(unit: Unit, call: MemberCall): object[] {
  // The unit's words are called all here, because words is already the imported function.
  const { topic, story, words: all } = unit;
  const file = (path: string) => ({ file: call.link(path) });
  // Runs fields once for the family's own language and once more for each of languages. Where
  // fields takes no language, as with the pictures, the same file is simply repeated.
  const resource = (type: string, fields: (language: Language) => object) => ({
    type,
    ...inLanguages(fields, call),
  });
  // Pages count from 0, so a story of eight pages gives its cartoon from page 7, the last. The
  // photo is picked by the unit's place in units, and the book is the K3 one whatever the child's
  // grade.
  return [
    resource('img_cartoon', () => file(sceneOf(topic, 'story', story.pages.length - 1))),
    resource('img_line_graph', () => file(lineDrawingOf(all[0]))),
    resource('img_real', () => file(served(turn(media.photos, units.indexOf(unit))))),
    resource('url', (language) => ({
      name: happyEyes[language],
      link: call.link(`/pages/health/${language}`),
    })),
    resource('document', (language) => ({
      name: story.name[language],
      ...file(paperOf(topic, 'books', 'K3', language)),
    })),
  ];
}

/** The fields in the family's own script, and again for each language. */
const inLanguages = (fields: (language: Language) => object, { me }: MemberCall) => ({
  ...fields(ownLanguage(me)),
  lang: languages.map((lang) => ({ lang, ...fields(lang) })),
});

/** The first is for whoever asks for a voice that there isn't. */
const inVoices = (variants: Variant[], link: MemberCall['link']) => ({
  file: link(variants[0].file),
  lang: variants.map(({ language, voice, file }) => ({ lang: language, vo_lang: voice, file: link(file) })),
});
