import { ask, type Caller, identity, merchantIdOf, type Reply } from './ask';
import { fetchRowsInTurn } from './pages';
import type {
  ArticleCommentRecord,
  ArticleDisplayRecord,
  ArticleListRecord,
  ArticleMenuRecord,
  Id,
  Rows,
} from './records';

const place = ({ state }: Caller) => ({ region: state.region.toUpperCase(), lang: state.language });
const school = ({ state }: Caller) => merchantIdOf(state.asyncStorage);

/** The covers of the magazine with their parts. Only the home asks for what is new. */
export const fetchArticleMenus = (
  app: Caller,
  { isHome = false } = {},
): Promise<Reply<ArticleMenuRecord[]>> =>
  ask(app, 'article', '/main/get_menu', {
    ...identity(app),
    ...(isHome && { is_new: 'Y' }),
    ...place(app),
    merchant_id: school(app),
    checksum: '',
  });

const MOST_ARTICLES = 9999;
/** Badges count everywhere but in Malaysia. */
const withBadges = ({ state }: Caller, isWanted: boolean) => (isWanted && state.region !== 'my' ? 'Y' : '');

export const fetchArticles = (
  app: Caller,
  menuId: Id,
  hasBadges: boolean,
): Promise<Reply<ArticleListRecord[]>> =>
  fetchRowsInTurn((offset) =>
    ask<Rows<ArticleListRecord>>(app, 'article', '/main/get_display_list', {
      ...identity(app),
      ...place(app),
      offset,
      limit: MOST_ARTICLES,
      menu_id: menuId,
      menu: menuId,
      is_ceo: withBadges(app, hasBadges),
      merchantId: school(app),
      checksum: '',
    }),
  );

/** The articles behind a cover, for their badges. */
export const fetchReadRecord = (app: Caller, menuId: Id): Promise<Reply<ArticleListRecord[]>> =>
  fetchRowsInTurn((offset) =>
    ask<Rows<ArticleListRecord>>(app, 'article', '/main/get_display_list', {
      ...identity(app),
      ...place(app),
      offset,
      limit: MOST_ARTICLES,
      menu_id: menuId,
      menu: '',
      is_ceo: withBadges(app, true),
      checksum: '',
    }),
  );

export const fetchArticle = (app: Caller, id: Id): Promise<Reply<ArticleDisplayRecord>> =>
  ask(app, 'article', '/main/get_display', { ...identity(app), ...place(app), id, checksum: '' });

/** An article, and the cover behind which it was found. */
export interface ArticleAddress {
  resourceId: Id;
  menuId: Id;
}
/** A rating from 1 to 5 stars, or one of six votes. */
export const rateArticle = (
  app: Caller,
  { resourceId, menuId }: ArticleAddress,
  type: 'star' | 'vote',
  value: number,
): Promise<Reply> =>
  ask(app, 'article', '/main/add_record', {
    ...identity(app),
    menu_id: menuId,
    ...place(app),
    id: resourceId,
    type,
    value,
    checksum: '',
  });

export const answerArticle = (
  app: Caller,
  { resourceId, menuId }: ArticleAddress,
  answerId: Id,
): Promise<Reply> => {
  const { region, lang } = place(app);
  return ask(app, 'article', '/main/add_record', {
    ...identity(app),
    menu_id: menuId,
    region,
    id: resourceId,
    type: 'answer',
    value: answerId,
    lang,
    merchant_id: school(app),
    checksum: '',
  });
};

const COMMENTS_AT_ONCE = 20;
export const fetchComments = (
  app: Caller,
  articleId: Id,
  offset: number,
): Promise<Reply<Rows<ArticleCommentRecord>>> =>
  ask(app, 'article', '/user_comment/get_list', {
    ...identity(app),
    offset,
    limit: COMMENTS_AT_ONCE,
    ...place(app),
    article_id: articleId,
    checksum: '',
  });

export const addComment = (
  app: Caller,
  { resourceId, menuId }: ArticleAddress,
  comment: string,
): Promise<Reply> =>
  ask(app, 'article', '/user_comment/add', {
    ...identity(app),
    menu_id: menuId,
    ...place(app),
    article_id: resourceId,
    comment,
    checksum: '',
  });
