import type { MarksForm, PupilReportRecord } from '../../api/marking';
import { cloudTime } from '../../app/dates';

/** What a teacher gives and says for a work, files apart. */
export interface Marks {
  /** From 1 to 4; 0 takes it back. */
  star: number | '';
  comment: string;
  /** Hangs on the wall of the class: with a medal, an award in words, for how long, and open to comments. */
  isShown: boolean;
  rank: number | '';
  reward: string;
  /** As 2024-03-05 09:07. */
  from: string;
  until: string;
  isComment: boolean;
}

const LAST_DAY = '07-31 23:59';
/** Works hang until the school year ends. */
function endOfSchoolYear(now: string): string {
  const year = Number(now.slice(0, 4));
  return `${now.slice(5) < LAST_DAY ? year : year + 1}-${LAST_DAY}`;
}

export function marksOf(work: PupilReportRecord, time = cloudTime()): Marks {
  const now = time.slice(0, 16);
  return {
    star: Number(work.star) || '',
    comment: work.comment ?? '',
    isShown: work.highlight === 'Y',
    rank: Number(work.rank) || '',
    reward: work.reward ?? '',
    from: work.publish_time || now,
    until: work.end_time || endOfSchoolYear(now),
    isComment: work.is_comment === 'Y',
  };
}

export function formOf(marks: Marks): MarksForm {
  const { star, comment, isShown, rank, reward, from, until, isComment, ...unsent } = marks;
  // What is new on the marks doesn't compile until it is sent, too.
  unsent satisfies Record<string, never>;
  return {
    star,
    comment,
    highlight: isShown ? 'Y' : 'N',
    is_comment: isComment ? 'Y' : 'N',
    rank,
    reward,
    publish_time: from,
    end_time: until,
  };
}

type Some = Partial<Marks>;
export const namesOf = (marks: Some) => Object.keys(marks) as (keyof Marks)[];
export const pick = (marks: Some, names: (keyof Marks)[]): Some =>
  Object.fromEntries(names.map((name) => [name, marks[name]]));

/** What of some marks differs from the others. Until when a work hangs matters only once it does. */
export function differing(some: Some, others: Some): Some {
  const { isShown } = { ...others, ...some };
  const isOther = (name: keyof Marks) =>
    (some[name] || '') !== (others[name] || '') && (isShown || !/from|until/.test(name));
  return pick(some, namesOf(some).filter(isOther));
}
export const isSame = (some: Some, others: Some): boolean => !namesOf(differing(some, others)).length;
