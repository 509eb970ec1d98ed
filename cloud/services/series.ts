import { voiced } from '../world/items';
import { cardOf, filmOf, sceneOf, spoken } from '../world/made';
import type { Unit } from '../world/series';
import { grades } from '../world/series/story';
import { things } from '../world/series/things';
import type { Path, Resource, Sound, Text, Variant } from '../world/types';
import { about } from './about';
import { type Endpoints, languages, type MemberCall, ownLanguage, refused } from './service';

/** A list that a unit of the series gives; other resources have none. */
const listOf = (rows: (unit: Unit, call: MemberCall, resource: Resource) => object[]) =>
  about((resource, call) =>
    resource.unit ? { result: 1, data: rows(resource.unit, call, resource) } : refused,
  );

/** The sections of a course and the papers behind its menu. */
export const series: Endpoints = {
  '/trek/get_vocab': listOf(({ words }, call) =>
    words.map((word, place) => {
      const { name, pinyin } = things[word];
      return {
        sort: place + 1,
        ...spokenRecord(name, call),
        text: name[ownLanguage(call.me)],
        phonics: pinyin[ownLanguage(call.me)],
        file: call.link(cardOf(word)),
        lang: languages.map((lang) => ({ lang, text: name[lang], phonics: pinyin[lang] })),
      };
    }),
  ),
  '/trek/get_mc_question': listOf(({ questions }, call, { id }) =>
    questions.map(({ text }, place) => ({ id: idOf(id, place), ...spokenRecord(text, call) })),
  ),
  '/trek/get_mc_answer': listOf(({ questions }, call, { id }) =>
    questions.flatMap(({ right, wrong }, place) =>
      shuffled([right, ...wrong], place).map((thing, option) => ({
        id: idOf(id, place, option),
        question_id: idOf(id, place),
        ...spokenRecord(things[thing].name, call),
        file: call.link(cardOf(thing)),
        is_correct: thing === right ? 'Y' : 'N',
      })),
    ),
  ),
  '/trek/get_extend_question': listOf(({ topic, thoughts }, call, { id }) =>
    thoughts.map(({ question }, place) => ({
      id: idOf(id, place),
      ...spokenRecord(question, call, sceneOf(topic, 'thoughts', place)),
    })),
  ),
  '/trek/get_extend_answer': listOf(({ topic, thoughts }, call, { id }) =>
    thoughts.map(({ answer }, place) => ({
      id: idOf(id, place, 0),
      question_id: idOf(id, place),
      ...spokenRecord(answer, call, sceneOf(topic, 'thoughts', place)),
    })),
  ),
  '/trek/get_storybook': about(({ unit }, call) =>
    unit ? { result: 1, data: { resource: { package: bookRecords(unit, call) } } } : refused,
  ),
};

const bookRecords = ({ topic }: Unit, { link }: MemberCall) =>
  Object.fromEntries(
    grades.map((grade) => {
      const films = voiced((track) => filmOf(topic, grade, track));
      return [grade, { video: [variantRecord(films, link)], document: [] }];
    }),
  );

/** The first is for whoever asks for a voice that there isn't. */
const variantRecord = (variants: Variant[], link: MemberCall['link']) => ({
  file: link(variants[0].file),
  lang: variants.map(({ language, voice, file }) => ({ lang: language, vo_lang: voice, file: link(file) })),
});

const idOf = (resource: string, question: number, answer?: number): string =>
  `${resource}${question + 1}${answer === undefined ? '' : `0${answer + 1}`}`;

/** The right answer stands at another place each time, and at the same at every start. */
const shuffled = <T>(options: T[], turns: number): T[] => {
  const first = (turns * 3 + 1) % options.length;
  return [...options.slice(first), ...options.slice(0, first)];
};

/** A text in every language, with its picture and its voices. */
function spokenRecord(text: Text, { me, link }: MemberCall, picture?: Path) {
  const file = picture && link(picture);
  return {
    name: text[ownLanguage(me)],
    file,
    lang: languages.map((lang) => ({ lang, name: text[lang], file })),
    sound: soundRecords(spoken(text), link),
  };
}

export const soundRecords = (sounds: Sound[], link: MemberCall['link']) =>
  sounds.map(({ voice, file }) => ({ vo_lang: voice, file: link(file) }));
