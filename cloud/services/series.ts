/*
 * Turns the words, questions and thoughts of a unit into the lists that the app asks for. Each
 * endpoint goes through `listOf`, which hands it the unit and refuses a resource that has none.
 * Questions and answers are fetched separately and meet again only through `idOf`: an answer's
 * `question_id` has to be built from the same resource and place as the question's `id`.
 */
import type { Path } from '../http';
import type { Text } from '../making/words';
import { cardOf, sceneOf, spoken } from '../world/made';
import type { Unit } from '../world/series';
import { type ThingName, things } from '../world/series/things';
import { shuffled } from '../world/series/unit';
import type { Resource, Sound } from '../world/types';
import { about } from './about';
import { type Endpoints, languages, type MemberCall, ownLanguage, refused } from './service';

/** A list that a unit of the series gives; other resources have none. */
export const listOf = (rows: (unit: Unit, call: MemberCall, resource: Resource) => object[]) =>
  about((resource, call) =>
    resource.unit ? { result: 1, data: rows(resource.unit, call, resource) } : refused,
  );

/** What a child learns in the sections of a course. */
export const series: Endpoints = {
  '/trek/get_vocab': listOf(({ words }, call) =>
    words.map((word, place) => {
      // The fields after the spread replace those of `spokenRecord`: without a picture its `file`
      // is undefined, and its `lang` entries carry no phonics. With the spread at the end both
      // would be lost.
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
        ...answerRecord(thing, thing === right, call),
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
};

/**
 * Places count from 0, ids from 1: for resource 7 the first question is 71, and the third answer
 * to it 7103.
 */
export const idOf = (resource: string, question: number, answer?: number): string =>
  `${resource}${question + 1}${answer === undefined ? '' : `0${answer + 1}`}`;

/**
 * The caller compares the thing itself with the right one, so the mark holds wherever shuffling
 * has put it; only the id follows the shuffled place.
 */
export const answerRecord = (thing: ThingName, isRight: boolean, call: MemberCall) => ({
  ...spokenRecord(things[thing].name, call, cardOf(thing)),
  is_correct: isRight ? 'Y' : 'N',
});

/** A text in every language, with its picture and its voices. */
function spokenRecord(text: Text, { me, link }: MemberCall, picture?: Path) {
  // One address serves the record and its entry in each language; without a picture it stays
  // undefined.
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
