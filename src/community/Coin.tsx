/*
 * Shows the family's coin totals and a paged history of what changed them, for the members chosen
 * in the strip. Family and choice live in state, while the history is a PagedRows object that
 * redraws the screen through `onChange`. Mounting, pulling and choosing all lead to `load`, which
 * fetches the account and the history together; nearing the end of the list leads to `loadMore`. A
 * new choice replaces the PagedRows object before loading, so that rows of one choice don't mix
 * with those of another.
 */
import { StyleSheet, View } from 'react-native';
import { fetchAccount } from '../api/account';
import { DONE, type Reply } from '../api/ask';
import { fetchCoinHistory } from '../api/coins';
import { isSameId } from '../api/ids';
import type { CoinHistoryRecord, FamilyMemberRecord } from '../api/records';
import { whileBusy } from '../app/busy';
import { drawerScreenHeader } from '../app/drawerHeader';
import { Screen } from '../app/Screen';
import { say, tellTrouble } from '../app/talk';
import { whatCame } from '../app/whatCame';
import { isPhoneUpright } from '../courses/gridOf';
import { ListState } from '../courses/ListState';
import { PagedRows } from '../courses/PagedRows';
import { courseTexts } from '../courses/texts';
import { GridList } from '../ui/list/GridList';
import { Spinner } from '../ui/Spinner';
import { accentOf, colors, space } from '../ui/theme';
import { CoinRow, ROW_HEIGHT } from './coins/CoinRow';
import { CoinTotals } from './coins/CoinTotals';
import { MemberStrip } from './coins/MemberStrip';
import { coinTexts } from './coins/texts';

interface State {
  family: FamilyMemberRecord[];
  /** Ids of the members whose coins show; there is always one. */
  chosen: readonly string[];
}
const EDGE = 7;
const isMissing = ({ result }: Reply) => result !== DONE;
/**
 * The key is made of three fields, so two records alike in time, member and title share one key.
 */
const keyOf = ({ create_time, create_user, title }: CoinHistoryRecord) =>
  [create_time, create_user, title].join();

/** How many coins the family has, and what brought them or took them away. */
export class Coin extends Screen<object, State> {
  static navigationOptions = drawerScreenHeader;
  protected readonly subject = 'lessons';
  /**
   * Stored values fill the first drawing, before a reply is there. The id becomes a string because
   * `toggle` compares strings.
   */
  state: State = {
    family: this.app.state.asyncStorage.family ?? [],
    chosen: [String(this.app.state.asyncStorage.id)],
  };
  private history = this.newHistory();

  protected onMount() {
    void this.load();
  }
  protected catchUp = async () => {
    const [family, history] = await Promise.all([this.fetchFamily(), this.history.catchUp()]);
    // A failed account goes before the history's answer, even if that one failed too.
    return isMissing(family) ? family : history;
  };
  private newHistory() {
    return new PagedRows<CoinHistoryRecord>({
      limit: 10,
      // The choice is read when a page is asked for, so `toggle` may load only after its setState
      // has gone through.
      fetchPage: (offset, limit) => fetchCoinHistory(this.app, [...this.state.chosen], offset, limit),
      keyOf,
      onChange: () => !this.isClosed && this.forceUpdate(),
    });
  }
  private load = async (): Promise<void> => {
    const replies = await this.latest(Promise.all([this.fetchFamily(), this.history.restart()]));
    if (replies) await this.tell(replies, this.reload);
  };
  private async fetchFamily(): Promise<Reply> {
    const reply = await fetchAccount(this.app, this.app.state.asyncStorage.familyToken ?? '');
    // After a failure or without a family in the reply the old members stay. An empty array counts
    // as a family and replaces them.
    const family = reply.result === DONE && reply.data?.family;
    if (family && !this.isClosed) this.setState({ family });
    return reply;
  }
  private reload = () => void whileBusy(this.app, this.load());
  private loadMore = async (): Promise<void> => {
    const reply = await this.history.more();
    if (reply) await this.tell([reply], this.loadMore);
  };
  /**
   * Tells one trouble at most, the first in the order of `replies`. With rows on show, or a
   * history that is done, the failure text of the empty list can't appear, so a message with a
   * retry is needed.
   */
  private async tell(replies: Reply[], retry: () => void): Promise<void> {
    const trouble = replies.find(isMissing);
    if (!trouble || this.isClosed) return;
    // A list that didn't come says so itself.
    if (this.history.rows.length || this.history.progress === 'done')
      await tellTrouble(this.app, trouble, { retry });
    else whatCame(this.app, trouble);
  }

