/*
 * Keeps the sections that each person has finished of each resource, and joins them with the
 * handed-in work into one flat answer. progressOf gives out the stored set itself, so whoever adds
 * to it changes the shared world. learningOf only reads that set, and takes the rest from the
 * submissions.
 */
import type { Visit } from '../http';
import type { Person, Section, World } from '../world/types';
import { authorOf } from './schools';
import { awardFor } from './submissions';

const sections: Section[] = ['movie', 'vocab', 'mc', 'extend', 'story'];

export const isSection = (text: string): text is Section => sections.includes(text as Section);

/**
 * The key joins person and resource, as in "1003/42". A new set is stored while still empty,
 * because a later add on the returned set would otherwise be lost.
 */
export function progressOf({ progress }: World, { id }: Person, resource: string): Set<Section> {
  const key = `${id}/${resource}`;
  const mine = progress.get(key) ?? new Set();
  progress.set(key, mine);
  return mine;
}

/** What a child has finished and handed in of a resource. */
export function learningOf(world: World, me: Person, resource: string, link: Visit['link']) {
  const finished = progressOf(world, me, resource);
  const status = (section: Section) => (finished.has(section) ? 'Y' : 'N');
  // Submissions are looked up under the person that authorOf gives, while the finished sections
  // are those of me.
  const author = authorOf(world, me, resource);
  const mine = world.submissions.filter((one) => one.person === author.id && one.resource === resource);
  // Work without a section is the homework, work with one is the exploration. Of several, the
  // first in the list counts.
  const homework = mine.find(({ section }) => !section);
  const exploration = mine.find(({ section }) => section);
  const award = homework && awardFor(homework);
  return {
    movie_status: status('movie'),
    vocab_status: status('vocab'),
    mc_status: status('mc'),
    extend_status: status('extend'),
    user_record_file: homework ? link(homework.file) : null,
    comment: homework?.comment ?? null,
    icon: award ? link(award) : null,
    star: homework?.star ?? null,
    trek_user_record_file: exploration ? link(exploration.file) : null,
    trek_icon: exploration?.icon ? link(exploration.icon) : null,
  };
}
