import type { App } from '../app/App';
import type { Replacements } from '../app/pack';
import { say } from '../app/talk';
import { areaTexts } from '../app/texts/areas';
import { screenPack } from '../app/texts/common';

/** The words of the home. */
export const homeTexts = screenPack({
  // courses
  showcase: areaTexts.showcase,
  messageCenter: ['訊息中心', '讯息中心', 'Message'],
  category: ['選擇類別', '选择类别', 'SELECT CATEGORY'],
  expand: ['更多', '更多', 'MORE'],
  retract: ['收起', '收起', 'HIDE'],
  goWeb: ['請前往PLUMGROVE網站', '请前往PLUMGROVE网站', 'Please go to the PLUMGROVE website'],
  dontShow: ['不再顯示', '不再显示', "Don't show again"],

  // news
  noNews: ['沒有任何告示。', '没有任何告示。', 'There is no news.'],
  unread: ['未閱', '未阅', 'Unread'],
  read: ['已閱', '已阅', 'Read'],
  swipe: ['在此左右滑動以切換訊息', '在此左右滑动以切换讯息', 'Swipe here to switch messages'],
  noShowThisNews: [
    '我已閱看這則告示，不需再顯示。',
    '我已阅看这则告示，不需再显示。',
    "I have read this notice.\nPlease don't show again.",
  ],
  openCourse: ['進入「%name%」課程', '进入「%name%」课程', 'Enter "%name%"'],
  openResource: ['打開「%name%」課件', '打开「%name%」课件', 'Open "%name%"'],
  doYouOpenLink: [
    '是否利用外置瀏覽器開啟連結?',
    '是否利用外置浏览器开启连结?',
    'Do you open the link by the external browser?',
  ],
});

export type HomeText = keyof typeof homeTexts;
export const homeText = (app: App, key: HomeText, names?: Replacements): string =>
  say(app, homeTexts, key, names);
