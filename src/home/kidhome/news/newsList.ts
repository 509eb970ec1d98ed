import { ask, identity, type Reply } from '../../../api/ask';
import type { NewsRecord, Region, Rows } from '../../../api/records';
import type { App } from '../../../app/App';

const MOST = 50;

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
  const fields = { ...identity(app), offset: 0, limit: MOST, order: '', sort: '', lang: app.state.language };
  const reply = await ask<Rows<NewsRecord>>(app, 'resource', '/news/get_list', fields, {
    // One desk writes the news for everybody.
    keysOf: 'hk',
    evenOffline: true,
  });
  return { result: reply.result, data: forHome(reply.data?.rows ?? [], app.state.region) };
}
