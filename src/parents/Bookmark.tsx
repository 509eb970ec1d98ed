/*
 * Shows the kept resources as a grid of cards and drops a card as soon as the shared bookmarks
 * store no longer holds its id. Opening, pulling and retrying go through load, which shows that it
 * is busy and reports trouble; catchUp asks the same question without either. Both hand the answer
 * to take, which filters it by the store before it reaches the state. Letting a bookmark go
 * changes no rows directly: the request goes to changeBookmark, and follow shortens the list when
 * the store reports the change.
 */
import { StyleSheet, View } from 'react-native';
import { DONE } from '../api/ask';
import type { BookmarkRecord } from '../api/records';
import { drawerScreenHeader } from '../app/drawerHeader';
import { initOpenResource } from '../app/launcher/initOpenResource';
import { Screen } from '../app/Screen';
import { say, tellTrouble } from '../app/talk';
import { bookmarks, changeBookmark, fetchBookmarks } from '../courses/bookmarks';
import { isPhoneUpright } from '../courses/gridOf';
import { ListState, type Progress, withoutAnswer } from '../courses/ListState';
import { ownName } from '../courses/localText';
import { BookmarkMark } from '../courses/PictureMarks';
import { courseTexts } from '../courses/texts';
import { GridList } from '../ui/list/GridList';
import { accentOf, colors } from '../ui/theme';
import { cardHeight, RESOURCE_CARD_GAP, ResourceCard } from './ResourceCard';
import { parentsTexts } from './texts';

interface State {
  rows: BookmarkRecord[];
  progress: Progress;
}
const keyOf = ({ res_id }: BookmarkRecord) => `${res_id}`;
/**
 * The store is searched with a number, because includes compares without conversion and would not
 * find 12 by the text "12".
 */
const isKept = ({ res_id }: BookmarkRecord): boolean => bookmarks.get().includes(Number(res_id));

/** What somebody has kept to find again: a tap opens it, the mark on its corner lets it go. */
export class Bookmark extends Screen<object, State> {
  static navigationOptions = drawerScreenHeader;
  protected readonly subject = 'bookmarks';
  state: State = { rows: [], progress: 'busy' };

  protected onMount() {
    this.atClose(bookmarks.subscribe(this.follow));
  }
  /** What has been let go, here or elsewhere, is gone at once. */
  private follow = () => {
    const rows = this.state.rows.filter(isKept);
    // The filter can only take rows away, so equal lengths mean that nothing changed and no redraw
    // is needed. A bookmark added elsewhere shows up with the next answer.
    if (rows.length < this.state.rows.length) this.setState({ rows });
  };
  protected onOpen() {
    void this.load();
  }
  private load = async (): Promise<void> => {
    const reply = await this.take(this.whileBusy(fetchBookmarks(this.app)));
    if (reply && reply.result !== DONE) await tellTrouble(this.app, reply, { retry: this.load });
  };
  protected catchUp = () => this.take(fetchBookmarks(this.app));
  /**
   * An answer without DONE leaves the rows as they are and changes just the progress, worked out
   * from its current value. No reply from latest changes nothing.
   */
  private async take(asked: ReturnType<typeof fetchBookmarks>) {
    const reply = await this.latest(asked);
    // Filtered on arrival, so that a bookmark let go while the request was under way does not come
    // back.
    if (reply?.result === DONE) this.setState({ rows: reply.data.filter(isKept), progress: 'done' });
    else if (reply) this.setState(({ progress }) => ({ progress: withoutAnswer(progress) }));
    return reply;
  }
  private remove = ({ res_id }: BookmarkRecord) => void changeBookmark(this.app, Number(res_id), false);

  private draw = (bookmark: BookmarkRecord) => {
    const { language } = this.app.state;
    const { cell } = this.grid();
    const name = ownName(bookmark, language);
    return (
      <>
        <ResourceCard
          resource={bookmark}
          language={language}
          cell={cell}
          onPress={() => void initOpenResource(this.app, { ...bookmark, ref_id: bookmark.res_id })}
        />
        <BookmarkMark
          isSet
          label={say(this.app, parentsTexts, 'removeBookmark', { name })}
          onPress={() => this.remove(bookmark)}
          style={styles.mark}
        />
      </>
    );
  };
  private grid() {
    const { state } = this.app;
    const columns = isPhoneUpright(state) ? 2 : 4;
    // Both outer edges are taken off before dividing, and rounding down keeps a row from growing
    // wider than the screen: a width of 401 in 2 columns gives (401 - 12) / 2 = 194.5, so 194.
    return { columns, cell: Math.floor((state.screenWidth - 2 * RESOURCE_CARD_GAP) / columns) };
  }
  render() {
    const { rows, progress } = this.state;
    const { columns, cell } = this.grid();
    return (
      <View style={styles.page}>
        <GridList
          rows={rows}
          keyOf={keyOf}
          columns={columns}
          cell={cell}
          edge={RESOURCE_CARD_GAP}
          heightOf={() => cardHeight(cell)}
          draw={this.draw}
          header={<View style={styles.top} />}
          color={accentOf(this.app.state)}
          onPull={this.load}
          pullTitle={say(this.app, courseTexts, 'pullToRefresh')}
          empty={
            <ListState
              app={this.app}
              progress={progress}
              text={say(this.app, parentsTexts, 'noContent')}
              failure={say(this.app, parentsTexts, 'getDataFailure')}
              onRetry={this.load}
            />
          }
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  top: { height: RESOURCE_CARD_GAP },
  mark: { position: 'absolute', top: RESOURCE_CARD_GAP, right: RESOURCE_CARD_GAP },
});
