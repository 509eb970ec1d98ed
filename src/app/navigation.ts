import type { FlowRoute, Route } from './routes';

/**
 * What each screen is opened with. A screen says it beside its class, so that a wrong parameter doesn't compile:
 *
 *   declare module '../app/navigation' {
 *     interface RouteParams { KidHome2: CoursePageParams }
 *   }
 *
 * One that says nothing takes nothing.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the screens fill it
export interface RouteParams {}

/** What any screen may get besides. */
interface CommonParams {
  /** The bar above the screen is gone, and its content has all the room. */
  fullscreen?: boolean;
}
type Nothing = Record<string, never>;
export type ParamsOf<To> = To extends keyof RouteParams ? RouteParams[To] & CommonParams : Nothing;
/** What suits each of several routes. */
type ForAll<To extends string> = {
  [One in To]: (params: ParamsOf<One>) => void;
}[To] extends (params: infer All) => void
  ? All
  : never;
/** What follows a route where it is opened; nothing where it needs nothing. */
export type OpenedWith<To extends string> =
  Nothing extends ForAll<To> ? [params?: ForAll<To>] : [params: ForAll<To>];
/** Routes that open with these parameters. */
export type RouteFor<Given> = {
  [To in Route]: Given extends ParamsOf<To> ? To : never;
}[Route];

/** How a screen moves on, and where it stands. One belongs to each opened screen. */
export interface NavigationHandle {
  readonly name: string;
  /** The parameters the screen was opened with, as they stand now. */
  // biome-ignore lint/suspicious/noExplicitAny: a screen reads its own as `this.params`
  readonly params: Record<string, any>;
  /** What it shows is called so: a lesson gives its name to all that opens from it. */
  readonly subject?: string;
  /** The one in view of the steps that it holds. */
  readonly step?: NavigationHandle;
  /** Nothing lies below it to which one could go back. */
  readonly isLowest?: boolean;
  /** Opens the route, or goes back to it where it is already open. */
  navigate<To extends Route | FlowRoute>(route: To, ...params: OpenedWith<To>): void;
  /** Always opens the route anew. */
  push<To extends Route | FlowRoute>(route: To, ...params: OpenedWith<To>): void;
  goBack(): void;
  setParams(params: object): void;
  isOnTop(): boolean;
}
