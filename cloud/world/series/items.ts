/*
 * Turns a topic's unit into the list of items that a course of a given type shows. seriesItems
 * finds the unit by the topic's slug, picks the recipe for the type and hands it the unit, the
 * topic and the slug of the unit that follows. The recipes put together small builders, and their
 * order is the order of the list. Films and scenes are asked for by topic, kind and place, so the
 * places used here must exist in the unit's own lists.
 */
import { type Text, words } from '../../making/words';
import { ideas } from '../ideas';
import {
  filmItem,
  filmItems,
  gameItem,
  item,
  musicToSingTo,
  singAlong,
  thinkItem,
  wordItem,
  written,
} from '../items';
import { filmOf, sceneOf } from '../made';
import type { Topic } from '../media';
import type { Item } from '../types';
import { type Unit, units } from '.';

const didYouKnow = words('你知道嗎？', '你知道吗？', 'Did you know?');

const factsItem = ({ topic }: Unit): Item =>
  filmItem(didYouKnow, (...voice) => filmOf(topic, 'facts', ...voice));

const storyItem = ({ topic, story }: Unit): Item =>
  filmItem(story.name, (...voice) => filmOf(topic, 'K2', ...voice), { section: 'STORYBOOK' });

/**
 * Places count from 0, so the 3 that trekway passes means the fourth page of the story.
 */
const pageItem = ({ topic, story }: Unit, place: number): Item =>
  item('image', story.name, sceneOf(topic, 'story', place));

/**
 * The question is read without a check: storybook_video asks for place 1, so a unit needs at least
 * two thoughts.
 */
const thoughtItem = ({ topic, thoughts }: Unit, place: number): Item =>
  thinkItem(thoughts[place].question, sceneOf(topic, 'thoughts', place));

/**
 * A topic without ideas gives an empty list, which adds nothing when a recipe spreads it. Text and
 * scene are paired by their place in the topic's ideas.
 */
const ideaItems = ({ topic }: Unit): Item[] =>
  (ideas[topic] ?? []).map(({ text }, place) => thinkItem(text, sceneOf(topic, 'ideas', place)));

/** Those of a course without an exploration: they lead nowhere. */
const plainIdeas = (unit: Unit): Item[] => ideaItems(unit).map((idea) => ({ ...idea, isExplore: false }));

/**
 * The cover is the first story page of the topic the link leads to, not of the course it stands
 * in. A next stop from frog thus shows the opening page of whale.
 */
const linkItem = (name: Text, type: string, topic: string): Item =>
  item('redirect_rs', name, '', {
    cover: sceneOf(topic, 'story', 0),
    variants: written(),
    leadsTo: { type, topic },
  });
const nextStop = words('下一站', '下一站', 'Next stop');

const webItem = (name: Text, link: string): Item => item('redirect', name, '', { link, variants: written() });

/**
 * Partial lets an unknown type come back as undefined, which seriesItems checks before it calls
 * anything. The last argument is the slug of the following unit; recipes that link nowhere further
 * simply leave it out.
 */
const ofType: Partial<Record<string, (unit: Unit, topic: Topic, next: string) => Item[]>> = {
  trekway: (unit, topic, next) => [
    ...filmItems(topic),
    gameItem(topic),
    factsItem(unit),
    ...unit.words.slice(0, 2).map(wordItem),
    ...ideaItems(unit),
    pageItem(unit, 3),
    linkItem(nextStop, 'trekway', next),
  ],
  learn: (unit, topic) => [
    ...filmItems(topic),
    factsItem(unit),
    ...unit.words.slice(0, 3).map(wordItem),
    ...plainIdeas(unit),
    gameItem(topic),
  ],
  storybook_video: (unit, topic) => [storyItem(unit), thoughtItem(unit, 1), gameItem(topic)],
  // The game is listed twice, once placed in the MAIN section and once with the defaults of
  // gameItem.
  science: (unit, topic) => [
    ...filmItems(topic),
    factsItem(unit),
    gameItem(topic, { section: 'MAIN' }),
    gameItem(topic),
  ],
  nestling: (unit, topic) => [
    ...filmItems(topic),
    storyItem(unit),
    singAlong('MULTI', { sounds: musicToSingTo() }),
    item('ebookmulti', unit.story.name, `/pages/book/${unit.topic}`, { section: 'EBOOK' }),
    gameItem(topic),
  ],
  // Two topics meet here: the picture book link stays with this unit, while the next stop goes to
  // the learn course of the following one.
  news: (unit, _topic, next) => [
    factsItem(unit),
    linkItem(unit.story.name, 'storybook_package', unit.topic),
    linkItem(nextStop, 'learn', next),
    webItem(words('一起愛護眼睛', '一起爱护眼睛', 'Happy eyes'), '/pages/health/*'),
  ],
};

/** What a course of the type shows one after the other, or side by side in a series of picture books. */
export function seriesItems(type: string, topic: Topic): Item[] {
  const place = units.findIndex((unit) => unit.topic === topic.slug);
  const make = ofType[type];
  // findIndex gives -1 for a topic without a unit. That case and a type without a recipe both end
  // with just the topic's films, and the check must come before units[place] is read.
  if (place < 0 || !make) return filmItems(topic);
  // The remainder closes the units into a ring, so the last one has a next stop too: with eight
  // units, sunflower at place 7 gives (7 + 1) % 8 = 0, which is frog.
  return make(units[place], topic, units[(place + 1) % units.length].topic);
}
