/*
 * Wraps a player or viewer component in the handlers that the app's registry of running media
 * takes, so that it can be asked whether it plays, paused, resumed and brought out of fullscreen
 * from outside.
 */
import type { App } from '../app/App';
import { registerMedia } from '../app/runningMedia';

interface Medium {
  state: { paused?: boolean; fullscreenBool?: boolean; isFreezing?: boolean };
  setState(fields: { paused: boolean }): void;
  _toggleFullscreen(on: boolean): void;
}
/** The app's clocks reach an open player or viewer. Returns how to leave. */
export function enterRegistry(app: App, component: object): () => void {
  // The cast checks nothing: whoever is passed in must have this state and `_toggleFullscreen`.
  const medium = component as Medium;
  return registerMedia(app, {
    // A component without `paused` in its state counts as not playing.
    isPlaying: () => medium.state.paused === false,
    pause: () => medium.setState({ paused: true }),
    resume: () => medium.setState({ paused: false }),
    leaveFullscreen: () => {
      const { fullscreenBool, isFreezing } = medium.state;
      // Only an explicit false counts as being out of fullscreen; a missing value is toggled too,
      // and so is a component that is freezing.
      if (fullscreenBool !== false || isFreezing) medium._toggleFullscreen(false);
    },
  });
}
