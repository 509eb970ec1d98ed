import type { Calendar } from '../calendar';
import { articles } from './articles';
import { createComments } from './comments';
import { covers, parts } from './covers';
import type { Magazine } from './magazine';

/** What parents read. */
export const createMagazine = (date: Calendar): Magazine => ({
  covers: [...covers, ...parts],
  articles: articles.map((article) => ({ ...article, time: date(article.day, '07:30:00') })),
  comments: createComments(date),
  opinions: new Map(),
});
