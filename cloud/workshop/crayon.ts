/*
 * Draws a thing as if a child had done it with crayons, and returns it as SVG. Everything that
 * varies is reckoned from the child's number, without chance, so the same child gets the same
 * choices again. Two scribbles, the thing and a small friend are put together first; then one
 * filter bends them all.
 */
import { draw } from '../making/drawings';
import { box } from '../making/shapes';
import { svg } from '../making/stage';

const [WIDTH, HEIGHT] = [400, 300];
const crayons = ['#ffd23e', '#ff8f5a', '#7ccf5b', '#5ab4f0', '#f48fb8', '#b28ae6', '#57c9b9'];
const friends = ['sun', 'cloud', 'butterfly', 'rainbow', 'bird', 'lady-beetle', 'star'];

/** To and fro, as one fills a sky or a meadow. */
function scribble(top: number, bottom: number, color: string): string {
  // Even points lie near the bottom and odd ones near the top, and the remainders make the edges
  // uneven. The 34 points run from x 14 to about 387, inside the paper's 400.
  const points = Array.from({ length: 34 }, (_, place) => {
    const y = place % 2 ? top + ((place * 7) % 12) : bottom - ((place * 5) % 14);
    return `${14 + place * 11.3} ${y}`;
  });
  return `<polyline points="${points.join(' ')}" fill="none" stroke="${color}" stroke-width="9" stroke-linejoin="round" stroke-linecap="round" opacity="0.75"/>`;
}

/** As a child of five draws a thing: no line is straight, and no two children do it alike. */
export function childDrawing(thing: string, child: number): string {
  // Different steps let the lists turn at different speeds. Child 0 gets crayon 3 above, crayon 2
  // below and friend 5, the lady-beetle.
  const turnOf = <T>(list: T[], step: number): T => list[(child * step + step) % list.length];
  // The remainders keep x in 150 to 249, the size in 170 to 229 and the turn in -10 to 10 degrees.
  // The friend goes to the left edge when x is over 200, and otherwise to the right.
  const [x, size, turn] = [150 + ((child * 37) % 100), 170 + ((child * 29) % 60), ((child * 13) % 21) - 10];
  const drawn =
    scribble(18, 78, turnOf(crayons, 3)) +
    scribble(236, 284, turnOf(crayons, 2)) +
    draw(thing, x, 160, size, { turn }) +
    draw(turnOf(friends, 5), x > 200 ? 66 : 334, 70 + ((child * 17) % 60), 76, { turn: -turn });
  // The child's number seeds the noise, so the lines wobble differently for each seed. The paper
  // stays outside the filtered group, which keeps its edges straight.
  const shaky = `<filter id="hand"><feTurbulence type="turbulence" baseFrequency="0.018" numOctaves="2" seed="${child}"/><feDisplacementMap in="SourceGraphic" scale="26" xChannelSelector="R" yChannelSelector="G"/></filter>`;
  return svg(
    { box: `0 0 ${WIDTH} ${HEIGHT}`, width: 800, height: 600 },
    `${box(0, 0, WIDTH, HEIGHT, '#fffdf6')}${shaky}<g filter="url(#hand)">${drawn}</g>`,
  );
}
