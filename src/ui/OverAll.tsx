import { Component, type ReactNode, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, type View } from 'react-native';
import { tellWindow } from '../platform/heard';
import { outOfReach } from './Cover';
import { glide } from './motion';
import type { OverAllProps } from './OverAll.types';
import { NetworkBack } from './secondTry';
import { createStore, useStore } from './store';
import { TapSound } from './TapSound';
import { LiesOverAll } from './window';

interface Open {
  /** By which it is known. */
  key: string;
  floor: number;
}
/** All that are open, the uppermost last. */
const open = createStore<readonly Open[]>([]);
/** Those of the screens, by key. */
const contents = createStore<ReadonlyMap<string, ReactNode>>(new Map());
let count = 0;

/**
 * Covers the whole app. It is a view like any other: phones show one of their own windows at a time, and one that opens
 * while another closes never comes.
 */
export function OverAll({ isShown, floor, onEscape, children }: OverAllProps) {
  const [key] = useState(() => `${++count}`);
  const [fault, setFault] = useState<Fault>();
  const sound = useContext(TapSound);
  const whenBack = useContext(NetworkBack);
  if (fault) throw fault.error;
  useLayoutEffect(() => {
    if (!isShown) return;
    // The field that was written in lies below now.
    Keyboard.dismiss();
    const others = open.get();
    const place = others.filter((one) => one.floor <= floor).length;
    open.set([...others.slice(0, place), { key, floor }, ...others.slice(place)]);
    return () => open.set(open.get().filter((one) => one.key !== key));
  }, [isShown, floor, key]);
  const isElsewhere = isShown && floor === 0;
  useLayoutEffect(() => {
    if (!isElsewhere) return;
    const content = (
      <TapSound value={sound}>
        <NetworkBack value={whenBack}>{children}</NetworkBack>
      </TapSound>
    );
    const pane = (
      <Pane key={key} name={key} onEscape={onEscape}>
        <Reporting tell={setFault}>{content}</Reporting>
      </Pane>
    );
    put(key, pane);
  });
  useLayoutEffect(() => (isElsewhere ? () => put(key) : undefined), [isElsewhere, key]);
  if (!isShown || floor === 0) return null;
  return (
    <Pane name={key} onEscape={onEscape}>
      {children}
    </Pane>
  );
}

interface Fault {
  error: unknown;
}
/** What can't be drawn is a fault of the screen that it belongs to, not of the whole app, in which it lies. */
class Reporting extends Component<{ tell: (fault: Fault) => void; children: ReactNode }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch(error: unknown): void {
    this.props.tell({ error });
  }
  render() {
    return !this.state.hasFailed && this.props.children;
  }
}
function put(key: string, content?: ReactNode): void {
  const next = new Map(contents.get());
  if (content) next.set(key, content);
  else next.delete(key);
  contents.set(next);
}

/** For what lies below them all: while one is open, no screen reader finds it. */
export const useBelow = (): object => outOfReach(useStore(open).length > 0);

/** Where the windows of the screens lie: over them all, and below what belongs to the whole app. */
export const OverAllHost = () => [...useStore(contents).values()];

interface PaneProps extends Pick<OverAllProps, 'onEscape' | 'children'> {
  name: string;
}
function Pane({ name, onEscape, children }: PaneProps) {
  const area = useRef<View>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => glide(opacity, 1).start(), [opacity]);
  const isBelow = useStore(open).at(-1)?.key !== name;
  useEffect(() => (isBelow || !area.current ? undefined : tellWindow(area.current)), [isBelow]);
  return (
    <Animated.View
      ref={area}
      role="dialog"
      onAccessibilityEscape={onEscape}
      accessibilityViewIsModal={!isBelow}
      {...outOfReach(isBelow)}
      style={[StyleSheet.absoluteFill, { opacity }]}
    >
      <LiesOverAll value={true}>{children}</LiesOverAll>
    </Animated.View>
  );
}
