/*
 * Builds the indoor scenes as SVG text on a ground of 1200 by 600. Each function joins shapes from
 * back to front, since what comes later in the text is painted over what came before; moving a
 * piece changes what it hides.
 */
import { draw } from '../drawings';
import { box, circle, faded, scattered, stroke } from '../shapes';
import { cloud, hills, plumTree } from './nature';

const stripes = (top: number, height: number) =>
  Array.from({ length: 13 }, (_, i) => faded(0.35, box(i * 100 + 20, top, 44, height, '#ffffff'))).join('');

/**
 * The inner svg has its own coordinates and cuts off what leaves them: the green circle reaches
 * from 110 down to 310, but shows as a hill ending at 162. Around it the frame keeps 14 on each
 * side.
 */
const view =
  '<svg x="790" y="80" width="182" height="162" viewBox="0 0 182 162">' +
  `${box(0, 0, 182, 162, '#cdeefb')}${cloud(60, 46, 50)}${circle(70, 210, 100, '#a5dc85')}${plumTree(128, 140, 90)}</svg>`;

/** A window that shows the grove. */
const window = box(776, 66, 210, 190, '#ffffff', 20) + view + box(876, 80, 10, 162, '#ffffff');

/**
 * The white strip comes last and covers the seam between wall and floor at 466.
 */
export const wall = (colour: string, floor: string) =>
  box(0, 0, 1200, 600, colour) +
  stripes(0, 470) +
  box(0, 466, 1200, 134, floor) +
  box(0, 458, 1200, 14, '#ffffff');

export const room = (colour = '#fdebc8', floor = '#dba873') => wall(colour, floor) + window;

/**
 * Each step draws one upright and one level line: for i = 2, at x 220 and at y 138.
 */
const tiles = (colour: string) =>
  Array.from({ length: 12 }, (_, i) => stroke(`M${i * 110} 0V470M0 ${i * 70 - 2}H1200`, colour, 5)).join('');

export const kitchen = () =>
  box(0, 0, 1200, 600, '#d8f0e6') +
  tiles('#eaf8f2') +
  box(0, 92, 1200, 14, '#b98258', 6) +
  draw('teapot', 300, 56, 84) +
  draw('potted-plant', 900, 50, 96) +
  draw('jar', 790, 58, 80);

export const bathroom = () =>
  box(0, 0, 1200, 600, '#d5eef7') +
  tiles('#e9f7fb') +
  box(430, 40, 340, 300, '#ffffff', 60) +
  box(446, 56, 308, 268, '#eaf6fb', 48);

export const washbasin = () =>
  box(0, 500, 1200, 100, '#9fcfe3') +
  box(370, 440, 460, 130, '#ffffff', 60) +
  box(340, 432, 520, 34, '#f1f6f9', 17) +
  stroke('M790 436V356Q790 330 764 330H742V352', '#a9b6c4', 18);

/**
 * The cloth ends at 620, beyond the lower edge, and its half-faded band lets the stripes show
 * through.
 */
export const table = (cloth = '#f7a8a8') =>
  box(0, 420, 1200, 200, cloth) +
  stripes(420, 180) +
  faded(0.5, box(0, 496, 1200, 36, '#ffffff')) +
  box(0, 412, 1200, 16, '#ffffff');

export const festive = () =>
  box(0, 0, 1200, 600, '#e8473f') +
  scattered(30, 5)
    .map(({ x, y, z }) => faded(0.3, circle(x * 1200, y * 440, 5 + z * 9, '#ffc94d')))
    .join('') +
  stroke('M0 24Q300 90 600 40T1200 30', '#b52e2e', 6) +
  hills(486, 8, '#c9352f', 70);
