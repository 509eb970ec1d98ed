import { StyleSheet, View } from 'react-native';
import { type ArticleAddress, addComment, answerArticle, fetchArticle, rateArticle } from '../api/articles';
import { DONE, type Reply } from '../api/ask';
import type { ArticleDisplayRecord, Id } from '../api/records';
import { type HeaderContext, Screen } from '../app/Screen';
import { askPerson, say, tellTrouble } from '../app/talk';
import { ListState, type Progress } from '../courses/ListState';
import { openOutside } from '../grownUps/openOutside';
import { isTabvane } from '../platform/tabvane';
import { FormScroll } from '../ui/FormScroll';
import { BackButton } from '../ui/Header';
import { colors, space } from '../ui/theme';
import { ArticleHead } from './articles/ArticleHead';
import { ArticleText } from './articles/ArticleText';
import { Comments } from './articles/Comments';
import { Opinion } from './articles/Opinion';
import { Quiz } from './articles/Quiz';
import { nothingSaid, type Said, saidIn, withAnswer } from './articles/said';
import { articleTexts, notSubmitted } from './articles/texts';
import { whatCame } from './articles/whatCame';
import type { ArticleMenuParams } from './ParentsHome2';

interface Params extends ArticleMenuParams, ArticleAddress {
  resourceTitle: string;
}
declare module '../app/navigation' {
  interface RouteParams {
    ArticleContent: Params;
  }
}
const initialState = {
  article: undefined as ArticleDisplayRecord | undefined,
  progress: 'busy' as Progress,
  /** What the cloud knows of this parent: it can't be changed any more. */
  saved: nothingSaid,
  /** The same, with what has been tapped and isn't sent yet. */
  picked: nothingSaid,
  /** How often the article has come. */
  loads: 0,
};

/** An article with its stars, votes, questions and comments. */
export class ArticleContent extends Screen<Params, typeof initialState> {
  static navigationOptions = ({ app, navigation, screen }: HeaderContext<ArticleContent>) => ({
    title: navigation.params.resourceTitle,
    ...(isTabvane() &&
      screen && { left: <BackButton text={say(app, articleTexts, 'back')} onPress={screen.leave} /> }),
  });
  state = initialState;
  private latestLoad = 0;
  private isSending = false;

  protected onOpen() {
    void this.load();
  }
  protected onBackPress() {
    void this.leave();
    return true;
  }
  /** Where a film may play on after its page has closed, one is reminded to stop it. */
  leave = async (): Promise<void> => {
    const mayGo =
      !isTabvane() || (await askPerson(this.app, articleTexts, 'exitWarning', ['exit', 'cancel'])) === 'exit';
    if (mayGo) this.navigation.goBack();
  };

  /** An article that is here stays, whatever comes of asking anew. */
  private load = async (): Promise<void> => {
    const load = ++this.latestLoad;
    const reply = await this.whileBusy(fetchArticle(this.app, this.params.resourceId));
    if (this.isClosed || load !== this.latestLoad) return;
    const article = whatCame(this.app, reply);
    if (!article?.item?.length) return this.setState({ progress: article ? 'done' : 'failed' });
    const saved = saidIn(article.other_info);
    this.setState({ article, saved, picked: saved, progress: 'done', loads: load });
  };

  /** Asks first, for nothing can be taken back. True once the cloud has it. */
  private submit = async (send: () => Promise<Reply>): Promise<boolean> => {
    const { app } = this;
    if (this.isSending) return false;
    this.isSending = true;
    const answer = await askPerson(app, articleTexts, 'doYouConfirm', ['yes', 'no'], {});
    const reply = answer === 'yes' ? await this.whileBusy(send()) : undefined;
    this.isSending = false;
    if (reply && reply.result !== DONE) void tellTrouble(app, reply, { texts: notSubmitted });
    return reply?.result === DONE;
  };
  private choose = async (change: (said: Said) => Said, send: () => Promise<Reply>): Promise<void> => {
    this.setState(({ picked }) => ({ picked: change(picked) }));
    if (!(await this.submit(send))) return;
    this.setState(({ saved }) => ({ saved: change(saved) }));
    void this.load();
  };
  private rate = (type: 'star' | 'vote', value: number) =>
    void this.choose(
      (said) => ({ ...said, [type]: value }),
      () => rateArticle(this.app, this.params, type, value),
    );
  private answer = (question: Id, answer: Id) =>
    void this.choose(withAnswer(question, answer), () => answerArticle(this.app, this.params, answer));
  private comment = async (text: string): Promise<boolean> => {
    const isSent = await this.submit(() => addComment(this.app, this.params, text));
    if (isSent) void this.load();
    return isSent;
  };

  private playFilm = (url: string) =>
    this.navigation.navigate('AVPlayerWithDownload', {
      videos: [url],
      streamingVideos: [],
      isDownload: false,
    });
  private openLink = (url: string) => void openOutside(this.app, url);

  private content(article: ArticleDisplayRecord) {
    const { app, params } = this;
    const { saved, picked, loads } = this.state;
    return (
      <>
        <ArticleHead
          title={params.resourceTitle}
          picture={article.info?.[0]?.thumbnail}
          time={article.create_time}
        />
        <View style={styles.column}>
          <ArticleText items={article.item ?? []} onOpen={this.openLink} onFilm={this.playFilm} />
          <Opinion
            app={app}
            counts={article.other_info?.vote ?? []}
            saved={saved}
            picked={picked}
            onRate={this.rate}
          />
          <Quiz app={app} article={article} saved={saved} picked={picked} onAnswer={this.answer} />
          <Comments app={app} articleId={params.resourceId} loads={loads} onSend={this.comment} />
        </View>
      </>
    );
  }
  render() {
    const { app } = this;
    const { article, progress } = this.state;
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
