import type { Reply } from '../../../api/ask';
import { fetchNews } from '../../../api/messages';
import type { NewsRecord, Region } from '../../../api/records';
import type { App } from '../../../app/App';

/** A notice that changes its title or time is a new one. */
export const newsKey = ({ id, title, create_time }: NewsRecord): string => `${id}_${title}_${create_time}`;

export const newestFirst = (news: NewsRecord[]): NewsRecord[] =>
  [...news].sort((one, other) => (other.create_time ?? '').localeCompare(one.create_time ?? ''));

/** The service sends the notices of all regions and pages. */
export const forHome = (news: NewsRecord[], region: Region): NewsRecord[] =>
  newestFirst(
    news.filter(
      (one) => one.region?.toLowerCase() === region && one.page?.includes('home') && one.is_show === 'Y',
    ),
  );

/** What the home tells. */
export async function loadNews(app: App): Promise<Reply<NewsRecord[]>> {
  const { result, data } = await fetchNews(app);
  return { result, data: forHome(data.rows, app.state.region) };
}
