/*
 * Shows how somebody learns as sides that fold, above a list of what has been watched. Loading and
 * catching up both go through ask, which sends the questions of askAll along with the one for the
 * watched rows. Each answer enters state.learning as it comes, so one side needn't wait for
 * another. The watched rows live outside the state, in a PagedRows that has the screen redrawn.
 * Whether the 'watched' side is open decides if the list below gets any rows.
 */
import { StyleSheet, View } from 'react-native';
import { DONE, type Reply } from '../api/ask';
import { fetchWatched } from '../api/diary';
import type { CourseCompletionRecord, ViewHistoryRecord } from '../api/records';
import { whileBusy } from '../app/busy';
import { drawerScreenHeader } from '../app/drawerHeader';
import { initOpenResource } from '../app/launcher/initOpenResource';
import { Screen } from '../app/Screen';
import { askPerson, say, tellTrouble } from '../app/talk';
import { isHomework } from '../courses/cardMarks';
import { isPhoneUpright } from '../courses/gridOf';
import { ListState } from '../courses/ListState';
import { PagedRows } from '../courses/PagedRows';
import { courseTexts } from '../courses/texts';
import { grown } from '../ui/letters';
import { GridList } from '../ui/list/GridList';
import { accentOf, colors, space } from '../ui/theme';
import { CategorySide } from './achievement/CategorySide';
import { CompanySide } from './achievement/CompanySide';
import {
  askAll,
  hasMedals,
  isPupil,
  type Learning,
  type LearningQuestion,
  withAnswer,
} from './achievement/learning';
import { MedalSide } from './achievement/MedalSide';
import { Section } from './achievement/Section';
import { achievementTexts } from './achievement/texts';
import { WeekSide } from './achievement/WeekSide';
import { cardHeight, RESOURCE_CARD_GAP, ResourceCard } from './ResourceCard';

/**
 * The type Side takes its names from here, and a tablet starts with this very array as its open
 * sides.
 */
const SIDES = ['medals', 'company', 'week', 'categories', 'watched'] as const;
/** So wide is a word below a medal. */
const CELL = 100;
const keyOf = ({ ref_id }: ViewHistoryRecord) => `${ref_id}`;
const isMissing = ({ result }: Reply) => result !== DONE;
type Side = (typeof SIDES)[number];
interface State {
  learning: Learning;
  open: readonly Side[];
}

/** How somebody learns: medals, time with a parent, time of the week, what it went into, and what has been watched. */
export class Achievement extends Screen<object, State> {
  static navigationOptions = drawerScreenHeader;
  protected readonly subject = 'lessons';
  // A large window has room for all of them.
  state: State = {
    learning: {},
    open: this.app.state.isTablet ? SIDES : [hasMedals(this.app) ? 'medals' : 'company'],
  };
  private watched = new PagedRows<ViewHistoryRecord>({
    limit: 20,
    fetchPage: (offset, limit) => fetchWatched(this.app, offset, limit),
    keyOf,
    // The rows aren't part of the state, so a change to them has to ask for a redraw itself. Once
    // the screen has closed there is nothing to redraw.
    onChange: () => !this.isClosed && this.forceUpdate(),
  });

  protected onMount() {
    void this.load();
  }
  /**
   * Many replies become one: the first that failed, or the first of all where none did. A single
   * failure therefore stands for the whole round.
   */
  protected catchUp = async () => {
    const replies = await this.ask(this.watched.catchUp());
    return replies?.find(isMissing) ?? replies?.[0];
  };
  /**
   * Asks everything side by side and resolves when all replies are in, with the one for the
   * watched rows in front. A reply that latest doesn't let through leaves the state as it was.
   */
  private ask(watched: Promise<Reply>): Promise<Reply[] | undefined> {
    const take = async (question: LearningQuestion, asked: Promise<Reply>) => {
      const reply = await this.latest(asked, question);
      // Built on the state React hands in: answers may come close together, and with this.state
      // one of them could overwrite another whose update is still waiting.
      if (reply) this.setState(({ learning }) => ({ learning: withAnswer(learning, question, reply) }));
    };
    return this.latest(Promise.all([watched, ...askAll(this.app, take)]));
  }
  private load = async (): Promise<void> => {
    const replies = await this.ask(this.watched.restart());
    // However many replies failed, only the first in order is told, so there is one message and
    // one retry for all of them.
    const trouble = replies?.find(isMissing);
    if (trouble) await tellTrouble(this.app, trouble, { retry: this.reload });
  };
  /**
   * The same load for a pull or a retry, but under whileBusy; the first load on mount goes without
   * that.
   */
  private reload = () => void whileBusy(this.app, this.load());
  private loadMore = async (): Promise<void> => {
    const reply = await this.watched.more();
    // No reply is no trouble, and a failure after closing is kept quiet. The retry asks for
    // further rows only, not for the whole screen again.
    if (reply && reply.result !== DONE && !this.isClosed)
      await tellTrouble(this.app, reply, { retry: this.loadMore });
  };

