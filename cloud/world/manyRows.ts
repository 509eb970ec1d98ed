import { words } from '../making/words';
import { filmItems } from './items';
import { kinds, type Type } from './kinds';
import { filmed, media, served, topicsAbout, turn } from './media';
import { orchardLane } from './people';
import { joined, type Shelf } from './shelf';
import { trials } from './trials';
import type { Row } from './types';

/** Enough to see whether a list scrolls well. */
const mostArt = 500;

const ideas: [type: Type, zh: string, cn: string, english: string][] = [
  ['img_line_graph', '填色', '填色', 'Colouring'],
  ['img_cartoon', '貼紙', '贴纸', 'Stickers'],
  ['img_real', '看看作品', '看看作品', 'Look what we made'],
  ['html5_game', '拼圖', '拼图', 'Jigsaw'],
  ['worksheet', '描線條', '描线条', 'Trace the lines'],
  ['worksheet', '剪剪貼貼', '剪剪贴贴', 'Cut and paste'],
  ['img_cartoon', '找不同', '找不同', 'Spot the difference'],
  ['img_line_graph', '手指畫', '手指画', 'Finger painting'],
  ['document', '畫一本書', '画一本书', 'Draw a book'],
  ['img_cartoon', '面具', '面具', 'Masks'],
  ['img_line_graph', '點點畫', '点点画', 'Dots and dabs'],
  ['download', '心意卡', '贺卡', 'A card for you'],
  ['html5_game', '配對', '配对', 'Pairs'],
];

export const artRows = (about: Shelf['about']): Row[] =>
  ideas
    .flatMap(([type, ...idea]) =>
      media.topics.flatMap((topic) => about(type, [topic], { name: joined(topic.name, words(...idea)) })),
    )
    .slice(0, mostArt);

const forPupils = {
  school: orchardLane,
  name: words('果園的功課', '果园的功课', 'Homework of Orchard Lane'),
};

/**
 * One resource of every type there is, the film among them to be streamed too, those that try the screens, and a task
 * that only the pupils of a school may see.
 */
export const treasureRows = (about: Shelf['about']): Row[] => [
  ...(Object.keys(kinds) as Type[]).flatMap((type, place) => {
    const topic = turn(filmed, place);
    const streamed = filmItems(topic).map((item) => ({ ...item, stream: served(media.stream) }));
    return about(type, [topic], type === 'video' ? { items: streamed } : {});
  }),
  ...about('project', topicsAbout('tree'), forPupils),
  ...trials.flatMap((trial) => about('trekway', filmed.slice(0, 1), trial)),
];
