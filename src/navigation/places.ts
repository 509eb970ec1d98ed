/*
 * Maps an item of the menus to the route it opens, the parameters for it and the item to mark
 * there. It only reads the app's state and navigates nowhere itself, so a result holds for the
 * state at the time of the call.
 */
import type { App } from '../app/App';
import { homeParams } from '../app/home';
import type { Route } from '../app/routes';
import type { FuncName } from './items';

interface Place {
  route: Route;
  /** The item that shows as the current one there; its own by itself. */
  mark?: FuncName;
  params?: object;
}

/** Where an item of the menus leads; nothing for one that does something else. */
export function placeOf(app: App, funcName: FuncName): Place | undefined {
  const { region, language, oldBaseUrl, languageHasChanged, isParent, isNewMode, useChildHome } = app.state;
  const plain = { openedBy: app.state.references.Navigator, fullscreen: false };
  // There is no default: a name without a case falls through the switch and gives undefined.
  switch (funcName) {
    case 'kidhome':
      // ChildHome takes all three conditions, no parent, the new mode and useChildHome; if one
      // fails, it is KidHome. Both get the same parameters, with a reload asked for after a change
      // of language.
      return {
        route: !isParent && isNewMode && useChildHome ? 'ChildHome' : 'KidHome',
        params: { ...plain, reloadRequired: languageHasChanged, kidHomeNavBarIsHidden: false },
      };
    case 'parentshome':
      return { route: 'ParentsHome', params: homeParams(app, plain.openedBy) };
    case 'meeting':
      return { route: 'ZoomList', params: { viewTitle: '', fullscreen: false } };
    case 'godot':
      // Here the route belongs to another item's mark, so kidhome shows as the current one.
      return { route: 'GodotWebView', mark: 'kidhome' };
    case 'awardactivity':
      return { route: 'AwardActivity', params: { ...plain, region, language, oldBaseUrl } };
    case 'bookmark':
      return { route: 'Bookmark', params: plain };
    case 'achievement':
      return { route: 'Achievement', params: plain };
    case 'coin':
      return { route: 'Coin', params: plain };
    case 'setting':
      return { route: 'Setting', params: plain };
    case 'account': {
      const view = { initView: 'accountList', currentView: 'accountList', initRequired: true };
      return {
        route: 'AccountList',
        params: { ...view, forceParent: false, forceKid: false, fullscreen: false },
      };
    }
  }
}
