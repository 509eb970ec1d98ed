/*
 * Decides which entries a user is offered and how they look. userKindOf sorts the session record
 * into one kind; tabsOf looks that kind up in TABS, and drawerItemsOf filters DRAWER by it. Both
 * then apply what the kind doesn't tell, such as the Taiwan version or the use of godot. Nothing
 * is remembered between calls, so a changed session shows at the next one.
 */
import { merchantIdOf } from '../api/ask';
import type { App } from '../app/App';
import { checkUseGodot } from '../app/session';
import { type UserKind, userKindOf } from '../app/users';
import type { IconName } from '../ui/Icon';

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
/**
 * Widens the entry to Look, so color and tile can be read from any of them; an entry that has none
 * gives undefined.
 */
export const menuLook = (funcName: FuncName): Look => ITEMS[funcName];

/** The middle of the bar opens the circle menu. */
type TabName = FuncName | 'more';
interface Tabs {
  bar: TabName[];
  circle: FuncName[];
}

/**
 * Shared by three kinds of user, and tabsOf may return this very array, so callers must not change
 * it in place.
 */
const LEARNER: TabName[] = ['kidhome', 'bookmark', 'more', 'achievement', 'setting'];
const AT_SCHOOL: TabName[] = ['kidhome', 'meeting', 'more', 'awardactivity', 'setting'];
const TABS: Record<UserKind, Tabs> = {
  nobody: { bar: [], circle: [] },
  parent: { bar: ['parentshome', 'coin', 'gokid', 'setting'], circle: [] },
  parentWithLessons: {
    bar: AT_SCHOOL,
    circle: ['bookmark', 'parentshome', 'intranet', 'achievement', 'coin'],
  },
  pupilWithLessons: { bar: AT_SCHOOL, circle: ['bookmark', 'intranet', 'goparents', 'achievement', 'coin'] },
  childWithLessons: { bar: LEARNER, circle: ['awardactivity', 'goparents', 'coin'] },
  child: { bar: LEARNER, circle: ['goparents', 'coin'] },
  pupil: { bar: LEARNER, circle: ['intranet', 'goparents', 'coin'] },
};

export function tabsOf(app: App): Tabs {
  const { asyncStorage, isTaiwanVersion } = app.state;
  const { bar, circle } = TABS[userKindOf(asyncStorage)];
  // Swapping by map keeps the places: kidhome meeting more becomes kidhome godot more. A bar
  // without meeting stays as it is, so there godot is reached through the drawer only.
  return {
    bar: checkUseGodot(app) ? bar.map((name) => (name === 'meeting' ? 'godot' : name)) : bar,
    circle: circle.filter((name) => name !== 'intranet' || !isTaiwanVersion),
  };
}

const CHILDREN: UserKind[] = ['child', 'childWithLessons', 'pupil', 'pupilWithLessons'];
const ALL: UserKind[] = ['parent', 'parentWithLessons', ...CHILDREN];
/**
 * The order here is the order on the screen. The kind nobody stands in no row and so gets an empty
 * drawer.
 */
const DRAWER: [name: FuncName, users: UserKind[]][] = [
  ['homework', ['parentWithLessons']],
  ['account', ALL],
  ['godot', ALL],
  ['childhome', CHILDREN],
  ['bookmark', ['parentWithLessons', ...CHILDREN]],
  ['achievement', ['parentWithLessons', ...CHILDREN]],
  ['coin', ALL],
  ['awardactivity', ['parentWithLessons', 'pupilWithLessons', 'childWithLessons']],
  ['intranet', ['parentWithLessons', 'pupilWithLessons', 'pupil']],
  ['setting', ALL],
  ['logout', ALL],
];

export function drawerItemsOf(app: App): FuncName[] {
  const { asyncStorage, isTaiwanVersion } = app.state;
  const user = userKindOf(asyncStorage);
  // Holds conditions for some names only. The filter compares with false, so a name that is
  // missing here, such as coin, counts as offered.
  const isOffered: Partial<Record<FuncName, boolean>> = {
    homework: merchantIdOf(asyncStorage) !== '',
    godot: checkUseGodot(app),
    intranet: !isTaiwanVersion,
  };
  return DRAWER.filter(([name, users]) => users.includes(user) && isOffered[name] !== false).map(
    ([name]) => name,
  );
}
