/*
 * Builds the categories that families browse, each filled with rows of courses and material. It
 * works through two functions of the shelf: about turns topics into rows of a given kind, and
 * course takes a named group of rows and gives back one row for it. As a course is itself a row,
 * groups nest: the farm lies within the animals, and these within nature. Inner courses are
 * evaluated first, so they reach the shelf before the category around them.
 */
import type { Path } from '../http';
import { type Text, words } from '../making/words';
import { type Calendar, never } from './calendar';
import { filmsAbout, kitchenFiles, leafName } from './courseware';
import { poseOf } from './made';
import { artRows, treasureRows } from './manyRows';
import { filmed, media, type Song, served, songIn, topicsAbout } from './media';
import type { Shelf } from './shelf';
import type { Category, Row } from './types';

/** The app knows its own series, with a mark for every section, by this number. */
const seriesId = '3';

export const categoryPicture = (slug: string): Path => served(`menu/${slug}.png`);

/** What every family finds, whichever school their children go to. */
export function createCatalogue(shelf: Shelf, date: Calendar): Category[] {
  const { about, course } = shelf;
  // Hands the rows to the shelf under the id, then returns an entry that names the course by that
  // id and does not hold the rows. The row that course gives back is dropped here, as a category
  // is not listed inside another course.
  const category = (id: string, picture: string, name: Text, description: Text, rows: Row[]): Category => {
    course(id, name, rows, { description });
    return { course: id, type: 'ZOA', status: 'VALID', picture: categoryPicture(picture) };
  };
  // Gives a song the shape of a topic, with the lyrics as its line, so that about can take songs
  // as it takes topics.
  const asTopic = ({ lyrics, slug, name, picture }: Song) => ({ slug, name, picture, line: lyrics });
  const sungIn = (track: string) => [asTopic(songIn(track))];

  // Where a name or the items depend on the topic, about is called with one topic at a time and
  // flatMap joins the short lists: the first six films become books 1 to 6 through place + 1. The
  // same pattern hands a single topic to filmsAbout and kitchenFiles. In the last entry the status
  // stands after the spread, since it has to replace the VALID that category sets.
  return [
    category(
      seriesId,
      'series',
      words('小梅探索號', '小梅探索号', 'Plum Explorers'),
      words(
        '上船吧！每一站都有新朋友。',
        '上船吧！每一站都有新朋友。',
        'All aboard! A new friend at every stop.',
      ),
      [...marked(about('trekway', filmed)), seaCourse(shelf)],
    ),
    category(
      '110',
      'stories',
      words('故事森林', '故事森林', 'Story forest'),
      words(
        '找一棵樹坐下來，聽一個故事。',
        '找一棵树坐下来，听一个故事。',
        'Sit under a tree and hear a story.',
      ),
      [
        ...marked(about('storybook_video', filmed)),
        ...filmed
          .slice(0, 6)
          .flatMap((topic, place) => about('sunny_leaf', [topic], { name: leafName(place + 1, topic.name) })),
        ...about('dr_quill', filmed.slice(0, 4)),
        ...about('img_cartoon', media.topics),
        ...about('document', media.topics),
        ...about('nestling', filmed.slice(0, 4)),
        ...about('mc', media.topics),
      ],
    ),
    category(
      '120',
      'songs',
      words('唱唱跳跳', '唱唱跳跳', 'Sing and dance'),
      words('跟着唱，或者自己唱！', '跟着唱，或者自己唱！', 'Sing along, or sing it on your own!'),
      [
        ...about('song_zh', sungIn('cantonese')),
        ...about('cantonese_opera', topicsAbout('moon-festival'), {
          name: words('小戲台', '小戏台', 'Little opera'),
          picture: poseOf('sleeves'),
        }),
        ...about('song_cn', sungIn('putonghua')),
        ...about('song_english', sungIn('english')),
        ...about('audio', media.songs.map(asTopic)),
      ],
    ),
    category(
      '130',
      'science',
      words('大自然', '大自然', 'Nature'),
      words('為甚麼？一起去看看。', '为什么？一起去看看。', 'Why is that? Let’s go and look.'),
      [
        animalCourse(shelf, date),
        weatherCourse(shelf),
        ...about('mix', topicsAbout('moon', 'planets', 'sunflower', 'tree')),
        ...topicsAbout('rain').flatMap((topic) =>
          about('mix', [topic], {
            name: words('下雨天看電影', '下雨天看电影', 'Films for a rainy day'),
            items: filmsAbout(topic),
          }),
        ),
        newsCourse(shelf),
        ...about('news', filmed.slice(0, 1), { isComing: true }),
      ],
    ),
    category(
      '140',
      'games',
      words('遊戲屋', '游戏屋', 'Playroom'),
      words('動動手指，動動腦筋。', '动动手指，动动脑筋。', 'For quick fingers and clever heads.'),
      [
        ...about('html5_game', topicsAbout('bus', 'train', 'apple', 'ducks', 'butterfly', 'boat')),
        course('141', words('百寶箱', '百宝箱', 'Treasure box'), treasureRows(about)),
      ],
    ),
    category(
      '150',
      'art',
      words('小畫家', '小画家', 'Little artists'),
      words('拿起蠟筆，畫出你的世界。', '拿起蜡笔，画出你的世界。', 'Take a crayon and draw your world.'),
      artRows(about),
    ),
    category(
      '160',
      'festivals',
      words('過節啦', '过节啦', 'Festivals'),
      words('今天是甚麼日子？', '今天是什么日子？', 'What do we celebrate today?'),
      [
        ...about('img_cartoon', topicsAbout('new-year', 'dragon-boat', 'moon-festival', 'birthday')),
        ...about('worksheet', topicsAbout('new-year', 'moon-festival')),
      ],
    ),
    category(
      '170',
      'parents',
      words('親子時光', '亲子时光', 'Family time'),
      words('十分鐘，只有你和我。', '十分钟，只有你和我。', 'Ten minutes, just you and me.'),
      [
        ...about('eval', topicsAbout('hands', 'teeth', 'happy')),
        ...topicsAbout('dim-sum').flatMap((topic) =>
          about('download', [topic], {
            name: words('廚房裏的下午', '厨房里的下午', 'An afternoon in the kitchen'),
            guidelines: words(
              '先填色，再動手做，最後一起吃！',
              '先填色，再动手做，最后一起吃！',
              'Colour it, make it, and eat it together!',
            ),
            items: kitchenFiles(topic),
          }),
        ),
        ...about('download', topicsAbout('noodles')),
      ],
    ),
    {
      ...category(
        '180',
        'language',
        words('學說話', '学说话', 'First words'),
        words('快來了', '快来了', 'Soon'),
        [],
      ),
      status: 'INVALID',
    },
  ];
}

