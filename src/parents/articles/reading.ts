import type { ArticleListRecord, YesNo } from '../../api/records';
import { earlierFirst } from '../../app/dates';

/** All articles, those that have been finished, or those that haven't. */
export type ReadFilter = '' | YesNo;

export const thoseOf = (articles: ArticleListRecord[], filter: ReadFilter): ArticleListRecord[] =>
  filter ? articles.filter(({ is_ceo_done }) => is_ceo_done === filter) : articles;

const DATE = 10;
const dayOf = ({ publish_time }: ArticleListRecord): string => (publish_time ?? '').slice(0, DATE);

/** The first to come out is number one. Those of one day stay as the cloud has put them. */
export const inOrderOfPublishing = (articles: ArticleListRecord[]): ArticleListRecord[] =>
  [...articles].sort((one, other) => earlierFirst(dayOf(one), dayOf(other)));

export const finishedFirst = (articles: ArticleListRecord[]): ArticleListRecord[] => [
  ...articles.filter(({ is_ceo_done }) => is_ceo_done === 'Y'),
  ...articles.filter(({ is_ceo_done }) => is_ceo_done !== 'Y'),
];
