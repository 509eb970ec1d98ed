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
  /** Nothing lies below it to which one could go back. */
  isLowest?: true;
  /** The tab bar shows below it. */
  hasTabs?: true;
  /** It draws up to the top by itself. */
  hasNoBar?: true;
  /** Whoever comes back from it may have finished something that the list of courses shows. */
  changesCourses?: true;
  /** What lies around the screen is black: always, always but for the status bar, or in full screen only. */
  isBlack?: 'always' | 'belowStatusBar' | 'inFullscreen';
  /** A film or a page that fills everything lies on black. */
  hasBackdrop?: true;
  /** A child alone finds its way here and back by itself. */
  isForChild?: true;
  /** What a link opens lies above it; elsewhere the home comes in between. */
  opensAbove?: true;
}

const start = { isStart: true, isSignIn: true, isStill: true, isLowest: true, hasNoBar: true } as const;
const lesson = { changesCourses: true } as const;
const forChild = { isForChild: true, hasNoBar: true } as const;
const film = { changesCourses: true, isBlack: 'always', hasBackdrop: true } as const;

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
  RegWebView: {},
  BindNavigator: { isSignIn: true, isForm: true },
  BindWebView: {},

  // home
  KidHome: { isStill: true, isLowest: true, hasTabs: true, opensAbove: true },
  KidHome2: {},

  // media
  PDFViewer: lesson,
  AVPlayer: film,
  AVPlayerWithDownload: film,
  ImageViewerWithDownload: lesson,
  KTVPlayer: film,
  EmbeddedVideoPlayer: {},

  // course
  WayfindInfo: lesson,
  WayfindAnimation: { isBlack: 'inFullscreen', hasBackdrop: true, opensAbove: true },
  WayfindGuide: {},
  WayfindResource: {},
  WayfindTool: {},
  WayfindWorksheet: {},
  WayfindVocab: {},
  WayfindMC: {},
  WayfindMC2: lesson,
  WayfindThinking: {},
  WayfindStorybook: { isBlack: 'inFullscreen', hasBackdrop: true },
  WayfindStorybook2: { isBlack: 'inFullscreen', hasBackdrop: true },
  WayfindAquarium: {},
  WayfindWebView: { hasBackdrop: true },
  NestlingPlayer: lesson,
  WayfindProject: lesson,
  WayfindNewProject: lesson,
  WayfindProjectResult: {},
  WayfindSharing: {},
  WayfindSharingUploader: { hasNoBar: true, isBlack: 'belowStatusBar' },
  WayfindThinking2: {},

  // child
  ChildHome: { ...forChild, isLowest: true, isStill: true },
  ChildHome2: forChild,
  ChildPlayer: { ...forChild, isStill: true, isBlack: 'always', hasBackdrop: true },
  ChildWonderNook: forChild,
  ChildWebView: { ...forChild, isBlack: 'always' },
  ChildAchievement: forChild,

  // parental
  HTML5GamePlayer: film,
  GodotNative: { opensAbove: true },
  GodotWebView: { opensAbove: true },

  // players
  SuccessivePlayer: {},
  CourseIntroduction: { isBlack: 'always', hasBackdrop: true },
  SunnyLeafPlayer: {},
  MixContentPlayer: { changesCourses: true, isBlack: 'inFullscreen', hasBackdrop: true },
  DrQuillInfo: { changesCourses: true, hasBackdrop: true },
  CantoneseOperaInfo: { hasBackdrop: true },

  // capture
  QRCodeCamera: { isBlack: 'always' },
  DragAndDrop: {},
  ImageCropper: {},
  VoiceRecorder: {},
  PhotoLibrary: {},
  VideoLibrary: {},

  // parents
  Bookmark: { hasTabs: true },
  Achievement: { hasTabs: true },
  ParentsHome: { isStill: true, isLowest: true, hasTabs: true },
  ParentsHome2: {},
  ArticleContent: {},
  ArticleReadRecord: {},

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
  UserAgreement: { isSignIn: true },
  UserAgreement2: {},
  Support: {},
  SupportForm: {},
  InAppBrowser: {},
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
