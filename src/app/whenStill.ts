import { AppState } from 'react-native';

/** Behind another app or a call. */
const isAway = (): boolean => ['background', 'inactive'].includes(AppState.currentState);

interface Watch {
  /** It has moved: the wait begins anew. */
  moved(): void;
  end(): void;
}
/**
 * Runs once nothing has moved for so long. Only time awake counts: what falls due while an app sleeps is done as soon as
 * it wakes, before anything could move, and on an iPhone whose clock was set back not for as long.
 */
export function whenStill(ms: number, work: () => void): Watch {
  const look = () => (isAway() ? moved() : work());
  let waiting = setTimeout(look, ms);
  const moved = () => {
    clearTimeout(waiting);
    waiting = setTimeout(look, ms);
  };
  const waking = AppState.addEventListener('change', moved);
  return {
    moved,
    end() {
      clearTimeout(waiting);
      waking.remove();
    },
  };
}
