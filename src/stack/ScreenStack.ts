import { Animated } from 'react-native';
import type { NavigationHandle } from '../app/navigation';
import { type Route, rulesOf } from '../app/routes';

/** A screen that slides in, or one that slides out and then is gone. */
export interface Move {
  screen: OpenScreen;
  isOpening: boolean;
  /** It comes up where the way in has been taken up again; at the start itself the logo gives way. */
  isFading: boolean;
  /** 1 where it covers the screen below. */
  progress: Animated.Value;
}

/** Whether a screen may come into view now; if not, `open` runs once it may. */
export type Admits = (route: string, open: () => void) => boolean;

/** Screens lying one on the other; only the topmost is seen. A library for it was a quarter of the first download. */
export class ScreenStack {
  screens: readonly OpenScreen[];
  move?: Move;

  constructor(
    private readonly names: readonly string[],
    initial: string | readonly string[],
    /** Told after every change, of a parameter too. */
    readonly changed: () => void,
    /** The screen that holds this stack, where a stack lies inside a screen. */
    readonly outer?: Holder,
    private readonly admits: Admits = () => true,
  ) {
    this.screens = [initial].flat().map((name) => new OpenScreen(this, name, {}));
    if (outer) outer.flow = this;
  }
  get top(): OpenScreen {
    return this.screens[this.screens.length - 1];
  }
  has = (name: string): boolean => this.names.includes(name);

  push(name: string, params: object): void {
    this.show(name, () => [...this.screens, new OpenScreen(this, name, params, this.top)]);
  }
  /** Opens the screen, or goes back to it where it is open. */
  navigate(name: string, params: object): void {
    const open = [...this.screens].reverse().find((screen) => screen.name === name);
    if (!open) return this.push(name, params);
    this.show(name, () => {
      open.params = { ...open.params, ...params };
      return this.screens.slice(0, this.screens.indexOf(open) + 1);
    });
  }
  /** Closes the screen with all that lies on it. */
  close(screen: OpenScreen): void {
    const place = this.screens.indexOf(screen);
    if (place > 0) this.show(this.screens[place - 1].name, () => this.screens.slice(0, place));
    else if (place === 0) this.outer?.goBack();
  }
  /** The move has ended. */
  rest(move: Move): void {
    if (this.move !== move) return;
    this.move = undefined;
    this.changed();
  }

  /** Everything that comes into view passes here. While a grown-up is asked for, nothing below the question moves. */
  private show(name: string, change: () => readonly OpenScreen[]): void {
    if (!this.admits(name, () => this.show(name, change))) return;
    const before = this.top;
    const screens = change();
    this.screens = screens;
    if (this.top !== before) this.move = moveBetween(before, this.top, screens.includes(before));
    this.changed();
  }
}

function moveBetween(before: OpenScreen, top: OpenScreen, isOpening: boolean): Move | undefined {
  const screen = isOpening ? top : before;
  const isWayIn = rulesOf(before.name).isStart === true;
  if (isOpening && isWayIn && !before.params.begin) return undefined;
  const isFading = isOpening && isWayIn;
  if (rulesOf(screen.name).isStill && !isFading) return undefined;
  return { screen, isOpening, isFading, progress: new Animated.Value(isOpening ? 0 : 1) };
}

/** What the navigator asks of a screen. */
export interface OpenView {
  onReturn?(from: Route): void;
}
/** A screen that may hold a flow of steps. */
export interface Holder extends NavigationHandle {
  flow?: ScreenStack;
}
let count = 0;

/** An opened screen: the handle by which it moves on. It stays the same for as long as the screen is open. */
export class OpenScreen implements Holder {
  readonly key = `${++count}`;
  /** The screen itself, from when its file is here until it closes. */
  view?: OpenView;
  flow?: ScreenStack;

  constructor(
    private readonly stack: ScreenStack,
    readonly name: string,
    public params: NavigationHandle['params'],
    private readonly below?: OpenScreen,
  ) {}

  get subject(): string | undefined {
    return this.params.resourceTitle || this.below?.subject || this.params.name;
  }

  get step(): OpenScreen | undefined {
    return this.flow?.top;
  }
  /** Nobody goes back from it: nothing lies below, or only the way in. */
  get isLowest(): boolean {
    return Boolean(rulesOf(this.name).isLowest || rulesOf(this.below?.name ?? '').isStart);
  }

  /** It lies in a stack inside another screen. */
  get isInFlow(): boolean {
    return this.stack.outer !== undefined;
  }
  navigate = ((to: string, params: object = {}) => {
    const { stack } = this;
    if (stack.has(to)) stack.navigate(to, params);
    else stack.outer?.navigate(to as 'Router', params);
  }) as NavigationHandle['navigate'];
  push = ((to: string, params: object = {}) => {
    const { stack } = this;
    if (stack.has(to)) stack.push(to, params);
    else stack.outer?.push(to as 'Router', params);
  }) as NavigationHandle['push'];
  /** A second tap finds the screen closed already, and leaves the one below alone. */
  goBack = (): void => {
    if (!this.isLowest) this.stack.close(this);
  };
  setParams = (params: object): void => {
    this.params = { ...this.params, ...params };
    this.stack.changed();
  };
  isOnTop = (): boolean => this.stack.top === this && (this.stack.outer?.isOnTop() ?? true);
}
