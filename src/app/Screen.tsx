import { Component } from 'react';
import { type AskOptions, ask, identity, type Reply } from '../api/ask';
import type { Fields } from '../api/client';
import type { Service } from '../api/records';
import { onBack } from '../platform/back';
import type { HeaderProps } from '../ui/Header';
import type { App } from './App';
import type { NavigationHandle, NavigatorServices } from './registry';
import { Timers } from './timers';
import { waits } from './waits';

/** What the navigator hands to every screen. */
export interface ScreenContext {
  app: App;
  navigator: NavigatorServices;
  navigateTo: string;
  backString: string;
}
export interface ScreenProps extends ScreenContext {
  navigation: NavigationHandle;
}
export interface HeaderOptions extends Partial<Omit<HeaderProps, 'height'>> {
  /** No bar at all. */
  hidden?: boolean;
}
export interface ScreenClass {
  new (props: ScreenProps): Component<ScreenProps>;
  /** The bar above the screen; without `left` it leads back. Drawn anew with the app and with the parameters. */
  navigationOptions?: (context: ScreenProps) => HeaderOptions;
  /** Begins what takes time while the screen before it still fades. */
  prepare?: (app: App) => void;
}

/** Where a screen is entered more than once, the registry holds them as a stack under its name. */
const STACKED = ['KidHome2', 'ChildHome2', 'StudentRecord2'];

/** What nearly every screen does, so that each says only what is its own. */
export abstract class Screen<Params extends object = object, State extends object = object> extends Component<
  ScreenProps,
  State
> {
  readonly timers = new Timers();
  /** Draws itself anew with the app although another screen lies on top. */
  protected redrawsBelow = false;
  private endings: (() => void)[] = [];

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
  protected onClose?(): void;
  /** The system's back button; true when the press is used up. */
  protected onBackPress(): boolean {
    this.navigation.goBack();
    return true;
  }

  /** Others call it again to have an open screen begin anew. */
  componentDidMount(): void {
    const { app } = this;
    if (!this.endings.length) {
      this.endings.push(this.enter(app.state.references));
      this.endings.push(onBack(() => this.isOnTop() && this.onBackPress()));
      this.endings.push(app.subscribe(() => (this.redrawsBelow || this.isOnTop()) && this.forceUpdate()));
    }
    this.onMount?.();
    if (this.onOpen) this.timers.after(waits.firstRequest, () => this.onOpen?.());
  }
  componentWillUnmount(): void {
    this.onClose?.();
    this.timers.stopAll();
    for (const end of this.endings.splice(0)) end();
  }

  protected isOnTop(): boolean {
    return this.navigation.isOnTop();
  }
  /** Asks a service with the family's token and device; never throws. */
  protected ask<T = unknown>(
    service: Service,
    path: string,
    fields: Fields = {},
    options?: AskOptions,
  ): Promise<Reply<T>> {
    return ask<T>(this.app, service, path, { ...identity(this.app), ...fields }, options);
  }
  /** The same under the spinner that covers the app; it goes whatever comes back. */
  protected async askBusy<T = unknown>(
    service: Service,
    path: string,
    fields?: Fields,
    options?: AskOptions,
  ): Promise<Reply<T>> {
    this.app.setState({ isRefreshing: true });
    const reply = await this.ask<T>(service, path, fields, options);
    this.app.setState({ isRefreshing: false });
    return reply;
  }

  private enter(references: App['state']['references']): () => void {
    const { name } = this.navigation;
    if (!STACKED.includes(name)) {
      references[name] = this;
      return () => undefined;
    }
    const stack: unknown[] = references[name];
    stack.push(this);
    // The next one may have opened while this one was still sliding out.
    return () => void stack.splice(stack.indexOf(this), 1);
  }
}
