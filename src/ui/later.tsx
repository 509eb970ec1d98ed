import { type ComponentType, type ReactNode, useEffect, useReducer } from 'react';

/** From a try that failed to the next one. */
const AGAIN = 3000;

/**
 * A part of the app that stays out of the first download: it comes when it is first drawn, or sooner by `fetch`.
 * Without a network it is tried again for as long as it is wanted. `meanwhile` stands in its place until then.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = null,
) {
  let Loaded: ComponentType<Props> | undefined;
  const fetch = () =>
    load().then(
      (component) => {
        Loaded = component;
      },
      () => undefined,
    );
  function Later(props: Props) {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    useEffect(() => {
      if (Loaded) return;
      let isWanted = true;
      let waiting: ReturnType<typeof setTimeout>;
      const get = async () => {
        await fetch();
        if (Loaded && isWanted) redraw();
        else if (isWanted) waiting = setTimeout(get, AGAIN);
      };
      void get();
      return () => {
        isWanted = false;
        clearTimeout(waiting);
      };
    }, []);
    return Loaded ? <Loaded {...props} /> : meanwhile;
  }
  return Object.assign(Later, { fetch });
}
