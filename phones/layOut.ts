import {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load';
import { type Held, type Insets, SCALE } from './held';
import { footOf, sizeOfText } from './lines';
import { isDrawing, isField, isText, type Props, type View } from './view';

let yoga: Yoga;
/** Before anything can be laid out. */
export const loadEngine = async (): Promise<void> => {
  yoga ??= await loadYoga();
};

/** Where a view lies in the one around it. */
export interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}
type Value = number & `${number}%`;
type Set = (node: Node, value: Value) => void;

/** "space-between" is `SpaceBetween` in the engine. */
const word = (value: string): string => value.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());
const choice =
  (all: object, set: (node: Node, chosen: never) => void): Set =>
  (node, value) =>
    set(node, (all as Record<string, never>)[word(value)] as never);

const SIDES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const;
const EDGES = [...SIDES, 'Horizontal', 'Vertical', 'All'] as const;
/** The same for each edge, which a name carries in place of the "*". */
const forEach = (
  names: readonly (keyof typeof Edge)[],
  pattern: string,
  set: (node: Node, edge: Edge, value: Value) => void,
) =>
  Object.fromEntries(
    names.map((name): [string, Set] => [
      pattern.replace('*', name === 'All' ? '' : name),
      (node, value) => set(node, Edge[name], value),
    ]),
  );

/** How the engine is told of each property that moves something. */
const SETTERS: Record<string, Set> = {
  alignContent: choice(Align, (node, align) => node.setAlignContent(align)),
  alignItems: choice(Align, (node, align) => node.setAlignItems(align)),
  alignSelf: choice(Align, (node, align) => node.setAlignSelf(align)),
  aspectRatio: (node, value) => node.setAspectRatio(value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  display: choice(Display, (node, display) => node.setDisplay(display)),
  flex: (node, value) => node.setFlex(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexDirection: choice(FlexDirection, (node, direction) => node.setFlexDirection(direction)),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexWrap: choice({ ...Wrap, Nowrap: Wrap.NoWrap }, (node, wrap) => node.setFlexWrap(wrap)),
  gap: (node, value) => node.setGap(Gutter.All, value),
  height: (node, value) => node.setHeight(value),
  justifyContent: choice(Justify, (node, justify) => node.setJustifyContent(justify)),
  maxHeight: (node, value) => node.setMaxHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  overflow: choice(Overflow, (node, overflow) => node.setOverflow(overflow)),
  position: choice(PositionType, (node, type) => node.setPositionType(type)),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  width: (node, value) => node.setWidth(value),
  ...Object.fromEntries(
    SIDES.map((side): [string, Set] => [
      side.toLowerCase(),
      (node, value) => node.setPosition(Edge[side], value),
    ]),
  ),
  ...forEach(EDGES, 'margin*', (node, edge, value) => node.setMargin(edge, value)),
  ...forEach(EDGES, 'padding*', (node, edge, value) => node.setPadding(edge, value)),
  ...forEach(EDGES, 'border*Width', (node, edge, value) => node.setBorder(edge, value)),
};

/** Whether a property moves anything. */
export const isLayout = (name: string): boolean => name in SETTERS;

/** What the native half of a view adds to its style. */
export function nativeStyle({ kind, props }: View, { insets }: Held): Props {
  if (kind === 'RNCSafeAreaView')
    return Object.fromEntries(
      Object.entries(props.edges as Record<keyof Insets, string>)
        .filter(([, how]) => how !== 'off')
        .map(([side]) => [`padding${word(side)}`, insets[side as keyof Insets]]),
    );
  return /Switch$/.test(kind) ? { width: 51, height: 31 } : {};
}

/** Lays views out as a phone does: by React Native's own engine, with the defaults and the old errors that it keeps. */
export function layOut(views: View[], window: Held): Map<object, Frame> {
  const config = yoga.Config.create();
  config.setUseWebDefaults(false);
  config.setErrata(Errata.All);
  config.setPointScaleFactor(SCALE);
  const nodes: [View, Node][] = [];

  /** The engine takes the lower edge of a text for the line on which its letters stand, unless something in it ends there. */
  function standOn(foot: number, text: Node): Node {
    const [strut, inner] = [yoga.Node.create(config), yoga.Node.create(config)];
    strut.setHeight(foot);
    strut.setMargin(Edge.Bottom, -foot);
    text.insertChild(strut, 0);
    text.insertChild(inner, 1);
    return inner;
  }
  function nodeOf(view: View, around?: View): Node {
    const node = yoga.Node.create(config);
    nodes.push([view, node]);
    for (const [name, value] of Object.entries({ ...view.props, ...nativeStyle(view, window) }))
      if (value !== null && value !== undefined) SETTERS[name]?.(node, value as Value);
    if (isText(view) || isField(view))
      (around?.props.alignItems === 'baseline' ? standOn(footOf(view), node) : node).setMeasureFunc(
        (width, mode) => sizeOfText(view, mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width),
      );
    else if (!isDrawing(view)) addTo(node, view.children, view);
    return node;
  }
  const addTo = (node: Node, children: View[], around?: View) =>
    children.forEach((child, place) => {
      node.insertChild(nodeOf(child, around), place);
    });

  const root = yoga.Node.create(config);
  addTo(root, views);
  root.calculateLayout(window.width, window.height);
  const frames = new Map(nodes.map(([{ target }, node]) => [target, node.getComputedLayout()]));
  root.freeRecursive();
  config.free();
  return frames;
}
