import type { CourseItemUserLog } from '../api/records';
import type { IconName } from '../ui/Icon';

export type SectionCode = 'MAIN' | 'STORYBOOK' | 'VOCAB' | 'MC' | 'EXTEND' | 'EXPLORE';
interface SectionStatus {
  /** Above 0 when the child has done it. */
  status: number;
  /** Empty where the resource has no such section. */
  file: string;
}
export type Sections = Partial<Record<SectionCode, SectionStatus>>;

export const sectionIcons: Record<SectionCode, IconName> = {
  MAIN: 'movie',
  STORYBOOK: 'storybook',
  VOCAB: 'vocabulary',
  MC: 'quiz',
  EXTEND: 'extend',
  EXPLORE: 'explore',
};

/** What a child has done of a resource of the series, from the log that comes with its row. */
export function buildSectionProgress(log?: CourseItemUserLog | null): Sections {
  const section = (isDone?: string) => ({ status: isDone === 'Y' ? 1 : 0, file: 'present' });
  const exploration = log?.trek_user_record_file ?? '';
  return {
    MAIN: section(log?.movie_status),
    VOCAB: section(log?.vocab_status),
    MC: section(log?.mc_status),
    EXTEND: section(log?.extend_status),
    EXPLORE: { status: exploration ? 1 : 0, file: exploration },
  };
}

export interface ShownSection {
  code: SectionCode;
  isDone: boolean;
}
/** Families can always explore, whether or not there is an answer yet. */
export const shownSections = (sections: Sections = {}): ShownSection[] =>
  (Object.entries(sections) as [SectionCode, SectionStatus][])
    .filter(([code, { file }]) => file || code === 'EXPLORE')
    .map(([code, { status }]) => ({ code, isDone: status > 0 }));

export interface SectionProgress {
  done: number;
  total: number;
  /** The family has handed in its exploration. */
  isSubmitted: boolean;
  /** The cup is won once nothing but the exploration is missing. */
  isWon: boolean;
}
export function progressOf(sections: ShownSection[]): SectionProgress {
  const total = sections.length;
  const done = sections.filter(({ isDone }) => isDone).length;
  const isSubmitted = sections.some(({ code, isDone }) => code === 'EXPLORE' && isDone);
  return {
    done,
    total,
    isSubmitted,
    isWon: total > 0 && (done === total || (total - done === 1 && !isSubmitted)),
  };
}