  private toggle = ({ permit_user }: FamilyMemberRecord): void => {
    const { chosen } = this.state;
    const id = String(permit_user);
    // If taking the id out changes nothing, it wasn't chosen and is added. From ['103'], a press
    // on 104 gives ['103', '104'], one on 103 then gives ['104'], and another on 104 would give
    // [], so the old choice stays. That last press still loads the history again.
    const others = chosen.filter((one) => one !== id);
    const next = others.length === chosen.length ? [...chosen, id] : others;
    this.setState({ chosen: next.length ? next : chosen }, () => {
      this.history = this.newHistory();
      void this.load();
    });
  };

  private memberOf = (id: string | number): FamilyMemberRecord | undefined =>
    this.state.family.find(({ permit_user }) => isSameId(permit_user, id));
  private header(chosen: FamilyMemberRecord[]) {
    const { family } = this.state;
    return (
      <View style={styles.header}>
        <View style={styles.part}>
          <CoinTotals app={this.app} family={family} chosen={chosen} />
        </View>
        <View style={styles.part}>
          <MemberStrip app={this.app} family={family} chosen={chosen} onToggle={this.toggle} />
        </View>
      </View>
    );
  }
  private nothing() {
    if (this.history.progress === 'busy')
      return (
        <View style={styles.busy}>
          <Spinner />
        </View>
      );
    return (
      <ListState
        app={this.app}
        progress={this.history.progress}
        text={say(this.app, coinTexts, 'empty')}
        failure={say(this.app, courseTexts, 'recordsNotArrived')}
        onRetry={this.reload}
      />
    );
  }
  render() {
    const { screenWidth } = this.app.state;
    // An id without a member in `family` falls out here, so this list can be shorter than the
    // choice in state, even empty.
    const chosen = this.state.chosen.flatMap((id) => this.memberOf(id) ?? []);
    // On 1024 points with two columns, a cell is (1024 - 14) / 2 = 505 wide.
    const columns = isPhoneUpright(this.app.state) ? 1 : 2;
    // A row gets its member only when several are chosen; with one, they would all name the same
    // person.
    return (
      <View style={styles.page}>
        <GridList
          rows={this.history.rows}
          keyOf={keyOf}
          columns={columns}
          cell={Math.floor((screenWidth - 2 * EDGE) / columns)}
          edge={EDGE}
          heightOf={() => ROW_HEIGHT}
          draw={(record) => (
            <CoinRow
              record={record}
              member={chosen.length > 1 ? this.memberOf(record.create_user) : undefined}
            />
          )}
          header={this.header(chosen)}
          empty={this.nothing()}
          color={accentOf(this.app.state)}
          onPull={this.reload}
          pullTitle={say(this.app, courseTexts, 'pullToRefresh')}
          onNearEnd={() => void this.loadMore()}
        />
      </View>
    );
  }
}

/**
 * The two parts share a line once twice 330 points, the gap and the padding fit; otherwise the
 * second wraps below.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  // Side by side where there is room.
  header: { padding: space.m, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m },
  busy: { padding: space.xl, alignItems: 'center' },
  part: { flexGrow: 1, flexBasis: 330, maxWidth: '100%' },
});
