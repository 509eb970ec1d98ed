/*
 * Holds the rows of the grown-ups' menu as data: a text, a look, and what a press runs.
 * `ParentMenu` passes the look on to its rows and calls `run` once it has asked to be closed. The
 * `changeMode` row ends in a reminder, which storage can silence for good.
 */
import type { App } from '../../app/App';
import { displayUserModal } from '../../app/members/members';
import { openDialog } from '../../app/openDialogs';
import { checkUseGodot } from '../../app/session';
import { readText } from '../../app/settingKeys';
import { askPerson } from '../../app/talk';
import { withParentBack } from '../../grownUps/border';
import { storage } from '../../platform/storage';
import type { IconName } from '../../ui/Icon';
import { colors } from '../../ui/theme';
import { type ChildText, childTexts } from '../texts';

interface ParentItem {
  /**
   * Serves as the React key of its row, so no two items may share one.
   */
  text: ChildText;
  icon: IconName;
  color: string;
  run: (app: App) => void;
}
/**
 * Stands apart from the list because `parentItems` recognises it by identity; a copy in the list
 * would slip past the filter.
 */
const goChallenge: ParentItem = {
  text: 'goChallenge',
  icon: 'challenge',
  color: colors.plum,
  // Does nothing as long as there is no navigator.
  run: (app) => app.state.navigator?.navigate('GodotWebView'),
};
const items: ParentItem[] = [
  { text: 'swapAccount', icon: 'accounts', color: colors.blue, run: (app) => displayUserModal(app) },
  {
    text: 'timerSetup',
    icon: 'clock',
    color: colors.orange,
    run: (app) => openDialog(app, 'ParentUnlocker'),
  },
  goChallenge,
  {
    text: 'changeMode',
    icon: 'parents',
    color: colors.green,
    run: (app) => withParentBack(app, () => void tellWayBack(app)),
  },
  { text: 'aboutThisMode', icon: 'info', color: colors.blue, run: (app) => openDialog(app, 'Walkthrough') },
];
export const parentItems = (app: App): ParentItem[] =>
  items.filter((item) => item !== goChallenge || checkUseGodot(app));

const TOLD = 'ZOAZariNoAPNSwapBackRemind';
/** How a parent gives the child its home again, until somebody has heard it often enough. */
async function tellWayBack(app: App): Promise<void> {
  if ((await readText(TOLD)) === 'Y') return;
  const answer = await askPerson(app, childTexts, 'swapBackHint', ['iGotIt', 'noRemind']);
  // Only this answer is kept. After `iGotIt` the reminder comes again the next time.
  if (answer === 'noRemind') await storage.setItem(TOLD, 'Y');
}
