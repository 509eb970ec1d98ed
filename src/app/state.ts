import { deployment } from '@deployment';
import { Dimensions } from 'react-native';
import type { Language, LiveLessonRecord, Region, SessionRecord } from '../api/records';
import { device } from '../platform/device';
import { letterScale } from '../platform/letters';
import { pictures } from '../ui/pictures';
import { shapeOf } from '../ui/shape';
import { colors } from '../ui/theme';
import type { OpenDialog } from './dialogProps';
import type { NavigationHandle } from './navigation';
import { release } from './release';

/** A child alone plays for some minutes, rests for some, and plays again. Times are in seconds. */
export interface Turn {
  timerMode: 'play' | 'recess';
  playTimeLeft: number;
  recessTimeLeft: number;
}
/** The turn goes on where it was, also after the app was closed. */
export interface KeptTurn extends Turn {
  seenAt: number;
}
/** A course or resource that waits until a home screen can open it. */
export interface WaitingLink {
  kind: 'course' | 'resource';
  /** "1202/answer" for a document of a lesson. */
  code: string;
  /** The code is one of today's ids, not one of the older platform's. */
  isNew: boolean;
}

export type Orientation = 'portrait' | 'landscape';

/** Sizes in points, measured whenever the window changes; every screen lays itself out by them. */
function layoutState() {
  const { width, height } = Dimensions.get('window');
  return {
    screenWidth: width,
    screenHeight: height,
    /** What the bars leave to a screen. Above 0 once the layout has been measured. */
    safeScreenHeight: 0,
    statusBarHeight: 0,
    safeBottomHeight: 0,
    navBarHeight: device.os === 'ios' ? 44 : 56,
    orientation: 'portrait' as Orientation,
    /** How much larger than usual the device writes. */
    letterScale: letterScale(),
    rootViewWidth: width,
    rootViewHeight: height,
    /** The window has a tablet's room. On what it lies, `device` knows. */
    isTablet: shapeOf(width, height).startsWith('tablet'),
    appColor: { navBarBG: colors.white, navBarText: '#000000', bottomBarBG: colors.white },
    themeColor: colors.orange as string,
    appBanner: { short: pictures.bannerShort, long: pictures.bannerLong },
  };
}

const productState = {
  version: release.version,
  /** The newest one, where it isn't this. */
  latestVersion: '',
  /** "live" for families; anything else for whoever tries what is to come. */
  environment: 'live',
  build: release.build[device.os],
  /** The edition for Taiwan starts there and knows no companion app. */
  isTaiwanVersion: false,
};

const regionState = {
  region: 'hk' as Region,
  language: 'zh' as Language,
  /** The region in force when the start began. */
  currentLocation: '',
  /** Media come from the server for families who are across the border. */
  cbsEnabled: false,
};

/** Sent in place of a push token until there is one. */
const NO_TOKEN = `${device.os.toUpperCase()}_PLEASE_TURN_ON_THE_NOTIFICATION_FOR_PLUMGROVE_`;

const sessionState = () => ({
  /** Who is signed in. */
  asyncStorage: { family: [] } as SessionRecord,
  deviceId: `${device.os}_`,
  /** Without the push token. */
  oldDeviceId: `${device.os}_`,
  notificationToken: NO_TOKEN,
  canOpenZOAFamily: false,
  /** The companion app's sign-in may still be offered. */
  syncAccountRequired: true,
  /** A grown-up uses the app; false while a child is alone with it. */
  isParent: true,
  /** A grown-up has answered a question for parents since the start or the last sign-in: the home doesn't ask again. */
  isParentSeen: false,
  godotInited: false,
  optionInited: false,
  userAgreement: false,
  /** Sections of lessons that have been done since the start; see `lessons/frame/learned.ts`. */
  learned: [] as readonly string[],
  laSupported: false,
  laEnabled: false,
  /** The passcode in force in place of the sum. */
  parentalPasscode1: undefined as string | undefined,
});

/** What the family has chosen, as the device keeps it; `settingKeys.ts` says under which names. */
const settingsState = {
  /** Minutes a child may play alone each day; 0 for no limit. */
  timeSetting: 0,
  /** A grown-up has given a year of birth on this device. */
  isParentKnown: false,
  skipParentalIdentification: false,
  useParentTimer: false,
  newPlayTime: 0,
  newRecessTime: 0,
  /** Where the timer that they belong to stands, by child; none while no timer is on. */
  keptTurns: {} as Partial<Record<string, KeptTurn>>,
  courseSorting: 'default',
  autoPlayNextEnabled: false,
  displayContactBar: false,
};

const startupState = {
  canInitNavigator: false,
  /** The logo still covers the first screen, which is made ready behind it. */
  isLogoUp: true,
};

const navigationState = () => ({
  /** The handle of the screen on top. */
  navigator: undefined as NavigationHandle | undefined,
  currentScreen: '',
  /** The routes that are open, the lowest first. */
  openRoutes: [] as readonly string[],
  dialogs: [] as readonly OpenDialog[],
  isDrawerOpened: false,
  /** A home screen is up; a link that waits can be opened. */
  mainViewIsLoaded: false,
  isInputtingText: false,
  appState: 'active' as 'active' | 'background' | 'inactive',
  /** The whole app is busy: a spinner covers it. Only `busy.ts` writes it. */
  isRefreshing: false,
  isNetworkConnected: true,
  displayLanguagePicker: false,
  globalVideoIsFullscreen: false,
  globalWebViewIsFullscreen: false,
  displayMediaPlayer: false,
  mediaPlayerParams: {
    video: [] as string[],
    audio: [] as string[],
    activeIndex: 0,
    progress: 0,
    paused: false,
    muted: false,
  },
});

/** Push messages and links, and the marks they leave on the menus. */
const messageState = () => ({
  liveLessons: [] as LiveLessonRecord[],
  realTimeLessonBadge: 0,
  messageBadge: 0,
  waitingLink: undefined as WaitingLink | undefined,
});

/** All that the app holds while it runs, and that more than one place reads. */
export const initialState = () => ({
  ...layoutState(),
  ...productState,
  ...regionState,
  ...deployment,
  ...sessionState(),
  ...settingsState,
  ...startupState,
  ...navigationState(),
  ...messageState(),
});
export interface AppState extends ReturnType<typeof initialState> {}
