import type { App } from '../app/App';
import { registerMedia } from '../app/runningMedia';

interface Medium {
  state: { paused?: boolean; fullscreenBool?: boolean; isFreezing?: boolean };
  setState(fields: { paused: boolean }): void;
  _toggleFullscreen(on: boolean): void;
}
/** The app's clocks and the screen around it reach an open player or viewer. Returns how to leave. */
export function enterRegistry(app: App, name: string, component: object): () => void {
  const { references } = app.state;
  const medium = component as Medium;
  references[name] = component;
  const leave = registerMedia(app, {
    isPlaying: () => medium.state.paused === false,
    pause: () => medium.setState({ paused: true }),
    resume: () => medium.setState({ paused: false }),
    leaveFullscreen: () => {
      const { fullscreenBool, isFreezing } = medium.state;
      if (fullscreenBool !== false || isFreezing) medium._toggleFullscreen(false);
    },
  });
  return () => {
    leave();
    // One that has taken its place meanwhile stays.
    if (references[name] === component) references[name] = null;
  };
}
