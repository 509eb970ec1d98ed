import { layoutState } from './layout';
import { messageState } from './messages';
import { navigationState } from './navigation';
import { overlayState } from './overlays';
import { cloudState, productState, regionState } from './product';
import { sessionState } from './session';
import { settingsState } from './settings';
import { startupState } from './startup';

/** All that the app holds while it runs, each group in a file of its own. */
export const initialState = () => ({
  ...layoutState(),
  ...productState(),
  ...regionState(),
  ...cloudState(),
  ...sessionState(),
  ...startupState(),
  ...navigationState(),
  ...settingsState(),
  ...overlayState(),
  ...messageState(),
});
export type AppState = ReturnType<typeof initialState>;
