/*
 * Holds the short texts for reading and turns them into pages: lists of points about health, news
 * and removing an account, and a page that shows an app as installed. The lists go through `about`
 * and `pointsPage`, the app through `storePage`; both end in `page`.
 */
import type { Language } from '../../deployment/types';
import type { Text } from '../making/words';
import { languageOf } from '../services/service';
import { page, sticker } from './page';

/** A few short points under a title. */
export const pointsPage = (title: string, face: string, points: string[], style = ''): string =>
  page({
    title,
    style: `ul.card { text-align: left; padding-left: 46px } li { margin: 10px 0 } ${style}`,
    body: `<h1>${sticker(face)} ${title}</h1><ul class="card">${points.map((one) => `<li>${one}</li>`).join('')}</ul>`,
  });

/**
 * The first entry is the title and the rest become the list, in this order. Being a `Record`, it
 * has to hold every language.
 */
type Points = Record<Language, [title: string, ...points: string[]]>;
const health: Points = {
  zh: [
    '一起愛護眼睛',
    '每看 20 分鐘，就和孩子望一望窗外的樹。',
    '螢幕離眼睛一條手臂那麼遠。',
    '在光線充足的地方看，睡前一小時收起螢幕。',
    '每天到戶外玩最少兩小時。',
  ],
  cn: [
    '一起爱护眼睛',
    '每看 20 分钟，就和孩子望一望窗外的树。',
    '屏幕离眼睛一条手臂那么远。',
    '在光线充足的地方看，睡前一小时收起屏幕。',
    '每天到户外玩至少两小时。',
  ],
  english: [
    'Happy eyes',
    'After every 20 minutes, look at a faraway tree together.',
    'Keep the screen an arm’s length away.',
    'Watch in good light, and put the screen to bed an hour before your child.',
    'Play outside for two hours a day.',
  ],
};

const release: Points = {
  zh: ['新版本', '歌曲可以跟着伴奏唱了。', '圖片出現得更快。', '四位動物朋友換上了新衣服。'],
  cn: ['新版本', '歌曲可以跟着伴奏唱了。', '图片出现得更快。', '四位动物朋友换上了新衣服。'],
  english: [
    'What’s new',
    'Sing along to the music alone.',
    'Pictures appear sooner.',
    'The four animal friends have new clothes.',
  ],
};

const removal: Points = {
  zh: [
    '移除帳號',
    '用你的帳號登入這個網頁。',
    '家庭的帳號、功課和相片會在 30 天內刪除。',
    '學校的帳號由學校移除。',
  ],
  cn: [
    '移除帐号',
    '用您的帐号登录这个网页。',
    '家庭的帐号、功课和照片会在 30 天内删除。',
    '学校的帐号由学校移除。',
  ],
  english: [
    'Remove your account',
    'Sign in to this page with your account.',
    'The family’s accounts, homework and photos are gone within 30 days.',
    'A school removes its own accounts.',
  ],
};

/**
 * Takes the texts first and returns the function that answers a request. The name in the address
 * is the language here: 'health/english' arrives as 'english' and goes to `languageOf` as `lang`.
 */
const about =
  (points: Points, face: string) =>
  (name: string): string => {
    const [title, ...rest] = points[languageOf({ lang: name })];
    return pointsPage(title, face, rest);
  };
/**
 * The keys become folders of the address, as the table of pages spreads this object into itself.
 */
export const readingPages = {
  health: about(health, 'eyes'),
  release: about(release, 'seedling'),
  removal: about(removal, 'waving-hand'),
};

const installed: Text = { zh: '已經安裝好了', cn: '已经安装好了', english: 'Already installed' };

const apps: Record<string, [name: string, face: string]> = {
  family: ['Family app', 'house-with-garden'],
  meeting: ['Meeting app', 'video-camera'],
};
export function storePage(app: string, language: Language): string {
  // An app without an entry, say 'music', gets the general title and the tree instead of an error.
  const [title, face] = apps[app] ?? ['PlumGrove', 'deciduous-tree'];
  return page({
    title,
    body: `
      <h1>${sticker(face)} ${title}</h1>
      <p>${sticker('star').repeat(5)}</p>
      <button disabled>${installed[language]}</button>`,
  });
}
