import { media, served } from './media';
import type { Shelf } from './shelf';
import type { Section, Submission, World } from './types';

/** What these have done before today: one part of the series, and half of another. */
export function createLearning(
  people: string[],
  { resources }: Shelf,
): Pick<World, 'progress' | 'submissions' | 'bookmarks'> {
  const ofType = (type: string) => [...resources.values()].filter((one) => one.type === type);
  const [finished, begun] = ofType('trekway');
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
        [`${person}/${finished.id}`, new Set<Section>(['movie', 'vocab', 'mc', 'extend'])],
        [`${person}/${begun.id}`, new Set<Section>(['movie', 'vocab'])],
      ]),
    ),
    submissions: people.flatMap(handedIn),
    bookmarks: new Map(people.map((person) => [person, new Set(ofType('song_zh').map(({ id }) => id))])),
  };
}
