import { DONE, NO_ANSWER, type Reply, UNSURE, WRONG_CLOCK } from '../api/ask';
import { createStore, useStore } from '../ui/store';
import { showToast } from '../ui/toast';
import type { App } from './App';
import { whileBusy } from './busy';
import { sameMember, whileSignedIn } from './errand';
import { ofApp } from './ofApp';
import { say } from './talk';
import { commonTexts } from './texts/common';

export interface Change<T> {
  /** What is changed, such as "comments 12": of each, one thing at a time. */
  what: string;
  send: () => Promise<Reply<T>>;
  /**
   * Looks whether the cloud has it although no answer came: yes or no, or an answer in place of the lost one; nothing
   * where that can't be found out.
   */
  isThere?: () => Promise<Reply<T> | boolean | undefined>;
  /** Looks after a refusal, too: what is done already may be refused the second time. */
  looksWhenRefused?: boolean;
  /** What is to be: `underWay` tells it to whatever is opened before the cloud has it. */
  aim?: unknown;
  /** Shows what was done, as soon as the cloud has it. An answer that comes later only corrects it. */
  show?: (reply: Reply<T>) => void;
}

/** Whoever has signed in since waits for nobody else's. */
const nameOf = ({ state }: App, what: string): string => `${state.asyncStorage.familyToken} ${what}`;

const aimsOf = ofApp(() => createStore<ReadonlyMap<string, unknown>>(new Map()));
function setAim(app: App, name: string, aim: unknown): void {
  const before = aimsOf(app).get();
  if (before.get(name) === aim) return;
  const aims = new Map(before).set(name, aim);
  if (aim === undefined) aims.delete(name);
  aimsOf(app).set(aims);
}
/** What whoever is signed in has asked for last, while the cloud hasn't said yet that it is so. */
export const underWay = <Aim>(app: App, what: string): Aim | undefined =>
  aimsOf(app).get().get(nameOf(app, what)) as Aim | undefined;
export const onUnderWay = (app: App, changed: () => void): (() => void) => aimsOf(app).subscribe(changed);
export const useUnderWay = <Aim>(app: App, what: string): Aim | undefined =>
  useStore({ subscribe: aimsOf(app).subscribe, get: () => underWay<Aim>(app, what) });

/** No answer doesn't mean that nothing was done, so nothing is sent a second time: the cloud says what it has. */
async function find<T>({ send, isThere, looksWhenRefused }: Change<T>): Promise<Reply<T>> {
  const reply = await send();
  const isUnclear = looksWhenRefused || reply.result === NO_ANSWER || reply.result === WRONG_CLOCK;
  if (reply.result === DONE || !isUnclear) return reply;
  const isDone = await isThere?.();
  if (typeof isDone === 'object') return isDone;
  if (isDone) return { ...reply, result: DONE };
  return isDone === undefined && reply.result === NO_ANSWER ? { ...reply, result: UNSURE } : reply;
}
async function settle<T>(app: App, change: Change<T>): Promise<Reply<T>> {
  const isSame = sameMember(app);
  const reply = await find(change);
  if (reply.result === DONE && isSame()) change.show?.(reply);
  return reply;
}

const actsOf = ofApp(() => new Map<string, Promise<unknown>>());
/**
 * Has the cloud do something once, under the busy sign. Whoever taps again meanwhile hears that it isn't over, and gets
 * no reply; nor does anybody who has signed in since. It counts also where the screen has closed.
 */
export async function act<T>(app: App, change: Change<T>): Promise<Reply<T> | undefined> {
  const acts = actsOf(app);
  const name = nameOf(app, change.what);
  const running = acts.get(name);
  if (running) {
    showToast(say(app, commonTexts, 'underWay'));
    await whileBusy(app, running);
    return undefined;
  }
  const settled = settle(app, change).finally(() => {
    acts.delete(name);
    setAim(app, name, undefined);
  });
  acts.set(name, settled);
  setAim(app, name, change.aim);
  return whileSignedIn(app, settled);
}

const wishesOf = ofApp(() => new Map<string, Promise<unknown>>());
/**
 * Tells the cloud how something shall be from now on. Wishes go one after the other, and one that another has overtaken
 * doesn't go at all: only the last gets a reply.
 */
export async function wish<T>(app: App, change: Change<T>): Promise<Reply<T> | undefined> {
  const wishes = wishesOf(app);
  const name = nameOf(app, change.what);
  const isSame = sameMember(app);
  const before = wishes.get(name);
  const isLast = (): boolean => wishes.get(name) === mine;
  const mine: Promise<Reply<T> | undefined> = before
    ? before.catch(() => undefined).then(() => (isLast() && isSame() ? settle(app, change) : undefined))
    : settle(app, change);
  wishes.set(name, mine);
  setAim(app, name, change.aim);
  const reply = await mine.finally(() => isLast() && setAim(app, name, undefined));
  if (!isLast()) return undefined;
  wishes.delete(name);
  return isSame() ? reply : undefined;
}
