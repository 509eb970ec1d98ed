import { useEffect, useReducer } from 'react';
import type { App } from '../../app/App';
import { createKept } from '../../app/kept';
import { createStore, useStore } from '../../ui/store';
import { everySecond } from '../time/everySecond';
import { askCloudTime } from '../time/ownClock';

interface Tries {
  /** Wrong answers in a row, to whatever grown-ups are asked on this device. */
  wrong: number;
  /** From when on the next answer counts, by the cloud's clock. */
  until?: number;
}
/** So long after the last mistake nobody is guessing any more. */
const FORGOTTEN = 60 * 60_000;
const tries = createKept<Tries>('plumgroveWrongAnswers', { wrong: 0 });

const FREE = 3;
/** Minutes after the third wrong answer, and after each one more. */
const PAUSES = [0.5, 1, 2, 5];
const pauseAfter = (wrong: number): number =>
  wrong < FREE ? 0 : 60_000 * PAUSES[Math.min(wrong - FREE, PAUSES.length - 1)];

/** When the next answer counts by the app's own clock, which nobody sets; without a time that is being looked up. */
const pad = createStore<Tries>({ wrong: 0, until: 0 });
const holdFor = (wrong: number, ms: number): void => pad.set({ wrong, until: ms && performance.now() + ms });
const timeLeft = ({ until = 0 }: Tries): number => Math.max(0, until - performance.now());

export function noteAnswer(isRight: boolean): void {
  void tries.change(({ wrong }) => ({ wrong: isRight ? 0 : wrong + 1 }));
  const { wrong } = tries.get();
  holdFor(wrong, pauseAfter(wrong));
}

/** The app's own clock stands still while the device sleeps, and knows nothing of other windows or an earlier start. */
async function catchUp(app: App): Promise<void> {
  const { wrong, until } = await tries.read();
  const held = pad.get();
  // What is still being looked up is nobody's yet.
  const isOwn = held.wrong === wrong && held.until !== undefined;
  const left = isOwn ? timeLeft(held) : pauseAfter(wrong);
  if (!isOwn) pad.set({ wrong, until: left ? undefined : 0 });
  if (!wrong) return;
  const now = await askCloudTime(app);
  if (tries.get().wrong !== wrong) return;
  if (now && until && now - until > FORGOTTEN) return noteAnswer(true);
  if (now && !until) void tries.change((kept) => ({ ...kept, until: now + left }));
  holdFor(wrong, now && until ? Math.min(Math.max(until - now, 0), left) : left);
}

/** Milliseconds until the next answer counts; nothing as long as that is being looked up. */
export function useWait(app: App): number | undefined {
  const { wrong } = useStore(tries);
  const held = useStore(pad);
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const left = held.until === undefined ? undefined : timeLeft(held);
  const isHeld = left !== 0;
  useEffect(() => void catchUp(app), [app, wrong]);
  useEffect(() => {
    if (isHeld)
      return everySecond(
        () => redraw(),
        () => void catchUp(app),
      );
  }, [app, isHeld]);
  return left;
}
