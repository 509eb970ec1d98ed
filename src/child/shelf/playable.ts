import type { CourseItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import { openDialog } from '../../app/openDialogs';
import { pictureOf } from './Passage';

/** What a child can do alone; all else needs somebody to help. */
const TYPES = [
  'trekway',
  'learn',
  'news',
  'science',
  'storybook_video',
  'sunny_leaf',
  'dr_quill',
  'dr_quill_rel',
  'mix',
  'song_english',
  'song_cn',
  'song_zh',
  'nestling',
  'document',
  'video',
  'mc',
  'cantonese_opera',
  'html5_game',
];
export const isPlayable = ({ type, res_type }: CourseItemRecord): boolean =>
  type === 'COURSE' || TYPES.includes((res_type ?? '').toLowerCase());

/** Shows that somebody has to be there for this one. */
export const refuse = (app: App, row: CourseItemRecord): void =>
  openDialog(app, 'GrownUpNeeded', { picture: pictureOf(row) });
