/*
 * Works out what some people have already done: what they have seen, kept and handed in. It reads
 * the shelf and adds nothing to it, so the catalogue must be filed before. Each person gets the
 * same history, but in sets of their own, so that a later change for one does not reach the
 * others. The ids of the works are counted from the place of the person in the list.
 */
import { words } from '../making/words';
import { idOf } from '../services/series';
import type { Calendar } from './calendar';
import { spoken } from './made';
import { served } from './media';
import type { Shelf } from './shelf';
import type { Section, Submission, World } from './types';

/** So many percent of these categories they have seen: there is a medal of each kind to look at. */
const SEEN = { 120: 100, 110: 90, 130: 70, 140: 55 };

/** Answers to the last question of two units. The teacher has seen the first. */
const explorations: (Pick<Submission, 'file'> & Partial<Submission> & { topic: string })[] = [
  {
    topic: 'frog',
    file: served('photos/potato-prints.jpg'),
    star: 4,
    comment: '印得真漂亮！你又學會了一樣新本領。 What lovely prints!',
    commentVoice: spoken(words('你真有創意！', '你真有创意！', 'What a lovely idea!'))[0].file,
  },
  { topic: 'sunflower', file: served('photos/handprint-tree.jpg') },
];
/** An answer to the ideas of a course that has no exploration. */
const answered = { topic: 'whale', course: '132', file: served('photos/paper-fish.jpg') };

/** What these have done before today: one part of the series, half of another. */
export function createLearning(
  people: string[],
  { resources, courses }: Shelf,
  date: Calendar,
): Pick<World, 'progress' | 'submissions' | 'bookmarks'> {
  const ofType = (type: string) => [...resources.values()].filter((one) => one.type === type);
  // The first two units on the shelf, in the order they were added. Both must be there, as their
  // ids are read below.
  const [finished, begun] = ofType('trekway');
  // Goes down through courses within courses and lists the resources in the order of the rows. An
  // unknown course gives an empty list; a course that held itself would never end.
  const resourcesIn = (course: string): string[] =>
    courses
      .get(course)
      ?.rows.flatMap((row) => (row.course ? resourcesIn(row.course) : (row.resource ?? []))) ?? [];
  const seen = Object.entries(SEEN).flatMap(([category, percent]) => {
    const all = resourcesIn(category);
    // Rounds up, so a category with anything in it has at least one resource seen: 70 percent of
    // 12 is 8.4, which makes 9.
    return all.slice(0, Math.ceil((all.length * percent) / 100));
  });
  const kept = [...ofType('song_zh'), ...ofType('storybook_video').slice(0, 4), ...ofType('mc').slice(0, 1)];
  const handedIn = (person: string, place: number): Submission[] =>
    explorations.map(({ topic, ...work }, exploration) => {
      const resource = ofType('trekway').find(({ unit }) => unit?.topic === topic)?.id ?? '';
      // With two explorations, the second person has 803 and 804. The ideas below start at 821, so
      // the numbers stay apart for up to ten people.
      const id = `${801 + place * explorations.length + exploration}`;
      const question = { section: 'EXTEND', sectionId: idOf(resource, 2) };
      return { id, person, resource, course: '3', ...question, markedAt: date(-1, '16:20:00'), ...work };
    });
  const toIdeas = (person: string, place: number): Submission => {
    const { topic, course, file } = answered;
    const resource = resourcesIn(course).find((id) => resources.get(id)?.unit?.topic === topic) ?? '';
    return { id: `${821 + place}`, person, resource, course, section: '', sectionId: '', file };
  };
  // The two units come after what was seen, because a later entry in a Map replaces an earlier one
  // with the same key, and the fuller set has to win.
  return {
    progress: new Map<string, Set<Section>>(
      people.flatMap((person) => [
        ...seen.map((id): [string, Set<Section>] => [`${person}/${id}`, new Set(['movie'])]),
        [`${person}/${finished.id}`, new Set<Section>(['movie', 'vocab', 'mc', 'extend'])],
        [`${person}/${begun.id}`, new Set<Section>(['movie', 'vocab'])],
      ]),
    ),
    submissions: [...people.flatMap(handedIn), ...people.map(toIdeas)],
    bookmarks: new Map(people.map((person) => [person, new Set(kept.map(({ id }) => id))])),
  };
}
