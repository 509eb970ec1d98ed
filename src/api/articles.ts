/*
 * Asks the `article` service for covers, articles and comments, and sends back ratings, answers
 * and comments. Each function gathers its fields from the caller's state at the moment of the
 * call: who asks, which edition and, where it matters, which school. `ask` sends them, and the
 * helpers of `reading` and `pages` work on the replies that carry records. Failures come back as a
 * `result`, as `ask` doesn't throw.
 */
import { ask, type Caller, identity, merchantIdOf, type Reply } from './ask';
import { fetchRowsInTurn } from './pages';
import { listWith, recordWith, rowsWith } from './reading';
import type {
  ArticleCommentRecord,
  ArticleDisplayRecord,
  ArticleListRecord,
  ArticleMenuRecord,
  Id,
  Rows,
} from './records';

/** Which edition of the magazine. */
const edition = ({ state }: Caller) => ({ region: state.region.toUpperCase(), lang: state.language });
/**
 * Empty for whoever has no staff entry under their own id.
 */
const school = ({ state }: Caller) => merchantIdOf(state.asyncStorage);

/** The covers of the magazine with their parts. Only the home asks for what is new. */
export const fetchArticleMenus = (
  app: Caller,
  { isHome = false } = {},
): Promise<Reply<ArticleMenuRecord[]>> =>
  ask(app, 'article', '/main/get_menu', {
    ...identity(app),
    ...(isHome && { is_new: 'Y' }),
    ...edition(app),
    merchant_id: school(app),
    checksum: '',
  }).then(listWith('id', 'name'));

/**
 * So high that an ordinary list fits into one request.
 */
const MOST_ARTICLES = 9999;
/** Badges count everywhere but in Malaysia. */
const withBadges = ({ state }: Caller, isWanted: boolean) => (isWanted && state.region !== 'my' ? 'Y' : '');

/**
 * `hasBadges` is taken out of the fields and goes out as `is_ceo`: `Y` if wanted, but empty in the
 * region `my` even then. The rest, `menu` and `merchantId`, is sent under exactly these names.
 */
const fetchList = (
  app: Caller,
  menuId: Id,
  { hasBadges, ...which }: { hasBadges: boolean; menu: Id; merchantId?: string },
): Promise<Reply<ArticleListRecord[]>> =>
  fetchRowsInTurn((offset) =>
    ask<Rows<ArticleListRecord>>(app, 'article', '/main/get_display_list', {
      ...identity(app),
      ...edition(app),
      offset,
      limit: MOST_ARTICLES,
      menu_id: menuId,
      ...which,
      is_ceo: withBadges(app, hasBadges),
      checksum: '',
    }).then(rowsWith('id', 'title')),
  );

/**
 * The cover's id goes out twice, as `menu_id` and as `menu`; `fetchReadRecord` leaves the second
 * one empty and names no school.
 */
export const fetchArticles = (
  app: Caller,
  menuId: Id,
  hasBadges: boolean,
): Promise<Reply<ArticleListRecord[]>> =>
  fetchList(app, menuId, { hasBadges, menu: menuId, merchantId: school(app) });

/** The articles behind a cover, for their badges. */
export const fetchReadRecord = (app: Caller, menuId: Id): Promise<Reply<ArticleListRecord[]>> =>
  fetchList(app, menuId, { hasBadges: true, menu: '' });

/**
 * The article's id is enough here, whereas ratings, answers and comments also name the cover.
 */
export const fetchArticle = (app: Caller, id: Id): Promise<Reply<ArticleDisplayRecord>> =>
  ask(app, 'article', '/main/get_display', { ...identity(app), ...edition(app), id, checksum: '' }).then(
    recordWith({ question_list: ['id', 'title'], answer: ['id', 'question_id', 'title'] }),
  );

/** An article, and the cover behind which it was found. */
export interface ArticleAddress {
  resourceId: Id;
  menuId: Id;
}
/**
 * Four stars go out as `type: 'star', value: 4`. The range of the value isn't checked here.
 */
const addRecord = (
  app: Caller,
  { resourceId, menuId }: ArticleAddress,
  record: { type: 'star' | 'vote' | 'answer'; value: Id; merchant_id?: string },
): Promise<Reply> =>
  ask(app, 'article', '/main/add_record', {
    ...identity(app),
    menu_id: menuId,
    ...edition(app),
    id: resourceId,
    ...record,
    checksum: '',
  });

/** A rating from 1 to 5 stars, or one of six votes. */
export const rateArticle = (
  app: Caller,
  article: ArticleAddress,
  type: 'star' | 'vote',
  value: number,
): Promise<Reply> => addRecord(app, article, { type, value });

/**
 * The value is the id of the chosen answer, not that of its question. Of the three types only this
 * one carries the school.
 */
export const answerArticle = (app: Caller, article: ArticleAddress, answerId: Id): Promise<Reply> =>
  addRecord(app, article, { type: 'answer', value: answerId, merchant_id: school(app) });

export const COMMENTS_AT_ONCE = 20;
/**
 * One page for each call, unlike the lists of articles: an offset of 20 asks for the second page.
 */
export const fetchComments = (
  app: Caller,
  articleId: Id,
  offset: number,
): Promise<Reply<Rows<ArticleCommentRecord>>> =>
  ask(app, 'article', '/user_comment/get_list', {
    ...identity(app),
    offset,
    limit: COMMENTS_AT_ONCE,
    ...edition(app),
    article_id: articleId,
    checksum: '',
  }).then(rowsWith());

/**
 * The text is sent as it is, neither trimmed nor checked for being empty.
 */
export const addComment = (
  app: Caller,
  { resourceId, menuId }: ArticleAddress,
  comment: string,
): Promise<Reply> =>
  ask(app, 'article', '/user_comment/add', {
    ...identity(app),
    menu_id: menuId,
    ...edition(app),
    article_id: resourceId,
    comment,
    checksum: '',
  });
