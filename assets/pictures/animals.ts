/*
 * Draws the four animals of the grove as strings of SVG, put together from small parts. Tables
 * give each animal its colours, ears, markings, nose and tail, and `head`, `body` and `figure`
 * join what they look up there. What stands later in a string is painted over what came before, so
 * the order of parts matters. Heads and standing bodies share one set of coordinates, with zero in
 * the middle of the head, so the parts fit together without being moved.
 */
import { circle, colours, ellipse, line, pair, place, rounded, shape } from './svg';

export type Animal = 'cat' | 'bear' | 'dragon' | 'dog';
export type Mood = 'happy' | 'laughing' | 'thinking' | 'yawning' | 'asleep';
/**
 * The compiler does not notice an animal missing from this list, whereas the tables typed as
 * `Record` below must have an entry for each.
 */
export const animals: Animal[] = ['cat', 'bear', 'dragon', 'dog'];

interface Coat {
  fur: string;
  /**
   * For arms and feet, and whatever has to stand out from the fur, such as the cat's stripes.
   */
  shade: string;
  light: string;
  /**
   * Its use depends on the animal: inner ears for cat and bear, horns and the tip of the tail for
   * the dragon, ears and tail for the dog.
   */
  accent: string;
  blush: string;
}

export const coats: Record<Animal, Coat> = {
  cat: { fur: '#ffb03b', shade: '#f0912a', light: '#fff0d2', accent: '#ff9f8f', blush: '#ff8b72' },
  bear: { fur: '#b67c52', shade: '#a06a44', light: '#f6dcba', accent: '#e3a67d', blush: '#d9806f' },
  dragon: { fur: '#55b0ec', shade: '#3f9ade', light: '#d3efff', accent: '#ffd048', blush: '#b5a6e3' },
  dog: { fur: '#ffe2b3', shade: '#f0c78c', light: '#fff8ea', accent: '#8a5439', blush: '#ffb3a3' },
};

/**
 * It spans -51 to 51 across and -42 to 44 down. Ears, cheeks and stalk are set by these edges, so
 * a new outline means moving them too.
 */
export const headShape = 'M0-42C30-42 51-24 51 5C51 31 29 44 0 44C-29 44-51 31-51 5C-51-24-30-42 0-42Z';

/** All are fruits of the grove: each carries its stalk and leaf. */
export const stalk =
  line('M0-40Q-1-50 4-56', colours.bark, 4.5) +
  shape('M4-53C8-68 25-70 33-62C28-50 13-46 4-53Z', '#b4e86f') +
  line('M9-55Q17-60 25-61', '#79bf45', 2);

/**
 * Painted before the head, which covers their inner ends. Only the left side is written out, and
 * `pair` adds the right one.
 */
const behindHead: Record<Animal, (coat: Coat) => string> = {
  cat: ({ fur, accent }) =>
    pair(rounded('M-37-14L-38-50L-12-35Z', fur, 12) + rounded('M-33-26L-34-43L-21-35Z', accent, 6)),
  bear: ({ fur, accent }) => pair(circle(-37, -32, 17, fur) + circle(-37, -32, 9, accent)),
  dragon: ({ accent }) =>
    pair(
      rounded('M-42-14L-62-19L-60-3L-68 5L-58 13L-57 22L-42 20Z', '#b46ac0', 10) +
        line('M-50-6L-59-13M-52 5H-64M-50 14L-56 18', '#d9a3e0', 3.4) +
        rounded('M-36-26C-50-36-52-50-43-60C-41-48-32-44-20-40Z', accent, 5),
    ),
  dog: () => '',
};

/**
 * Painted on the head but under the face. The dog's ears are here because they hang over its head,
 * which is why it has nothing behind it.
 */
const markings: Record<Animal, (coat: Coat) => string> = {
  cat: ({ shade, light }) =>
    line('M0-40V-29M-13-38L-11-30M13-38L11-30', shade, 5) +
    ellipse(-7, 20, 11, 9, light) +
    ellipse(7, 20, 11, 9, light) +
    pair(line('M-46 9L-60 5M-46 18L-60 20', shade, 2.6)),
  bear: ({ light }) => ellipse(0, 20, 20, 16, light),
  dragon: ({ light, shade }) => ellipse(0, 20, 25, 16, light) + pair(ellipse(-8, 12, 2.6, 3.2, shade)),
  dog: ({ light, accent }) =>
    shape('M0-42C10-42 10-14 13 2C28 8 28 38 0 38C-28 38-28 8-13 2C-10-14-10-42 0-42Z', light) +
    pair(shape('M-28-36C-48-42-64-22-64 2C-64 20-50 24-44 10C-40-2-42-18-28-36Z', accent)),
};

/**
 * The dragon's is empty, as its nostrils are among its markings.
 */
const noses: Record<Animal, string> = {
  cat: shape('M-5 11H5Q6 11 5 13L1 17Q0 18-1 17L-5 13Q-6 11-5 11Z', '#e8607a'),
  bear: ellipse(0, 12, 7, 5, colours.ink),
  dragon: '',
  dog: ellipse(0, 10, 8.5, 6, colours.ink) + ellipse(-2.5, 8, 2.5, 1.4, '#7d6a86'),
};

/**
 * Open eyes are drawn one by one rather than with `pair`: mirrored, the glints would fall on
 * opposite sides.
 */
export const eye = (x: number, y: number) =>
  ellipse(x, y, 6.6, 8, colours.ink) +
  circle(x - 2, y - 3, 2.7, '#fff') +
  circle(x + 2.2, y + 3, 1.3, '#fff');

export const openMouth =
  shape('M-10 20Q0 23 10 20Q10 33 0 33Q-10 33-10 20Z', '#8c2f4b') + ellipse(0, 30, 5.5, 3, '#ff8a9a');
