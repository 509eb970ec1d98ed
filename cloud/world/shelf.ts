import { type Text, words } from '../making/words';
import { kindOf, type Type } from './kinds';
import { filmed, served, type Topic } from './media';
import { unitAbout } from './series';
import type { Course, Resource, Row } from './types';

export const joined = (first: Text, second: Text): Text =>
  words(`${first.zh}・${second.zh}`, `${first.cn}・${second.cn}`, `${first.english} · ${second.english}`);

/** Holds all courses and resources. They are numbered in order, so a number lasts from start to start. */
export function createShelf() {
  const resources = new Map<string, Resource>();
  const courses = new Map<string, Course>();

  function add(type: Type, topic: Topic, more: Partial<Resource>): Row {
    const place = resources.size;
    const { label, items } = kindOf(type);
    const resource = `${1001 + place}`;
    resources.set(resource, {
      id: resource,
      oldId: `${50001 + place}`,
      type,
      name: label ? joined(topic.name, label) : topic.name,
      description: topic.line,
      picture: served(topic.picture),
      items: items(topic, place),
      unit: unitAbout(topic.slug),
      ...more,
    });
    return { resource, status: more.isComing ? 'SOON' : 'PROGRESS' };
  }

  /** A resource of the type about each topic. */
  const about = (type: Type, topics: Topic[], more: Partial<Resource> = {}): Row[] =>
    topics.map((topic) => add(type, topic, more));

  /** A course of these rows, as a row for another course. */
  function course(id: string, name: Text, rows: Row[], more: Partial<Course> = {}): Row {
    const first = rows.find(({ resource }) => resource)?.resource;
    const { description = name, picture } = resources.get(first ?? '') ?? {};
    const film = filmed[0].film?.cantonese;
    courses.set(id, { id, name, description, picture, film: film && served(film), rows, ...more });
    return { course: id, status: 'PROGRESS' };
  }

  return { resources, courses, about, course };
}

export type Shelf = ReturnType<typeof createShelf>;
