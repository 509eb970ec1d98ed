/*
 * Loads courses through the real request path against a cloud played by the test, and compares the
 * entries with the rows that cloud holds. The cases go from whole lists over filters to failures,
 * where the result code matters as much as the empty list. Between them stands a table for
 * isAdmitted, which needs no cloud.
 */
import { NO_ANSWER, OFFLINE } from '../api/ask';
import { familyInCloud } from '../testing/appInCloud';
import { countStatuses, isAdmitted } from './courseEntries';
import { loadCourseItems } from './loadCourseItems';

const school = '501';
const art = '110';

test('a long course arrives whole and in order, a page at a time', async () => {
  const { app, cloud } = await familyInCloud();
  const { data } = await loadCourseItems(app, { courseId: art, filter: 'all' });
  const all = cloud.world.courses.get(art)?.rows.map(({ resource }) => resource);
  expect(data.entries.map(({ rawData }) => rawData.ref_id)).toEqual(all);
  // Exactly as many requests as pages: 120 rows would take offsets 0, 50 and 100. They are
  // compared as text, the way the fields were sent.
  expect(cloud.seen.map(({ fields }) => fields.offset)).toEqual(
    Array.from({ length: Math.ceil(Number(all?.length) / 50) }, (_, page) => `${page * 50}`),
  );
});

test('a school course shows one status and counts them all', async () => {
  const { app, cloud } = await familyInCloud('teacher@plumgrove.test');
  const rows = cloud.world.courses.get(school)?.rows ?? [];
  // A row of this cloud names a course or a resource, and either one arrives as ref_id.
  const idsOf = (status: string) =>
    rows.filter((row) => row.status === status).map(({ course, resource }) => course ?? resource);
  const { data } = await loadCourseItems(app, { courseId: school, filter: 'coming' });
  expect(data.entries.map(({ rawData }) => rawData.ref_id)).toEqual(idsOf('SOON'));
  // `all` is taken before the filter, so the counts cover the other two statuses although the
  // entries are only those to come.
  expect(countStatuses(data.all)).toEqual({
    inProgress: idsOf('PROGRESS').length,
    coming: idsOf('SOON').length,
    finished: idsOf('FINISH').length,
  });
});

test('only resources of the series carry what the child has done', async () => {
  const { app } = await familyInCloud();
  const { data } = await loadCourseItems(app, { courseId: '3', filter: 'all' });
  for (const { rawData, sectionData } of data.entries)
    expect(Boolean(sectionData)).toBe(rawData.res_type === 'trekway');
});

test('an outage on a later page leaves no half list', async () => {
  const { app, cloud } = await familyInCloud();
  // Kept before the global is replaced, or the replacement would call itself.
  const { fetch } = globalThis;
  let asked = 0;
  globalThis.fetch = (...request) => {
    // Two requests have gone through by now, so rows were already there; the reply must still hold
    // none of them.
    if (++asked === 3) cloud.fail({ path: '/course_item/get_list', how: 'minus' });
    return fetch(...request);
  };
  const reply = await loadCourseItems(app, { courseId: art, filter: 'all' });
  expect(reply).toMatchObject({ result: NO_ANSWER, data: { entries: [] } });
});

/**
 * The base of the cases below; each adds its type and may replace the id.
 */
const row = { ref_id: '7', name: '' };
test.each([
  ['a resource', { ...row, type: 'RESOURCE', res_type: 'mix' }, true],
  ['a task of the second kind', { ...row, type: 'RESOURCE', res_type: 'project2' }, false],
  ['a resource without an id', { ...row, type: 'RESOURCE', ref_id: '' }, false],
  ['a course', { ...row, type: 'COURSE', item_count: '2', display_id: '7' }, true],
  ['an empty course', { ...row, type: 'COURSE', item_count: '0', display_id: '7' }, false],
  ['a course without a number to show', { ...row, type: 'COURSE', item_count: '2' }, false],
])('of %s, parents see all and pupils what they can open', (_what, item, isForPupils) => {
  // The empty type stands for an account that is neither parent nor pupil, and it is shown
  // nothing.
  const types = ['PARENT', 'STUDENT', ''];
  expect(types.map((type) => isAdmitted(type)(item as never))).toEqual([true, isForPupils, false]);
});

// The first three must be told apart from an empty course. The refusal 7 comes out as 1, because
// loadCourseItems answers DONE to whatever is neither an outage nor SIGNED_OUT.
test.each([
  ['minus', NO_ANSWER],
  ['html', NO_ANSWER],
  ['broken', NO_ANSWER],
  ['empty', 1],
  [{ result: 7 }, 1],
] as const)('an answer without rows (%j) reads as no answer or as an empty course', async (how, result) => {
  const { app, cloud } = await familyInCloud();
  cloud.fail({ path: '/course_item/get_list', how });
  expect(await loadCourseItems(app, { courseId: art, filter: 'all' })).toMatchObject({
    result,
    data: { entries: [] },
  });
  // The same call must now say OFFLINE, whatever the cloud would have answered.
  app.put({ isNetworkConnected: false });
  expect(await loadCourseItems(app, { courseId: art, filter: 'all' })).toMatchObject({ result: OFFLINE });
});
