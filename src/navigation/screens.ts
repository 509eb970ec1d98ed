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
  WayfindNewProject: () => import('../course/WayfindNewProject'),
  WayfindAnimation: () => import('../course/WayfindAnimation'),
  WayfindVocab: () => import('../course/WayfindVocab'),
  WayfindMC: () => import('../course/WayfindMC'),
  WayfindMC2: () => import('../course/WayfindMC2'),
  WayfindThinking: () => import('../course/WayfindThinking'),
  WayfindStorybook: () => import('../course/WayfindStorybook'),
  WayfindStorybook2: () => import('../course/WayfindStorybook2'),
  WayfindAquarium: () => import('../course/WayfindAquarium'),
  NestlingPlayer: () => import('../course/NestlingPlayer'),
  WayfindWebView: () => import('../course/WayfindWebView'),
  WayfindGuide: () => import('../course/WayfindGuide'),
  WayfindResource: () => import('../course/WayfindResource'),
  WayfindTool: () => import('../course/WayfindTool'),
  WayfindWorksheet: () => import('../course/WayfindWorksheet'),
  HTML5GamePlayer: () => import('../parental/HTML5GamePlayer'),
  GodotNative: () => import('../parental/GodotNative'),
  GodotWebView: () => import('../parental/GodotWebView'),
  ChildHome: () => import('../child/ChildHome'),
  ChildHome2: () => import('../child/ChildHome2'),
  PDFViewer: () => import('../media/screens/PDFViewer'),
  AVPlayer: () => import('../media/screens/AVPlayer'),
  AVPlayerWithDownload: () => import('../media/screens/AVPlayerWithDownload'),
  ImageViewerWithDownload: () => import('../media/screens/ImageViewerWithDownload'),
  KTVPlayer: () => import('../media/screens/KTVPlayer'),
  EmbeddedVideoPlayer: () => import('../media/VideoRoute'),
  PhotoLibrary: () => import('../capture/PhotoLibrary'),
  VideoLibrary: () => import('../capture/VideoLibrary'),
  ImageCropper: () => import('../capture/ImageCropper'),
  QRCodeCamera: () => import('../capture/QRCodeCamera'),
  DragAndDrop: () => import('../capture/DragAndDrop'),
  VoiceRecorder: () => import('../capture/VoiceRecorder'),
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
