import { merchantIdOf } from '../api/ask';
import type { App } from '../app/App';
import { checkUseGodot } from '../app/session';
import type { IconName } from '../ui/Icon';
import { _getUserType, type Audience } from './audience';

/** Everything that the tab bar, the circle menu and the drawer offer. */
const ITEMS = {
  kidhome: { icon: 'courses' },
  meeting: { icon: 'lesson' },
  godot: { icon: 'challenge', tile: '#f7b02d' },
  parentshome: { icon: 'parents', color: '#65bcb2' },
  bookmark: { icon: 'bookmark', color: '#edb84e', tile: '#fc88af' },
  achievement: { icon: 'achievement', color: '#f78b8b', tile: '#3ec978' },
  coin: { icon: 'coin', color: '#FFD500', tile: '#edca00' },
  awardactivity: { icon: 'award', color: '#9bba45', tile: '#bd72d4' },
  intranet: { icon: 'intranet', color: '#6ba9fa', tile: '#f26868' },
  gokid: { icon: 'child' },
  goparents: { icon: 'parents', color: '#f7a64f' },
  homework: { icon: 'submissionMarked', tile: '#8e4a8f' },
  account: { icon: 'accounts', tile: '#00aaf2' },
  childhome: { icon: 'child', tile: '#a6c75d' },
  setting: { icon: 'settings', tile: '#f59433' },
  logout: { icon: 'signOut', tile: '#979899' },
} satisfies Record<string, Look>;

interface Look {
  icon: IconName;
  /** In the circle menu. */
  color?: string;
  /** In the drawer. */
  tile?: string;
}
export type FuncName = keyof typeof ITEMS;
export const lookOf = (funcName: FuncName): Look => ITEMS[funcName];

/** The middle of the bar opens the circle menu. */
type TabName = FuncName | 'more';
interface Tabs {
  bar: TabName[];
  circle: FuncName[];
}

const LEARNER: TabName[] = ['kidhome', 'bookmark', 'more', 'achievement', 'setting'];
const AT_SCHOOL: TabName[] = ['kidhome', 'meeting', 'more', 'awardactivity', 'setting'];
const TABS: Record<Audience, Tabs> = {
  0: { bar: [], circle: [] },
  1: { bar: ['parentshome', 'coin', 'gokid', 'setting'], circle: [] },
  2: { bar: AT_SCHOOL, circle: ['bookmark', 'parentshome', 'intranet', 'achievement', 'coin'] },
  3: { bar: AT_SCHOOL, circle: ['bookmark', 'intranet', 'goparents', 'achievement', 'coin'] },
  3.5: { bar: LEARNER, circle: ['awardactivity', 'goparents', 'coin'] },
  4: { bar: LEARNER, circle: ['goparents', 'coin'] },
  4.5: { bar: LEARNER, circle: ['intranet', 'goparents', 'coin'] },
};

export function tabsOf(app: App): Tabs {
  const { asyncStorage, isTaiwanVersion } = app.state;
  const { bar, circle } = TABS[_getUserType(asyncStorage)];
  return {
    bar: checkUseGodot(app) ? bar.map((name) => (name === 'meeting' ? 'godot' : name)) : bar,
    circle: circle.filter((name) => name !== 'intranet' || !isTaiwanVersion),
  };
}

const PUPILS: Audience[] = [3, 3.5, 4, 4.5];
const ALL: Audience[] = [1, 2, ...PUPILS];
const DRAWER: [name: FuncName, userTypes: Audience[]][] = [
  ['homework', [2]],
  ['account', ALL],
  ['godot', ALL],
  ['childhome', PUPILS],
  ['bookmark', [2, ...PUPILS]],
  ['achievement', [2, ...PUPILS]],
  ['coin', ALL],
  ['awardactivity', [2, 3, 3.5]],
  ['intranet', [2, 3, 4.5]],
  ['setting', ALL],
  ['logout', ALL],
];

export function drawerItemsOf(app: App): FuncName[] {
  const { asyncStorage, isTaiwanVersion } = app.state;
  const userType = _getUserType(asyncStorage);
  const isOffered: Partial<Record<FuncName, boolean>> = {
    homework: merchantIdOf(asyncStorage) !== '',
    godot: checkUseGodot(app),
    intranet: !isTaiwanVersion,
  };
  return DRAWER.filter(([name, userTypes]) => userTypes.includes(userType) && isOffered[name] !== false).map(
    ([name]) => name,
  );
}
