/*
 * Sends logs through buildSectionProgress, shownSections and progressOf in turn. The total is 5
 * because the log yields no STORYBOOK.
 */
import { buildSectionProgress, progressOf, shownSections } from './sections';

const four = { movie_status: 'Y', vocab_status: 'Y', mc_status: 'Y', extend_status: 'Y' } as const;
const answered = { trek_user_record_file: 'a.jpg' };

test.each([
  ['nothing done', {}, { done: 0, isSubmitted: false, isWon: false }],
  [
    'a film and an exploration',
    { movie_status: 'Y', ...answered } as const,
    { done: 2, isSubmitted: true, isWon: false },
  ],
  ['all but the exploration', four, { done: 4, isSubmitted: false, isWon: true }],
  [
    'all but an exercise',
    { ...four, mc_status: 'N', ...answered } as const,
    { done: 4, isSubmitted: true, isWon: false },
  ],
  ['everything', { ...four, ...answered }, { done: 5, isSubmitted: true, isWon: true }],
])('the cup for %s', (_what, log, progress) => {
  // Four of five win the cup only if the exploration is the one missing; with mc_status 'N' and an
  // answer handed in, the same count of 4 doesn't.
  expect(progressOf(shownSections(buildSectionProgress(log)))).toEqual({ total: 5, ...progress });
});

test('a resource without sections wins no cup', () => {
  expect(progressOf(shownSections())).toEqual({ done: 0, total: 0, isSubmitted: false, isWon: false });
});
