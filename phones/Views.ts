/** One native view, as React Native asks for it. */
export interface View {
  kind: string;
  props: Record<string, unknown>;
  /** By which React Native knows where an event belongs. */
  target: object;
  children: View[];
}
type Take = (target: object, type: string, event: object) => void;
type Props = Record<string, unknown>;

const SIZE = { x: 0, y: 0, width: 390, height: 844 };
export const WINDOW = { ...SIZE, scale: 3, fontScale: 1, densityDpi: 480 };

/** In place of the screen: keeps what is drawn, and tells each view that it fills the window. */
export class Views {
  private drawn: View[] = [];
  private take: Take = () => undefined;
  private readonly measured = new WeakSet<object>();

  *all(views = this.drawn): Iterable<View> {
    for (const view of views) {
      yield view;
      yield* this.all(view.children);
    }
  }
  send = (view: View, type: string, event: object = {}): void => this.take(view.target, type, event);

  private show = (_root: number, drawn: View[]): void => {
    this.drawn = drawn;
    for (const view of this.all()) {
      if (this.measured.has(view.target)) continue;
      this.measured.add(view.target);
      if (view.kind === 'RNCSafeAreaProvider')
        this.sendSoon(view, 'topInsetsChange', {
          insets: { top: 47, bottom: 34, left: 0, right: 0 },
          frame: SIZE,
        });
      if (view.props.onLayout) this.sendSoon(view, 'topLayout', { layout: SIZE });
    }
  };
  private sendSoon = (view: View, type: string, event: object) =>
    void setTimeout(() => this.send(view, type, event));

  /** What React Native draws with. A view that changes is a new one. */
  readonly manager = {
    createNode: (_tag: number, kind: string, _root: number, props: Props, target: object): View => ({
      kind,
      props: { ...props },
      target,
      children: [],
    }),
    cloneNode: (view: View): View => ({ ...view }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: View, props: Props): View => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props): View => ({
      ...view,
      props: { ...view.props, ...props },
      children: [],
    }),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: this.show,
    registerEventHandler: (take: Take) => {
      this.take = take;
    },
    dispatchCommand: () => undefined,
    setIsJSResponder: () => undefined,
    unstable_getCurrentEventPriority: () => undefined,
  };
}
