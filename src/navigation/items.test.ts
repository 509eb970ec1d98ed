import type { SessionRecord } from '../api/records';
import { App } from '../app/App';
import { _getUserType } from './audience';
import { drawerItemsOf, tabsOf } from './items';

const role = ['USER_RESOURCE'];
const listRole = { type: 'STAFF', module: 'resource', ctrl: 'main', action: 'get_list' };
const school = { school_id: 'orchard' };

const appFor = (asyncStorage: SessionRecord, state: Partial<App['state']> = {}): App => {
  const app = new App();
  app.put({ asyncStorage, ...state });
  return app;
};

test.each<[kind: number, who: string, record: SessionRecord, bar: string, circle: string, drawer: string]>([
  [0, 'nobody', { familyToken: '' }, '', '', ''],
  [1, 'a parent', { type: 'PARENT' }, 'parentshome coin gokid setting', '', 'account coin setting logout'],
  [
    2,
    'a teacher',
    { id: '1', type: 'PARENT', staff: [{ user_id: 1, merchant_id: 2, role_list: [listRole] }] },
    'kidhome meeting more awardactivity setting',
    'bookmark parentshome intranet achievement coin',
    'homework account bookmark achievement coin awardactivity intranet setting logout',
  ],
  [
    2,
    'a parent with the right to courses',
    { type: 'PARENT', role_group_list: role },
    'kidhome meeting more awardactivity setting',
    'bookmark parentshome intranet achievement coin',
    'account bookmark achievement coin awardactivity intranet setting logout',
  ],
  [
    3,
    'a pupil of a school',
    { type: 'STUDENT', role_group_list: role, intranet: { ...school, useGodot: 'Y' } },
    'kidhome godot more awardactivity setting',
    'bookmark intranet goparents achievement coin',
    'account godot childhome bookmark achievement coin awardactivity intranet setting logout',
  ],
  [
    3.5,
    'a pupil with the right to courses',
    { type: 'STUDENT', role_group_list: role, intranet: null },
    'kidhome bookmark more achievement setting',
    'awardactivity goparents coin',
    'account childhome bookmark achievement coin awardactivity setting logout',
  ],
  [
    4,
    'a pupil',
    { type: 'STUDENT' },
    'kidhome bookmark more achievement setting',
    'goparents coin',
    'account childhome bookmark achievement coin setting logout',
  ],
  [
    4.5,
    'a pupil whose school is not known',
    { type: 'STUDENT', role_group_list: role, intranet: { school_id: '' } },
    'kidhome bookmark more achievement setting',
    'intranet goparents coin',
    'account childhome bookmark achievement coin intranet setting logout',
  ],
])('%s: %s has menus of their own', (kind, _who, record, bar, circle, drawer) => {
  const app = appFor(record);
  const tabs = tabsOf(app);
  expect(_getUserType(record)).toBe(kind);
  expect([tabs.bar, tabs.circle, drawerItemsOf(app)].map((items) => items.join(' '))).toEqual([
    bar,
    circle,
    drawer,
  ]);
});

test('Taiwan has no companion app', () => {
  const taiwan = appFor({ type: 'STUDENT', intranet: {} }, { isTaiwanVersion: true });
  expect([...tabsOf(taiwan).circle, ...drawerItemsOf(taiwan)]).not.toContain('intranet');
});
