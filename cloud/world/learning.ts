import { media, served } from './media';
import type { Shelf } from './shelf';
import type { Section, Submission, World } from './types';

/** So many percent of these categories they have seen: there is a medal of each kind to look at. */
const SEEN = { 120: 100, 110: 90, 130: 70, 140: 55 };

/** What these have done before today: one part of the series, half of another. */
export function createLearning(
  people: string[],
  { resources, courses }: Shelf,
): Pick<World, 'progress' | 'submissions' | 'bookmarks'> {
  const ofType = (type: string) => [...resources.values()].filter((one) => one.type === type);
  const [finished, begun] = ofType('trekway');
  const resourcesIn = (course: string): string[] =>
    courses
      .get(course)
      ?.rows.flatMap((row) => (row.course ? resourcesIn(row.course) : (row.resource ?? []))) ?? [];
  const seen = Object.entries(SEEN).flatMap(([category, percent]) => {
    const all = resourcesIn(category);
    return all.slice(0, Math.ceil((all.length * percent) / 100));
  });
  const handedIn = (person: string, place: number): Submission[] => [
    {
      id: `${801 + place}`,
      person,
      resource: finished.id,
      course: '3',
      section: 'EXTEND',
      sectionId: '1',
      file: served(media.photos[0]),
    },
  ];
  return {
    progress: new Map<string, Set<Section>>(
      people.flatMap((person) => [
        ...seen.map((id): [string, Set<Section>] => [`${person}/${id}`, new Set(['movie'])]),
        [`${person}/${finished.id}`, new Set<Section>(['movie', 'vocab', 'mc', 'extend'])],
        [`${person}/${begun.id}`, new Set<Section>(['movie', 'vocab'])],
      ]),
    ),
    submissions: people.flatMap(handedIn),
    bookmarks: new Map(people.map((person) => [person, new Set(ofType('song_zh').map(({ id }) => id))])),
  };
}
