import { LoginMain } from '../account/login/LoginMain';
import type { ParamsOf } from '../app/navigation';
import { ROUTES, type Route } from '../app/routes';
import { KidHome } from '../home/KidHome';
import type { ScreenSource } from '../stack/ScreenHost';
import { Blank } from '../start/Blank';
import { PreBlank } from '../start/PreBlank';
import { Router } from '../start/Router';
import { Starter } from '../start/Starter';

/** What comes before a home, and the homes themselves. The two that most starts lead to are in the first download. */
const first = {
  Starter,
  PreBlank,
  Blank,
  Router,
  LoginMain,
  KidHome,
  PasswordNavigator: () => import('../account/password/PasswordNavigator'),
  BindNavigator: () => import('../account/waysIn'),
  Account: () => import('../account/waysIn'),
  RegNavigator: () => import('../account/waysIn'),
  KidHome2: () => import('../home/KidHome2'),
  ParentsHome: () => import('../parents/ParentsHome'),
} satisfies Partial<Record<Route, ScreenSource>>;

type Others = typeof import('./beyondHome');
type Reads<Open> = Open extends abstract new (...given: never) => { params: infer Read } ? Read : object;
/**
 * All others. A route without its screen doesn't compile, nor does a screen that reads what `RouteParams` doesn't say it
 * is opened with.
 */
const beyondHome = (): Promise<{
  [To in Exclude<Route, keyof typeof first>]: ParamsOf<To> extends Reads<Others[To]> ? Others[To] : never;
}> => import('./beyondHome');

export const rootRoutes = Object.fromEntries(
  (Object.keys(ROUTES) as Route[]).map((route) => [
    route,
    // A function for each: what has been fetched is known by it.
    (first as Partial<Record<Route, ScreenSource>>)[route] ?? (() => beyondHome()),
  ]),
) as Record<Route, ScreenSource>;
