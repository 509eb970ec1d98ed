/*
 * Lays out a badge for each article of a menu, under a sentence that tells how many have been
 * read. Loading and catching up share fetch and take, and take puts the rows into the state
 * already sorted, so the drawing needn't care about order. Sizes aren't stored: grid works them
 * out from the window's width and the number of rows whenever they are needed.
 */
import { StyleSheet, View } from 'react-native';
import { fetchReadRecord } from '../api/articles';
import { DONE } from '../api/ask';
import type { ArticleListRecord } from '../api/records';
import { Screen, type ScreenContext } from '../app/Screen';
import { say } from '../app/talk';
import { whatCame } from '../app/whatCame';
import { ListState, type Progress } from '../courses/ListState';
import { FriendsWord } from '../ui/FriendsWord';
import { EmptyList } from '../ui/list/EmptyList';
import { GridList } from '../ui/list/GridList';
import { pictures } from '../ui/pictures';
import { colors, space } from '../ui/theme';
import { ReadBadge } from './articles/ReadBadge';
import { finishedFirst, thoseOf } from './articles/reading';
import { listTexts } from './articles/texts';
import type { ArticleMenuParams } from './ParentsHome2';

declare module '../app/navigation' {
  interface RouteParams {
    ArticleReadRecord: ArticleMenuParams;
  }
}
const COLUMNS = 4;
/** A few badges are no larger than this, and stand in the middle. */
const LARGEST = 180;
const initialState = { rawData: [] as ArticleListRecord[], progress: 'busy' as Progress };

/** A badge for every article behind a cover; those that have been won come first. */
export class ArticleReadRecord extends Screen<ArticleMenuParams, typeof initialState> {
  static navigationOptions = ({ app }: ScreenContext) => ({ title: say(app, listTexts, 'record') });
  state = initialState;

  protected onOpen() {
    void this.load();
  }
  private load = async (): Promise<void> => {
    // Back to no rows and 'busy', so that a retry shows the word for waiting in place of the
    // failure.
    this.setState(initialState);
    const reply = await this.take(this.whileBusy(this.fetch()));
    // When whatCame yields a list, take has stored it already, and without a reply there is
    // nothing to tell. An empty list counts as come too, since an empty array is truthy.
    if (!reply || whatCame(this.app, reply)) return;
    this.setState({ progress: 'failed' });
  };
  private fetch = () => fetchReadRecord(this.app, this.params.menuId);
  /**
   * Stores only a reply that is DONE but hands back whatever latest gives, so that load can tell a
   * failure from success and catchUp can pass it on.
   */
  private async take(asked: ReturnType<typeof this.fetch>) {
    const reply = await this.latest(asked);
    if (reply?.result === DONE) this.setState({ rawData: finishedFirst(reply.data), progress: 'done' });
    return reply;
  }
  /**
   * Leaves the rows in sight while it asks, and does so only once a list has come.
   */
  protected catchUp = async () => (this.state.progress === 'done' ? this.take(this.fetch()) : undefined);

  private draw = (article: ArticleListRecord, place: number) => (
    <ReadBadge article={article} place={place} size={this.grid().cell} />
  );
  private grid() {
    const { screenWidth } = this.app.state;
    // At least one column, or no rows would mean a division by zero. If space.m is 10 and the
    // width 400, two articles get cells of min(180, 190) = 180 with an edge of 20, and eight get
    // four columns of 95 with an edge of 10.
    const columns = Math.max(1, Math.min(COLUMNS, this.state.rawData.length));
    const cell = Math.min(LARGEST, Math.floor((screenWidth - 2 * space.m) / columns));
    return { columns, cell, edge: (screenWidth - columns * cell) / 2 };
  }
  /**
   * As high as it is wide, so each badge has a square.
   */
  private heightOf = () => this.grid().cell;
  private howMany(): string {
    const { rawData } = this.state;
    const [all, read] = [rawData.length, thoseOf(rawData, 'Y').length];
    // Of 5 articles, 0 read gives 'noneRead', 3 give 'someRead' and 5 give 'allRead'.
    const key = read === 0 ? 'noneRead' : read < all ? 'someRead' : 'allRead';
    return say(this.app, listTexts, key, { all, read });
  }

  render() {
    const { app } = this;
    const { rawData, progress } = this.state;
    const word = (key: keyof typeof listTexts) => say(app, listTexts, key);
    return (
      <View style={styles.page}>
        <GridList
          rows={rawData}
          {...this.grid()}
          heightOf={this.heightOf}
          draw={this.draw}
          header={
            rawData.length > 0 ? (
              <FriendsWord friend={pictures.sections.STORYBOOK} text={this.howMany()} />
            ) : null
          }
          empty={
            progress === 'busy' ? (
              <EmptyList text={word('wait')} />
            ) : (
              <ListState
                app={app}
                progress={progress}
                text={word('noContent')}
                failure={word('notArrived')}
                onRetry={this.load}
              />
            )
          }
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
