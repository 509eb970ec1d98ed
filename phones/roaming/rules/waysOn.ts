import { isHeard } from '../../places';
import { nameOf } from '../../view';
import type { Rule } from './rule';

const [SECOND, MINUTE] = [1000, 60_000];

/** Something can be tapped, or goes on by itself; and no wait lasts for ever. */
export const waysOn: Rule = (roamer) => {
  let movedAt = performance.now();
  let freeAt = performance.now();
  let before = '';
  // Beside a live lesson it says that the teacher is still to come.
  const isWaiting = () =>
    roamer.state.currentScreen !== 'ZoomList' &&
    roamer.phone.views.inPlace.some((place) => nameOf(place.view) === 'Please wait' && isHeard(place));
  return {
    afterStep() {
      const { phone, hands, pages, rules, isOnline } = roamer;
      const now = performance.now();
      const seen = phone.words.join();
      // Whoever starts the app without a network is told that it waits for one.
      const isTold = !isOnline && rules.isStart;
      const canGoOn = hands.reach.length > 0 || pages.isShown || Boolean(phone.windows.upper);
      if (canGoOn || isTold || seen !== before) movedAt = now;
      before = seen;
      const isHindered = !isOnline || phone.disk.pace > 0 || Boolean(phone.windows.upper);
      if (!isWaiting() || isHindered) freeAt = now;
      if (now - movedAt > 40 * SECOND) return `Nothing can be tapped, and nothing moves: ${roamer.place}`;
      if (now - freeAt > 3 * MINUTE) return `It waits for ever: ${roamer.place}`;
    },
  };
};
