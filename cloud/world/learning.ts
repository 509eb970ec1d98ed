import { media, served } from './media';
import type { Shelf } from './shelf';
import type { Section, Submission, World } from './types';

/** What these have done before today: one part of the series, half of another, a task that the teacher has praised. */
export function createLearning(
  people: string[],
  { resources }: Shelf,
): Pick<World, 'progress' | 'submissions' | 'bookmarks'> {
  const ofType = (type: string) => [...resources.values()].filter((one) => one.type === type);
  const [finished, begun] = ofType('trekway');
  const [task] = ofType('project');
  const handedIn = (person: string, place: number): Submission[] => [
    {
      id: `${801 + place * 2}`,
      person,
      resource: finished.id,
      course: '3',
      section: 'EXTEND',
      sectionId: '1',
      file: served(media.photos[0]),
    },
    {
      id: `${802 + place * 2}`,
      person,
      resource: task.id,
      course: '501',
      section: '',
      sectionId: '',
      file: served(media.photos[1]),
      comment: '顏色真漂亮！ What lovely colours!',
      icon: served(media.topics[0].picture),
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
