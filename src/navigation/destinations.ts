import type { App } from '../app/App';
import type { RouteFor } from '../app/navigation';
import type { FuncName } from './items';

/** Where the items of the menus lead; those that do something else are missing. */
export const DESTINATIONS: Partial<Record<FuncName, RouteFor<Record<string, never>>>> = {
  kidhome: 'KidHome',
  parentshome: 'ParentsHome',
  meeting: 'ZoomList',
  godot: 'GodotWebView',
  awardactivity: 'AwardActivity',
  bookmark: 'Bookmark',
  achievement: 'Achievement',
  coin: 'Coin',
  homework: 'StudentRecord',
  setting: 'Setting',
  account: 'AccountList',
};

/** The item whose place is in view, and shows as the current one. */
export const currentItem = ({ state }: App): FuncName | undefined =>
  (Object.keys(DESTINATIONS) as FuncName[]).find((name) => DESTINATIONS[name] === state.currentScreen);
