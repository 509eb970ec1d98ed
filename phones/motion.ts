import type { Os } from '../e2e/devices';
import type { Props, View } from './view';

type End = (result: { finished: boolean; value: number }) => void;
interface Motion {
  toValue?: number;
  /** How far it has come, a frame after the other. */
  frames?: number[];
  iterations?: number;
}
type Step = { property: string } & (
  | { type: 'animated'; nodeTag: number }
  | { type: 'static'; value: unknown }
);
/** A value, or what is made of others: a style of a view's properties, steps of a transform, … */
interface Node {
  type: string;
  value?: number;
  inputRange?: number[];
  outputRange?: number[];
  extrapolateLeft?: string;
  extrapolateRight?: string;
  transforms?: Step[];
  style?: Record<string, number>;
  props?: Record<string, number>;
}
/** A value on its way. */
interface Run {
  tag: number;
  from: number;
  to: number;
  frames: number[];
  iterations: number;
  begun: number;
  end: End;
  timer?: ReturnType<typeof setTimeout>;
}
interface FromEvent {
  nativeEventPath: string[];
  animatedValueTag: number;
}
const FRAME = 1000 / 60;
/** About so springs go. */
const SPRING = Array.from({ length: 19 }, (_, place) => Math.sin((place / 18) * (Math.PI / 2)));

/**
 * What moves views on a phone's own thread. Where it has put them it keeps them, whatever React says later; what is
 * stopped on its way stays there.
 */
export class NativeMotion {
  private readonly nodes = new Map<number, Node>();
  private readonly parents = new Map<number, Set<number>>();
  private readonly views = new Map<number, number>();
  private readonly runs = new Map<number, Run>();
  private readonly scrolls = new Map<number, FromEvent[]>();
  /** What no view heeds yet. */
  private readonly news = new Set<number>();
  private readonly kept = new Map<number, Props>();

  constructor(
    private readonly os: Os,
    private readonly isThere: (view: number) => boolean,
    private readonly moved: () => void,
  ) {}

  /** A view as it is seen. */
  seen = (view: View): View => ({ ...view, props: { ...view.props, ...this.kept.get(view.tag) } });
  /** The system has let a view go. One that takes its place is as React says, until something moves it. */
  forget = (view: number): void => void this.kept.delete(view);

  get isMoving(): boolean {
    return this.runs.size > 0;
  }
  /** Whatever moves is where it is by now. An iPhone looks for what is new only while something moves, or at an order. */
  follow(): void {
    for (const run of this.runs.values()) this.put(run.tag, placeOf(run));
    if (this.os === 'android' || this.runs.size > 0) this.draw();
  }
  private put(tag: number, value: number): void {
    const node = this.nodes.get(tag);
    if (!node || node.value === value) return;
    node.value = value;
    this.news.add(tag);
  }
  private draw(): void {
    if (this.news.size === 0) return;
    for (const [tag, view] of this.views)
      if (this.isNews(tag) && this.isThere(view))
        this.kept.set(view, { ...this.kept.get(view), ...this.propsOf(this.nodes.get(tag)?.props) });
    this.news.clear();
    this.moved();
  }
  private isNews = (tag: number): boolean =>
    this.news.has(tag) || [...(this.parents.get(tag) ?? [])].some(this.isNews);

  private parentOf = (tag: number): number => [...(this.parents.get(tag) ?? [])][0] ?? 0;
  private valueOf(tag: number): unknown {
    const node = this.nodes.get(tag);
    if (node?.type === 'value') return node.value;
    if (node?.type === 'interpolation') return between(node, Number(this.valueOf(this.parentOf(tag))));
    if (node?.type === 'transform')
      return node.transforms?.map((step) => ({
        [step.property]: step.type === 'static' ? step.value : this.valueOf(step.nodeTag),
      }));
    return undefined;
  }
  private propsOf = (all: Record<string, number> = {}): Props =>
    Object.fromEntries(
      Object.entries(all).flatMap(([name, tag]) => {
        const node = this.nodes.get(tag);
        return node?.type === 'style'
          ? Object.entries(this.propsOf(node.style))
          : [[name, this.valueOf(tag)]];
      }),
    );

