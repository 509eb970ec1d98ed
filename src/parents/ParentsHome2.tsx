/*
 * Lists the articles behind one cover, with a choice of part and of read filter above them. The
 * first load fetches the parts and makes the first one active; once they are there, load goes
 * straight to the articles. Choosing a part or a filter empties the rows, stores the choice and
 * runs load once the state has taken it, since fetchArticles and take read the choice from the
 * state. Answers are filtered and put in order before they are stored, so the rows, their numbers
 * and the count describe the same list.
 */
import { StyleSheet, View } from 'react-native';
import { fetchArticleMenus, fetchArticles } from '../api/articles';
import { DONE } from '../api/ask';
import { isSameId } from '../api/ids';
import type { ArticleListRecord, ArticleMenuRecord, Id } from '../api/records';
import { Screen, type ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { whatCame } from '../app/whatCame';
import type { Progress } from '../courses/ListState';
import { RoundButton } from '../ui/RoundButton';
import { colors } from '../ui/theme';
import { ArticleCard, articleGrid } from './articles/ArticleCard';
import { CoverStory } from './articles/CoverStory';
import { partsOf } from './articles/covers';
import { ListHead } from './articles/ListHead';
import { MagazineList } from './articles/MagazineList';
import { inOrderOfPublishing, type ReadFilter, thoseOf } from './articles/reading';
import { listTexts } from './articles/texts';

/** The cover that has been opened; all that lies behind it is told too. */
export interface ArticleMenuParams {
  menuId: Id;
  /** "ceo": in parts, with badges; "ceoss": nobody keeps count. */
  alias?: string;
  platform?: unknown;
  region?: unknown;
  title: string;
  banner?: string | null;
  description?: string | null;
}
/**
 * Adds the route to the shared table of parameters, so that navigate can check what is passed to
 * it.
 */
declare module '../app/navigation' {
  interface RouteParams {
    ParentsHome2: ArticleMenuParams;
  }
}

interface State {
  /**
   * Empty until the menus have arrived; load takes that as the sign that it must ask for them.
   */
  typeDataSource: ArticleMenuRecord[];
  activeTypeId: Id;
  filter: ReadFilter;
  /**
   * Holds the articles left after the filter, not the answer as it came.
   */
  rawData: ArticleListRecord[];
  progress: Progress;
  showDescription: boolean;
}

/** The articles behind a cover. */
export class ParentsHome2 extends Screen<ArticleMenuParams, State> {
  static navigationOptions = ({ app, navigation }: ScreenProps) => ({
    title: navigation.params.title,
    right: navigation.params.alias !== 'ceoss' && (
      <RoundButton
        icon="cup"
        label={say(app, listTexts, 'record')}
        color={colors.orangeDark}
        onPress={() => navigation.navigate('ArticleReadRecord', navigation.params as ArticleMenuParams)}
      />
    ),
  });
  protected readonly subject = 'articles';
  state: State = {
    typeDataSource: [],
    activeTypeId: this.params.menuId,
    filter: '',
    rawData: [],
    progress: 'busy',
    showDescription: false,
  };

  protected onOpen() {
    void this.load();
  }
  /** The parts first, where there are any, and then the articles of one of them. */
  private load = async (): Promise<void> => {
    this.setState({ progress: 'busy' });
    if (!this.state.typeDataSource.length) {
      const menus = whatCame(this.app, await this.whileBusy(fetchArticleMenus(this.app)));
      if (this.isClosed) return;
      // The parts stay empty here, so another try asks for the menus again.
      if (!menus) return this.setState({ progress: 'failed' });
      const parts = partsOf(menus, this.params.menuId, say(this.app, listTexts, 'all'));
      // Waits until React has taken over the state. Without that, loadArticles could still read
      // the menuId the screen began with and ask for the wrong articles.
      await new Promise<void>((done) =>
        this.setState({ typeDataSource: parts, activeTypeId: parts[0].id }, done),
      );
    }
    return this.loadArticles();
  };
  private fetchArticles = () => fetchArticles(this.app, this.state.activeTypeId, this.params.alias === 'ceo');
  private async loadArticles(): Promise<void> {
    // Somebody may choose another part meanwhile.
    const reply = await this.latest(this.whileBusy(this.fetchArticles()));
    // An overtaken request ends here without touching the progress, which belongs to the newer
    // one.
    if (!reply) return;
    const articles = whatCame(this.app, reply);
    if (articles) this.take(articles);
    else this.setState({ progress: 'failed' });
  }
  private take(articles: ArticleListRecord[]): void {
    // The filter is applied here and not in the request, so catchUp respects it as well.
    const rawData = inOrderOfPublishing(thoseOf(articles, this.state.filter));
    this.setState({ rawData, progress: 'done' });
  }
  protected catchUp = async () => {
    // They are still to come.
    if (this.state.progress !== 'done') return undefined;
    const reply = await this.latest(this.fetchArticles());
    if (reply?.result === DONE) this.take(reply.data);
    return reply;
  };

  private choosePart = (activeTypeId: Id) => {
    // Choosing the active part again does nothing. Another part starts without a filter, and load
    // runs as the callback so that it finds the new id in the state.
    if (!isSameId(activeTypeId, this.state.activeTypeId))
      this.setState({ activeTypeId, filter: '', rawData: [] }, this.load);
  };
  /**
   * The articles are fetched again rather than sifted from rawData, which lacks what the former
   * filter removed.
   */
  private chooseFilter = (filter: ReadFilter) => this.setState({ filter, rawData: [] }, this.load);
  private open = ({ id, title }: ArticleListRecord) =>
    this.navigation.navigate('ArticleContent', { ...this.params, resourceId: id, resourceTitle: title });
  /**
   * Places count from 0 and the cards from 1, by the filtered list: an article may be number 5
   * under one filter and 2 under another.
   */
  private draw = (article: ArticleListRecord, place: number) => (
    <ArticleCard article={article} number={place + 1} onPress={() => this.open(article)} />
  );

  render() {
    const { app, params } = this;
    const { typeDataSource, activeTypeId, filter, rawData, progress, showDescription } = this.state;
    return (
      <View style={styles.page}>
        <MagazineList
          app={app}
          grid={articleGrid(app.state)}
          rows={rawData}
          draw={this.draw}
          header={
            <ListHead
              app={app}
              banner={params.banner}
              parts={params.alias === 'ceo' ? typeDataSource : []}
              chosen={activeTypeId}
              count={rawData.length}
              filter={filter}
              onAbout={() => this.setState({ showDescription: true })}
              onPart={this.choosePart}
              onFilter={this.chooseFilter}
            />
          }
          progress={progress}
          texts={listTexts}
          onReload={this.load}
        />
        {showDescription && (
          <CoverStory
            app={this.app}
            title={params.title}
            description={params.description ?? ''}
            onClose={() => this.setState({ showDescription: false })}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
