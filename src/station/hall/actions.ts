/*
 * Turns text messages from the station's page into actions of the app. takeMessage parses the text
 * with readMessage, lets go of what was still pending when the message stems from a tap, and finds
 * the action by name in one table. Its entries ask the station to show a layer, call into the app,
 * or answer the page. Games and the code scanner first go through a busy pause and a check of the
 * current screen.
 */
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { whileBusy } from '../../app/busy';
import type { GameViewParams } from '../../app/gamePage';
import { withGrownUp } from '../../app/grownUp';
import { displayUserModal } from '../../app/members/members';
import { openDialog } from '../../app/openDialogs';
import { pause } from '../../app/pause';
import { checkMultiplePermissions } from '../../app/permissions';
import { waits } from '../../app/waits';
import { presentContent } from '../../links/contentLinks';
import { openAnyFile } from '../../media/openAnyFile';
import { isWebAddress } from '../../platform/fileTypes';
import { goOn } from '../../ui/goingOn';
import { playEffect } from '../../ui/sounds';
import { fieldsInside, fieldsOf, readMessage, signInMessage } from './messages';
import type { StationState } from './stationState';

/** The station as its page's wishes know it. */
export interface Station {
  readonly app: App;
  /** Opens and closes what lies over the page; nothing once the station has closed. */
  show(layers: Partial<StationState>): void;
}
/** Tells the page something. */
type Answer = (text: string) => void;

async function afterMoment(station: Station, act: () => void): Promise<void> {
  await whileBusy(station.app, pause(waits.stationBusy));
  // The screen may have changed during the pause. The wish is dropped then, or a game or the
  // camera would open over something else.
  if (station.app.state.currentScreen === 'GodotWebView') act();
}
const openGame = (station: Station, gameParams: GameViewParams): void =>
  void afterMoment(station, () => station.show({ displayGodotGameView: true, gameParams }));

const scanCode = ({ app }: Station): void =>
  void checkMultiplePermissions(app, 'qrcodeCamera', () => app.state.navigator?.navigate('QRCodeCamera'));

/** What the page may ask for, by the name that it uses. */
const ACTIONS: Record<string, (station: Station, payload: unknown, answer: Answer) => void> = {
  openResource: ({ app }, id) => void presentContent(app, `resource/${encodeURIComponent(`${id}`)}`, true),
  openQRCodeCamera: (station) => void afterMoment(station, () => scanCode(station)),
  openPlumGrove: (station) => station.show({ displayExitOptions: true }),
  openCoralCaper: (station) => openGame(station, { type: 'coralcaper' }),
  openCapsuleMachine: (station) => openGame(station, { type: 'awardactivity' }),
  openVideo: (station, payload) => {
    if (typeof payload === 'string' && isWebAddress(payload)) station.show({ displayVideo: true, payload });
  },
  switchUser: ({ app }) => displayUserModal(app),
  // A child would put the family's notices away, and nobody would know.
  openNews: ({ app }) => withGrownUp(app, 'TIMESETTING', () => openDialog(app, 'HomeNews')),
  openEvalTaskList: (station) => station.show({ displayEvalTaskList: true }),
  openEvalTask: (station, payload) => {
    const { courseId, referenceId } = fieldsInside(payload);
    // The payload is JSON inside a string: '{"courseId":"7","referenceId":8}' gives '7' and 8. A
    // payload that is already an object yields no fields, and with either id lacking nothing is
    // shown.
    if (courseId && referenceId)
      station.show({
        displayEvalTask: true,
        evalCourseId: courseId as Id,
        evalResourceId: referenceId as Id,
      });
  },
  openFile: ({ app }, payload) => {
    const { filePath, fileName } = fieldsOf(payload);
    // A name that is no text is left out and doesn't keep the file from opening.
    const name = typeof fileName === 'string' ? fileName : undefined;
    if (typeof filePath === 'string' && isWebAddress(filePath))
      openAnyFile(app, filePath, { isDownload: true, name });
  },
  askAuthenToken: ({ app }, _payload, answer) => answer(signInMessage(app)),
  'bridge-connected': (station) => station.show({ connected: true }),
  openTimerSetting: ({ app }) => openDialog(app, 'ParentUnlocker'),
};
const DAY_GAME = 'openBopBopGame';
/** All else somebody has tapped there. */
const SENT_BY_ITSELF = ['askAuthenToken', 'bridge-connected'];

/** Does what a message of the station's page asks for; anything else is no message. */
export function takeMessage(station: Station, text: string, answer: Answer): void {
  const { action, payload } = readMessage(text) ?? {};
  if (!action) return;
  if (!SENT_BY_ITSELF.includes(action)) goOn();
  // The last character is the weekday, so openBopBopGame4 gives '4'. These names aren't in ACTIONS
  // and must be caught before the lookup below.
  if (action.startsWith(DAY_GAME))
    return openGame(station, { type: 'weekdaygame', weekday: action.slice(-1) });
  // An inherited name such as constructor would otherwise be found in the table and called.
  if (!Object.hasOwn(ACTIONS, action)) return;
  if (action !== 'openTimerSetting') playEffect('tap');
  ACTIONS[action](station, payload, answer);
}
