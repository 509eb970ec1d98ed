import type { CourseItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import { askPerson } from '../../app/talk';
import { childTexts } from '../texts';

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

/** Says that a parent has to be there for this one. */
export const refuse = (app: App, { res_type }: CourseItemRecord): Promise<unknown> =>
  askPerson(app, childTexts, res_type === 'project' ? 'itIsProject' : 'noVideoHTML');