export const smile = line('M-8 20Q-4 25 0 20Q4 25 8 20', colours.ink, 2.8);

/**
 * For thinking, both eyes sit 2 to the right and 3 higher than usual, at -20 and 24 instead of -22
 * and 22, so that the look goes aside.
 */
const faces: Record<Mood, string> = {
  happy: eye(-22, 0) + eye(22, 0) + openMouth,
  laughing: pair(line('M-29 2Q-22-8-15 2', colours.ink, 4)) + openMouth,
  thinking:
    eye(-20, -3) +
    eye(24, -3) +
    line('M-30-17Q-23-21-16-18M17-22Q25-26 32-20', colours.ink, 3) +
    line('M-3 22Q4 27 10 20', colours.ink, 3),
  yawning:
    pair(line('M-31 2Q-22 7-14-1', colours.ink, 4)) +
    ellipse(0, 25, 12, 14, '#8c2f4b') +
    ellipse(0, 33, 8, 5, '#ff8a9a'),
  asleep: pair(line('M-29 0Q-22 7-15 0', colours.ink, 3.6)) + smile,
};

/**
 * The order is from back to front. The nose follows the face and so lies over the mouth, and the
 * stalk comes last, over the top of the head.
 */
export function head(animal: Animal, mood: Mood = 'happy') {
  const coat = coats[animal];
  return [
    behindHead[animal](coat),
    shape(headShape, coat.fur),
    markings[animal](coat),
    pair(ellipse(-37, 16, 8, 5.5, coat.blush)),
    faces[mood],
    noses[animal],
    stalk,
  ].join('');
}

/** A plum that smiles, as big as a head: stands for nobody in particular. */
export const plumFace = [
  shape(headShape, '#a564a8'),
  ellipse(-28, -20, 9, 6, '#cf9fd1', 'transform="rotate(-40 -28 -20)"'),
  pair(ellipse(-37, 16, 8, 5.5, '#d97fb4')),
  eye(-20, 2) + eye(20, 2),
  line('M-9 18Q0 27 9 18', '#fff', 3.6),
  stalk,
].join('');

/**
 * Painted before the body, which hides where they begin. The bear shows none.
 */
const tails: Record<Animal, (coat: Coat) => string> = {
  cat: ({ fur, shade }) => line('M22 88C52 92 60 70 50 54', fur, 12) + line('M51 60Q52 56 50 53', shade, 12),
  bear: () => '',
  dragon: ({ fur, accent }) =>
    shape('M14 98C50 100 60 84 66 66C44 70 34 62 20 62Z', fur) + rounded('M60 70L58 52L76 58Z', accent, 6),
  dog: ({ accent }) => line('M24 84Q44 80 46 62', accent, 11),
};

/**
 * These are left arms. `waving` has to begin at -25 56, since `armOf` moves just that point to
 * zero.
 */
const arms = {
  down: 'M-25 54Q-36 64-33 78',
  waving: 'M-25 56Q-46 52-56 30',
  thinking: 'M-27 60Q-30 76-9 46',
  /** Its arm moves, and is a picture of its own. */
  moving: 'M-25 56H-25',
};
export type Pose = keyof typeof arms;

/**
 * The head is not included: the neck end reaches up to 30, where a head painted later covers it.
 */
function body(animal: Animal, coat: Coat) {
  return [
    tails[animal](coat),
    pair(ellipse(-17, 99, 15, 9, coat.shade)),
    shape('M-20 30C-38 54-40 96-18 100H18C40 96 38 54 20 30Z', coat.fur),
    ellipse(0, 78, 19, 20, coat.light),
  ].join('');
}

/** What a grown-up of the grove wears on the nose; drawn over a head. */
export const glasses =
  pair(
    `<circle cx="-22" cy="0" r="14" fill="#fff" fill-opacity=".14" stroke="${colours.plum}" stroke-width="4"/>`,
  ) + line('M-8-2Q0-6 8-2M-36-3L-46-6M36-3L46-6', colours.plum, 4);

/** The whole animal, standing; from -62 at its leaf to 108 at its feet. */
export function figure(animal: Animal, mood: Mood = 'happy', pose: Pose = 'waving') {
  const coat = coats[animal];
  const arm = (pose: Pose) => line(arms[pose], coat.shade, 14);
  // The pose changes one arm only; the other is the hanging one, mirrored.
  const both = place(arm('down'), { flip: true }) + arm(pose);
  const pawAtChin = pose === 'thinking';
  // With a paw at the chin the arms are painted over the head, as the paw would otherwise vanish
  // behind it. In other poses the head covers them.
  return body(animal, coat) + (pawAtChin ? head(animal, mood) + both : both + head(animal, mood));
}

/** Around its shoulder, which is 25 to the left and 56 below the middle of the head. */
export const armOf = (animal: Animal) => place(line(arms.waving, coats[animal].shade, 14), { x: 25, y: -56 });

/** Asleep on the ground, 180 wide, lying on its zero point. */
export function sleeper(animal: Animal) {
  const coat = coats[animal];
  // The tail comes first and the front paws last, so the head rests on the body with the paws
  // before it. The dog's tail has its accent colour, as when it stands.
  return [
    line('M88-10Q104-6 108-20', animal === 'dog' ? coat.accent : coat.shade, 13),
    shape('M-20 0C-20-40 10-62 48-60C90-58 106-30 102-14Q100 0 84 0Z', coat.shade),
    ellipse(70, -6, 20, 9, coat.fur),
    place(head(animal, 'asleep'), { x: -24, y: -36, scale: 0.92, turn: -5 }),
    ellipse(-42, -3, 15, 8, coat.shade) + ellipse(-8, -3, 15, 8, coat.shade),
  ].join('');
}
