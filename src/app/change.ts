import { DONE, NO_ANSWER, type Reply, UNSURE, WRONG_CLOCK } from '../api/ask';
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
}

/** No answer doesn't mean that nothing was done, so nothing is sent a second time: the cloud says what it has. */
async function settle<T>({ send, isThere, looksWhenRefused }: Change<T>): Promise<Reply<T>> {
  const reply = await send();
  const isUnclear = looksWhenRefused || reply.result === NO_ANSWER || reply.result === WRONG_CLOCK;
  if (reply.result === DONE || !isUnclear) return reply;
  const isDone = await isThere?.();
  if (typeof isDone === 'object') return isDone;
  if (isDone) return { ...reply, result: DONE };
  return isDone === undefined && reply.result === NO_ANSWER ? { ...reply, result: UNSURE } : reply;
}

const actsOf = ofApp(() => new Map<string, Promise<unknown>>());
/**
 * Has the cloud do something once, under the busy sign. Whoever taps again meanwhile hears that it isn't over, and gets
 * no reply; nor does anybody who has signed in since. It counts also where the screen has closed.
 */
export async function act<T>(app: App, change: Change<T>): Promise<Reply<T> | undefined> {
  const acts = actsOf(app);
  // Whoever has signed in since waits for nobody else's.
  const mine = `${app.state.asyncStorage.familyToken} ${change.what}`;
  const running = acts.get(mine);
  if (running) {
    showToast(say(app, commonTexts, 'underWay'));
    await whileBusy(app, running);
    return undefined;
  }
  const settled = settle(change).finally(() => acts.delete(mine));
  acts.set(mine, settled);
  return whileSignedIn(app, settled);
}

const wishesOf = ofApp(() => new Map<string, Promise<unknown>>());
/**
 * Tells the cloud how something shall be from now on. Wishes go one after the other, and one that another has overtaken
 * doesn't go at all: only the last gets a reply.
 */
export async function wish<T>(app: App, change: Change<T>): Promise<Reply<T> | undefined> {
  const wishes = wishesOf(app);
  const { what } = change;
  const isSame = sameMember(app);
  const before = wishes.get(what);
  const isLast = (): boolean => wishes.get(what) === mine;
  const mine: Promise<Reply<T> | undefined> = before
    ? before.catch(() => undefined).then(() => (isLast() && isSame() ? settle(change) : undefined))
    : settle(change);
  wishes.set(what, mine);
  const reply = await mine;
  if (!isLast()) return undefined;
  wishes.delete(what);
  return isSame() ? reply : undefined;
}
