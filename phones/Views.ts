import type { Os } from '../e2e/devices';
import { type Held, metricsOf } from './held';
import { type Frame, layOut } from './layOut';
import { NativeMotion } from './motion';
import { contentOf, inOrder, type Place, placesOf, type Scroll } from './places';
import { isDisplayed, type Props, type View } from './view';
import { writingOn } from './writing';

type Take = (target: object, type: string, event: object) => void;
type Tell = (...place: number[]) => void;

/** A view as it is seen, and where it lies in the one around it. */
export interface Seen {
  view: View;
  frame: Frame;
  scroll: Scroll;
  inside: Seen[];
}

/** In milliseconds. */
const CAMERA_BEGINS = 500;
const NOWHERE: Frame = { left: 0, top: 0, width: 0, height: 0 };
const isScroller = ({ kind }: View): boolean => /ScrollView$/.test(kind);

const changed = (view: View, props: Props): View => ({ ...view, props: { ...view.props, ...props } });

interface ShownPage {
  run(script: string): unknown;
  /** Its view is gone. */
  leave(): unknown;
}
/** In place of the screen: keeps what is drawn, lays it out and tells the app where each view has come to lie. */
export class Views {
  private drawn: View[] = [];
  private take: Take = () => undefined;
  private frames?: ReadonlyMap<object, Frame>;
  private places?: Place[];
  /** What the app knows of each view. */
  private readonly told = new WeakMap<object, Record<string, string>>();
  private readonly scrolls = new Map<object, Scroll>();
  private telling?: ReturnType<typeof setTimeout>;

  readonly motion: NativeMotion;
  /** What the system has made a view of its own for. An iPhone lets go of whatever is not displayed, and makes it anew. */
  private natives = new Map<number, View>();

  constructor(
    private readonly os: Os,
    private window: Held,
  ) {
    this.write = writingOn(os, window.letters);
    this.motion = new NativeMotion(os, this.isNative, () => {
      this.places = undefined;
    });
  }
  private readonly write: ReturnType<typeof writingOn>;
  private isNative = (tag: number): boolean => this.natives.has(tag);

  *all(views = this.drawn, looksInto = (_view: View) => true): Iterable<View> {
    for (const view of views) {
      yield view;
      if (looksInto(view)) yield* this.all(view.children, looksInto);
    }
  }
  /** Below what isn't displayed nothing is laid out: it stays as it was. */
  private get laid(): View[] {
    return [...this.all(this.drawn, isDisplayed)];
  }
  send = (view: View, type: string, event: object = {}): void => this.take(view.target, type, event);

  private get laidOut(): ReadonlyMap<object, Frame> {
    this.frames ??= layOut(this.drawn, this.window);
    return this.frames;
  }
  private frameOf = ({ target }: View): Frame => this.laidOut.get(target) ?? NOWHERE;
  /** Everything that is drawn, the lowest first. */
  get inPlace(): Place[] {
    this.motion.follow();
    this.places ??= placesOf(this.drawn, {
      os: this.os,
      frames: this.laidOut,
      scrolls: this.scrolls,
      window: this.window,
      look: this.motion.seen,
    });
    return this.places;
  }

  /** The same for whoever draws it. */
  get seen(): Seen[] {
    this.motion.follow();
    return this.seenOf(this.drawn);
  }
  private seenOf = (views: View[]): Seen[] =>
    inOrder(views.map(this.motion.seen))
      .filter(isDisplayed)
      .map((view) => ({
        view,
        frame: this.frameOf(view),
        scroll: this.scrollOf(view),
        inside: this.seenOf(view.children),
      }));

  private root = 0;
  private show = (root: number, drawn: View[]): void => {
    // One whose window has gone draws nothing more.
    if (root < this.root) return;
    this.root = root;
    this.drawn = this.write(drawn);
    const before = this.natives;
    const views = this.os === 'ios' ? this.laid.filter(isDisplayed) : this.all();
    this.natives = new Map([...views].map((view) => [view.tag, view]));
    for (const [tag, view] of before) if (!this.isNative(tag)) this.letGo(view);
    for (const [tag, view] of this.natives) if (!before.has(tag)) this.begin(view);
    this.layAnew();
  };
  private letGo({ tag, target }: View): void {
    this.motion.forget(tag);
    this.pages.get(target)?.leave();
    this.pages.delete(target);
  }
  /** An iPhone's list stands where the one before it stood, or at its start where its style says. The app isn't told. */
  private begin(view: View): void {
    if (view.kind.endsWith('ExpoCamera')) setTimeout(() => this.send(view, 'topCameraReady'), CAMERA_BEGINS);
    const start = view.props.contentOffset as Scroll | undefined;
    if (this.os === 'android' || !isScroller(view) || !start) return;
    this.isNews(view, 'begin', start);
    const { x, y } = this.scrollOf(view);
    if (x === 0 && y === 0) this.scrolls.set(view.target, start);
  }
  /** The device is held another way. */
  turn(window: Held): void {
    this.window = window;
    this.layAnew();
  }
  private layAnew(): void {
    this.frames = undefined;
    this.places = undefined;
    this.telling ??= setTimeout(this.tell);
  }

