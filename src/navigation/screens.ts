import { ROUTES, type Route } from '../app/routes';
import { Blank } from '../app/start/Blank';
import { PreBlank } from '../app/start/PreBlank';
import { Router } from '../app/start/Router';
import { Starter } from '../app/start/Starter';
import type { ScreenSource } from './ScreenHost';

/** Each file holds the screen of its name, and is loaded when that is first opened. */
type Load = () => Promise<Record<string, unknown>>;
const SCREENS: Partial<Record<Route, ScreenSource>> = {
  Starter,
  PreBlank,
  Blank,
  Router,

  LoginMain: () => import('../account/login/LoginMain'),
  PasswordNavigator: () => import('../account/password/PasswordNavigator'),
  KidHome: () => import('../home/KidHome'),
  KidHome2: () => import('../home/KidHome2'),
  WayfindInfo: () => import('../course/WayfindInfo'),
  ChildHome: () => import('../child/ChildHome'),
  ChildHome2: () => import('../child/ChildHome2'),
  PDFViewer: () => import('../media/screens/PDFViewer'),
  AVPlayer: () => import('../media/screens/AVPlayer'),
  AVPlayerWithDownload: () => import('../media/screens/AVPlayerWithDownload'),
  ImageViewerWithDownload: () => import('../media/screens/ImageViewerWithDownload'),
  KTVPlayer: () => import('../media/screens/KTVPlayer'),
  EmbeddedVideoPlayer: () => import('../media/VideoRoute'),
  Setting: () => import('../settings/Setting'),
  UserAgreement: () => import('../settings/UserAgreement'),
  UserAgreement2: () => import('../settings/UserAgreement2'),
  Support: () => import('../settings/Support'),
  SupportForm: () => import('../settings/SupportForm'),
  InAppBrowser: () => import('../settings/InAppBrowser'),
};

const notBuiltYet = (route: Route): Load => {
  return () => import('./NotBuiltYet').then((file) => ({ [route]: file.NotBuiltYet }));
};
export const rootRoutes = Object.fromEntries(
  (Object.keys(ROUTES) as Route[]).map((route) => [route, SCREENS[route] ?? notBuiltYet(route)]),
) as Record<Route, ScreenSource>;
