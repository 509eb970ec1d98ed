import { isHeard } from '../../places';
import { nameOf } from '../../view';
import type { Rule } from './rule';

const [SECOND, MINUTE] = [1000, 60_000];

/** For how long something has been so, as often as it was looked at: the app may have been closed in between. */
function lasting(): (isSo: boolean) => number {
  let since: number | undefined;
  return (isSo) => {
    since = isSo ? (since ?? performance.now()) : undefined;
    return since === undefined ? 0 : performance.now() - since;
  };
}

/** Something can be tapped, or goes on by itself; and no wait lasts for ever. */
export const waysOn: Rule = (roamer) => {
  const [dead, waiting] = [lasting(), lasting()];
  let before = '';
  // Beside a live lesson it says that the teacher is still to come.
  const isWaiting = () =>
    roamer.state.currentScreen !== 'ZoomList' &&
    roamer.phone.views.inPlace.some((place) => nameOf(place.view) === 'Please wait' && isHeard(place));
  return {
    afterStep() {
      const { phone, hands, pages, rules, isOnline } = roamer;
      const seen = phone.words.join();
      const hasMoved = seen !== before;
      before = seen;
      // Whoever starts the app without a network is told that it waits for one.
      const isTold = !isOnline && rules.isStart;
      const canGoOn = hands.reach.length > 0 || pages.isShown || Boolean(phone.windows.upper);
      const isHindered = !isOnline || phone.disk.pace > 0 || Boolean(phone.windows.upper);
      if (dead(!canGoOn && !isTold && !hasMoved) > 40 * SECOND)
        return `Nothing can be tapped, and nothing moves: ${roamer.place}`;
      if (waiting(isWaiting() && !isHindered) > 3 * MINUTE) return `It waits for ever: ${roamer.place}`;
    },
  };
};
