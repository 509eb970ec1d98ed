import { Component } from 'react';
import type { Reply } from '../api/ask';
import { onBack } from '../platform/back';
import type { HeaderProps } from '../ui/Header';
import type { App } from './App';
import { beginBusy } from './busy';
import type { NavigationHandle } from './navigation';
import type { Route } from './routes';
import { keepUpToDate, type Subject } from './standing';
import { Timers } from './timers';
import { waits } from './waits';

/** What the navigator hands to every screen. */
export interface ScreenContext {
  app: App;
}
export interface ScreenProps extends ScreenContext {
  navigation: NavigationHandle;
}
export interface HeaderOptions extends Partial<Omit<HeaderProps, 'height'>> {
  /** No bar at all. */
  hidden?: boolean;
}
/** What the bar above a screen is drawn from; the screen itself is there once it has opened. */
export interface HeaderContext<Open = unknown> extends ScreenProps {
  screen?: Open;
}
export interface ScreenClass {
  new (props: ScreenProps): Component<ScreenProps>;
  /** The bar above the screen; without `left` it leads back. Drawn anew with the app, the parameters and the screen. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows itself
  navigationOptions?: (context: HeaderContext<any>) => HeaderOptions;
  /** Begins what takes time while the screen before it still fades. */
  prepare?: (app: App) => Promise<void>;
}

/** What nearly every screen does, so that each says only what is its own. */
export abstract class Screen<Params extends object = object, State extends object = object> extends Component<
  ScreenProps,
  State
> {
  static navigationOptions?: ScreenClass['navigationOptions'];
  readonly timers = new Timers();
  /** Draws itself anew with the app although another screen lies on top. */
  protected redrawsBelow = false;
  /** What it is about: when that has changed, it catches up. */
  protected readonly subject?: Subject;
  protected isClosed = false;
  private endings = new Set<() => void>();
  private questions: Record<string, Promise<unknown>> = {};

  get app(): App {
    return this.props.app;
  }
  get navigation(): NavigationHandle {
    return this.props.navigation;
  }
  get params(): Params {
    return this.props.navigation.params as Params;
  }

  /** Right after the screen is there. */
  protected onMount?(): void;
  /** When it has slid in: time for the first request. */
  protected onOpen?(): void;
  /** It comes into view again; `from` has just closed. */
  onReturn?(from: Route): void;
  protected onClose?(): void;
  /**
   * Asks how things stand by now, and answers with what came. Nobody waits for it: what shows stays until then, and where
   * it was in view. `isOld`: others may have changed something, too.
   */
  protected catchUp?(isOld: boolean): Promise<Reply | undefined>;
  /** The system's back button; true when the press is used up. */
  protected onBackPress(): boolean {
    this.navigation.goBack();
    return true;
  }

  componentDidMount(): void {
    const { app } = this;
    this.atClose(onBack(() => this.isOnTop() && this.onBackPress()));
    this.atClose(app.subscribe(() => (this.redrawsBelow || this.isOnTop()) && this.forceUpdate()));
    if (this.catchUp) this.atClose(keepUpToDate(this, this.subject, this.catchUp.bind(this)));
    this.onMount?.();
    if (this.onOpen) this.timers.after(waits.firstRequest, () => this.onOpen?.());
  }
  componentWillUnmount(): void {
    this.isClosed = true;
    this.onClose?.();
    this.timers.stopAll();
    for (const end of this.endings) end();
    this.endings.clear();
  }
  /** What begins with the screen ends with it. */
  protected atClose(end: () => void): void {
    this.endings.add(end);
  }

  isOnTop = (): boolean => this.navigation.isOnTop();

  /**
   * Only the latest answer counts: nothing comes back once the screen has closed, or has asked something else about the
   * same thing.
   */
  async latest<T>(answer: Promise<T>, about = ''): Promise<T | undefined> {
    this.questions[about] = answer;
    const found = await answer;
    return this.isClosed || this.questions[about] !== answer ? undefined : found;
  }

  /** Waits for an answer under the busy sign, which never outlives the screen. */
  async whileBusy<T>(work: Promise<Reply<T>>): Promise<Reply<T>> {
    const end = beginBusy(this.app);
    this.atClose(end);
    return work.finally(() => {
      end();
      this.endings.delete(end);
    });
  }
}
