import { DONE } from '../../../api/ask';
import type { NewsRecord } from '../../../api/records';
import { errand } from '../../../app/errand';
import { askPerson, tellTrouble } from '../../../app/talk';
import { homeTexts } from '../../texts';
import type { Home } from '../homeState';
import { loadNews, newestFirst, newsKey } from './newsList';
import { markNews, readMarks } from './readMarks';

/** The notices of the home: unread ones are counted on the bar, and all can be opened there. */
export class HomeNews {
  private underWay?: ReturnType<typeof loadNews>;

  constructor(private readonly home: Home) {}

  private get me() {
    return this.home.app.state.asyncStorage.id;
  }
  private showCount(newsBadgeNum: number): void {
    this.home.navigation.setParams({ newsBadgeNum });
  }

  private close = () => void this.home.change({ displayNews: false });

  /** Taps on a slow network ask once, so that nothing opens again after it was closed. */
  private load() {
    this.underWay ??= loadNews(this.home.app).finally(() => {
      this.underWay = undefined;
    });
    return this.underWay;
  }
  /** Quietly, only the count changes; whoever asked for the news sees it open, or hears why not. */
  async fetch(isFromClick: boolean): Promise<void> {
    const { app } = this.home;
    const reply = await (isFromClick ? errand(app, this.load()) : this.load());
    // Somebody has gone on to something else.
    if (!reply) return this.close();
    if (reply.result !== DONE) {
      // What is known already stays.
      if (isFromClick)
        await tellTrouble(app, reply, { retry: () => void this.fetch(true), onGiveUp: this.close });
      return;
    }
    const news = reply.data;
    const marks = await readMarks(this.me);
    const isRead = (one: NewsRecord) => marks.includes(newsKey(one));
    const newsData = news.filter((one) => !isRead(one));
    await this.home.change({
      newsData,
      readNewsData: news.filter(isRead),
      // The quiet answer may come when the news is open already.
      ...(isFromClick && { displayNews: news.length > 0 }),
    });
    if (isFromClick && !news.length) await askPerson(app, homeTexts, 'noNews');
    this.showCount(newsData.length);
  }

  /** Moves a notice between what is unread and what is read. */
  toggleRead = async (notice: NewsRecord): Promise<void> => {
    const isRead = this.home.state.newsMode === 0;
    await markNews(this.me, newsKey(notice), isRead);
    const { newsData, readNewsData, currentNewsIndex } = this.home.state;
    const [from, to] = isRead ? [newsData, readNewsData] : [readNewsData, newsData];
    if (!from.includes(notice)) return;
    const left = from.filter((one) => one !== notice);
    const moved = newestFirst([...to, notice]);
    const [unread, read] = isRead ? [left, moved] : [moved, left];
    await this.home.change({
      newsData: unread,
      readNewsData: read,
      displayNews: unread.length > 0,
      currentNewsIndex: Math.max(0, Math.min(currentNewsIndex, left.length - 1)),
    });
    this.showCount(unread.length);
  };
}