  /** Tells the app what has come to lie elsewhere. */
  private tell = (): void => {
    this.telling = undefined;
    for (const view of this.laid) {
      const { kind, props } = view;
      const { left, top, width, height } = this.frameOf(view);
      const layout = { x: left, y: top, width, height };
      const metrics = metricsOf(this.window);
      if (kind === 'RNCSafeAreaProvider' && this.isNews(view, 'insets', metrics))
        this.send(view, 'topInsetsChange', metrics);
      if (isScroller(view)) this.follow(view);
      if (props.onLayout && this.isNews(view, 'layout', layout)) this.send(view, 'topLayout', { layout });
    }
  };
  private isNews({ target }: View, name: string, value: object): boolean {
    const known = this.told.get(target);
    const text = JSON.stringify(value);
    this.told.set(target, { ...known, [name]: text });
    return known?.[name] !== text;
  }

  /** A list begins where its style says, and never goes beyond its content. */
  private follow(view: View): void {
    const begin = view.props.contentOffset as Scroll | undefined;
    this.scroll(view, begin && this.isNews(view, 'begin', begin) ? begin : this.scrollOf(view));
  }
  private scrollOf = ({ target }: View): Scroll => this.scrolls.get(target) ?? { x: 0, y: 0 };

  scroll(view: View, to: Scroll): void {
    const { width, height } = this.frameOf(view);
    const content = this.contentFrame(view);
    const x = Math.max(0, Math.min(to.x, content.width - width));
    const y = Math.max(0, Math.min(to.y, content.height - height));
    const before = this.scrollOf(view);
    if (x === before.x && y === before.y) return;
    this.scrolls.set(view.target, { x, y });
    this.places = undefined;
    const event = {
      contentOffset: { x, y },
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width, height },
      contentInset: { left: 0, top: 0, right: 0, bottom: 0 },
      zoomScale: 1,
    };
    this.motion.scrolled(view.tag, event);
    setTimeout(() => {
      this.send(view, 'topScroll', event);
      this.send(view, 'topMomentumScrollEnd', event);
    });
  }
  /** A finger moves what is in it. */
  push(view: View, by: Scroll): void {
    const { x, y } = this.scrollOf(view);
    this.scroll(view, { x: x + by.x, y: y + by.y });
  }
  private contentFrame = (view: View): Frame => {
    const content = contentOf(view.children);
    return content ? this.frameOf(content) : NOWHERE;
  };

  private boxOf = ({ target }: View) =>
    this.inPlace.find(({ view }) => view.target === target)?.box ?? { left: 0, top: 0, right: 0, bottom: 0 };
  /** How the app asks where a view lies. */
  readonly dom = {
    measure: (view: View, tell: Tell): void => {
      const { left, top } = this.boxOf(view);
      const frame = this.frameOf(view);
      tell(frame.left, frame.top, frame.width, frame.height, left, top);
    },
    measureLayout: (view: View, around: View, _fail: () => void, tell: Tell): void => {
      const [[left, top, ...size], [x, y]] = [this.placeInWindow(view), this.placeInWindow(around)];
      tell(left - x, top - y, ...size);
    },
    measureInWindow: (view: View, tell: Tell): void => tell(...this.placeInWindow(view)),
    getBoundingClientRect: (view: View): number[] => this.placeInWindow(view),
    getChildNodes: (view: View): object[] => (this.drawnAs(view)?.children ?? []).map(({ target }) => target),
    getParentNode: (view: View): object | undefined =>
      [...this.all()].find(({ children }) => children.some(({ tag }) => tag === view.tag))?.target,
    /** Past React. It holds until React itself has another value. */
    setNativeProps: (view: View, props: Props): void => {
      Object.assign(this.drawnAs(view)?.props ?? {}, props);
      this.layAnew();
    },
  };
  private drawnAs = ({ tag }: View): View | undefined => [...this.all()].find((view) => view.tag === tag);
  private placeInWindow(view: View): number[] {
    const { left, top, right, bottom } = this.boxOf(view);
    return [left, top, right - left, bottom - top];
  }

  /** Where the app has led whoever has it read aloud. */
  readonly heard: { view: View; event: string }[] = [];
  /** What the web views show. */
  readonly pages = new Map<object, ShownPage>();
  private obey = (view: View, command: string, args: unknown[]): void => {
    if (!this.isNative(view.tag)) return;
    if (command === 'focus') this.send(view, 'topFocus');
    if (command === 'blur') this.send(view, 'topBlur');
    if (command === 'injectJavaScript') this.pages.get(view.target)?.run(String(args[0]));
    const { width, height } = this.contentFrame(view);
    if (command === 'scrollTo') this.scroll(view, { x: Number(args[0]), y: Number(args[1]) });
    if (command === 'scrollToEnd') this.scroll(view, { x: width, y: height });
  };

  /** What React Native draws with. A view that changes is a new one. */
  readonly manager = {
    createNode: (tag: number, kind: string, _root: number, props: Props, target: object): View => ({
      kind,
      tag,
      props: { ...props },
      target,
      children: [],
    }),
    cloneNode: (view: View): View => ({ ...view }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: View, props: Props): View => changed(view, props),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props): View => ({
      ...changed(view, props),
      children: [],
    }),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: this.show,
    registerEventHandler: (take: Take) => {
      this.take = take;
    },
    dispatchCommand: this.obey,
    findShadowNodeByTag_DEPRECATED: (tag: number) => [...this.all()].find((view) => view.tag === tag) ?? null,
    sendAccessibilityEvent: (view: View, event: string) => void this.heard.push({ view, event }),
    setIsJSResponder: () => undefined,
    unstable_getCurrentEventPriority: () => undefined,
  };
}
