/*
 * Holds the topics about washing, brushing and the senses, each with its wordings and a scene that
 * stays the same at any moment. Scenes are strings of parts painted in order, and much here
 * depends on it: the basin covers the child, and hands, brush and foam cover the basin. Places are
 * those of the stage, so parts laid on a figure do not follow when it moves.
 */
import { bathroom, wall, washbasin } from '../backdrops';
import { figure, headOf } from '../cast';
import { draw } from '../drawings';
import { face } from '../faces';
import { circle, ellipse, faded, stroke } from '../shapes';
import { words } from '../words';
import type { Topic } from './topic';

/**
 * Each bubble gets a pale spot of 0.4 times its radius, 8 up and to the left. For foam at (600,
 * 462) the first bubble has its centre at (530, 470) with radius 30, its spot at (522, 462) with
 * radius 12.
 */
const foam = (x: number, y: number) =>
  [
    [-70, 8, 30],
    [-30, -8, 36],
    [16, -4, 34],
    [58, 8, 30],
    [-6, 16, 34],
  ]
    .map(
      ([dx, dy, r]) =>
        circle(x + dx, y + dy, r, '#ffffff') + faded(0.5, circle(x + dx - 8, y + dy - 8, r * 0.4, '#bfe6f5')),
    )
    .join('');

const sense = (name: string, x: number, y: number) =>
  stroke(`M${x} ${y}L600 300`, '#f7d08a', 6) + circle(x, y, 92, '#ffffff') + draw(name, x, y, 120);

export const body: Topic[] = [
  {
    slug: 'hands',
    name: words('洗手', '洗手', 'Washing hands'),
    line: words(
      '搓搓手心，搓搓手背，泡泡把細菌趕跑！',
      '搓搓手心，搓搓手背，泡泡把细菌赶跑！',
      'Rub your palms, rub the backs: the bubbles chase the germs away.',
    ),
    // The two raised hands are drawn apart from the figure, after the basin, and the foam after
    // them so that it covers them.
    scene: () =>
      bathroom() +
      figure('mei', 600, 580, 480, { arms: [20, 20] }) +
      washbasin() +
      draw('raised-hand-light', 540, 424, 104, { turn: 30 }) +
      draw('raised-hand-light', 660, 424, 104, { turn: -30, flip: true }) +
      foam(600, 462) +
      draw('soap', 420, 412, 90) +
      draw('bubbles', 330, 250, 130) +
      draw('bubbles', 890, 230, 150, { flip: true }),
  },
  {
    slug: 'teeth',
    name: words('刷牙', '刷牙', 'Brushing teeth'),
    line: words(
      '上刷刷，下刷刷，牙齒白得像小貝殼。',
      '上刷刷，下刷刷，牙齿白得像小贝壳。',
      'Brush up, brush down, until your teeth shine like little shells.',
    ),
    // The three white shapes around (606, 322) are foam at the mouth; they fit the figure only at
    // this place and size.
    scene: () =>
      bathroom() +
      figure('lok', 600, 610, 500, { arms: [20, 100] }) +
      washbasin() +
      draw('toothbrush', 676, 390, 190) +
      ellipse(606, 322, 26, 14, '#ffffff') +
      circle(584, 330, 10, '#ffffff') +
      circle(630, 332, 12, '#ffffff') +
      draw('tooth', 310, 350, 170) +
      face(310, 336, 74) +
      draw('sparkles', 900, 200, 120),
  },
  {
    slug: 'senses',
    name: words('五官', '五官', 'My senses'),
    line: words(
      '眼睛看一看，鼻子聞一聞，嘴巴說：「真好吃！」',
      '眼睛看一看，鼻子闻一闻，嘴巴说：“真好吃！”',
      'Eyes look, ears listen, the nose sniffs and the mouth says yum!',
    ),
    // The lines of the four senses meet at (600, 300), so the head must come after them to cover
    // the point where they join.
    scene: () =>
      wall('#fdebc8', '#dba873') +
      sense('eye', 330, 150) +
      sense('ear', 870, 150) +
      sense('nose', 310, 380) +
      sense('mouth', 890, 380) +
      headOf('kit', 600, 270, 330) +
      draw('cupcake', 600, 510, 150),
  },
];
