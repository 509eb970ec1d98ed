import { createContext, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { announce, tellScreen } from '../platform/heard';

/** Says it to whoever listens; the returned function takes that back. */
type Tell = (name: string | undefined, of: object) => () => void;
/** What a screen or a window can be called; the first counts. */
class Names {
  private readonly all = new Map<object, string>();
  private takeBack?: () => void;

  constructor(private readonly tellName: Tell) {}
  put(by: object, name?: string): void {
    if (name) this.all.set(by, name);
    else this.all.delete(by);
    if (this.takeBack) this.tell();
  }
  tell(): void {
    this.hush();
    const [name] = this.all.values();
    this.takeBack = this.tellName(name, this);
  }
  hush(): void {
    this.takeBack?.();
    this.takeBack = undefined;
  }
}
const Around = createContext<Names | undefined>(undefined);
/** Around all that lies on a screen, or in a window. */
export const Named = Around.Provider;

/** For a screen: whoever listens hears what it is called, each time it comes into view. */
export function useScreenNames(isInView: boolean): Names {
  const [names] = useState(() => new Names(tellScreen));
  useEffect(() => {
    if (!isInView) return;
    names.tell();
    return () => names.hush();
  }, [names, isInView]);
  return names;
}

/** The reader has been led to its first name. */
function onlyChanges(): Tell {
  let known: string | undefined;
  return (name) => {
    if (known && name && name !== known) announce(name);
    known = name ?? known;
    return () => undefined;
  };
}
/** For a window: whoever listens hears when it is called otherwise. */
export function useWindowNames(): Names {
  const [names] = useState(() => new Names(onlyChanges()));
  useEffect(() => names.tell(), [names]);
  return names;
}

function useNaming(use: typeof useEffect, name?: string): void {
  const around = useContext(Around);
  const [key] = useState(() => ({}));
  use(() => around?.put(key, name), [around, key, name]);
  use(() => () => around?.put(key), [around, key]);
}
/** What lies around is called so, whatever its headings say. */
export const useOwnName = (name?: string): void => useNaming(useLayoutEffect, name);
/** What lies around is called so unless it has another name. */
export const useHeading = (words: string): void => useNaming(useEffect, words);
