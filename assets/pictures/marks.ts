import { icons as glyphs } from '@iconify-json/ph';
import { plumFace } from './animals';
import { blossom, hill, leaf } from './grove';
import { box, circle, place, text } from './svg';

/** For a person without a photo, 100 square. */
export const avatar = box(0, 0, 100, 100, 0, '#f3e3f3') + place(plumFace, { x: 50, y: 57, scale: 0.72 });

/** For a picture that is still on its way, 400 by 300. */
export const placeholder = [
  box(0, 0, 400, 300, 0, '#ecf8e6'),
  hill(400, 300, [262, 236, 258, 240, 262], '#dff2d5'),
  place(leaf(88, '#bfe5ad', '#a3d58d'), { x: 196, y: 158, turn: -22 }),
  place(leaf(70, '#cdebbe', '#b0dc9c'), { x: 202, y: 160, turn: 14, flip: true }),
  place(blossom(30, '#f8dcea'), { x: 199, y: 162 }),
].join('');

/** An icon on a pale disc, 100 across: many of them stand on one screen. */
function roundMark(icon: string, colour: string, ground: string) {
  const drawing = place(glyphs.icons[icon].body.replaceAll('currentColor', colour), {
    x: 22,
    y: 22,
    scale: 56 / 256,
  });
  return circle(50, 50, 49, '#fff') + circle(50, 50, 45, ground) + drawing;
}
export const movie = roundMark('film-slate-fill', '#2b6db4', '#e6f1fc');
export const course = roundMark('books-fill', '#c07400', '#fff3da');
export const project = roundMark('palette-fill', '#2f7d22', '#e9f8e4');

/** 120 by 70. */
export const newBadge = place(
  box(-50, -24, 100, 48, 24, '#fff') +
    box(-46, -20, 92, 40, 20, '#ef5b8c') +
    text('NEW', { y: 10, size: 29, fill: '#fff' }),
  { x: 60, y: 35, turn: -8 },
);
