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

export const formOf = ({
  star,
  comment,
  isShown,
  rank,
  reward,
  from,
  until,
  isComment,
}: Marks): MarksForm => ({
  star,
  comment,
  highlight: isShown ? 'Y' : 'N',
  is_comment: isComment ? 'Y' : 'N',
  rank,
  reward,
  publish_time: from,
  end_time: until,
});

/** Until when a work would hang matters only once it does. */
export const isSame = (one: Marks, other: Marks): boolean =>
  (Object.keys(one) as (keyof Marks)[]).every(
    (key) => (one[key] || '') === (other[key] || '') || (/from|until/.test(key) && !one.isShown),
  );
