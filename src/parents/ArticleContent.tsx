/*
 * Shows one article and sends what a parent says of it: stars, votes and answers to its questions.
 * A tap goes through choose, which marks it in picked, has it sent by submit and act, and loads
 * the article again when that has worked. What is drawn as chosen is put together from the taps,
 * from what is under way and from what the cloud has saved. Edits go through deeds, which are kept
 * per article outside the screen, and reach the shown article by follow.
 */
import { StyleSheet, View } from 'react-native';
import { type ArticleAddress, answerArticle, fetchArticle, rateArticle } from '../api/articles';
import { DONE, type Reply } from '../api/ask';
import type { ArticleDisplayRecord, Id } from '../api/records';
import { act, onUnderWay, underWay } from '../app/change';
import { deedsById } from '../app/deeds';
import { type HeaderContext, Screen } from '../app/Screen';
import { tellChange } from '../app/standing';
import { askPerson, say } from '../app/talk';
import { whatCame } from '../app/whatCame';
import { ListState, type Progress } from '../courses/ListState';
import { openOutside } from '../grownUps/openOutside';
import { isTabvane } from '../platform/tabvane';
import { FormScroll } from '../ui/FormScroll';
import { BackButton } from '../ui/Header';
import { colors, space } from '../ui/theme';
import { showToast } from '../ui/toast';
import { ArticleBody } from './articles/ArticleBody';
import { ArticleComments } from './articles/ArticleComments';
import { ArticleHead } from './articles/ArticleHead';
import { Opinion } from './articles/Opinion';
import { Quiz } from './articles/Quiz';
import { type Said, saidIn, withSaid } from './articles/said';
import { submit } from './articles/submit';
import { articleTexts } from './articles/texts';
import type { ArticleMenuParams } from './ParentsHome2';

interface Params extends ArticleMenuParams, ArticleAddress {
  resourceTitle: string;
}
/**
 * Tells the navigation's types which params this screen takes; nothing of it runs.
 */
declare module '../app/navigation' {
  interface RouteParams {
    ArticleContent: Params;
  }
}
const initialState = {
  article: undefined as ArticleDisplayRecord | undefined,
  progress: 'busy' as Progress,
  /** What has been tapped and isn't sent yet. */
  picked: {} as Said,
  /** How often the article has come. */
  loads: 0,
};

/** What parents say of each article meanwhile. */
const deedsOn = deedsById<ArticleDisplayRecord>();

/** An article with its stars, votes, questions and comments. */
export class ArticleContent extends Screen<Params, typeof initialState> {
  static navigationOptions = ({ app, navigation, screen }: HeaderContext<ArticleContent>) => ({
    title: navigation.params.resourceTitle,
    ...(isTabvane() &&
      screen && { left: <BackButton text={say(app, articleTexts, 'back')} onPress={screen.leave} /> }),
  });
  state = initialState;
  private readonly deeds = deedsOn(this.params.resourceId);

  /**
   * Both followers are given to atClose, so that they end with the screen. An edit that comes
   * before the article does changes nothing here, as null tells setState to leave the state alone.
   */
  protected onMount() {
    this.atClose(
      this.deeds.follow((edit) =>
        this.setState(({ article }) => (article ? { article: edit(article) } : null)),
      ),
    );
    // What is under way isn't in the state, yet sent reads it at each drawing, so a change there
    // must force one.
    this.atClose(onUnderWay(this.app, () => this.forceUpdate()));
  }
  protected onOpen() {
    void this.load();
  }
  /**
   * True says that the press has been dealt with: leave may have to ask first, and goes back by
   * itself.
   */
  protected onBackPress() {
    void this.leave();
    return true;
  }
  /** Where a film may play on after its page has closed, one is reminded to stop it. */
  leave = async (): Promise<void> => {
    // Where isTabvane() is false nobody is asked. Otherwise only the answer 'exit' lets the page
    // go, and any other outcome keeps it open.
    const mayGo =
      !isTabvane() || (await askPerson(this.app, articleTexts, 'exitWarning', ['exit', 'cancel'])) === 'exit';
    if (mayGo) this.navigation.goBack();
  };

  private fetch = () => this.deeds.onto(fetchArticle(this.app, this.params.resourceId));
  /** An article that is here stays, whatever comes of asking anew. */
  private load = async (): Promise<void> => {
    // What has been said may arrive later than that.
    if (this.isClosed) return;
    const reply = await this.latest(this.whileBusy(this.fetch()));
    if (!reply) return;
    const article = whatCame(this.app, reply);
    // Whoever has it, and has answered, has read it: the lists below show that.
    if (article) tellChange('articles');
    // An article without items has come but is empty, so it ends as 'done' and not as 'failed'.
    // The article in the state isn't touched in either case.
    if (!article?.item?.length) return this.setState({ progress: article ? 'done' : 'failed' });
    // The taps are dropped because the fresh article tells what has been said. The higher count
    // reaches ArticleComments, which can tell by it that the article has come again.
    this.setState(({ loads }) => ({ article, picked: {}, progress: 'done', loads: loads + 1 }));
  };

