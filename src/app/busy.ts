import type { App } from './App';
import { ofApp } from './ofApp';

/** What an app waits for. The busy sign covers the screens until the last of it has ended. */
const waitsOf = ofApp(() => new Set<object>());
const show = (app: App): void => {
  const isRefreshing = waitsOf(app).size > 0;
  if (isRefreshing !== app.state.isRefreshing) app.setState({ isRefreshing });
};

/** Shows the busy sign until the returned function is called; a second call does nothing. */
export function beginBusy(app: App): () => void {
  const wait = {};
  waitsOf(app).add(wait);
  show(app);
  return () => {
    if (waitsOf(app).delete(wait)) show(app);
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
  waitsOf(app).clear();
  show(app);
}
