/*
 * Makes the notices and the teacher's letters that fill the world, timed by the calendar that is
 * passed in. createNews returns a fixed list in which an inner function supplies the common values
 * and each notice adds its own. createMessages writes one set of letters and copies it for each
 * receiver. Of the resources passed in, only the ids are kept, so they have to be made first if a
 * notice or a letter is to point to them. Nothing is stored here: each call returns new lists.
 */
import { words } from '../making/words';
import type { Calendar } from './calendar';
import type { Message, News, Resource } from './types';

/**
 * The strings go in as they are, without escaping, so that links inside them stay markup. A plain
 * < or & in a text would have to be written as an entity.
 */
const paragraph = (zh: string, cn: string, english: string) =>
  words(`<p>${zh}</p>`, `<p>${cn}</p>`, `<p>${english}</p>`);

/** Notices with a text, a page, a course and a resource; the last three must not show on a home in Hong Kong. */
export function createNews(date: Calendar, resource?: Resource): News[] {
  // What a notice gives in more is spread last and wins over the defaults. Notice 2 keeps the
  // empty content because it names a page to read instead, and notice 5 replaces the region.
  // Notices with the same number of days get the same time, so time alone can't put 1, 5, 6 and 7
  // in order.
  const notice = (id: string, days: number, title: News['title'], more: Partial<News>): News => ({
    id,
    region: 'hk',
    pages: ['home'],
    isShown: true,
    title,
    content: words('', '', ''),
    time: date.past(days, '09:30:00'),
    ...more,
  });
  // Notices 1 and 5 share this title and differ in region and content, so a mix-up of regions
  // shows in the text, not in the title.
  const welcome = words('歡迎來到梅子園', '欢迎来到梅子园', 'Welcome to the plum grove');
  return [
    notice('1', -1, welcome, {
      content: paragraph(
        '四位動物朋友等着和你一起看、一起唱。<a href="https://example.org/">也來認識真的樹林吧</a>',
        '四位动物朋友等着和你一起看、一起唱。<a href="https://example.org/">也来认识真的树林吧</a>',
        'Four animal friends can’t wait to sing with you. <a href="https://example.org/">Plan a walk in a real wood</a>',
      ),
    }),
    notice('2', -2, words('一起愛護眼睛', '一起爱护眼睛', 'Happy eyes'), { reading: '/pages/health' }),
    notice('3', -4, words('海洋週開始了', '海洋周开始了', 'Sea week is here'), {
      content: paragraph(
        '<a href="https://plumgrove.test/hk/course/301">跟着鯨魚去旅行！</a>',
        '<a href="https://plumgrove.test/hk/course/301">跟着鲸鱼去旅行！</a>',
        '<a href="https://plumgrove.test/hk/course/301">Travel with the whale!</a>',
      ),
      course: '301',
    }),
    notice('4', -6, words('新歌上架', '新歌上架', 'A new song'), {
      content: paragraph(
        '來，唱一唱！想學其他歌？<a href="tel:+85221234567">告訴我們</a>',
        '来，唱一唱！想学其他歌？<a href="tel:+85221234567">告诉我们</a>',
        'Come and sing along! Is there another song you would like? <a href="tel:+85221234567">Tell us</a>',
      ),
      resource: resource?.id,
    }),
    notice('5', -1, welcome, { region: 'cn', content: paragraph('你好！', '你好！', 'Hello!') }),
    notice('6', -1, words('只給家長', '只给家长', 'For parents'), { pages: ['parents'] }),
    notice('7', -1, words('明天再說', '明天再说', 'Not yet'), { isShown: false }),
  ];
}

/**
 * Both may be missing. The letter is still sent then, with its course but without the id of a
 * resource.
 */
interface Subjects {
  /**
   * For the letter about the frog, of type PROJECT in course 501.
   */
  homework?: Resource;
  /**
   * For the letter about the rainbow, of type EVAL in course 503.
   */
  familyTask?: Resource;
}
/** What the teacher wrote to the family and to Mei. */
export function createMessages(
  date: Calendar,
  teacher: string,
  receivers: string[],
  { homework, familyTask }: Subjects,
): Message[] {
  // The letters before they have a receiver; the omitted fields are filled in below. They stand
  // newest first, and the last one counts as read, so a letter added at the end takes over that
  // mark. The doubled backslashes in the second put the characters \r\n into the text itself, not
  // a line break. The last letter has no about, so whoever reads messages must cope without it.
  const letters: Omit<Message, 'id' | 'person' | 'from' | 'isRead'>[] = [
    {
      title: words('小任務：畫一隻青蛙', '小任务：画一只青蛙', 'My task: draw a frog'),
      text: words(
        '畫好了就拍張相片給我看。',
        '画好了就拍张照片给我看。',
        'Take a picture of it and show me!',
      ),
      time: date.past(0, '08:15:00'),
      about: { type: 'PROJECT', resource: homework?.id, course: '501' },
    },
    {
      title: words('今天的故事時間', '今天的故事时间', 'Story time today'),
      text: words(
        '晚上七時見！\\r\\n帶上你的小枕頭。',
        '晚上七点见！\\r\\n带上你的小枕头。',
        'See you at seven!\\r\\nBring your pillow.',
      ),
      time: date.past(0, '08:05:00'),
      about: { type: 'ZOOM' },
    },
    {
      title: words('親子任務：畫一道彩虹', '亲子任务：画一道彩虹', 'For the family: paint a rainbow'),
      text: words(
        '週末和爸爸媽媽一起畫，星期一帶回來給大家看。',
        '周末和爸爸妈妈一起画，星期一带回来给大家看。',
        'Paint it together at the weekend, and bring it along on Monday.',
      ),
      time: date.past(-2, '16:40:00'),
      about: { type: 'EVAL', resource: familyTask?.id, course: '503' },
    },
    {
      title: words('謝謝你的畫', '谢谢你的画', 'Thank you for your picture'),
      text: words('它掛在我們的牆上了。', '它挂在我们的墙上了。', 'It hangs on our wall now.'),
      time: date.past(-5, '12:00:00'),
    },
  ];
  // The id joins the person's id and the letter's place, counted from 1: person 103 gets 1031 to
  // 1034, and only 1034 is read. A receiver listed twice would get the same ids twice, and an
  // empty list gives no messages. The copies are shallow: title, text and about are the same
  // objects for all receivers, so replace them instead of changing them in place.
  return receivers.flatMap((person) =>
    letters.map((letter, place) => ({
      ...letter,
      id: `${person}${place + 1}`,
      person,
      from: teacher,
      isRead: place === letters.length - 1,
    })),
  );
}
