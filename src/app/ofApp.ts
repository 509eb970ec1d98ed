import type { App } from './App';

/** Something that each app has for itself, beside its state: made when it is first asked for. */
export function ofApp<Own>(make: () => Own): (app: App) => Own {
  const all = new WeakMap<App, Own>();
  return (app) => {
    const own = all.get(app) ?? make();
    all.set(app, own);
    return own;
  };
}
