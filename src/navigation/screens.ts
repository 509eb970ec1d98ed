import { ROUTES, type Route } from '../app/routes';
import type { ScreenSource } from '../stack/ScreenHost';
import { Router } from '../start/Router';

/** What comes before a home, and the homes themselves: each file holds the screen of its name. */
const first = {
  Router,
  LoginMain: () => import('../account/login/LoginMain'),
  PasswordNavigator: () => import('../account/password/PasswordNavigator'),
  BindNavigator: () => import('../account/binding/BindNavigator'),
  Account: () => import('../account/Account'),
  RegNavigator: () => import('../account/registration/RegNavigator'),
  KidHome: () => import('../home/KidHome'),
  KidHome2: () => import('../home/KidHome2'),
  ParentsHome: () => import('../parents/ParentsHome'),
} satisfies Partial<Record<Route, ScreenSource>>;

/** All others. A route without its screen doesn't compile. */
const beyondHome = (): Promise<Record<Exclude<Route, keyof typeof first>, unknown>> => import('./beyondHome');

export const rootRoutes = Object.fromEntries(
  (Object.keys(ROUTES) as Route[]).map((route) => [
    route,
    // A function for each: what has been fetched is known by it.
    (first as Partial<Record<Route, ScreenSource>>)[route] ?? (() => beyondHome()),
  ]),
) as Record<Route, ScreenSource>;
