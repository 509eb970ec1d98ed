/*
 * Composes the night scenes and the separate pieces of a starry sky, all as strings of SVG markup.
 * The two wide views follow the pattern of the daytime ones, with sky, hills, trees, meadow and
 * animals from back to front, but in dark colours and with two bands of hills. Stars, rocket,
 * saucer and the sleeping bear are exported on their own and belong to neither view.
 */
import { plumFace, sleeper } from './animals';
import { blossom, type Greens, hill, scatter, sky, sparkle, tree } from './grove';
import { type Land, meadow } from './landscapes';
import { box, circle, ellipse, line, pair, place, shape } from './svg';

const nightSky = ['#1c2050', '#35327a', '#6a559f', '#b08abf'];
/**
 * With bare set, no bright plums or blossoms appear on the dark trees.
 */
const dusk: Greens = { crown: '#3d4a7c', light: '#475689', shade: '#33406e', bark: '#574b72', bare: true };
/**
 * Replaces the daytime colours of meadow as a whole, so both grass and petals must be given.
 */
const moonlit = { grass: '#56619c', petals: ['#9a94d6', '#c3a5d8'] };
const moon =
  circle(0, 0, 92, '#fff6d0', 'opacity=".14"') +
  circle(0, 0, 70, '#ffeeb0') +
  circle(-24, -18, 12, '#f7dd8f') +
  circle(22, 24, 16, '#f7dd8f') +
  circle(28, -26, 7, '#f7dd8f');

/**
 * Returns the far band first. Callers put the trees between the two bands, so the front one hides
 * the feet of the trunks.
 */
function nightHills({ width, height, ground }: Land) {
  const far = (y: number) => ground - y;
  return [
    hill(width, height, [far(90), far(170), far(80), far(150), far(100)], '#5c5596'),
    hill(width, height, [far(10), far(40), far(6), far(34), far(10)], '#3f4680'),
  ];
}

export function lockerPortrait() {
  // With the ground at 1480 the front hill's back lies between 1440 and 1474. The trees stand at
  // 1490, so their trunks end out of sight behind it.
  const [far, front] = nightHills({ width: 1080, height: 1800, ground: 1480 });
  return [
    sky(1080, 1800, nightSky),
    place(moon, { x: 800, y: 290 }),
    far,
    place(tree(dusk), { x: 250, y: 1490, scale: 1.3 }) + place(tree(dusk), { x: 870, y: 1490, scale: 1.5 }),
    front,
    meadow({ width: 1080, height: 1800, ground: 1640 }, 12, moonlit),
    place(sleeper('cat'), { x: 300, y: 1600, scale: 1.2 }) +
      place(sleeper('dog'), { x: 770, y: 1600, scale: 1.2, flip: true }),
    place(sleeper('dragon'), { x: 520, y: 1660, scale: 1.2 }),
  ].join('');
}

export function lockerLandscape() {
  // The same rule holds here: the front hill never dips below 734, and the trees stand at 750.
  const [far, front] = nightHills({ width: 1600, height: 1000, ground: 740 });
  return [
    sky(1600, 1000, nightSky),
    place(moon, { x: 1290, y: 270 }),
    far,
    place(tree(dusk), { x: 160, y: 750, scale: 1.5 }) + place(tree(dusk), { x: 1450, y: 750, scale: 1.5 }),
    front,
    meadow({ width: 1600, height: 1000, ground: 800 }, 16, moonlit),
    place(sleeper('cat'), { x: 260, y: 820 }) + place(sleeper('bear'), { x: 480, y: 840 }),
    place(sleeper('dragon'), { x: 1130, y: 840, flip: true }) +
      place(sleeper('dog'), { x: 1350, y: 820, flip: true }),
  ].join('');
}

