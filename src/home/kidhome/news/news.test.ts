import { deployment } from '@deployment';
import { waitFor } from '@testing-library/react-native';
import type { NewsRecord } from '../../../api/records';
import { endErrands } from '../../../app/errand';
import { storage } from '../../../platform/storage';
import { homeInCloud } from '../../../testing/homeInCloud';
import { HomeNews } from './HomeNews';
import { newsTarget } from './newsLink';
import { forHome } from './newsList';

beforeEach(() => storage.removeItem('zoaZariHideThisNews'));

const notice = (id: string, more: Partial<NewsRecord> = {}): NewsRecord => ({
  id,
  title: id,
  region: 'HK',
  page: ['home'],
  is_show: 'Y',
  create_time: '2024-05-01 09:00:00',
  ...more,
});

test('the home shows its own notices, the newest first', () => {
  const news = [
    notice('old', { create_time: '2023-05-01 09:00:00' }),
    notice('one'),
    notice('two'),
    notice('mainland', { region: 'cn' }),
    notice('parents', { page: ['parents'] }),
    notice('hidden', { is_show: 'N' }),
    notice('damaged', { region: undefined, page: undefined }),
  ];
  expect(forHome(news, 'hk').map(({ id }) => id)).toEqual(['one', 'two', 'old']);
});

test('each member of the family reads for itself, and the count follows', async () => {
  const { home, app, params } = await homeInCloud();
  const news = new HomeNews(home);
  await news.fetch(false);
  expect(home.state).toMatchObject({ displayNews: false, newsData: { length: 4 }, readNewsData: [] });
  expect(params.newsBadgeNum).toBe(4);

  await Promise.all([news.fetch(true), news.fetch(false)]);
  expect(home.state.displayNews).toBe(true);
  home.state.currentNewsIndex = 3;
  const [first, , , last] = home.state.newsData;
  await Promise.all([news.toggleRead(last), news.toggleRead(last), news.toggleRead(first)]);
  expect(home.state).toMatchObject({
    newsData: { length: 2 },
    readNewsData: [first, last],
    currentNewsIndex: 1,
  });
  expect(params.newsBadgeNum).toBe(2);

  home.state.newsMode = 1;
  await news.toggleRead(last);
  await news.fetch(false);
  expect(home.state.readNewsData).toEqual([first]);

  const { id } = app.state.asyncStorage;
  app.state.asyncStorage.id = '102';
  await news.fetch(false);
  expect(home.state.newsData).toHaveLength(4);
  app.state.asyncStorage.id = id;
});

test('news that is late opens nowhere else', async () => {
  const { home, app } = await homeInCloud();
  const asked = new HomeNews(home).fetch(true);
  expect(app.state.isRefreshing).toBe(true);
  app.put({ navigator: { name: 'Setting' } as never });
  endErrands(app);
  await asked;
  expect([home.state.displayNews, app.state.isRefreshing]).toEqual([false, false]);
});

test('the last notice read closes the window', async () => {
  const { home } = await homeInCloud();
  const news = new HomeNews(home);
  await news.fetch(true);
  for (const one of home.state.newsData) {
    expect(home.state.displayNews).toBe(true);
    await news.toggleRead(one);
  }
  expect(home.state.displayNews).toBe(false);
});

test.each([
  ['empty', 'noNews'],
  ['html', 'timeout'],
] as const)('without news (%s) only whoever asks hears of it: %s', async (how, said) => {
  const { home, cloud, alerts } = await homeInCloud();
  const news = new HomeNews(home);
  cloud.fail({ path: '/news/get_list', how });
  await news.fetch(false);
  expect(alerts).toEqual([]);
  await news.fetch(true);
  expect(alerts).toEqual([said]);
  expect(home.state.displayNews).toBe(false);
});

test('news that did not come can be asked for again; what is known stays', async () => {
  const { home, cloud, answers, params } = await homeInCloud();
  const news = new HomeNews(home);
  await news.fetch(false);
  cloud.fail({ path: '/news/get_list', how: 'minus', times: 2 });
  await news.fetch(false);
  expect(params.newsBadgeNum).toBe(4);
  answers.push('retry');
  await news.fetch(true);
  await waitFor(() => expect(home.state.displayNews).toBe(true));
});

const { webHosts, legacyWebHosts } = deployment;
test.each([
  [`https://${webHosts.live}/hk/course/31`, 'course'],
  [`https://${webHosts.live}/hk/resource/main/course`, 'course'],
  [`https://${webHosts.live.toUpperCase()}/hk/resource/main/7`, 'resource'],
  [`https://${legacyWebHosts.hk}/resource/7`, 'oldResource'],
  [`https://${webHosts.live}/play/fishgame`, 'award'],
  [`https://${webHosts.live}/about`, 'outside'],
  [`https://example.org/?next=${webHosts.live}/course`, 'outside'],
  [`https://${webHosts.live}@example.org/course`, 'outside'],
  ['https://', 'outside'],
])('%s leads to: %s', (url, target) => {
  expect(newsTarget(url, deployment)).toBe(target);
});
