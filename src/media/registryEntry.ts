import type { App } from '../app/App';

/** The app's timers reach an open player or viewer under this name. Returns how to leave. */
export function enterRegistry({ state: { references } }: App, name: string, component: object): () => void {
  references[name] = component;
  return () => {
    // One that has taken its place meanwhile stays.
    if (references[name] === component) references[name] = null;
  };
}
