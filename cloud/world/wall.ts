/*
 * Lists a few works by hand, adds the photos once for each pupil, and turns both into full works
 * in one last step. That step takes number, pupil, class and reactions from a work's place in the
 * joined list, so an entry put in front shifts those of the works behind it.
 */
import type { Path } from '../http';
import { type Text, words } from '../making/words';
import type { Calendar } from './calendar';
import { media, served, turn } from './media';
import { orchardLane } from './people';
import type { Work, WorkComment } from './types';

interface Writers {
  teacher: string;
  mum: string;
  mei: string;
}
interface Show extends Partial<Pick<Work, 'rank' | 'reward' | 'comments'>> {
  /** Of a film, a song or a paper; a photo is its own. */
  cover?: Path;
  file: Path;
  course: Text;
}
/**
 * The order of the names here is also the order of the pupils below.
 */
const classOf: Record<string, string> = { Mei: 'k2a', Tin: 'k2a', Chloe: 'k1a', Yan: 'k1a' };
const pupils = Object.keys(classOf);

const artists = words('小畫家', '小画家', 'Little artists');
const singers = words('唱給月亮聽', '唱给月亮听', 'Songs for the moon');
const farmers = words('果園裏的一天', '果园里的一天', 'A day in the grove');

/** The wall of works: photos, a film, a song and a paper, then more photos than fit on a page. */
export function createWall(date: Calendar, { teacher, mum, mei }: Writers): Work[] {
  const said = (id: number, person: string, text: string, days: number): WorkComment => ({
    id: `${id}`,
    person,
    text,
    time: date.past(days, '17:20:00'),
  });
  const [morning, , moon] = media.songs;
  const first: Show[] = [
    {
      file: served('photos/paper-fish.jpg'),
      course: artists,
      rank: 1,
      reward: '小小藝術家 Little artist',
      comments: [
        said(1, teacher, '每一片魚鱗都這麼漂亮！ Every single scale is beautiful!', -2),
        said(2, mum, '媽媽很喜歡。 I love it!', -1),
        said(3, mei, '我剪了很久呢！', 0),
      ],
    },
    {
      file: served(moon.film),
      cover: served(moon.picture),
      course: singers,
      rank: 2,
      comments: [said(4, teacher, '唱得真動聽！ You sing so well!', -3)],
    },
    { file: served(morning.sung), cover: served(morning.picture), course: singers, comments: [] },
    {
      file: served(media.documents[1].file),
      cover: served('pictures/tree.png'),
      course: farmers,
      rank: 3,
      comments: [],
    },
  ];
  // The callback ignores its pupil and only repeats the photos: with 5 of them, four pupils make
  // 20 works. Whose each one is follows from its place below.
  const photos = pupils.flatMap(() =>
    media.photos.map((photo): Show => ({ file: served(photo), course: artists })),
  );
  // The first place gets id 901 with 5 hearts, 3 likes and no fun; place 3 gets 904 with 14 % 9 =
  // 5, 9 % 7 = 2 and 3. Without a cover the file stands in, and a missing rank becomes null. Each
  // work gets a Map of its own, so that reactions to one don't show on another.
  return [...first, ...photos].map(({ cover, file, course, rank = null, reward, comments }, place) => ({
    id: `${901 + place}`,
    school: orchardLane,
    classId: classOf[turn(pupils, place)],
    pupil: turn(pupils, place),
    course,
    cover: cover ?? file,
    file,
    rank,
    reward,
    comments,
    reactions: new Map(),
    others: { HEART: (place * 3 + 5) % 9, LIKE: (place * 2 + 3) % 7, FUN: place % 4 },
  }));
}
