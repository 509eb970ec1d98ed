import type { FamilyMemberRecord } from '../../api/records';
import type { AlertButton } from '../../ui/systemAlert.types';

type Action = () => void;

/** Each dialog and layer over the screens shows for as long as its flag is set. */
export const overlayState = () => ({
  // parental gate
  displayParentalGate: false,
  parentalGateMode: '',
  parentalGateCourseTitle: undefined as string | undefined,
  /** The digits typed so far. */
  parentalGateReply: '',
  parentalGateCallback: undefined as Action | undefined,
  /** The factors of the question. */
  integerB: 0,
  integerC: 0,
  /** The passcode in force, set up since the app started. */
  parentalPasscode1: undefined as string | undefined,

  // passcode setup
  displaySetupPasscode: false,
  setupPasscode1: '',
  setupPasscode2: '',
  passcodeCallback: undefined as Action | undefined,

  // play time
  tempTimeSetting: 0,
  backupTimeSetting: 0,
  timeChanging: false,
  displayTimeSetting: false,
  timerIsOn: false,
  startGetTime: 0,
  endGetTime: 0,
  timeIsUp: false,
  displayTimer: false,
  displayTimerLocker: false,
  tryingUnlock: false,

  // explanation of the two modes
  learnKidHomeMode: false,
  learnKidHomeIndex: 0,

  // update prompt
  displayUpdateModal: false,
  isForceUpdate: false,
  latestVersion: '',
  updateCallback: undefined as Action | undefined,
  thereIsNewVersion: false,

  // a link that waits to be opened
  courseCode: '',
  resourceCode: '',
  isNewResourceCode: false,
  getPromoResult: {} as { result?: number; data?: { iframe_url?: string; name?: string; res_type?: string } },
  skipModeSelection: false,
  isWaiting: false,
  isSectionPath: false,
  sectionType: '',

  // parental controls
  displayParentAge: false,
  displayParentUnlocker: false,
  blockReturn: false,
  displayParentTimerSetting: false,
  displayParentTimer: false,
  displayInitOption: false,
  newTimerIsOn: false,

  // media
  displayMediaPlayer: false,
  mediaPlayerParams: {
    video: [] as string[],
    audio: [] as string[],
    activeIndex: 0,
    progress: 0,
    paused: false,
    muted: false,
  },
  globalVideoIsFullscreen: false,
  globalWebViewIsFullscreen: false,
  toggleFullScreen: false,

  // the navigator's own
  accountModalVisible: false,
  accountModalMode: '',
  accountModalData: [] as FamilyMemberRecord[],
  accountModalIndex: 0,
  alertModalVisible: false,
  alertTitle: '',
  alertMessage: '',
  alertButtons: [] as AlertButton[],
  displayLanguagePicker: false,
  displayLanguageMenu: false,
  languageMenuTitle: '',
  langDisplayArray: [] as string[],
  langValueArray: [] as string[],
  resourceNameArray: [] as string[],
  languageMenuCallback: undefined as ((chosen: string[]) => void) | undefined,
});
