import { createCloud } from '../../cloud';
import type { ResourceLaunchParams } from '../../src/app/launcher/launchParams';
import type { Route } from '../../src/app/routes';

/** What a screen is opened with, and what is tapped there once its content has come. */
export interface Opening {
  params?: object;
  taps?: RegExp[];
}
export type Openings = Partial<Record<Route, Opening[]>>;

const { world } = createCloud();
/** Opened as from a list: a resource of that type, and what the screens that open from it get besides. */
const lesson = (type: string, more: object = {}): Opening => {
  const found = [...world.resources.values()].find((one) => one.type === type);
  const params: Partial<ResourceLaunchParams> = {
    region: 'hk',
    rsLanguage: 'english',
    voLanguage: 'english',
    gradeType: 'K2',
    userAccType: 'student',
    displayTeachingPoint: true,
    resourceId: found?.id,
    resourceType: type,
    resourceTitle: found?.name.english,
    langDisplayArray: ['Cantonese', 'English'],
    langValueArray: ['cantonese', 'english'],
  };
  return { params: { ...params, ...more } };
};
const marked = {
  id: 1,
  file: 'http://cloud/media/photos/a.jpg',
  comment: [
    {
      comment: 'Every single scale is beautiful!',
      comment_voice: 'http://cloud/media/voice.mp3',
      comment_file: 'http://cloud/media/fish.docx',
      reward: 'Little artist',
      rank: '1',
      highlight: 'Y',
      last_update_time: '2026-12-31 16:10:00',
    },
  ],
};
const section = lesson('trekway', { sectionStr: 'In the pond' });
const course = (courseId: string, name: string): Opening => ({ params: { courseId, courseName: name } });
const film = 'http://cloud/media/films/bus.mp4';
const magazine = { menuId: '10', alias: 'ceo', title: 'School for parents' };
const page = { url: 'http://cloud/page', title: 'A page' };

/** Before anybody has signed in. */
const signIn: Openings = {
  LoginMain: [{}],
  Account: [{}],
  PasswordNavigator: [
    { params: { initialView: 'Password1', emailPhone: '' } },
    { params: { initialView: 'Password3', emailPhone: '' } },
  ],
  RegNavigator: [{ params: { initialView: 'Reg1' } }],
  BindNavigator: [{ params: { initialView: 'Bind1' } }],
  RegWebView: [{ params: page }],
  BindWebView: [{ params: page }],
  UserAgreement: [{ params: { callback: () => undefined } }],
};

const parents: Openings = {
  KidHome: [{}],
  KidHome2: [course('3', 'Plum Explorers'), course('110', 'Story forest'), course('501', 'Homework')],
  AccountList: [{}],
  Setting: [{}],
  Support: [{}],
  SupportForm: [{}],
  UserAgreement2: [{}],
  InAppBrowser: [{ params: page }],
  Bookmark: [{}],
  Achievement: [{}],
  ParentsHome: [{}],
  ParentsHome2: [{ params: magazine }, { params: { menuId: '20', alias: 'ceoss', title: 'Ideas' } }],
  ArticleContent: [{ params: { ...magazine, resourceId: '2001', resourceTitle: 'An empty box' } }],
  ArticleReadRecord: [{ params: magazine }],
  ZoomList: [{}],
  Coin: [{}],
  AwardActivity: [{}],
  Showcase: [{}, { taps: [/^Tin.*Songs for the moon/] }],
  MessageCenter: [{}],
};

const lessons: Openings = {
  WayfindInfo: [
    // What it teaches lies over the menu.
    lesson('trekway'),
    ...['trekway', 'news', 'science'].map((type) => lesson(type, { displayTeachingPoint: false })),
    lesson('trekway', { displayTeachingPoint: false, displayHiddenMenu: true }),
  ],
  WayfindAnimation: [section],
  WayfindGuide: [section],
  WayfindResource: [section],
  WayfindTool: [section],
  WayfindWorksheet: [section],
  WayfindVocab: [section],
  WayfindMC: [section],
  WayfindMC2: [lesson('mc')],
  WayfindThinking: [section],
  WayfindThinking2: [section],
  WayfindStorybook: [section],
  WayfindStorybook2: [section],
  WayfindAquarium: [section],
  WayfindSharing: [section],
  WayfindWebView: [{ params: page }],
  NestlingPlayer: [lesson('nestling')],
  WayfindProject: ['document', 'video', 'audio', 'img_real'].map((type) => lesson(type)),
  WayfindNewProject: [lesson('project'), lesson('eval')],
  WayfindProjectResult: [lesson('project', { navBarTitle: 'Teacher’s Comment', userRecordData: marked })],
  KTVPlayer: [lesson('song_zh')],
  SunnyLeafPlayer: [lesson('sunny_leaf')],
  MixContentPlayer: [lesson('mix')],
  DrQuillInfo: [lesson('dr_quill')],
  CantoneseOperaInfo: [lesson('cantonese_opera')],
  HTML5GamePlayer: [lesson('html5_game')],
};

const tools: Openings = {
  SuccessivePlayer: [{ params: { videos: [film, film], resourceName: 'Two films' } }],
  CourseIntroduction: [{ params: { videos: [film], descs: ['What there is to see', 'And to do'] } }],
  PDFViewer: [{ params: { pdfUrl: 'http://cloud/media/documents/count-and-trace.pdf' } }],
  ImageViewerWithDownload: [{ params: { imageUrl: 'http://cloud/media/photos/a.jpg' } }],
  AVPlayer: [{ params: { videos: [film] } }],
  AVPlayerWithDownload: [{ params: { videos: [film], isDownload: true } }],
  EmbeddedVideoPlayer: [{ params: { video: film, hasOnEnd: false } }],
  QRCodeCamera: [{}],
  DragAndDrop: [{}],
  VoiceRecorder: [{}],
  PhotoLibrary: [{}],
  VideoLibrary: [{}],
  ImageCropper: [{ params: { photoUri: 'file:///cache/face.jpg' } }],
  WayfindSharingUploader: [{ params: { tool: 'photoCamera' } }],
};

const children: Openings = {
  ChildHome: [
    {},
    { taps: [/^Parent Menu/] },
    { taps: [/^Plum Explorers/] },
    { taps: [/^Plum Explorers/, /^Frog/] },
  ],
  ChildAchievement: [{}],
  ChildWonderNook: [lesson('mc')],
  ChildWebView: [{ params: { type: 'fishgame' } }],
  GodotWebView: [{}],
  GodotNative: [{}],
};

const works = lesson('project', { displayNavBar: true, classId: 'k2a', courseId: '501' });
const teachers: Openings = {
  StudentRecord: [{}],
  StudentRecord2: [{ params: { ...course('501', 'Homework').params, classes: [] } }],
  StudentRecordList: [works],
};
/** What lies over some of them; in the smallest windows the way there begins below the edge. */
export const panels: Partial<Record<keyof typeof screens, Openings>> = {
  signIn: {
    PasswordNavigator: [
      { params: { initialView: 'Password1', emailPhone: 'mum@plumgrove.test' }, taps: [/^Continue$/] },
    ],
  },
  children: { ChildHome: [{ taps: [/^Parent Menu/] }] },
  teachers: {
    StudentRecordList: [
      { ...works, taps: [/, Not Marked$/] },
      { ...works, taps: [/, Not Marked$/, /^Publish to Showcase/] },
    ],
  },
};
export const screens = { signIn, parents, lessons, tools, children, teachers };