  private openCourse = ({ course_id: courseId, course_name: courseName, file }: CourseCompletionRecord) =>
    this.navigation.push('KidHome2', { courseId, courseName, courseImage: file ?? undefined });
  private openWatched = (resource: ViewHistoryRecord) => {
    // A task can be opened from its course only, so a message takes the place of opening it.
    if (isHomework(resource)) void askPerson(this.app, achievementTexts, 'cannotOpenProject');
    else void initOpenResource(this.app, resource);
  };

  /**
   * What the sides have in common, spread into each of them. onRetry asks everything anew, not
   * just the question of this side.
   */
  private side(side: Side) {
    const { open, learning } = this.state;
    const isOpen = open.includes(side);
    return {
      app: this.app,
      learning,
      isOpen,
      // Makes a new array each time, since the present one may be SIDES itself. With ['medals']
      // open, a tap on 'week' gives ['medals', 'week'], and a second tap gives ['medals'] again.
      onToggle: () => this.setState({ open: isOpen ? open.filter((one) => one !== side) : [...open, side] }),
      onRetry: this.reload,
    };
  }
  private sides(columns: number) {
    return (
      <View style={styles.sides}>
        {hasMedals(this.app) && (
          <MedalSide columns={columns} onOpen={this.openCourse} {...this.side('medals')} />
        )}
        <View style={styles.charts}>
          {isPupil(this.app) && (
            <View style={styles.chart}>
              <CompanySide {...this.side('company')} />
            </View>
          )}
          <View style={styles.chart}>
            <WeekSide {...this.side('week')} />
          </View>
          <View style={styles.chart}>
            <CategorySide {...this.side('categories')} />
          </View>
        </View>
        {this.watchedBar()}
      </View>
    );
  }
  /** What it opens lies below it in the list. */
  private watchedBar() {
    // The summary with the total waits for 'done', so a number isn't told before it is known. Rows
    // that are here keep ListState away, whatever the progress says.
    const { progress, rows, total } = this.watched;
    const text = (key: 'watched' | 'selfStr.noRecord') =>
      say(this.app, achievementTexts, key, { count: total });
    return (
      <Section
        icon="seen"
        color="#95c1e6"
        title="historyStr.title"
        summary={progress === 'done' ? text('watched') : undefined}
        {...this.side('watched')}
      >
        {rows.length === 0 && (
          <ListState
            app={this.app}
            progress={progress}
            text={text('selfStr.noRecord')}
            failure={say(this.app, courseTexts, 'recordsNotArrived')}
            onRetry={this.reload}
          />
        )}
      </Section>
    );
  }
  render() {
    const { screenWidth, language } = this.app.state;
    // A closed side hands the list no rows and stops it from loading more. The rows themselves
    // stay in this.watched and are back at the next tap.
    const isOpen = this.state.open.includes('watched');
    // As many as fit at the grown width of a word, but no more than 3 on an upright phone and 6
    // elsewhere. If grown leaves 100 as it is, a width of 390 gives 3, and a tablet's 1024 gives 6
    // and not 10. Medals and cards share this number.
    const columns = Math.min(isPhoneUpright(this.app.state) ? 3 : 6, Math.floor(screenWidth / grown(CELL)));
    // Rounded down, so that a row with both edges can't be wider than the window. If the gap is 8,
    // a width of 390 with 3 columns gives floor(374 / 3) = 124.
    const cell = Math.floor((screenWidth - 2 * RESOURCE_CARD_GAP) / columns);
    return (
      <View style={styles.page}>
        <GridList
          rows={isOpen ? this.watched.rows : []}
          keyOf={keyOf}
          columns={columns}
          cell={cell}
          edge={RESOURCE_CARD_GAP}
          heightOf={() => cardHeight(cell)}
          draw={(resource) => (
            <ResourceCard {...{ resource, language, cell }} onPress={() => this.openWatched(resource)} />
          )}
          header={this.sides(columns)}
          color={accentOf(this.app.state)}
          onPull={this.reload}
          pullTitle={say(this.app, courseTexts, 'pullToRefresh')}
          onNearEnd={() => isOpen && void this.loadMore()}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  sides: { padding: space.m, gap: space.m },
  // As many side by side as there is room for.
  charts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: space.m },
  chart: { flexGrow: 1, flexBasis: 330, maxWidth: '100%' },
});
