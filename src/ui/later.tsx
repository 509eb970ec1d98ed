import { type ComponentType, useEffect, useState } from 'react';
import { renewal } from '../platform/renewal';

/** From a try that failed to the next one. */
const AGAIN = 3000;

/** Stands in the place of a part that hasn't come. Once a try has failed, it may offer another. */
type Meanwhile<Props> = ComponentType<Props & { again?: () => void }>;

/**
 * A part of the app that stays out of the first download: it comes when it is first drawn, or sooner by `fetch`.
 * Without a network it is tried again for as long as it is wanted.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Meanwhile?: Meanwhile<Props>,
) {
  let Loaded: ComponentType<Props> | undefined;
  const fetch = (isAsked = false) =>
    renewal.fetchPart(load, isAsked).then(
      (component) => {
        Loaded = component;
      },
      () => undefined,
    );
  function Later(props: Props) {
    const [tries, setTries] = useState(0);
    const get = (isAsked?: boolean) => fetch(isAsked).then(() => setTries((count) => count + 1));
    useEffect(() => {
      if (Loaded) return;
      if (!tries) return void get();
      const waiting = setTimeout(get, AGAIN);
      return () => clearTimeout(waiting);
    }, [tries]);
    if (Loaded) return <Loaded {...props} />;
    return Meanwhile ? <Meanwhile {...props} again={tries ? () => void get(true) : undefined} /> : null;
  }
  return Object.assign(Later, { fetch });
}