/** One of three groups that together fill a square sky of 900. */
export const stars = (group: number) =>
  scatter(14, group * 14)
    .map(({ x, y }, index) => {
      // Leaves a margin of 40 on each side of the 900. The largest sparkle is 44 + 3 * 8 = 68
      // across, so it reaches 34 from its middle and is not cut at the edge, where the next square
      // may begin.
      const spot = { x: 40 + x * 820, y: 40 + y * 820 };
      return place(
        index % 3 ? circle(0, 0, 4 + (index % 4), '#fff6cf') : sparkle(44 + (index % 4) * 8, '#ffe58a'),
        spot,
      );
    })
    .join('');

/**
 * Begins at 62, exactly where the hull ends, and is painted first. A change to the bottom of the
 * hull has to be made here too, or a gap opens.
 */
const flame =
  shape('M-16 62Q-20 84 0 104Q20 84 16 62Z', '#ff9d3b') + shape('M-9 62Q-10 76 0 88Q10 76 9 62Z', '#ffe07a');

/** A rocket with a plum at its window, 160 wide and 250 high. */
export const rocket = [
  flame,
  pair(shape('M-34 18C-62 34-62 60-56 74C-48 60-38 56-26 56Z', '#e5679b')),
  shape('M0-140C46-104 52-30 32 62H-32C-52-30-46-104 0-140Z', '#fdf6ff'),
  shape('M0-140C20-124 32-106 38-88H-38C-32-106-20-124 0-140Z', '#e5679b'),
  shape('M-36 48H36L32 62H-32Z', '#d9c9ec'),
  circle(0, -28, 36, '#c9b4e6') + circle(0, -28, 30, '#8fd3ff'),
  place(plumFace, { y: -24, scale: 0.54 }),
].join('');

/** A saucer with a plum under its dome, 240 wide and 170 high. */
export const saucer = [
  ellipse(0, 30, 58, 22, '#7b63b8'),
  shape('M-74-2C-80-150 80-150 74-2Z', '#a9cdf2', 'fill-opacity=".55"'),
  place(plumFace, { y: -50, scale: 0.86 }),
  line('M-60-44Q-56-76-36-94', '#fff', 6),
  ellipse(0, 9, 118, 31, '#a98be0') + ellipse(0, 2, 118, 29, '#c8b2f2'),
  [-84, -44, 0, 44, 84].map((x) => circle(x, 8 + (84 - Math.abs(x)) / 9, 8, '#ffe07a')).join(''),
].join('');

/**
 * Each spot is x, y and radius, in that order; the type does not check that there are three. The
 * sleeping bear uses it twice, once behind and once in front of the bear and blanket, so that they
 * sink into the cloud. The outer front puffs both end at 94, as 62 + 32 and 56 + 38, and the box
 * after them fills the gaps down to that same line.
 */
const puffs = (fill: string, spots: number[][]) =>
  spots.map(([x, y, radius]) => circle(x, y, radius, fill)).join('');

/** The bear asleep on a cloud under its blanket, 300 wide and 220 high. */
export const sleepingBear = [
  puffs('#dcd6f7', [
    [-104, 30, 40],
    [108, 24, 42],
    [60, 0, 40],
  ]),
  place(sleeper('bear'), { x: -24, y: 34, scale: 1.3 }),
  shape('M0-34C28-64 116-56 112 24Q110 40 96 40H4Q-10 6 0-34Z', '#8e4a8f'),
  shape('M0-34Q-10 6 4 40H20Q8 4 18-46Z', '#b277b3'),
  [
    { x: 46, y: -18 },
    { x: 78, y: -2 },
    { x: 42, y: 14 },
    { x: 80, y: -34 },
  ]
    .map((spot) => place(blossom(17), spot))
    .join(''),
  puffs('#fff', [
    [-104, 62, 32],
    [-56, 58, 32],
    [-4, 56, 36],
    [48, 58, 32],
    [102, 56, 38],
  ]) + box(-104, 60, 206, 34, 0, '#fff'),
].join('');
