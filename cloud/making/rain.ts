/*
 * Draws rain, puddles and splashes from the time alone. Nothing is remembered between frames, so
 * each moment can be drawn by itself and in any order.
 */
import { draw } from './drawings';
import { ellipse, faded, path, scattered, stroke } from './shapes';

export const rain = (seconds: number) =>
  scattered(26, 7)
    .map(({ x, y, z }) => {
      // How far the drop has fallen, from 0 to below 1, then again from the top. `y` sets where it
      // starts and `z` its speed, so the drops don't fall in step.
      const fall = (y + seconds * (0.9 + z * 0.3)) % 1;
      return stroke(`M${x * 1200 - fall * 40} ${120 + fall * 480}l-5 22`, '#7fb4dc', 6);
    })
    .join('');

/** In the units of a figure that holds it in its right hand. */
export const umbrella =
  stroke('M54 -88V-206', '#7a4a2b', 5) +
  path(
    'M-54 -186Q-44 -270 54 -276Q152 -270 162 -186Q126 -206 108 -186Q82 -206 54 -186Q26 -206 0 -186Q-18 -206 -54 -186Z',
    '#f2b93b',
  ) +
  path('M0 -186Q12 -254 54 -276Q96 -254 108 -186Q82 -206 54 -186Q26 -206 0 -186Z', '#ffe08a');

export function puddle(x: number, seconds: number): string {
  // Within each unit of time the ring grows from 40 to 130 wide and fades to nothing, so its
  // restart doesn't show.
  const part = seconds % 1;
  const ring = ellipse(x, 546, 40 + part * 90, 8 + part * 12, '#dff2fb');
  return ellipse(x, 546, 140, 24, '#8fc6e4') + faded(1 - part, ring);
}

export const splashes = (x: number, seconds: number) =>
  [-94, -60, 60, 94]
    .map((aside) => {
      // Half a sine wave, zero at both ends of the cycle. Inner drops rise 80, outer ones 63.
      const up = Math.sin((seconds % 1) * Math.PI) * (110 - Math.abs(aside) * 0.5);
      return draw('droplet', x + aside, 536 - up, 28);
    })
    .join('');
