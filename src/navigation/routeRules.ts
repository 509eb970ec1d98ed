import type { Route } from '../app/routes';

/** The way in and the homes of parents: they stand at once where others slide in. */
const STILL: readonly string[] = [
  'Starter',
  'PreBlank',
  'Blank',
  'Router',
  'LoginMain',
  'KidHome',
  'ParentsHome',
] satisfies Route[];
export const standsAtOnce = (route: string): boolean => STILL.includes(route);

/** Below the homes lies only the way in, and a child alone with the app stays in its own home. */
export const hasWayBack = (route: string): boolean => !standsAtOnce(route) && route !== 'ChildHome';

/** Whoever comes back from one of these may have finished something that the list of courses shows. */
const PlayerRefreshRoutes: readonly string[] = [
  'AVPlayer',
  'AVPlayerWithDownload',
  'DrQuillInfo',
  'WayfindInfo',
  'WayfindMC2',
  'WayfindNewProject',
  'WayfindProject',
  'KTVPlayer',
  'ImageViewerWithDownload',
  'MixContentPlayer',
  'PDFViewer',
  'NestlingPlayer',
  'HTML5GamePlayer',
] satisfies Route[];

/** What a screen does when it comes into view again. */
export type Return = 'reloadHome' | 'reloadCoursePage' | 'playNext' | undefined;
export function onReturn(from: string, to: string): Return {
  if (to === 'KidHome' && PlayerRefreshRoutes.includes(from)) return 'reloadHome';
  if (to === 'KidHome2' && PlayerRefreshRoutes.includes(from)) return 'reloadCoursePage';
  if (to === 'WayfindAnimation' && from === 'WayfindWebView') return 'playNext';
}

/** Films, games and the camera fill the screen up to its edges. */
const BLACK: readonly string[] = [
  'AVPlayer',
  'AVPlayerWithDownload',
  'KTVPlayer',
  'CourseIntroduction',
  'HTML5GamePlayer',
  'QRCodeCamera',
] satisfies Route[];
const BLACK_IN_FULLSCREEN: readonly string[] = [
  'WayfindAnimation',
  'WayfindStorybook',
  'WayfindStorybook2',
  'MixContentPlayer',
] satisfies Route[];

export const hasBlackStatusBar = (route: string): boolean => BLACK.includes(route);
export const hasBlackGround = (route: string, isFullscreen: boolean): boolean =>
  hasBlackStatusBar(route) ||
  route === 'WayfindSharingUploader' ||
  (isFullscreen && BLACK_IN_FULLSCREEN.includes(route));
