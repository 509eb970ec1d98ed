/*
 * Puts together the items that open under a piece of courseware: films, cards, games, papers and
 * links. Most lists start from a topic and look up its unit by slug; where there is none,
 * mixedItems, leafItems and quillItems fall back to a shorter list. Paths that depend on voice or
 * language are given as callbacks, which the item makers call to fill in the variants. operaItems
 * stands apart: it takes no topic and writes its variants itself.
 */
import type { Path } from '../http';
import { type Text, words } from '../making/words';
import {
  filmItem,
  filmItems,
  gameItem,
  inVoices,
  item,
  pictureItem,
  readItem,
  singAlong,
  thinkItem,
  voiced,
  wordItem,
  worksheetItem,
  written,
} from './items';
import { danceOf, filmOf, guideOf, lineDrawingOf, paperOf, placeOf, sceneOf, writingOf } from './made';
import { filmed, served, songIn, type Topic, turn } from './media';
import { riddles } from './riddles';
import { unitAbout } from './series';
import type { ThingName } from './series/things';
import type { Unit } from './series/unit';
import type { Item, Variant } from './types';

const didYouKnow = words('你知道嗎？', '你知道吗？', 'Did you know?');
const stageName = words('小戲台', '小戏台', 'Little opera');
const nameOfBook = words('圖畫書', '图画书', 'Picture book');
const languageOf = { cantonese: 'zh', putonghua: 'cn', english: 'english' } as const;

const bookItem = ({ topic }: Unit): Item => {
  const fileOf = (language: 'zh' | 'cn' | 'english'): Path => paperOf(topic, 'books', 'K2', language);
  // For Putonghua the book follows the language passed in, while the other tracks have a fixed
  // one: Cantonese gives zh and English gives english. One voice can thus come with different
  // printed characters.
  const variants = voiced((track, language) => fileOf(track === 'putonghua' ? language : languageOf[track]));
  return item('document', nameOfBook, fileOf('zh'), { variants });
};

const readAloud = ({ topic, story }: Unit): Item =>
  item('redirect', story.name, '', { link: `/pages/book/${topic}/*`, variants: written() });

/**
 * A single object, made as the module loads and shared by the mixed lists, so changing it in place
 * would change it in all of them.
 */
const forParents = item('redirect', words('一起愛護眼睛', '一起爱护眼睛', 'Happy eyes'), '', {
  link: '/pages/health/*',
  variants: written(),
  opensOutside: true,
});

/** A game on the older platform, about somebody else. */
const elsewhere = (place: number): Item =>
  item('redirect_rs', words('再玩一個', '再玩一个', 'One more game'), '', {
    variants: written(),
    elsewhere: turn(filmed, place + 1).slug,
  });

const lineFilm = ({ slug, name }: Topic): Item =>
  filmItem(name, (...voice) => filmOf(slug, 'line', ...voice));
const riddleFilm = ({ slug }: Topic): Item =>
  filmItem(riddles[slug].text, (...voice) => filmOf(slug, 'riddle', ...voice));

/** A bit of everything that there is about a topic. */
export function mixedItems(topic: Topic, place: number): Item[] {
  const unit = unitAbout(topic.slug);
  // The topic needs an entry in riddles even when it has a unit, since taking right and wrong from
  // nothing would throw.
  const { right, wrong } = riddles[topic.slug];
  // Without a unit, the riddle and the topic itself supply six items: two films, the right answer
  // and the first wrong one as words, a game and a picture.
  if (!unit)
    return [
      riddleFilm(topic),
      lineFilm(topic),
      ...[right, wrong[0]].map(wordItem),
      gameItem(topic),
      pictureItem(topic),
    ];
  // Counts on at least one thought and two or more words for a full list. The film about the facts
  // has its type replaced, so adaptor must come after the spread. place serves elsewhere alone, to
  // choose the topic it leads to.
  return [
    ...filmItems(topic),
    ...unit.words.slice(0, 2).map(wordItem),
    thinkItem(unit.thoughts[0].question, sceneOf(topic.slug, 'thoughts', 0)),
    { ...filmItem(unit.story.name, (...voice) => filmOf(topic.slug, 'facts', ...voice)), type: 'adaptor' },
    gameItem(topic),
    item('image', unit.story.name, sceneOf(topic.slug, 'story', 3)),
    bookItem(unit),
    readAloud(unit),
    elsewhere(place),
    forParents,
  ];
}

/** For a rainy Sunday in the kitchen; the last file never came. */
export const kitchenFiles = (topic: Topic): Item[] => {
  // Kept in one constant because the item's own file and its variants must be the same drawing.
  const colouring = lineDrawingOf('dumpling');
  return [
    item('image', words('填色：餃子', '填色：饺子', 'A dumpling to colour'), colouring, {
      variants: written(colouring),
    }),
    worksheetItem(words('工作紙', '练习纸', 'Worksheet'), topic.slug),
    ...filmItems(topic),
    item('document', words('購物清單', '购物清单', 'Shopping list'), ''),
  ];
};