/**
 * Added after marked has run over the other rows of the series, so it gets neither mark and does
 * not shift which rows do.
 */
const seaCourse = ({ about, course }: Shelf): Row =>
  course('301', words('海洋大冒險', '海洋大冒险', 'Adventure at sea'), [
    ...about('mix', topicsAbout('whale', 'octopus', 'turtle')),
    ...about('html5_game', topicsAbout('fish', 'crab')),
  ]);

/**
 * Called inside the row list of animalCourse, so it shows there between the mixed topics and the
 * science rows.
 */
const farmCourse = ({ about, course }: Shelf): Row =>
  course('132', words('小農場', '小农场', 'Little farm'), [
    ...about('img_line_graph', topicsAbout('ducks', 'chick', 'rabbit')),
    ...about('learn', filmed.slice(0, 3)),
  ]);

/**
 * The first call to about is made for what it leaves on the shelf; its rows are dropped and so do
 * not show in the course.
 */
const newsCourse = ({ about, course }: Shelf): Row => {
  // Only the news lead to them.
  about('storybook_package', filmed);
  // Starts at the second film, because the first stands in the nature category itself as news that
  // is still to come. Four films would give three topics here.
  return course('134', words('新聞小記者', '新闻小记者', 'Little reporters'), about('news', filmed.slice(1)));
};

/** Began long ago and never ends. */
const animalCourse = (shelf: Shelf, date: Calendar): Row =>
  shelf.course(
    '131',
    words('動物朋友', '动物朋友', 'Animal friends'),
    [
      ...shelf.about('mix', topicsAbout('elephant', 'panda', 'snail')),
      farmCourse(shelf),
      ...shelf.about('science', filmed.slice(0, 2)),
    ],
    { period: { from: date(-100), until: never, before: 'N', after: 'N' } },
  );

/**
 * The rainbow is asked for twice, as a cartoon and as a game, so a topic alone does not tell two
 * rows apart; the kind is needed too.
 */
const weatherCourse = ({ about, course }: Shelf): Row =>
  course('133', words('天氣變變變', '天气变变变', 'All kinds of weather'), [
    ...about('img_cartoon', topicsAbout('rain', 'rainbow', 'snow', 'wind')),
    ...about('html5_game', topicsAbout('rainbow')),
  ]);

/** The second row is hot; the third has its name written over its picture. */
const marked = (rows: Row[]): Row[] =>
  rows.map((row, place) => ({ ...row, isHot: place === 1, hasNameOnPicture: place === 2 }));
