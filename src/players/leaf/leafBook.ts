import type { ResourceItemRecord } from '../../api/records';
import type { SeriesRecord } from '../../api/resources';
import { fileFor, type Lesson, versionFor } from '../../courses/voices';
import { hillsides } from '../pictures';

/** The films of a book, in the order in which they are seen. */
const FILMS = ['STORYBOOK', 'MAIN', 'EXTEND'] as const;
export type LeafSection = (typeof FILMS)[number];

export interface LeafFilm {
  section: LeafSection;
  name: string;
  address: string;
}
/** The films of the book in the voice that the family has chosen. */
export const filmsOf = ({ item }: SeriesRecord, lesson: Lesson): LeafFilm[] =>
  FILMS.flatMap((section) =>
    (item ?? [])
      .filter((one) => one.section === section && one.item_type === 'video')
      .flatMap((one) => {
        const address = addressFor(one, lesson);
        const name = versionFor(one.lang, lesson.region, lesson.rsLanguage, 'lang')?.name ?? one.name ?? '';
        return address ? [{ section, name, address }] : [];
      }),
  );

/** Who reads simplified Chinese may have chosen Cantonese all the same: that film has one version for all. */
const addressFor = (item: ResourceItemRecord, { region, rsLanguage }: Lesson): string | undefined =>
  fileFor(item, rsLanguage === 'cantonese' ? 'hk' : region, rsLanguage, 'vo_lang');

/** Each book of the series has a hillside of its own, by the number in its title. */
export function hillsideFor(title = ''): number {
  const book = [1, 2, 3, 4, 5, 6].find((number) => title.includes(`Sunny Leaf ${number}`));
  return hillsides[(book ?? 1) - 1];
}
