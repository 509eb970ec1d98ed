/*
 * Borrows the course texts for waiting and for an empty series.
 */
import { pack } from '../../app/pack';
import { courseTexts } from '../../courses/texts';

export const seriesTexts = pack({
  loading: courseTexts.wait,
  empty: courseTexts.emptySection,
});
