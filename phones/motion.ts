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
  transforms?: Step[];
  style?: Record<string, number>;
  props?: Record<string, number>;
}
const FRAME = 1000 / 60;
/** So long springs take about. */
const SPRING = 300;

/**
 * What moves views on a phone's own thread: here it takes as long, and then they are where they were going. Where it has
 * put them it keeps them: an iPhone heeds nothing else from then on, Android only what React changes later.
 */
export class NativeMotion {
  private readonly nodes = new Map<number, Node>();
  private readonly parents = new Map<number, Set<number>>();
  private readonly views = new Map<number, number>();
  private readonly running = new Map<number, () => void>();
  private readonly kept = new Map<number, Props>();

  constructor(
    private readonly os: Os,
    private readonly moved: () => void,
  ) {}

  /** A view as it is seen. */
  seen = (view: View): View => ({ ...view, props: { ...view.props, ...this.kept.get(view.tag) } });
  /** React has changed some of them. */
  change(tag: number, changed: Props): void {
    const kept = this.os === 'android' && this.kept.get(tag);
    if (kept) for (const name of Object.keys(changed)) delete kept[name];
  }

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
  private hangsOn = (tag: number, root: number): boolean =>
    tag === root || [...(this.parents.get(tag) ?? [])].some((parent) => this.hangsOn(parent, root));
  /** Moves every view that hangs on a node. */
  private draw(root: number): void {
    for (const [tag, view] of this.views)
      if (this.hangsOn(tag, root))
        this.kept.set(view, { ...this.kept.get(view), ...this.propsOf(this.nodes.get(tag)?.props) });
    this.moved();
  }
  private set(tag: number, value: number): void {
    const node = this.nodes.get(tag);
    if (node) node.value = value;
    this.draw(tag);
  }

  readonly module = {
    createAnimatedNode: (tag: number, node: Node) => void this.nodes.set(tag, { ...node }),
    connectAnimatedNodes: (parent: number, child: number) => {
      this.parents.set(child, (this.parents.get(child) ?? new Set()).add(parent));
      this.draw(child);
    },
    disconnectAnimatedNodes: (parent: number, child: number) => void this.parents.get(child)?.delete(parent),
    connectAnimatedNodeToView: (tag: number, view: number) => {
      this.views.set(tag, view);
      this.draw(tag);
    },
    disconnectAnimatedNodeFromView: (tag: number) => void this.views.delete(tag),
    dropAnimatedNode: (tag: number) => void this.nodes.delete(tag),
    setAnimatedNodeValue: (tag: number, value: number) => this.set(tag, value),
    getValue: (tag: number, take: (value: number) => void) => take(this.nodes.get(tag)?.value ?? 0),
    startAnimatingNode: (id: number, tag: number, { toValue, frames, iterations = 1 }: Motion, end: End) => {
      if (iterations < 0) return;
      const stop = (finished: boolean) => {
        clearTimeout(timer);
        this.running.delete(id);
        const value = (finished ? toValue : undefined) ?? this.nodes.get(tag)?.value ?? 0;
        this.set(tag, value);
        end({ finished, value });
      };
      const timer = setTimeout(stop, frames ? frames.length * FRAME * iterations : SPRING, true);
      this.running.set(id, () => stop(false));
    },
    stopAnimation: (id: number) => this.running.get(id)?.(),
  };
}

function between({ inputRange = [], outputRange = [] }: Node, value: number): number {
  const next = Math.min(
    Math.max(
      1,
      inputRange.findIndex((end) => end >= value),
    ),
    inputRange.length - 1,
  );
  const place = (inputRange.at(-1) as number) < value ? inputRange.length - 1 : next;
  const [[from, to], [start, end]] = [inputRange, outputRange].map((range) =>
    range.slice(place - 1, place + 1),
  );
  return start + ((value - from) / (to - from)) * (end - start);
}