/** Nothing but films. */
export const filmsAbout = (topic: Topic): Item[] => [
  ...filmItems(topic),
  filmItem(topic.line, (...voice) => filmOf(topic.slug, 'facts', ...voice)),
  filmItem(topic.name, (...voice) => filmOf(topic.slug, 'K2', ...voice)),
];

/** Answers to a worksheet, and what else can be done with the topic. */
const papersFor = ({ slug }: Topic): Item[] => [
  readItem(
    words('參考答案', '参考答案', 'References'),
    (language) => paperOf(slug, 'worksheets', 'K3', language),
    { section: 'ANSWER' },
  ),
  readItem(words('活動建議', '活动建议', 'Suggestions'), (language) => guideOf(slug, language), {
    section: 'RECOMMEND',
  }),
];

/** A book as films, with papers to go on with. */
export function leafItems(topic: Topic): Item[] {
  const unit = unitAbout(topic.slug);
  if (!unit) return filmItems(topic);
  const about = (name: Text, what: 'K2' | 'facts', section: string): Item =>
    filmItem(name, (...voice) => filmOf(topic.slug, what, ...voice), { section });
  // The sections tell apart items that are otherwise alike, such as the two films made by about.
  // The background is the place of the story's first page, so a unit must have at least one page.
  return [
    about(didYouKnow, 'facts', 'EXTEND'),
    ...filmItems(topic),
    about(unit.story.name, 'K2', 'STORYBOOK'),
    ...papersFor(topic),
    item('image', unit.story.name, placeOf(unit.story.pages[0].place), { section: 'BACKGROUND' }),
  ];
}

/** The books are numbered in every language. */
export const leafName = (number: number, { zh, cn, english }: Text): Text =>
  words(`Sunny Leaf ${number}・${zh}`, `Sunny Leaf ${number}・${cn}`, `Sunny Leaf ${number} · ${english}`);

/** A word that can also be written, but for the English one. */
const writtenWord = (thing: ThingName): Item => ({
  ...wordItem(thing),
  variants: inVoices((track, language) => ({
    file: '',
    strokes: language === 'english' ? undefined : writingOf(thing, language, track),
  })),
});

/** A film, cards to read, a song and words, in the doctor's study. */
export function quillItems(topic: Topic): Item[] {
  const unit = unitAbout(topic.slug);
  if (!unit) return filmItems(topic);
  // A unit with three facts and five words gives the films, three cards, a song, five words and
  // two papers. A fact's index also picks its scene, so reordering the facts changes which picture
  // each one asks for.
  return [
    ...filmItems(topic),
    ...unit.facts.map(({ text }, fact) => thinkItem(text, sceneOf(topic.slug, 'facts', fact))),
    singAlong('KTV'),
    ...unit.words.slice(0, 5).map(writtenWord),
    ...papersFor(topic),
  ];
}

/** Two dances to learn, each in some of the ways in which they are shown, and a page to read about the stage. */
export function operaItems(): Item[] {
  const { name: song, film } = songIn('cantonese');
  // Everything in the opera list carries this one variant, zh in Cantonese, with a file that may
  // be empty.
  const inChinese = (file: Path): Variant[] => [{ language: 'zh', voice: 'CANTONESE', file }];
  // Gives one item for each manner, all under the same name and section: ['PN', 'PA'] makes two
  // that differ in manner and film.
  const steps = (section: string, name: Text, dance: 'clouds' | 'sleeves', manners: string[]): Item[] =>
    manners.map((manner) => {
      const file = danceOf(dance, manner, 'zh', 'cantonese');
      return item('video', name, file, { section, manner, variants: inChinese(file) });
    });
  // The item's own file stays empty, as the path of the page sits in the variant; link does it the
  // other way round, with an empty variant and the address in link.
  const page = (section: string, reader: string): Item =>
    item('document', stageName, '', { section, variants: inChinese(`/pages/opera/${reader}`) });
  const link = (section: string, name: Text, address: Path): Item =>
    item('redirect', name, '', { section, link: address, variants: inChinese('') });
  // Twelve items in all: two pages, four links and six films of dances.
  return [
    page('STORYBOOK', 'grown-ups'),
    page('VOCAB', 'children'),
    link('GAME', words('誰和誰是一對？', '谁和谁是一对？', 'Who belongs together?'), '/pages/play/frog/zh'),
    link('GAME', words('數一數', '数一数', 'Touch and count'), '/pages/play/whale/zh'),
    link('KTV', song, served(film)),
    link('RECOMMEND', nameOfBook, paperOf('moon-festival', 'books', 'K2', 'zh')),
    ...steps('EXTEND', words('水袖', '水袖', 'Long sleeves'), 'sleeves', ['PN', 'PA']),
    ...steps('MAIN', words('雲手', '云手', 'Cloud hands'), 'clouds', ['PN', 'ON', 'PS', 'PURE']),
  ];
}
