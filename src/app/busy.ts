import type { App } from './App';
import type { NavigationHandle } from './navigation';
import { ofApp } from './ofApp';
import { screenInView } from './screenInView';

/** What is waited for, and where. */
interface Wait {
  place?: NavigationHandle;
}
const waitsOf = ofApp(() => new Set<Wait>());
const waitsHere = (app: App): Wait[] => [...waitsOf(app)].filter(({ place }) => place === screenInView(app));

/** The busy sign covers a screen until the last that was asked for there has ended. */
export function followPlace(app: App): void {
  const isRefreshing = waitsHere(app).length > 0;
  if (isRefreshing !== app.state.isRefreshing) app.setState({ isRefreshing });
}

/** Shows the busy sign until the returned function is called; a second call does nothing. */
export function beginBusy(app: App): () => void {
  const wait = { place: screenInView(app) };
  waitsOf(app).add(wait);
  followPlace(app);
  return () => {
    if (waitsOf(app).delete(wait)) followPlace(app);
  };
}

/** The same for as long as some work takes, however it ends. */
export async function whileBusy<T>(app: App, work: Promise<T> | (() => Promise<T>)): Promise<T> {
  const end = beginBusy(app);
  try {
    return await (typeof work === 'function' ? work() : work);
  } finally {
    end();
  }
}

/** Somebody has tapped the sign away: what goes on goes on unseen. */
export function uncover(app: App): void {
  for (const wait of waitsHere(app)) waitsOf(app).delete(wait);
  followPlace(app);
}
