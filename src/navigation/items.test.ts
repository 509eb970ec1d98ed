/*
 * Pins down which entries each kind of user gets in the bar, the circle menu and the drawer, and
 * in which order. appFor puts a session record into a fresh App, and tabsOf and drawerItemsOf work
 * out the menus from that state alone, so no cloud or screen is needed.
 */
import type { SessionRecord } from '../api/records';
import { App } from '../app/App';
import { drawerItemsOf, tabsOf } from './items';

const role = ['USER_RESOURCE'];
const listRole = { type: 'STAFF', module: 'resource', ctrl: 'main', action: 'get_list' };
const school = { school_id: 'orchard' };

/**
 * The optional state comes after the record and can set flags such as isTaiwanVersion.
 */
const appFor = (asyncStorage: SessionRecord, state: Partial<App['state']> = {}): App => {
  const app = new App();
  app.put({ asyncStorage, ...state });
  return app;
};

// Neighbouring rows differ in few fields, which shows what each field brings. The teacher's staff
// entry with a merchant adds homework to what the parent with courses has; useGodot puts godot
// into the pupil's drawer and, in the bar, where meeting would stand.
test.each<[who: string, record: SessionRecord, bar: string, circle: string, drawer: string]>([
  ['nobody', { familyToken: '' }, '', '', ''],
  ['a parent', { type: 'PARENT' }, 'parentshome coin gokid setting', '', 'account coin setting logout'],
  [
    'a teacher',
    { id: '1', type: 'PARENT', staff: [{ user_id: 1, merchant_id: 2, role_list: [listRole] }] },
    'kidhome meeting more awardactivity setting',
    'bookmark parentshome intranet achievement coin',
    'homework account bookmark achievement coin awardactivity intranet setting logout',
  ],
  [
    'a parent with the right to courses',
    { type: 'PARENT', role_group_list: role },
    'kidhome meeting more awardactivity setting',
    'bookmark parentshome intranet achievement coin',
    'account bookmark achievement coin awardactivity intranet setting logout',
  ],
  [
    'a pupil of a school',
    { type: 'STUDENT', role_group_list: role, intranet: { ...school, useGodot: 'Y' } },
    'kidhome godot more awardactivity setting',
    'bookmark intranet goparents achievement coin',
    'account godot childhome bookmark achievement coin awardactivity intranet setting logout',
  ],
  [
    'a pupil with the right to courses',
    { type: 'STUDENT', role_group_list: role, intranet: null },
    'kidhome bookmark more achievement setting',
    'awardactivity goparents coin',
    'account childhome bookmark achievement coin awardactivity setting logout',
  ],
  [
    'a pupil',
    { type: 'STUDENT' },
    'kidhome bookmark more achievement setting',
    'goparents coin',
    'account childhome bookmark achievement coin setting logout',
  ],
  [
    'a pupil whose school is not known',
    { type: 'STUDENT', role_group_list: role, intranet: { school_id: '' } },
    'kidhome bookmark more achievement setting',
    'intranet goparents coin',
    'account childhome bookmark achievement coin intranet setting logout',
  ],
])('%s has menus of their own', (_who, record, bar, circle, drawer) => {
  const app = appFor(record);
  const tabs = tabsOf(app);
  // Joined into strings, each list is compared by content and order at once, and an empty list
  // becomes an empty string.
  expect([tabs.bar, tabs.circle, drawerItemsOf(app)].map((items) => items.join(' '))).toEqual([
    bar,
    circle,
    drawer,
  ]);
});

test('Taiwan has no companion app', () => {
  const taiwan = appFor({ type: 'STUDENT', intranet: {} }, { isTaiwanVersion: true });
  // Both lists are spread into one, so the test fails whichever of them offers the entry.
  expect([...tabsOf(taiwan).circle, ...drawerItemsOf(taiwan)]).not.toContain('intranet');
});