  /** It ends where it has come to. The app hears of it later. */
  private end(id: number, finished: boolean): void {
    const run = this.runs.get(id);
    if (!run) return;
    clearTimeout(run.timer);
    const value = finished ? run.to : placeOf(run);
    this.runs.delete(id);
    this.put(run.tag, value);
    this.draw();
    setTimeout(run.end, 0, { finished, value });
  }
  private endOn(tag: number): void {
    for (const [id, run] of [...this.runs]) if (run.tag === tag) this.end(id, false);
  }
  private set(tag: number, value: number): void {
    this.endOn(tag);
    this.put(tag, value);
    this.draw();
  }
  /** Some values go by how far a list has been pushed. */
  scrolled(view: number, event: object): void {
    for (const { nativeEventPath, animatedValueTag } of this.scrolls.get(view) ?? []) {
      const value = nativeEventPath.reduce<unknown>((found, name) => (found as Props)[name], event);
      this.set(animatedValueTag, Number(value));
    }
  }

  readonly module = {
    createAnimatedNode: (tag: number, node: Node) => {
      this.nodes.set(tag, { ...node });
      this.news.add(tag);
    },
    connectAnimatedNodes: (parent: number, child: number) => {
      this.parents.set(child, (this.parents.get(child) ?? new Set()).add(parent));
      this.news.add(child);
    },
    disconnectAnimatedNodes: (parent: number, child: number) => void this.parents.get(child)?.delete(parent),
    connectAnimatedNodeToView: (tag: number, view: number) => {
      this.views.set(tag, view);
      this.news.add(tag);
    },
    disconnectAnimatedNodeFromView: (tag: number) => void this.views.delete(tag),
    dropAnimatedNode: (tag: number) => void this.nodes.delete(tag),
    setAnimatedNodeValue: (tag: number, value: number) => this.set(tag, value),
    getValue: (tag: number, take: (value: number) => void) =>
      void setTimeout(take, 0, this.nodes.get(tag)?.value ?? 0),
    startAnimatingNode: (
      id: number,
      tag: number,
      { toValue = 1, frames = SPRING, iterations = 1 }: Motion,
      end: End,
    ) => {
      const from = this.nodes.get(tag)?.value ?? 0;
      const run: Run = { tag, from, to: toValue, frames, iterations, begun: performance.now(), end };
      if (iterations > 0)
        run.timer = setTimeout(() => this.end(id, true), frames.length * FRAME * iterations);
      this.runs.set(id, run);
      this.draw();
    },
    stopAnimation: (id: number) => this.end(id, false),
    addAnimatedEventToView: (view: number, _name: string, event: FromEvent) =>
      void this.scrolls.set(view, [...(this.scrolls.get(view) ?? []), event]),
    removeAnimatedEventFromView: (view: number) => void this.scrolls.delete(view),
  };
}

function placeOf({ from, to, frames, iterations, begun }: Run): number {
  const rounds = (performance.now() - begun) / (frames.length * FRAME);
  const part = iterations > 0 && rounds >= iterations ? 1 : rounds % 1;
  const frame = Math.round(part * (frames.length - 1));
  return from + (to - from) * (frames[frame] as number);
}

function between(node: Node, value: number): number {
  const { inputRange = [], outputRange = [], extrapolateLeft, extrapolateRight } = node;
  const next = inputRange.findIndex((end, place) => place > 0 && end >= value);
  const place = next < 0 ? inputRange.length - 1 : next;
  const [from, to] = inputRange.slice(place - 1, place + 1) as [number, number];
  const [start, end] = outputRange.slice(place - 1, place + 1) as [number, number];
  if (value < from && extrapolateLeft === 'clamp') return start;
  if (value > to && extrapolateRight === 'clamp') return end;
  if (from === to) return value <= from ? start : end;
  return start + ((value - from) / (to - from)) * (end - start);
}
