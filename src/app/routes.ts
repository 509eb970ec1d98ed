/** What holds for a screen of a route, wherever it is asked about. */
interface RouteRules {
  /** The way in: nothing of it stays in view. */
  isStart?: true;
  /** Somebody is about to sign in or to register, and isn't disturbed. */
  isSignIn?: true;
  /** What is typed there is gone as soon as something else opens. */
  isForm?: true;
  /** It stands at once where others slide in. */
  isStill?: true;
  /** Nothing lies below it to which one could go back, whether it is there yet or not. */
  isLowest?: true;
  /** The tab bar shows below it. */
  hasTabs?: true;
  /** It draws up to the top by itself. */
  hasNoBar?: true;
  /** What lies around the screen is black: always, always but for the status bar, or in full screen only. */
  isBlack?: 'always' | 'belowStatusBar' | 'inFullscreen';
  /** Of what an island or the system's buttons take beside it, where the screen's own ground isn't the usual one. */
  sides?: 'white' | 'black';
  /** A film or a page that fills everything lies on black. */
  hasBackdrop?: true;
  /** A child alone goes there, or a child and its parents alike; all else is the parents', and a child alone never sees it. */
  side?: 'child' | 'both';
  /** What a link opens lies above it; elsewhere the home comes in between. */
  opensAbove?: true;
  /** However much opens from it, it stays as it is meanwhile: its page would begin anew. */
  staysBelow?: true;
}

const start = { isStart: true, isSignIn: true, isStill: true, isLowest: true, hasNoBar: true } as const;
/** Lessons, and all that opens from them. */
const both = { side: 'both' } as const;
const forChild = { side: 'child', hasNoBar: true } as const;
/** Pages lie on white. */
const onWhite = { sides: 'white' } as const;
const film = { ...both, isBlack: 'always', hasBackdrop: true } as const;

/** Every route of the app; the only place that tells them apart. */
export const ROUTES = {
  Starter: start,
  PreBlank: start,
  Blank: start,
  Router: start,

  // account
  LoginMain: { isSignIn: true, isStill: true, isLowest: true, hasNoBar: true },
  PasswordNavigator: { isForm: true },
  Account: { isSignIn: true, isForm: true },
  AccountList: { hasTabs: true },
  RegNavigator: { isSignIn: true, isForm: true },
  RegWebView: onWhite,
  BindNavigator: { isSignIn: true, isForm: true },
  BindWebView: onWhite,

  // home
  KidHome: { isStill: true, isLowest: true, hasTabs: true, opensAbove: true },
  KidHome2: both,

  // media
  PDFViewer: { ...both, ...onWhite },
  AVPlayer: film,
  AVPlayerWithDownload: film,
  ImageViewerWithDownload: { ...both, ...onWhite },
  KTVPlayer: film,
  EmbeddedVideoPlayer: both,

  // units
  WayfindInfo: both,
  WayfindAnimation: { ...both, isBlack: 'inFullscreen', hasBackdrop: true, opensAbove: true },
  WayfindGuide: both,
  WayfindResource: both,
  WayfindTool: both,
  WayfindWorksheet: both,
  WayfindVocab: both,
  WayfindMC: both,
  WayfindMC2: both,
  WayfindThinking: both,
  WayfindStorybook: { ...both, isBlack: 'inFullscreen', hasBackdrop: true },
  WayfindStorybook2: { ...both, isBlack: 'inFullscreen', hasBackdrop: true },
  WayfindAquarium: both,
  WayfindWebView: { ...both, hasBackdrop: true },
  NestlingPlayer: both,
  WayfindSharing: both,
  WayfindThinking2: both,

  // homework
  WayfindProject: both,
  WayfindNewProject: both,
  WayfindProjectResult: both,

  // child
  ChildHome: { ...forChild, isLowest: true, isStill: true },
  ChildHome2: forChild,
  ChildPlayer: { ...forChild, isStill: true, isBlack: 'always', hasBackdrop: true },
  ChildWonderNook: forChild,
  ChildWebView: { ...forChild, isBlack: 'always' },
  ChildAchievement: { side: 'child' },

  // station
  HTML5GamePlayer: film,
  GodotNative: { ...onWhite, opensAbove: true },
  GodotWebView: { ...forChild, isLowest: true, opensAbove: true, staysBelow: true },

  // players
  SuccessivePlayer: { ...both, sides: 'black' },
  CourseIntroduction: { ...both, isBlack: 'always', hasBackdrop: true },
  SunnyLeafPlayer: both,
  MixContentPlayer: { ...both, isBlack: 'inFullscreen', hasBackdrop: true },
  DrQuillInfo: { ...both, hasBackdrop: true },
  CantoneseOperaInfo: { ...both, hasBackdrop: true },

  // capture
  QRCodeCamera: { ...both, isBlack: 'always' },
  DragAndDrop: { ...both, ...onWhite },
  ImageCropper: { sides: 'black' },
  VoiceRecorder: { ...both, ...onWhite },
  PhotoLibrary: { ...both, ...onWhite },
  VideoLibrary: { ...both, ...onWhite },
  WayfindSharingUploader: { ...both, hasNoBar: true, isBlack: 'belowStatusBar' },

  // parents
  Bookmark: { hasTabs: true },
  Achievement: { hasTabs: true },
  ParentsHome: { isStill: true, hasTabs: true },
  ParentsHome2: {},
  ArticleContent: onWhite,
  ArticleReadRecord: onWhite,

  // teacher
  StudentRecord: { hasTabs: true },
  StudentRecord2: {},
  StudentRecordList: {},

  // community
  ZoomList: { hasTabs: true },
  Coin: { hasTabs: true },
  AwardActivity: { hasTabs: true, hasBackdrop: true },
  Showcase: {},
  Showone: {},
  MessageCenter: {},

  // settings
  Setting: { hasTabs: true },
  UserAgreement: { isSignIn: true, isLowest: true },
  UserAgreement2: onWhite,
  Support: {},
  SupportForm: {},
  InAppBrowser: { ...both, ...onWhite },
} as const satisfies Record<string, RouteRules>;

export type Route = keyof typeof ROUTES;
/** Steps of the flows that hold a stack of their own. */
export type FlowRoute =
  | `${'Password' | 'Reg' | 'Bind'}${number}`
  | 'Bind2A'
  | 'Bind2B'
  | 'visitorRegistration'
  | 'actRegVerify'
  | 'addVisitorKid'
  | 'accountList';

/** Steps of a flow, and no screen at all, have no rules of their own. */
export const rulesOf = (route: string): RouteRules => (ROUTES as Record<string, RouteRules>)[route] ?? {};

/** Whether what lies around a screen is black just now. */
export const liesOnBlack = ({
  name,
  params,
}: {
  name: string;
  params: { fullscreen?: boolean };
}): boolean => {
  const { isBlack } = rulesOf(name);
  return isBlack === 'inFullscreen' ? params.fullscreen === true : Boolean(isBlack);
};
