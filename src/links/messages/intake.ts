import { isSameId } from '../../api/ids';
import type { App } from '../../app/App';
import { ofApp } from '../../app/ofApp';
import { push } from '../../platform/push';
import type { PushMessage } from '../../platform/push.types';
import { whenGrownUpIsFree } from '../whenFree';
import { showMessage } from './showMessage';
import { keepMessage, waitingMessages } from './waiting';
import { wholeMessage } from './wholeMessage';

/** What an app does with the messages of this run. */
interface Desk {
  /** None is shown twice, however it arrives. */
  taken: Set<string>;
  /** Ends when all that have come so far have been dealt with. */
  last: Promise<unknown>;
  /** How many have led somewhere. */
  followed: number;
}
const deskOf = ofApp((): Desk => ({ taken: new Set(), last: Promise.resolve(), followed: 0 }));

/** One after the other. What has come for a family is not for the next one on this device, and `drop` forgets it. */
function lineUp(app: App, show: () => Promise<unknown>, drop?: () => Promise<void>): void {
  const desk = deskOf(app);
  const { family_id: family } = app.state.asyncStorage;
  const isStillThere = () => family === undefined || isSameId(family, app.state.asyncStorage.family_id);
  desk.last = desk.last
    .then(() => whenGrownUpIsFree(app))
    .then(() => (isStillThere() ? show() : drop?.()))
    .catch(() => undefined);
}

/** A message that comes while the app runs. */
export function getLocalNotification(app: App, message: PushMessage): void {
  const { taken } = deskOf(app);
  if (taken.has(message.id)) return getDeliveredNotification(app);
  taken.add(message.id);
  // Nobody knows when a grown-up will be there: the app may have ended by then.
  void keepMessage(message);
  present(app, message);
}
/** One that somebody has asked for, maybe once more. */
export const present = (app: App, message: PushMessage): void =>
  lineUp(
    app,
    () => show(app, message),
    () => clear(message),
  );

/** The message whose tap opened the app. */
export const getInitialNotification = (app: App, message: PushMessage | null): void =>
  message ? getLocalNotification(app, message) : getDeliveredNotification(app);

/** Messages that came while the app was not in front. Somebody who follows another meanwhile isn't held up by them. */
export function getDeliveredNotification(app: App): void {
  const desk = deskOf(app);
  const { followed } = desk;
  lineUp(app, async () => followed === desk.followed && showNext(app));
}

/** Then come those that wait, until somebody goes where one leads: the others wait on. */
async function show(app: App, message: PushMessage, counter?: string, shown?: number): Promise<void> {
  const isFollowed = await showMessage(app, await wholeMessage(app, message), counter);
  await clear(message);
  if (isFollowed) deskOf(app).followed++;
  else await showNext(app, shown);
}
async function showNext(app: App, shown = 0): Promise<void> {
  const { taken } = deskOf(app);
  const messages = (await waiting()).filter(({ id }) => !taken.has(id));
  const [message] = messages;
  if (!message) return push.clearDelivered();
  taken.add(message.id);
  await show(app, message, `\n\n(${shown + 1}/${shown + messages.length})`, shown + 1);
}
/** Of most the system tells nothing while the app is behind: they lie in its tray. */
async function waiting(): Promise<PushMessage[]> {
  const kept = await waitingMessages.read();
  const delivered = await push.delivered().catch(() => []);
  const inTray = ({ id }: PushMessage) => delivered.find((one) => one.id === id)?.inTray;
  return [
    ...kept.map((one) => ({ ...one, inTray: inTray(one) })),
    ...delivered.filter(({ id }) => !kept.some((one) => one.id === id)),
  ];
}
/** Only what has been read goes. */
async function clear({ id, inTray }: PushMessage): Promise<void> {
  if (inTray) await push.clear(inTray).catch(() => undefined);
  await waitingMessages.change((messages) => messages.filter((one) => one.id !== id));
}
