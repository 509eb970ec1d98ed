/*
 * Checks the medal steps with text, negative, in-between and too large rates.
 */
import { medalForRate } from './medals';

test.each([
  [100, 'diamond'],
  ['99.5', 'gold'],
  [-85, 'gold'],
  [80.5, 'silver'],
  [60.5, 'bronze'],
  [49.9, 'nothing'],
  [150, 'nothing'],
])('%s percent wins: %s', (rate, medal) => expect(medalForRate(rate)).toBe(medal));
