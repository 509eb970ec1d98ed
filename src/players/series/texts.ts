import { pack } from '../../app/pack';
import { courseTexts } from '../../courses/texts';

export const seriesTexts = pack({
  loading: ['加載中，請稍候。', '加载中，请稍候。', 'Please wait.'],
  empty: courseTexts.emptySection,
});
