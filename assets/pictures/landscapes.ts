/*
 * Composes whole outdoor scenes as strings of SVG markup, from the sky at the back to the plants
 * and animals in front. Depth comes from three bands of hills with trees slipped in between them:
 * the farther ones are paler and smaller. Each scene has fixed dimensions, which hills and meadow
 * read from one Land, though the meadow gets a lower ground of its own. The night scenes reuse the
 * meadow with other colours.
 */
import { figure } from './animals';
import { blossom, cloud, type Greens, hill, scatter, sky, sun, tree, tuft } from './grove';
import { colours, place } from './svg';

/**
 * Setting bare drops the fruits and flowers, and the trunk gets a paler colour to match the crown.
 */
const distant: Greens = { crown: '#b5e3a0', light: '#c3eab0', shade: '#a5d98f', bark: '#b99677', bare: true };
/**
 * Without bark or bare, so these trees keep the usual trunk and carry fruits and flowers.
 */
const near: Greens = { crown: '#92d67c', light: '#a3df8f', shade: '#82ca6b' };
const daySky = ['#cdeeff', '#eaf8ff', '#fbfdf0'];

export interface Land {
  width: number;
  height: number;
  /** Where the nearest meadow begins. */
  ground: number;
}

/**
 * Returns the bands from far to near, and callers take them apart in that order. Each is filled
 * down to the bottom of the picture, so a nearer band has to be painted later to cover the one
 * behind.
 */
function hills({ width, height, ground }: Land) {
  // Turns a height above the ground into a y, which grows downwards in SVG: with the ground at
  // 800, far(130) is 670.
  const far = (y: number) => ground - y;
  return [
    hill(width, height, [far(130), far(190), far(120), far(200), far(140)], '#dff3d0'),
    hill(width, height, [far(100), far(50), far(110), far(60), far(110)], '#c9ebb4'),
    hill(width, height, [far(10), far(36), far(0), far(30), far(4)], '#aedf95'),
  ];
}

const sunlit = { grass: '#8ccb72', petals: [colours.blossom, '#fff'] };

/** Grass and flowers all over the ground. */
export function meadow({ width, height, ground }: Land, count: number, { grass, petals } = sunlit) {
  // Every third plant is a blossom, starting with the first. Multiples of 3 are even and odd by
  // turns, so the two petal colours alternate: index 0 takes the first, 3 the second, 6 the first
  // again.
  const growth = (index: number) => (index % 3 ? tuft(grass) : blossom(26, petals[index % 2]));
  // Keeps plants 30 away from the upper and lower limits. With a ground of 840 and a height of
  // 1000 they fall between 870 and 970. The ground must lie more than 60 above the bottom, or the
  // range shrinks to nothing and then turns round.
  return scatter(count)
    .map(({ x, y }, index) =>
      place(growth(index), { x: x * width, y: ground + 30 + y * (height - ground - 60) }),
    )
    .join('');
}

/** A wide, calm grove to put cards on. */
export function childHome() {
  // The meadow at the end replaces this ground with 840, so its plants start well below the back
  // of the front hill, which is never lower than 800.
  const land = { width: 1600, height: 1000, ground: 800 };
  const [far, middle, front] = hills(land);
  return [
    sky(1600, 1000, daySky),
    place(sun, { x: 1380, y: 270, scale: 1.3 }),
    place(cloud(230), { x: 290, y: 290 }) +
      place(cloud(150), { x: 760, y: 210 }) +
      place(cloud(190), { x: 1100, y: 330 }),
    far,
    [470, 640, 1010, 1180]
      .map((x, index) => place(tree(distant), { x, y: 700 + (index % 2) * 20, scale: 0.6 }))
      .join(''),
    middle,
    place(tree(near), { x: 300, y: 800, scale: 1.1 }) + place(tree(near), { x: 1350, y: 800, scale: 1.2 }),
    front,
    place(tree(), { x: 90, y: 880, scale: 1.7 }) + place(tree(), { x: 1530, y: 890, scale: 1.7 }),
    meadow({ ...land, ground: 840 }, 26),
  ].join('');
}

export function grovePortrait() {
  // The animals are painted after the meadow, whose plants start at 1660, below the feet: by the
  // 108 that the hosts' comment gives, the cat ends at 1476 + 108 * 1.5 = 1638.
  const land = { width: 1080, height: 1800, ground: 1420 };
  const [far, middle, front] = hills(land);
  return [
    sky(1080, 1800, daySky),
    place(sun, { x: 800, y: 240, scale: 1.4 }),
    place(cloud(240), { x: 290, y: 300 }) + place(cloud(150), { x: 640, y: 470 }),
    far,
    place(tree(distant), { x: 420, y: 1300, scale: 0.8 }) +
      place(tree(distant), { x: 640, y: 1310, scale: 0.7 }),
    middle,
    place(tree(near), { x: 250, y: 1420, scale: 1.3 }) + place(tree(near), { x: 850, y: 1420, scale: 1.2 }),
    front,
    meadow({ ...land, ground: 1630 }, 14),
    place(figure('bear', 'laughing', 'down'), { x: 442, y: 1444, scale: 1.5 }),
    place(figure('dragon', 'happy', 'down'), { x: 636, y: 1444, scale: 1.5 }),
    place(figure('cat'), { x: 254, y: 1476, scale: 1.5 }) +
      place(figure('dog'), { x: 826, y: 1476, scale: 1.5, flip: true }),
  ].join('');
}

export function groveLandscape() {
  // The animals stand in two groups, around 205 to 350 and 1245 to 1400, which leaves the middle
  // of the wide picture open.
  const land = { width: 1600, height: 1000, ground: 720 };
  const [far, middle, front] = hills(land);
  return [
    sky(1600, 1000, daySky),
    place(sun, { x: 1300, y: 240, scale: 1.2 }),
    place(cloud(220), { x: 330, y: 260 }) + place(cloud(140), { x: 1080, y: 200 }),
    far,
    place(tree(distant), { x: 620, y: 620, scale: 0.7 }) +
      place(tree(distant), { x: 1010, y: 620, scale: 0.6 }),
    middle,
    place(tree(near), { x: 130, y: 740, scale: 1.4 }) + place(tree(near), { x: 1480, y: 740, scale: 1.4 }),
    front,
    meadow({ ...land, ground: 840 }, 18),
    place(figure('bear', 'laughing', 'down'), { x: 350, y: 700, scale: 1.15 }) +
      place(figure('cat'), { x: 205, y: 716, scale: 1.15 }),
    place(figure('dragon', 'laughing', 'down'), { x: 1245, y: 700, scale: 1.15 }),
    place(figure('dog'), { x: 1400, y: 716, scale: 1.15, flip: true }),
  ].join('');
}
