/*
 * Says for each type of resource what it is called and how its items are made from a topic. Small
 * makers cover the kinds that differ in little more than their label, and the rest are written out
 * in the table. Whoever needs a kind asks for it by type and calls its items with a topic and a
 * place. The place is a running number that picks from lists with no tie to the topic, such as
 * papers and photos.
 */
import { type Text, words } from '../making/words';
import { leafItems, mixedItems, operaItems, quillItems } from './courseware';
import { filmItems, gameItem, item, paperItem, pictureItem, quizItems, songItem } from './items';
import { lineDrawingOf } from './made';
import { media, type Song, served, songIn, type Topic, turn } from './media';
import { riddles } from './riddles';
import { seriesItems } from './series/items';
import type { Item, Variant } from './types';

interface Kind {
  /** Follows the topic in the name of a resource; without one the topic is name enough. */
  label?: Text;
  /**
   * Kinds that follow the topic alone leave the place out. The list may be empty, as for a film
   * kind when the topic has no film.
   */
  items: (topic: Topic, place: number) => Item[];
}

/** The song that the topic names, else one after the other. */
const songFor = (topic: Topic, place: number): Song =>
  media.songs.find(({ slug }) => slug === topic.slug) ?? turn(media.songs, place);

/**
 * The label takes the same three texts as words does: traditional, simplified, English.
 */
const films = (...label: Parameters<typeof words>): Kind => ({ label: words(...label), items: filmItems });
const courses = (type: string, ...label: Parameters<typeof words>): Kind => ({
  label: words(...label),
  // The type is handed on, so that one topic can give different items for learn, news or science.
  items: (topic) => seriesItems(type, topic),
});
const pictures = (...label: Parameters<typeof words>): Kind => ({
  label: words(...label),
  items: (topic) => [pictureItem(topic)],
});
const papers = (...label: Parameters<typeof words>): Kind => ({
  label: words(...label),
  // The paper depends on the place and not on the topic, so the topic in the name of the resource
  // need not be what the paper is about.
  items: (_topic, place) => [paperItem(place)],
});
const songs = (track: string, variant: Omit<Variant, 'file'>, ...label: Parameters<typeof words>): Kind => ({
  label: words(...label),
  // Gives the one song of the track, whatever the topic or place. The variant may leave out its
  // voice, as song_cn does; the music beside the film is then listed under PUTONGHUA.
  items: () => [songItem(songIn(track), variant)],
});

/** What a resource of each type is called, and what it holds. */
export const kinds = {
  trekway: { items: (topic) => seriesItems('trekway', topic) },
  learn: courses('learn', '看一看', '看一看', 'Look and learn'),
  news: courses('news', '小小新聞', '小小新闻', 'Little news'),
  science: courses('science', '動手做實驗', '动手做实验', 'Little lab'),
  storybook_video: courses('storybook_video', '故事時間', '故事时间', 'Story time'),
  sunny_leaf: { label: words('陽光葉子', '阳光叶子', 'Sunny Leaf'), items: leafItems },
  dr_quill: { label: words('羽毛筆博士', '羽毛笔博士', 'Dr Quill'), items: quillItems },
  dr_quill_rel: films('博士的抽屜', '博士的抽屉', 'Dr Quill’s drawer'),
  cantonese_opera: { label: words('小戲台', '小戏台', 'Little opera'), items: operaItems },
  nestling: courses('nestling', '小鳥圖書', '小鸟图书', 'Nestling books'),
  video: films('短片', '短片', 'Film'),
  mix: {
    label: words('動動腦筋', '动动脑筋', 'Mix and match'),
    items: mixedItems,
  },
  html5_game: { label: words('小遊戲', '小游戏', 'Game'), items: (topic) => [gameItem(topic)] },
  song_zh: songs(
    'cantonese',
    { language: 'zh', voice: 'CANTONESE' },
    '廣東話兒歌',
    '粤语儿歌',
    'Cantonese song',
  ),
  song_cn: songs('putonghua', { language: 'cn' }, '普通話兒歌', '普通话儿歌', 'Putonghua song'),
  song_english: songs(
    'english',
    { language: 'english', voice: 'ENGLISH' },
    '英文兒歌',
    '英文儿歌',
    'English song',
  ),
  audio: {
    label: words('聽一聽', '听一听', 'Listen'),
    // Both calls get the same topic and place and so find the same song, which keeps the name and
    // the sound together.
    items: (topic, place) => [item('multi', songFor(topic, place).name, served(songFor(topic, place).sung))],
  },
  document: papers('小圖書', '小图书', 'Little book'),
  worksheet: papers('工作紙', '练习纸', 'Worksheet'),
  download: papers('帶回家做', '带回家做', 'Take home'),
  img_real: {
    label: words('作品相片', '作品照片', 'Photo'),
    // Named after the topic, though the photo itself is chosen by place.
    items: ({ name }, place) => [item('image', name, served(turn(media.photos, place)))],
  },
  img_cartoon: pictures('圖卡', '图卡', 'Picture card'),
  img_line_graph: {
    label: words('填色', '填色', 'Colouring'),
    // Draws the answer to the riddle of the topic, which can be another thing than the topic
    // itself. A topic without a riddle would throw here, as it would in quizItems.
    items: ({ name, slug }) => [item('image', name, lineDrawingOf(riddles[slug].right))],
  },
  mc: { label: words('猜一猜', '猜一猜', 'Guess who'), items: quizItems },
  project: pictures('小任務', '小任务', 'My task'),
  eval: pictures('親子任務', '亲子任务', 'Family task'),
  project2: pictures('老師備課', '老师备课', 'For teachers'),
  main: films('主題動畫', '主题动画', 'Main film'),
  storybook_package: films('故事包', '故事包', 'Story pack'),
  resource: pictures('教具', '教具', 'Teaching aid'),
  wayfind: films('尋寶', '寻宝', 'Treasure trail'),
  storybook_pdf: papers('故事書', '故事书', 'Story book'),
  interest: pictures('興趣班', '兴趣班', 'Hobby class'),
} satisfies Record<string, Kind>;

/**
 * The table is checked with satisfies and not declared as a Record, so its keys stay known and
 * this is a union of them instead of any string.
 */
export type Type = keyof typeof kinds;
/**
 * Widens the entry to Kind, so that a caller can ask for the label of any type, even trekway,
 * which has none.
 */
export const kindOf = (type: Type): Kind => kinds[type];
