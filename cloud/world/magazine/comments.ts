/*
 * Turns a table of short remarks, kept by article id, into a flat list of comments with times and,
 * for some names, a picture. The times aren't written down but follow from each remark's position,
 * so the order within an article is what dates it.
 */
import type { Calendar } from '../calendar';
import { media, served } from '../media';
import type { Comment } from './magazine';

/** Who says what, the newest first. */
const said: Record<string, [name: string, text: string][]> = {
  '1101': [
    ['Wing', '昨晚青蛙書讀了四遍。第四遍是女兒讀給我聽的！'],
    ['Kam', 'We do the voices. I am now a professional frog.'],
    ['Yue', '“停在一幅图前面”，原来可以这样读，谢谢！'],
    ['嘉欣', '我家是恐龍書，已經讀到會背。'],
    ['Suet', '在學校我們也讀同一本，孩子最愛猜下一句。'],
    ['Tom', 'Ten minutes turned into thirty. No regrets.'],
    ['阿明', '爸爸讀書，媽媽可以洗頭。好文章。'],
    ['小雨', '倒着翻也可以，松了一口气。'],
    ['Priya', 'My son turns three pages at once. Glad to hear that is fine.'],
    ['思敏', '雙職父母，十分鐘剛剛好。'],
    ['Grandma Lau', '孫女現在讀給我聽。'],
    ['林太', '晚上讀完書，她說夢見了青蛙。'],
    ['Joe', 'We keep a basket of books next to the bed now.'],
    ['晓彤', '我们每天换着问一个问题，很好玩。'],
    ['家明', '原來不用讀完，太好了。'],
    ['Anna', 'Bookmarking this for my sister.'],
    ['子晴', '「撲通！」全家一起說。'],
    ['文文妈', '今晚就试试。'],
    ['Ming', '我負責當青蛙。'],
    ['Carol', 'Short and kind. More of these, please.'],
    ['Sam', 'The library has the frog book too!'],
    ['美儀', '讀書時間是一天裏最靜的時候。'],
    ['阿珍', '第一個留言！'],
  ],
  '1201': [
    ['Kam', 'The candles work. For me too.'],
    ['嘉欣', '看完覺得沒那麼自責了。'],
    ['Yue', '超市门口用了“说出感觉”，真的快一点。'],
  ],
  '2001': [['Wing', '我們的紙箱現在是巴士，我是乘客，車費是一個吻。']],
  '3002': [
    ['Tom', 'Number nine was the lucky one for us.'],
    ['小雨', '一起撕菜叶，她偷偷吃了一片！'],
  ],
};
/**
 * Found by the name exactly as it is written in `said`. Who isn't here gets no picture: the lookup
 * gives `undefined`, and `&&` then keeps `served` from being called.
 */
const faces: Record<string, string> = {
  Wing: media.people.mum,
  Ming: media.people.dad,
  Suet: media.people.teacher,
};

/**
 * Each article counts its days anew: its first remark gets `date(-1, '20:10:00')`, the second
 * `date(-2, '21:11:00')`, and the 23rd of `1101` `date(-23, '21:32:00')`. A new remark therefore
 * goes on top and moves the older ones back by a day. Beyond 50 remarks the minutes would pass 59.
 * The result is grouped by article, not sorted by time.
 */
export const createComments = (date: Calendar): Comment[] =>
  Object.entries(said).flatMap(([article, lines]) =>
    lines.map(([name, text], place) => ({
      article,
      name,
      picture: faces[name] && served(faces[name]),
      text,
      time: date(-1 - place, `2${place % 3}:${10 + place}:00`),
    })),
  );
