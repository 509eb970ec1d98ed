/*
 * Draws any moment of a 16 second film as one string of picture parts. No state is kept between
 * moments: each position, fade and pose is worked out anew from the seconds, so frames can be
 * drawn in any order. Parts that come later in the string lie over earlier ones, which is why the
 * sky comes first and the dark veil and the moon last.
 */
import { cloud, flowers, hills, plumTree, stars } from './backdrops';
import { figure } from './cast';
import { draw, stand } from './drawings';
import { face } from './faces';
import { between, bounce, progress, swing } from './motion';
import { box, circle, faded } from './shapes';

export const streamSeconds = 16;

/**
 * Evening is complete and night begins at this second; the clouds, the veil and the end of the
 * hopping hang on it too.
 */
const dusk = 11;

/** Dawn, day, evening and night lie over each other and fade. */
const sky = (seconds: number) =>
  box(0, 0, 1200, 600, '#d3f0fb') +
  faded(1 - progress(seconds, 0, 3.5), box(0, 0, 1200, 600, '#ffd6c4')) +
  faded(progress(seconds, 9, dusk), box(0, 0, 1200, 600, '#ffc79e')) +
  faded(progress(seconds, dusk, 14), box(0, 0, 1200, 600, '#2b3a72') + stars(50, 330));

/**
 * Follows half an ellipse around (600, 420): at 0 seconds the sun is at (130, 420), at 6.25
 * seconds at its top (600, 100), and from 12.5 seconds on it is gone.
 */
function sun(seconds: number): string {
  const way = (seconds / 12.5) * Math.PI;
  return seconds < 12.5
    ? draw('sun-with-face', 600 - Math.cos(way) * 470, 420 - Math.sin(way) * 320, 150)
    : '';
}

/**
 * The second at which each plum lands; its fall begins half a second earlier.
 */
const fallenAt = [5.4, 6.4, 7.4, 8.4];

/** One plum after the other falls from the tree into the basket. */
const plums = (seconds: number) =>
  fallenAt
    .map((at, i) => {
      const [x, from] = [520 + i * 24, 250 + (i % 2) * 30];
      // Squaring the share of time makes the fall speed up: halfway through the half second only
      // 0.25 is reached. Held between 0 and 1, it leaves a landed plum lying in the basket.
      const y = between(Math.min(1, Math.max(0, seconds - at + 0.5) / 0.5) ** 2, from, 478 - (i % 2) * 8);
      return seconds > at - 0.5 ? circle(x, y, 13, '#8e4a8f') : '';
    })
    .join('');

function friends(seconds: number): string {
  // Each friend's share of the way also stops the feet: at 1 the step becomes 0.
  const [bear, cat] = [progress(seconds, 1.2, 4), progress(seconds, 2, 4.8)];
  // The raised arms span the whole plum harvest, from the first fall at 4.9 seconds to the last
  // landing at 8.4.
  const cheer = seconds > 5 && seconds < 9.5 ? 110 + swing(seconds, 1, 30) : 30;
  const hop = (delay: number) => (seconds > 9 && seconds < dusk ? bounce(seconds + delay, 0.7, 34) : 0);
  return (
    figure('bear', between(bear, 20, 390), 545, 270, {
      arms: [20, cheer],
      step: bear < 1 ? swing(seconds, 0.8, 1) : 0,
      up: hop(0),
    }) +
    figure('cat', between(cat, 1180, 790), 545, 250, {
      arms: [cheer, 20],
      step: cat < 1 ? swing(seconds, 0.8, 1) : 0,
      up: hop(0.35),
    })
  );
}

/** A day in the grove: the sun rises, the friends pick plums, the moon says good night. */
export const stream = (seconds: number) =>
  sky(seconds) +
  sun(seconds) +
  faded(
    1 - progress(seconds, dusk, 13),
    cloud(380 + seconds * 8, 110, 120) + cloud(840 + seconds * 6, 80, 100),
  ) +
  hills(350, 34, '#c4e9a9', 120) +
  hills(420, 22, '#a5dc85', 20) +
  flowers(16, 450) +
  plumTree(600, 500, 430) +
  face(600, 226, 110, swing(seconds, 4, 3)) +
  plums(seconds) +
  draw('basket', 556, 500, 130) +
  friends(seconds) +
  (seconds > 12.4 ? stand('hedgehog', between(progress(seconds, 12.4, 15.5), 1180, 960), 560, 110) : '') +
  faded(progress(seconds, dusk, 14) * 0.45, box(0, 0, 1200, 600, '#1c2452')) +
  faded(progress(seconds, 12.6, 14.4), draw('full-moon-face', 300, 130, 140));
