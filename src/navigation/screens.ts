import { ROUTES, type Route } from '../app/routes';
import type { ScreenSource } from '../stack/ScreenHost';
import { Router } from '../start/Router';

type Load = () => Promise<Record<string, unknown>>;
/** What comes before a home, and the homes themselves: each file holds the screen of its name. */
const FIRST: Partial<Record<Route, ScreenSource>> = {
  Router,
  LoginMain: () => import('../account/login/LoginMain'),
  PasswordNavigator: () => import('../account/password/PasswordNavigator'),
  BindNavigator: () => import('../account/binding/BindNavigator'),
  Account: () => import('../account/Account'),
  RegNavigator: () => import('../account/registration/RegNavigator'),
  KidHome: () => import('../home/KidHome'),
  KidHome2: () => import('../home/KidHome2'),
  ParentsHome: () => import('../parents/ParentsHome'),
};

const beyondHome =
  (route: Route): Load =>
  async () => {
    const screens: Record<string, unknown> = await import('./beyondHome');
    return { [route]: screens[route] ?? screens.NotBuiltYet };
  };
export const rootRoutes = Object.fromEntries(
  (Object.keys(ROUTES) as Route[]).map((route) => [route, FIRST[route] ?? beyondHome(route)]),
) as Record<Route, ScreenSource>;
