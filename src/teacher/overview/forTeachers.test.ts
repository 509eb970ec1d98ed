/*
 * Checks which voices a teacher may choose for a resource, and which screen a resource type opens
 * for a teacher.
 */
import type { Language, Region } from '../../api/records';
import { forTeachers, writtenVoices } from './forTeachers';

const lang = ['zh', 'cn', 'english'].map((one) => ({ lang: one }));

// In the fifth row region cn leaves out zh, and cantonese matches no voice that remains, so the
// written cn and english are offered. With nothing written, the reader's own voice stands alone.
test.each<[Region, Language, object, string[]]>([
  ['hk', 'zh', { lang, support_vo: ['PUTONGHUA', 'English'] }, ['cn', 'english']],
  ['hk', 'english', { lang }, ['zh', 'cn', 'english']],
  ['tw', 'zh', { lang }, ['zh', 'english']],
  ['hk', 'zh', {}, ['zh']],
  ['cn', 'cn', { lang, support_vo: ['cantonese'] }, ['cn', 'english']],
  ['my', 'english', {}, ['english']],
])('in %s a reader of %s chooses, of %j, among %j', (region, language, info, voices) => {
  expect(writtenVoices(info, region, language)).toEqual(voices);
});

test.each([
  ['PROJECT', 'StudentRecordList'],
  ['img_real', 'StudentRecordList'],
  ['trekway', 'WayfindInfo'],
  ['mc', 'WayfindMC2'],
  ['eval', undefined],
  ['storybook_pdf', undefined],
])('for a teacher "%s" opens %s', (type, route) => {
  expect(forTeachers('k2a').typeOf(type)?.route).toBe(route);
});
