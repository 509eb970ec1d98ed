import { createContext, useContext, useEffect, useState } from 'react';
import { announce, tellScreen } from '../platform/heard';

/** Says it to whoever listens; the returned function takes that back. */
type Tell = (name: string | undefined, of: object) => () => void;
/** What it says itself, else what stands over it, else what it is about. */
const KINDS = ['own', 'heading', 'subject'] as const;
type Kind = (typeof KINDS)[number];
/** All that a screen or a window can be called; the first of the best kind counts. */
class Names {
  private readonly all = new Map<object, { kind: Kind; name: string }>();
  private takeBack?: () => void;

  constructor(private readonly tellName: Tell) {}
  put(by: object, kind: Kind, name?: string): void {
    if (name) this.all.set(by, { kind, name });
    else this.all.delete(by);
    if (this.takeBack) this.tell();
  }
  tell(): void {
    this.hush();
    this.takeBack = this.tellName(this.best, this);
  }
  private get best(): string | undefined {
    const all = [...this.all.values()];
    return KINDS.map((wanted) => all.find(({ kind }) => kind === wanted)).find(Boolean)?.name;
  }
  hush(): void {
    this.takeBack?.();
    this.takeBack = undefined;
  }
}
/** False on a screen that another one covers. */
export const InView = createContext(true);
const Around = createContext<Names | undefined>(undefined);
/** Around all that lies on a screen, or in a window. */
export const Named = Around.Provider;

/** The step of a flow names the screen that holds it. */
const tellWithin =
  (around: Names): Tell =>
  (name, of) => {
    around.put(of, 'own', name);
    return () => around.put(of, 'own');
  };
/** For a screen: whoever listens hears what it is called, each time it comes into view. */
export function useScreenNames(isInView: boolean): Names {
  const around = useContext(Around);
  const [names] = useState(() => new Names(around ? tellWithin(around) : tellScreen));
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

/** What lies around can be called so. */
export function useName(kind: Kind, name?: string): void {
  const around = useContext(Around);
  const [key] = useState(() => ({}));
  useEffect(() => around?.put(key, kind, name), [around, key, kind, name]);
  useEffect(() => () => around?.put(key, kind), [around, key, kind]);
}
