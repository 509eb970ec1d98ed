import { isOutage, type Reply } from '../api/ask';
import { CLOUD_ZONE, clock } from '../api/clock';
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

/**
 * Asks again for what a screen shows, and only while it is in view: when that has changed or is told in another language
 * by now, and when it comes back after so long that others may have changed it (`isOld`). While it stays in view, a new
 * day is asked about, and what didn't come is asked for again. Nobody waits for it, so nobody hears that nothing came.
 * Returns how to end it.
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
  let again: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const look = (): void => {
    const isOld = Math.abs(Date.now() - askedAt) > waits.othersChange || day !== cloudDay();
    if (!isOld && known === standing()) return;
    known = standing();
    day = cloudDay();
    if (isOld) askedAt = Date.now();
    void askAgain(() => ask(isOld), screen.isOnTop).then((reply) => {
      if (reply) whatCame(screen.app, reply);
      if (!reply || !isOutage(reply) || isOver) return;
      askedAt = 0;
      clearTimeout(again);
      again = setTimeout(() => isInView(screen) && look(), waits.othersChange);
    });
  };
  const endings = [
    screen.app.subscribe(() => void (day !== cloudDay() && isInView(screen) && look())),
    onComingBack(screen, look),
    changes.subscribe(() => void (known !== standing() && screen.isOnTop() && look())),
  ];
  return () => {
    isOver = true;
    clearTimeout(again);
    for (const end of endings) end();
  };
}

/** Whatever is in view hears that another day has begun. Returns how to end it. */
export function tellNewDays(app: App): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = (): void => {
    const left = DAY - ((clock.now() + CLOUD_ZONE) % DAY);
    timer = setTimeout(() => {
      app.setState({});
      wait();
    }, left + 1000);
  };
  wait();
  return () => clearTimeout(timer);
}
