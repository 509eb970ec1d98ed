/** Every route of the app, by the folder that holds its screen. */
export const ROUTES = {
  app: ['Starter', 'PreBlank', 'Blank', 'Router'],
  account: [
    'LoginMain',
    'PasswordNavigator',
    'Account',
    'AccountList',
    'RegNavigator',
    'RegWebView',
    'BindNavigator',
    'BindWebView',
  ],
  home: ['KidHome', 'KidHome2'],
  media: [
    'PDFViewer',
    'AVPlayer',
    'AVPlayerWithDownload',
    'ImageViewerWithDownload',
    'KTVPlayer',
    'EmbeddedVideoPlayer',
  ],
  course: [
    'WayfindInfo',
    'WayfindAnimation',
    'WayfindGuide',
    'WayfindResource',
    'WayfindTool',
    'WayfindWorksheet',
    'WayfindVocab',
    'WayfindMC',
    'WayfindMC2',
    'WayfindThinking',
    'WayfindStorybook',
    'WayfindStorybook2',
    'WayfindAquarium',
    'WayfindWebView',
    'NestlingPlayer',
    'WayfindProject',
    'WayfindNewProject',
    'WayfindProjectResult',
    'WayfindSharing',
    'WayfindSharingUploader',
    'WayfindThinking2',
  ],
  child: ['ChildHome', 'ChildHome2', 'ChildPlayer', 'ChildWonderNook', 'ChildWebView', 'ChildAchievement'],
  parental: ['HTML5GamePlayer', 'GodotNative', 'GodotWebView'],
  players: [
    'SuccessivePlayer',
    'CourseIntroduction',
    'SunnyLeafPlayer',
    'MixContentPlayer',
    'DrQuillInfo',
    'CantoneseOperaInfo',
  ],
  capture: ['QRCodeCamera', 'DragAndDrop', 'ImageCropper', 'VoiceRecorder', 'PhotoLibrary', 'VideoLibrary'],
  parents: ['Bookmark', 'Achievement', 'ParentsHome', 'ParentsHome2', 'ArticleContent', 'ArticleReadRecord'],
  teacher: ['StudentRecord', 'StudentRecord2', 'StudentRecordList'],
  community: ['ZoomList', 'Coin', 'AwardActivity', 'Showcase', 'Showone', 'MessageCenter'],
  settings: ['Setting', 'UserAgreement', 'UserAgreement2', 'Support', 'SupportForm', 'InAppBrowser'],
} as const;

export type Route = (typeof ROUTES)[keyof typeof ROUTES][number];
/** Steps of the flows that hold a stack of their own. */
export type FlowRoute = `${'Password' | 'Reg' | 'Bind'}${number}`;

/** Screens above the bottom tab bar. */
export const TAB_ROUTES: readonly string[] = [
  'AccountList',
  'KidHome',
  'ParentsHome',
  'Bookmark',
  'Achievement',
  'Setting',
  'AwardActivity',
  'StudentRecord',
  'ZoomList',
  'Coin',
] satisfies Route[];
export const TAB_BAR_HEIGHT = 60;

/** The way in: nothing of these stays in view. */
export const STARTUP_ROUTES: readonly string[] = ['Starter', 'PreBlank', 'Blank', 'Router'] satisfies Route[];
