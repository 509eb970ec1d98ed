/*
 * Shows a wall of works that can be filtered and grows by a page when its end comes near. The
 * works lie in the shared `works` store, while filter, classes, progress and total are state of
 * the screen. `fetch` loads the first page or the one at `next`, and `isFetching` holds back
 * further pages and `catchUp` meanwhile. A changed filter empties the store and begins anew;
 * `catchUp` instead joins a fresh first page to the works already there.
 */
import { StyleSheet, View } from 'react-native';
import { DONE, type Reply } from '../api/ask';
import type { SchoolClassRecord } from '../api/records';
import { fetchAllClasses, type HighlightRecord, type WorkFilter } from '../api/showcase';
import { Screen, type ScreenProps } from '../app/Screen';
import { say, tellTrouble } from '../app/talk';
import { whatCame } from '../app/whatCame';
import { ListState, type Progress } from '../courses/ListState';
import { withFirstPage } from '../courses/PagedRows';
import { colors } from '../ui/theme';
import { isCurrent } from './showcase/classes';
import { FilterBar } from './showcase/FilterBar';
import { type ShowcaseText, showcaseTexts } from './showcase/texts';
import { keyOf, Wall } from './showcase/Wall';
import { fetchShownWorks, works } from './showcase/works';

const PAGE = 20;

interface State {
  classes: SchoolClassRecord[];
  filter: WorkFilter;
  progress: Progress;
  total: number;
}

/** The wall on which teachers show what their pupils have made. */
export class Showcase extends Screen<object, State> {
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, showcaseTexts, 'title') });
  state: State = {
    classes: [],
    filter: { grade_id: '', class_id: '', search: '' },
    progress: 'busy',
    total: 0,
  };
  /**
   * `reload` doesn't look at this flag: a new first page may overtake a page on its way.
   */
  private isFetching = false;
  /** Where the next page begins. */
  private next = 0;

  protected onMount() {
    // The store outlives the screen, so works from an earlier visit have to go first.
    works.set([]);
    void this.fetchClasses();
    void this.reload();
  }
  private fetchClasses = async () => {
    const { result, data } = await fetchAllClasses(this.app);
    // A failure stays silent here; `beginAnew` asks again as long as there are no classes.
    if (result === DONE && !this.isClosed) this.setState({ classes: data.filter(isCurrent) });
  };
  private fetchPage(offset: number) {
    const { filter } = this.state;
    // A class says enough.
    return fetchShownWorks(this.app, offset, PAGE, filter.class_id ? { ...filter, grade_id: '' } : filter);
  }
  /** New works come first. Whoever has looked further stays there. */
  protected catchUp = async () => {
    if (this.isFetching) return undefined;
    const reply = await this.latest(this.fetchPage(0));
    if (reply?.result !== DONE) return reply;
    const { rows, total, came } = reply.data;
    const before = works.get();
    const known = withFirstPage(rows, before, keyOf);
    // Works added in front push the next page back by as many: with `next` at 40 and a list grown
    // from 40 to 43, it becomes 43. If the fresh page can't be joined, it replaces the wall and
    // counting starts again from `came`.
    this.next = known ? this.next + known.length - before.length : came;
    works.set(known ?? rows);
    this.setState({ progress: 'done', total });
    return reply;
  };
  /** From the first one, or behind those that are there. Answers with what went wrong, if anything did. */
  private async fetch(from: 'first' | 'next'): Promise<Reply | undefined> {
    this.isFetching = true;
    const offset = from === 'first' ? 0 : this.next;
    const reply = await this.latest(this.fetchPage(offset));
    // Without an answer `isFetching` stays set; a newer fetch that took over clears it with its
    // own.
    if (!reply) return undefined;
    this.isFetching = false;
    if (reply.result !== DONE) return reply;
    const { rows, total, came } = reply.data;
    // Counts what came, not the rows to show, should the two differ: from offset 20, with 20 come
    // and 18 rows, the next page begins at 40.
    this.next = offset + came;
    works.set([...(offset ? works.get() : []), ...rows]);
    // An empty page sets the total to 0, which makes `fetchMore` stop even if the reply's total
    // promises more.
    this.setState({ progress: 'done', total: came ? total : 0 });
    return undefined;
  }
  private reload = async () => {
    const trouble = await this.fetch('first');
    if (!trouble) return;
    whatCame(this.app, trouble);
    this.setState({ progress: 'failed' });
  };
  private beginAnew = () => {
    works.set([]);
    this.setState({ progress: 'busy' });
    if (!this.state.classes.length) void this.fetchClasses();
    void this.reload();
  };
  private fetchMore = async () => {
    if (this.isFetching || this.next >= this.state.total) return;
    const trouble = await this.fetch('next');
    if (trouble) await tellTrouble(this.app, trouble, { retry: () => void this.fetchMore() });
  };
  private choose = (change: Partial<WorkFilter>) => {
    const { filter } = this.state;
    const next = { ...filter, ...change };
    const isSame = (Object.keys(next) as (keyof WorkFilter)[]).every(
      (field) => next[field] === filter[field],
    );
    // `beginAnew` waits for setState, because `fetchPage` reads the filter from state. An
    // unchanged filter does nothing, so the wall isn't emptied for it.
    if (!isSame) this.setState({ filter: next }, this.beginAnew);
  };

  private open = (work: HighlightRecord, isWriting: boolean) =>
    this.navigation.navigate('Showone', { work, isWriting });

  render() {
    const { app } = this;
    const { classes, filter, progress } = this.state;
    const word = (key: ShowcaseText) => say(app, showcaseTexts, key);
    return (
      <View style={styles.page}>
        <FilterBar app={app} classes={classes} filter={filter} onFilter={this.choose} />
        <Wall
          app={app}
          topic={Object.values(filter).join()}
          onOpen={this.open}
          onNearEnd={this.fetchMore}
          onPull={this.reload}
          empty={
            <ListState
              app={app}
              hasSpinner
              progress={progress}
              text={word('noRecord')}
              failure={word('notArrived')}
              onRetry={this.beginAnew}
            />
          }
        />
      </View>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
