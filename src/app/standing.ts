import { isOutage, type Reply } from '../api/ask';
import { CLOUD_ZONE, clock } from '../api/clock';
import { onGoingOn } from '../ui/goingOn';
import { createStore } from '../ui/store';
import type { App } from './App';
import { askAgain } from './askAgain';
import { cloudDay, DAY } from './dates';
import { isInView, onComingBack, type Shown } from './inView';
import { waits } from './waits';
import { whatCame } from './whatCame';

/** What a family changes by what it does: lessons it learns and hands in, articles it reads, resources it keeps. */
export type Subject = 'lessons' | 'articles' | 'bookmarks';

/** How often each has changed. */
const changes = createStore<Partial<Record<Subject, number>>>({});
/** For whoever has the cloud take something: all that shows it asks again, at once or when it next comes into view. */
export function tellChange(subject: Subject): void {
  const before = changes.get();
  changes.set({ ...before, [subject]: (before[subject] ?? 0) + 1 });
}

/** Phones that have lost the cloud together, or begin a day together, don't all ask it at the same moment. */
const spread = (ms: number): number => ms * (0.75 + Math.random() / 2);

const newDays = createStore(undefined);
/** Tells once it is time to ask the cloud about a new day: some minutes after that has begun. Returns how to end it. */
export const onNewDay = newDays.subscribe;

/**
 * Asks again for what a screen shows, and only while it is in view: when that has changed or is told in another language
 * by now, and when it comes back after so long that others may have changed it (`isOld`). While it stays in view, a new
 * day is asked about, and what didn't come is asked for again: ever more rarely, until somebody taps anything or the
 * network is back. Nobody waits for it, so nobody hears that nothing came. `ask` brings nothing where it can't ask just now:
 * then what was missing still is. Returns how to end it.
 */
export function keepUpToDate(
  screen: Shown,
  subject: Subject | undefined,
  ask: (isOld: boolean) => Promise<Reply | undefined>,
): () => void {
  const { state } = screen.app;
  const standing = () => `${subject && changes.get()[subject]} ${state.language}`;
  let known = standing();
  let askedAt = Date.now();
  let day = cloudDay();
  /** Nothing came the last time. */
  let isMissing = false;
  /** Each is twice as long as the last: a cloud that is down has to come up again. */
  let rest: number = waits.othersChange;
  let again: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const isLongAgo = (): boolean => Math.abs(Date.now() - askedAt) > waits.othersChange;
  const look = (): void => {
    const isOld = isMissing || isLongAgo() || day !== cloudDay();
    if (!isOld && known === standing()) return;
    known = standing();
    day = cloudDay();
    if (isOld) askedAt = Date.now();
    clearTimeout(again);
    const asked = isMissing ? ask(isOld) : askAgain(() => ask(isOld), screen.isOnTop);
    void asked.then((reply) => {
      if (reply) whatCame(screen.app, reply);
      if (isOver) return;
      if (reply) isMissing = isOutage(reply);
      clearTimeout(again);
      if (isMissing) again = setTimeout(() => isInView(screen) && look(), spread(rest));
      rest = isMissing ? Math.min(2 * rest, waits.outageRestsMost) : waits.othersChange;
    });
  };
  const beginAnew = (): void => {
    rest = waits.othersChange;
    look();
  };
  const endings = [
    onNewDay(() => void (day !== cloudDay() && isInView(screen) && look())),
    onComingBack(screen, beginAnew),
    onGoingOn(() => void (isMissing && isLongAgo() && isInView(screen) && beginAnew())),
    changes.subscribe(() => void (known !== standing() && screen.isOnTop() && look())),
  ];
  return () => {
    isOver = true;
    clearTimeout(again);
    for (const end of endings) end();
  };
}

/** What shows by the day is drawn anew as soon as another one has begun. Returns how to end it. */
export function tellNewDays(app: App): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = (): void => {
    const left = DAY - ((clock.now() + CLOUD_ZONE) % DAY);
    timer = setTimeout(() => {
      app.setState({});
      timer = setTimeout(() => {
        newDays.set(undefined);
        wait();
      }, Math.random() * waits.newDayIsAsked);
    }, left + 1000);
  };
  wait();
  return () => clearTimeout(timer);
}
