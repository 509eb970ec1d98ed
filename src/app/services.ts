import type { App } from './App';

/** A service lives in a module of its own as a function that takes the app; the app offers it without that argument. */
export function serviceOf<Rest extends unknown[], Result>(
  app: App,
  work: (app: App, ...rest: Rest) => Result,
) {
  return (...rest: Rest): Result => work(app, ...rest);
}