  /**
   * Works only after a load has ended in 'done'. In contrast to load it keeps picked, so a tap
   * still waiting isn't lost, and a reply that failed or has no items changes nothing.
   */
  protected catchUp = async () => {
    if (this.state.progress !== 'done') return undefined;
    const reply = await this.latest(this.fetch());
    if (reply?.result === DONE && reply.data.item?.length)
      this.setState(({ loads }) => ({ article: reply.data, loads: loads + 1 }));
    return reply;
  };

  /**
   * The name under which a change is kept while it is under way. choose and sent must build it
   * alike, or a choice from an earlier visit wouldn't be found. A star for article 12 gives
   * "article 12, star".
   */
  private whatOf = (about: Id): string => `article ${this.params.resourceId}, ${about}`;
  /** Each thing can be said once. What the cloud has already holds. */
  private choose = async (about: Id, chosen: Id, send: () => Promise<Reply>): Promise<void> => {
    const { app, deeds } = this;
    const [what, value] = [this.whatOf(about), String(chosen)];
    // Stops a second tap on the same thing before it marks or sends anything.
    if (underWay(app, what)) return showToast(say(app, articleTexts, 'underWay'));
    // Marked before sending, so that the tap shows at once.
    this.setState(({ picked }) => ({ picked: { ...picked, [about]: value } }));
    let found: ArticleDisplayRecord | undefined;
    // Asks the cloud whether this has been said already. Undefined means that it couldn't be
    // learnt, which is not the same as false. The article seen on the way is kept for show.
    const isThere = async () => {
      const { result, data } = await this.fetch();
      if (result !== DONE) return undefined;
      found = data;
      return about in saidIn(data.other_info);
    };
    // The article that isThere has found goes before the tapped value, since the cloud may hold
    // another choice than this one. Without it the value is added to the article at hand.
    const show = () => deeds.add((article) => found ?? withSaid(article, String(about), value));
    const isSaid = await submit(app, () =>
      act(app, { what, aim: value, send, isThere, looksWhenRefused: true, show }),
    );
    if (isSaid) void this.load();
  };
  private rate = (type: 'star' | 'vote', value: number) =>
    void this.choose(type, value, () => rateArticle(this.app, this.params, type, value));
  /**
   * The question names the change and its mark on the screen; the request itself is given only the
   * article and the answer.
   */
  private answer = (question: Id, answer: Id) =>
    void this.choose(question, answer, () => answerArticle(this.app, this.params, answer));

  private playFilm = (url: string) =>
    this.navigation.navigate('AVPlayerWithDownload', {
      videos: [url],
      streamingVideos: [],
      isDownload: false,
    });
  private openLink = (url: string) => void openOutside(this.app, url);

  /** What is on its way to the cloud, also from an earlier visit. */
  private sent({ question_list }: ArticleDisplayRecord): Said {
    const questions = (question_list ?? []).map(({ id }) => id);
    const all = ['star', 'vote', ...questions].map((about) => [
      about,
      underWay<string>(this.app, this.whatOf(about)),
    ]);
    // Anything not under way must go: an undefined left in here would wipe out the tap of the same
    // name when content spreads this over picked.
    return Object.fromEntries(all.filter(([, value]) => value !== undefined));
  }
  private content(article: ArticleDisplayRecord) {
    const { app, params } = this;
    const { loads } = this.state;
    // It can't be changed any more.
    const saved = saidIn(article.other_info);
    // The later one wins: saved over under way, and under way over tapped. With a tapped '4' and a
    // saved '5' for the star, '5' is shown.
    const picked = { ...this.state.picked, ...this.sent(article), ...saved };
    return (
      <>
        <ArticleHead
          title={params.resourceTitle}
          picture={article.info?.[0]?.thumbnail}
          time={article.create_time}
        />
        <View style={styles.column}>
          <ArticleBody app={app} items={article.item ?? []} onOpen={this.openLink} onFilm={this.playFilm} />
          <Opinion
            app={app}
            counts={article.other_info?.vote ?? []}
            saved={saved}
            picked={picked}
            onRate={this.rate}
          />
          <Quiz app={app} article={article} saved={saved} picked={picked} onAnswer={this.answer} />
          <ArticleComments app={app} article={params} loads={loads} onPosted={this.load} />
        </View>
      </>
    );
  }
  render() {
    const { app } = this;
    const { article, progress } = this.state;
    // The article is looked at before the progress, so one that is here stays in sight even if a
    // later load has failed.
    return (
      <View style={styles.page}>
        <FormScroll style={article ? styles.content : styles.empty}>
          {article ? (
            this.content(article)
          ) : (
            <ListState
              app={app}
              progress={progress}
              text={say(app, articleTexts, 'noContent')}
              failure={say(app, articleTexts, 'notArrived')}
              onRetry={this.load}
            />
          )}
        </FormScroll>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: space.xxl },
  empty: { flexGrow: 1, justifyContent: 'center' },
  // Lines that are any longer tire the eyes.
  column: { width: '100%', maxWidth: 720, alignSelf: 'center', paddingHorizontal: space.l, gap: space.xl },
});
