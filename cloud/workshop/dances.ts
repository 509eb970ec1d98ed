/*
 * Turns a short list of body positions into the pages of a film in which a panda dances. A code
 * chooses the rounds, each move of a round becomes a page, and the pictures of a page lead from
 * the position before to its own. Each picture is a complete SVG with stage, dancer and caption.
 * The result is only an order: nothing is painted or spoken here. One position can also be had as
 * a still picture.
 */
import type { Language } from '../../deployment/types';
import { wall } from '../making/backdrops/indoors';
import { figure } from '../making/cast';
import { between } from '../making/motion';
import { box, circle, path, stroke } from '../making/shapes';
import { filmView, pictureView, svg } from '../making/stage';
import { type Text, words } from '../making/words';
import type { FilmOrder, Page, Voice } from './films';
import { caption } from './papers/text';

/** Where the arms point, in degrees, and how the body leans and steps. */
type Stance = [left: number, right: number, lean: number, step: number];
/**
 * A position and the words for it, which serve both as caption and as spoken text.
 */
interface Move {
  name: Text;
  stance: Stance;
}
const move = (stance: Stance, ...name: Parameters<typeof words>): Move => ({ name: words(...name), stance });

/**
 * The keys are the names used in addresses. Each dance begins with a quiet position, and its
 * second move is the one shown as its still picture, so a dance needs at least two.
 */
const dances: Record<string, Move[]> = {
  clouds: [
    move([30, 30, 0, 0], '站好，預備。', '站好，预备。', 'Stand tall and get ready.'),
    move(
      [60, 130, 4, 0.6],
      '雲手：右手畫一個大圓。',
      '云手：右手画一个大圆。',
      'Cloud hands: one arm draws a big circle.',
    ),
    move(
      [130, 60, -4, -0.6],
      '換左手，像雲一樣輕。',
      '换左手，像云一样轻。',
      'Now the other one, light as a cloud.',
    ),
    move([95, 95, 0, 0], '推開大門！', '推开大门！', 'Push the big gate open!'),
  ],
  sleeves: [
    move([20, 20, 0, 0], '長衣放下來。', '长衣放下来。', 'The long sleeves hang down.'),
    move([118, 118, 0, 0], '向上飛！', '向上飞！', 'Throw them up!'),
    move([20, 122, 5, -0.5], '換另一邊！', '换另一边！', 'And now just one!'),
    move([122, 40, -5, 0.5], '停住，亮相！', '停住，亮相！', 'Strike a pose!'),
  ],
};
/**
 * Looks at own keys only, so a name such as "toString" is no dance. Check it before calling pose,
 * which reads the moves without a test of its own.
 */
export const isDance = (name: string): boolean => Object.hasOwn(dances, name);

/** The long white sleeve that hangs from a hand, in the units of a figure. */
function sleeve(side: -1 | 1, degrees: number): string {
  // Degrees count from an arm that hangs straight down: 0 puts the hand at y -34, 90 at shoulder
  // height, y -74, and 180 at y -114, since y grows downwards.
  const angle = (degrees * Math.PI) / 180;
  const [x, y] = [side * (22 + Math.sin(angle) * 40), -74 + Math.cos(angle) * 40];
  // A hand above the shoulder throws the sleeve up, so its end lies 34 above the hand; otherwise
  // it falls 44 below it.
  const end = degrees > 90 ? y - 34 : y + 44;
  return stroke(`M${x} ${y}Q${x + side * 22} ${(y + end) / 2} ${x + side * 8} ${end}`, '#ffb7d5', 15);
}
const headdress = [
  ...[-1, 1].map((side) =>
    stroke(`M${side * 24} -196C${side * 50} -262 ${side * 104} -240 ${side * 106} -190`, '#d98f2b', 6),
  ),
  path('M-48 -172Q0 -214 48 -172L38 -196Q0 -226 -38 -196Z', '#ffc83d'),
  ...[-30, -15, 0, 15, 30].map((x) =>
    circle(x, -200 - (30 - Math.abs(x)) * 0.4, 7, x % 30 ? '#3fa1ec' : '#e8414f'),
  ),
].join('');

function dancer([left, right, lean, step]: Stance): string {
  return figure('panda', 600, 500, 330, {
    arms: [left, right],
    turn: lean,
    step,
    looks: { top: '#d93a3a', belly: undefined },
    extra: headdress + sleeve(-1, left) + sleeve(1, right),
  });
}
/**
 * The arms change places, and lean and step change sign: [60, 130, 4, 0.6] becomes [130, 60, -4,
 * -0.6].
 */
const mirrored = ([left, right, lean, step]: Stance): Stance => [right, left, -lean, -step];

const stage = wall('#dff1ea', '#b5794e');
/**
 * Height of the white strip for the caption, whose middle is therefore at y 558 in a picture 600
 * high.
 */
const foot = 84;
const picture = (stance: Stance, text: string, language: Language): string =>
  svg(
    filmView,
    stage +
      dancer(stance) +
      box(0, 600 - foot, 1200, foot, '#ffffff') +
      caption(text, 600, 600 - foot / 2, 1010, { language, size: 36 }),
  );

/** The dancer in the middle of it. */
export const pose = (name: string): string => svg(pictureView, stage + dancer(dances[name][1].stance));

/**
 * A flag that is left out counts as no, so an empty round is the dance as written, at normal
 * speed.
 */
interface Round {
  isMirrored?: boolean;
  isSlow?: boolean;
}
const normal: Round = {};
/** Once to one side or to the other, at the right speed or slowly; some films show two of them. */
const rounds: Record<string, Round[]> = {
  PN: [normal],
  PS: [{ isSlow: true }],
  PA: [normal, { isSlow: true }],
  ON: [{ isMirrored: true }],
  OS: [{ isMirrored: true, isSlow: true }],
  OA: [{ isMirrored: true }, { isMirrored: true, isSlow: true }],
  AN: [normal, { isMirrored: true }],
  PURE: [normal],
};

/** A dance of the opera in one of the ways in which a lesson shows it; "PURE" has its beat alone. */
export function dance(name: string, code: string, language: Language, voice: Voice): FilmOrder | undefined {
  const moves = dances[name];
  // A code without rounds gives no pages, and so no film. With two rounds the whole dance is shown
  // once and then again.
  const pages = (rounds[code] ?? []).flatMap(({ isMirrored, isSlow }) =>
    moves.map(({ name: said, stance }, place): Page => {
      const turned = (one: Stance) => (isMirrored ? mirrored(one) : one);
      // The first move has none before it and so starts from itself: the dancer stands still. Both
      // ends are mirrored alike, or the body would jump between moves.
      const [from, to] = [turned(moves[Math.max(0, place - 1)].stance), turned(stance)];
      const frames = isSlow ? 14 : 7;
      const pictures = Array.from({ length: frames }, (_, frame) => {
        // The position is reached two pictures before the end and then held. With 7 pictures the
        // parts are 0.2, 0.4, 0.6, 0.8, 1, 1, 1; with 14 the end comes at the twelfth.
        const part = Math.min(1, (frame + 1) / (frames - 2));
        return picture(
          to.map((end, joint) => between(part, from[joint], end)) as Stance,
          said[language],
          language,
        );
      });
      // With "PURE" nothing is spoken, though the caption stays in the pictures. The beat is still
      // clapped, once a second for a slow round and twice for a normal one.
      return { text: code === 'PURE' ? '' : said[language], pictures, isOnce: true, beat: isSlow ? 1 : 0.5 };
    }),
  );
  return pages.length ? { voice, width: filmView.width, height: filmView.height, pages } : undefined;
}
