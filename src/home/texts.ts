import type { App } from '../app/App';
import type { Replacements } from '../app/pack';
import { say } from '../app/talk';
import { screenPack } from '../app/texts/common';

/** The words of the home. */
export const homeTexts = screenPack({
  // courses
  showcase: ['貼堂區', '作品墙', 'Showcase'],
  messageCenter: ['訊息', '消息', 'Messages'],
  category: ['選擇類別', '选择类别', 'Choose a topic'],
  expand: ['更多', '更多', 'More'],
  retract: ['收起', '收起', 'Less'],
  goWeb: ['前往PlumGrove網站', '前往PlumGrove网站', 'Go to our website'],
  dontShow: ['不再顯示', '不再显示', 'Don’t show again'],

  // news
  noNews: ['沒有公告。', '没有公告。', 'There is no news.'],
  unread: ['未讀', '未读', 'Unread'],
  read: ['已讀', '已读', 'Read'],
  swipe: ['左右滑動看其他公告', '左右滑动看其他公告', 'Swipe for more news'],
  noShowThisNews: [
    '我讀過了，不用再顯示。',
    '我读过了，不用再显示。',
    'I have read this.\nPlease don’t show it again.',
  ],
  openCourse: ['打開「%name%」', '打开“%name%”', 'Open “%name%”'],
  openResource: ['打開「%name%」', '打开“%name%”', 'Open “%name%”'],
  doYouOpenLink: [
    '要在瀏覽器打開這個連結嗎？',
    '要在浏览器打开这个链接吗？',
    'Open this link in the browser?',
  ],
});

export type HomeText = keyof typeof homeTexts;
export const homeText = (app: App, key: HomeText, names?: Replacements): string =>
  say(app, homeTexts, key, names);
