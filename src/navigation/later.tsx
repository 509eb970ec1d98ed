import { type ComponentType, useEffect, useReducer } from 'react';

/** A part of the app that stays out of the first download: it comes when it is first drawn, or sooner by `fetch`. */
export function later<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let Loaded: ComponentType<Props> | undefined;
  const fetch = () =>
    load().then(
      (component) => {
        Loaded = component;
      },
      // Without a network it is tried again the next time.
      () => undefined,
    );
  function Later(props: Props) {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    useEffect(() => {
      if (!Loaded) fetch().then(redraw);
    }, []);
    return Loaded ? <Loaded {...props} /> : null;
  }
  return Object.assign(Later, { fetch });
}
