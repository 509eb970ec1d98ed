/*
 * Draws the moving picture behind each song. A stage gets the beats since the start of the film,
 * counting the two bars before the singing, and returns the whole frame as SVG. It keeps no state;
 * all movement comes from the beat number, so it follows the tempo of the song. Within a frame,
 * what is drawn later covers what came before.
 */
import { meadow, night, plumTree, rainy } from '../backdrops';
import { figure, headOf, type Name } from '../cast';
import { draw, stand } from '../drawings';
import { face } from '../faces';
import { bounce, swing } from '../motion';
import { puddle, rain, splashes, umbrella } from '../rain';
import { box, circle, ellipse, moved, path, stroke } from '../shapes';

/** What a song's film shows after so many beats. */
export type Stage = (beats: number) => string;

/** One round of the song: wave, wave, clap and turn, jump and touch the ground. */
function dancer(who: Name, x: number, beats: number): string {
  // The 8 beats before the singing hold the first pose, and then the dance repeats every 32 beats,
  // one round. Beat 50 is beat 10 of the second round, so the dancers wave.
  const at = Math.max(0, beats - 8) % 32;
  const clap = bounce(at, 1, 60);
  if (at < 16) return figure(who, x, 500, 250, { arms: [20, 112 + swing(at, 2, 22)], turn: swing(at, 2, 4) });
  if (at < 20) return figure(who, x, 500, 250, { arms: [40 + clap, 40 + clap] });
  // The sideways path is one full sine wave over these four beats. It is zero at beats 20 and 24,
  // so the dancer leaves and returns without a jump.
  if (at < 24)
    return figure(who, x + Math.sin((at / 4) * 2 * Math.PI) * 26, 500 + bounce(at, 4, 12), 250, {
      arms: [90, 90],
      step: swing(at, 1, 1),
    });
  if (at < 28) return figure(who, x, 500, 250, { arms: [150, 150], up: bounce(at, 1, 70) });
  // Dancers left and right of the middle at 600 turn in opposite directions.
  return figure(who, x, 500, 250, { arms: [10, 10], turn: bounce(at, 4, 16) * (x < 600 ? 1 : -1) });
}

const goodMorning: Stage = (beats) =>
  meadow() +
  moved(600, 470, plumTree(0, 0, 430), swing(beats, 4, 1.5)) +
  face(600, 200, 110, swing(beats, 4, 3)) +
  (['cat', 'mei', 'lok', 'bear'] as const)
    .map((who, i) => dancer(who, [290, 440, 760, 910][i], beats))
    .join('');

/**
 * Puddles and splashes take one cycle for two beats. The middle one is half a cycle ahead, which
 * is the same one beat by which the child's jump is ahead of the animals. The rain runs at 0.45
 * for each beat, close to real seconds at 132 beats a minute. Moving the water up by 50 brings the
 * puddles from 546 to 496, where the feet are.
 */
const pitterPatter: Stage = (beats) =>
  rainy() +
  moved(0, -50, puddle(330, beats / 2) + puddle(610, beats / 2 + 0.5) + puddle(870, beats / 2)) +
  rain(beats * 0.45) +
  stand('frog', 330, 496, 190, { up: bounce(beats, 2, 70), squash: 1 - bounce(beats, 2, 0.1) }) +
  figure('yan', 600, 496, 320, { arms: [60, 122], extra: umbrella, up: bounce(beats + 1, 2, 46) }) +
  stand('baby-chick', 870, 496, 180, { up: bounce(beats, 2, 56) }) +
  moved(0, -50, splashes(330, beats / 2) + splashes(610, beats / 2 + 0.5) + splashes(870, beats / 2));

/** The eyes of the drawing are covered with fur and drawn closed. */
function asleep(who: 'cat' | 'bear', x: number, y: number, size: number, turn: number): string {
  // The places of the eyes are given on a grid of 32 for the whole head. At a size of 160 one unit
  // is 5, so the lids lie 20 to either side of the middle and 7 below it.
  const [unit, fur] = [size / 32, { cat: '#ffb02e', bear: '#a56953' }[who]];
  const lid = (side: number) =>
    ellipse(side * 4 * unit, 1.4 * unit, 1.9 * unit, 2.4 * unit, fur) +
    stroke(
      `M${(side * 4 - 1.6) * unit} ${1.4 * unit}q${1.6 * unit} ${1.8 * unit} ${3.2 * unit} 0`,
      '#402a32',
      unit * 0.8,
    );
  // The lids are turned together with the head, so they stay on the eyes at any tilt.
  return moved(x, y, headOf(who, 0, 0, size) + lid(-1) + lid(1), turn);
}

/**
 * The thread is fixed 10 above the top of the picture and swings about that point, so its end
 * never shows.
 */
const hangingStar = (x: number, length: number, sway: number) =>
  moved(x, -10, stroke(`M0 0V${length}`, '#5d6db0', 3) + draw('star', 0, length + 24, 64), sway);

const crescent = path('M330 210A280 280 0 0 0 870 210A330 250 0 0 1 330 210Z', '#ffdf7a');
/**
 * Five puffs, alternately 8 higher and lower, make the upper edge, and the box fills in below
 * them.
 */
const blanket =
  [-130, -60, 20, 100, 150].map((x, i) => circle(600 + x, 372 + (i % 2) * 8, 58, '#e8eefc')).join('') +
  box(480, 372, 270, 62, '#e8eefc', 30);

/**
 * The two nested moves cancel out and only set the pivot: the bed swings about 600 0 while its
 * parts keep the coordinates of the stage. The blanket comes last, over the moon and the sleepers.
 * The "zzz" rises 30 in ten beats and then starts again from below.
 */
const moonBed: Stage = (beats) =>
  night() +
  hangingStar(300, 90, swing(beats, 6, 4)) +
  hangingStar(450, 40, swing(beats, 6, 5, 2)) +
  hangingStar(770, 50, swing(beats, 6, 5, 1)) +
  hangingStar(900, 110, swing(beats, 6, 4, 3)) +
  plumTree(190, 500, 190) +
  plumTree(1010, 500, 170) +
  moved(
    600,
    0,
    moved(
      -600,
      0,
      asleep('cat', 510, 254, 160, -10) + asleep('bear', 690, 250, 170, 10) + crescent + blanket,
    ),
    swing(beats, 6, 3),
  ) +
  draw('zzz', 800 + swing(beats, 6, 8), 190 - ((beats * 3) % 30), 80);

export const stages = { 'good-morning': goodMorning, rain: pitterPatter, 'moon-bed': moonBed };
