import type { App } from './App';

/** What every home screen is opened with. */
export const homeParams = ({ state }: App, openedBy: unknown) => ({
  openedBy,
  language: state.language,
  region: state.region,
  tintColor: '',
  resourceId: '',
  resourceTitle: '',
  navigateTo: '',
  baseUrl: '',
  fullscreen: false,
});

/** Opens a home of the parent-and-child side, or returns to it. */
export function openKidHome(app: App, params: object = { reloadRequired: false }): void {
  const handle = app.state.references.Router?.navigation ?? app.state.navigator;
  handle?.navigate('KidHome', { openedBy: app, fullscreen: false, kidHomeNavBarIsHidden: false, ...params });
}

/** Marks the menus' item of a place, then goes there. */
export function openMarked(app: App, activeFuncName: string, open: () => void): void {
  const { Navigator } = app.state.references;
  if (Navigator) Navigator.setState({ activeFuncName }, open);
  else open();
}
