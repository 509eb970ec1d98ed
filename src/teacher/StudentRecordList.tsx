/*
 * Shows the works of one class for one piece of homework as a grid of cards, and lays a marking
 * panel on top once a card is opened. Control runs from onMount through begin for the classes,
 * then chooseClass and load for the works, and ends in showPublished. Pulling, retrying, an
 * arrival or a saved mark lead back into load. The state holds the works of the whole class, and
 * the status filter is applied while drawing. Local changes come in through workDeeds and
 * publishing, which hand over edit functions to run on the current state.
 */
import { StyleSheet, View } from 'react-native';
import { DONE, isOutage } from '../api/ask';
import { fetchClasses, fetchCourse } from '../api/courses';
import { isSameId } from '../api/ids';
import {
  fetchIsPublished,
  type Homework,
  type PupilReportRecord,
  sendReminder,
  setPublished,
} from '../api/marking';
import type { Id, SchoolClassRecord } from '../api/records';
import { askAgain } from '../app/askAgain';
import { act, onUnderWay, underWay, wish } from '../app/change';
import { deedsById } from '../app/deeds';
import { onComingBack } from '../app/inView';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import { shapeIn } from '../app/layout';
import { Screen, type ScreenProps } from '../app/Screen';
import { askPerson, say, tellTrouble } from '../app/talk';
import { ListState, type Progress } from '../courses/ListState';
import { arrivals } from '../outbox/deliver';
import { loadParcels } from '../outbox/parcels';
import { GridList } from '../ui/list/GridList';
import type { Shape } from '../ui/shape';
import { colors } from '../ui/theme';
import { showToast } from '../ui/toast';
import { bringAlong } from './marking/bringAlong';
import { ClassBar } from './marking/ClassBar';
import { ClassFoot } from './marking/ClassFoot';
import { loadDrafts } from './marking/drafts';
import { stillIn } from './marking/latestWork';
import { MarkingPanel } from './marking/MarkingPanel';
import { heightFor, PUPIL_CARD_GAP, PupilCard } from './marking/PupilCard';
import { type MarkingText, markingTexts } from './marking/texts';
import { fetchClassWorks, workDeeds } from './marking/unmarked';
import { hasGoneOn } from './marking/useMarks';
import { assignedClasses, isHandedIn, type WorkStatus, waitingAfter, worksIn } from './marking/works';

interface Params extends ResourceLaunchParams {
  /** False while a work is marked: the bar above gives way. */
  displayNavBar?: boolean;
  /** Where to begin; else at the first class. */
  classId?: Id | null;
}
declare module '../app/navigation' {
  interface RouteParams {
    StudentRecordList: Params;
  }
}
/**
 * An empty classId means that no class has been chosen yet; retry and the arrivals listener both
 * test for that. The works are unfiltered, so status can change without touching them.
 */
interface State {
  classes: SchoolClassRecord[];
  classId: string;
  status: WorkStatus;
  works: PupilReportRecord[];
  progress: Progress;
  isPublished: boolean;
  /** The work before the teacher, as she has opened it. */
  marking?: PupilReportRecord;
}
/** Whether families see the works, where a teacher has just said so. */
const publishedOf = deedsById<boolean>();

/**
 * Cards per row for each shape of screen; render divides the usable width by this number.
 */
const COLUMNS: Record<Shape, number> = { phone: 2, phoneAcross: 4, tablet: 4, tabletAcross: 6 };

/** What the children of a class have handed in for a piece of homework, and where their teacher marks it. */
export class StudentRecordList extends Screen<Params, State> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({
    title: navigation.params.resourceTitle,
    hidden: navigation.params.displayNavBar === false,
  });
  state: State = {
    classes: [],
    classId: '',
    status: 'all',
    works: [],
    progress: 'busy',
    isPublished: false,
  };

  /**
   * The subscriptions are set up before begin starts its requests, so an edit that happens while
   * they are still out isn't missed. Each one goes through atClose.
   */
  protected onMount(): void {
    // The same edit runs on the list and on the open work, which is held separately and would
    // otherwise show old marks. Since edit takes a list, the single work is wrapped in one and
    // taken out again.
    this.atClose(
      workDeeds.follow((edit) =>
        this.setState(({ works, marking }) => ({
          works: edit(works),
          marking: marking && edit([marking])[0],
        })),
      ),
    );
    this.atClose(
      this.publishing.follow((edit) =>
        this.setState(({ isPublished }) => ({ isPublished: edit(isPublished) })),
      ),
    );
    // What is under way lives outside this.state, and render reads it through underWay, so a
    // redraw has to be forced when it changes.
    this.atClose(onUnderWay(this.app, () => this.forceUpdate()));
    // Only an arrival whose target has a ur_id matters here. A missing target becomes an empty
    // object, as the in operator would throw on undefined. Without a class there is nothing to
    // reload.
    this.atClose(
      arrivals.subscribe(
        () => 'ur_id' in (arrivals.get()?.target ?? {}) && this.state.classId && this.refresh(),
      ),
    );
    void loadDrafts();
    void loadParcels();
    void this.begin();
    // Also while somebody marks: the addresses of what she has before her don't outlast the night.
    this.atClose(onComingBack(this, this.retry));
  }
  /** A work before the teacher is left by its own cross, which asks. */
  protected onBackPress(): boolean {
    return this.state.marking !== undefined || super.onBackPress();
  }

  private get homework(): Homework {
    return { course_id: this.params.courseId ?? '', res_id: this.params.resourceId };
  }
  /**
   * Fetches the course and the classes side by side, since neither needs the other, then hands
   * over to chooseClass. If either request ends in an outage the whole step counts as failed, and
   * retry starts it again because classId is still empty.
   */
  private begin = async (): Promise<void> => {
    this.setState({ progress: 'busy' });
    const [course, all] = await Promise.all([
      fetchCourse(this.app, this.homework.course_id),
      fetchClasses(this.app),
    ]);
    // The screen may have been closed during the wait, so this comes before any further setState.
    if (this.isClosed) return;
    if (isOutage(course) || isOutage(all)) return this.setState({ progress: 'failed' });
    const classes = assignedClasses(all.data.rows, course.data ?? {});
    this.setState({ classes });
    // A class named in the params wins if it is among the assigned ones; otherwise the first is
    // taken. With no assigned classes wanted is undefined, and the screen ends as done with an
    // empty list.
    const wanted = classes.find(({ class_id }) => isSameId(class_id, this.params.classId)) ?? classes[0];
    if (wanted) this.chooseClass(String(wanted.class_id));
    else this.setState({ progress: 'done' });
  };
  /**
   * Emptying the works keeps those of the previous class from standing under the new one. The load
   * waits for the setState callback because fetch reads classId from the state and would otherwise
   * ask for the old class.
   */
  private chooseClass = (classId: string): void => {
    this.setState({ classId, status: 'all', works: [], progress: 'busy' }, () => void this.load());
  };
  /**
   * No callback is needed here, unlike in chooseClass: the status isn't part of the request, and
   * the works already held are filtered anew at once.
   */
  private chooseStatus = (status: WorkStatus): void => {
    this.setState({ status });
    void this.load();
  };
  private fetch = () => fetchClassWorks(this.app, { ...this.homework, class_id: this.state.classId });
  /** What is there stays until something newer has come. */
  private load = async (asked = this.fetch()): Promise<void> => {
    const reply = await this.latest(asked);
    if (!reply) return;
    // A failed reload shows as failed only when the list is empty; works already on the screen
    // stay, without a message.
    if (reply.result === DONE)
      this.setState(({ marking }) => ({
        works: reply.data,
        marking: marking && stillIn(reply.data, marking),
        progress: 'done',
      }));
    else if (!this.state.works.length) this.setState({ progress: 'failed' });
    // Runs after a failed reply too, so the published state is asked for even when the works
    // didn't come.
    await this.showPublished();
  };
  /** Only the cloud knows where it keeps a voice or a file. */
  private refresh = (): void => void this.load(askAgain(this.fetch, () => !this.isClosed));
  /**
   * The spinner returns only if there are no works to look at. Without a classId the classes
   * themselves are still to be had, so it goes back to begin instead of load.
   */
  private retry = (): void => {
    if (!this.state.works.length) this.setState({ progress: 'busy' });
    void (this.state.classId ? this.load() : this.begin());
  };

  private get publishing() {
    return publishedOf(this.whatIsPublished);
  }
  /**
   * One key per homework, shared by the deeds, by wish and by underWay in render. The three must
   * agree, or the switch would not show the change being sent. Course 12 and resource 34 give
   * "published 12/34".
   */
  private get whatIsPublished(): string {
    const { course_id, res_id } = this.homework;
    return `published ${course_id}/${res_id}`;
  }
  private async showPublished(): Promise<void> {
    const asked = this.publishing.onto(fetchIsPublished(this.app, this.homework));
    // The name keeps this request apart from the one for the works, for which load calls latest
    // without a name. A failed reply leaves isPublished as it was.
    const reply = await this.latest(asked, 'published');
    if (reply?.result === DONE) this.setState({ isPublished: reply.data });
  }
  private publish = async (isPublished: boolean): Promise<void> => {
    const { app, homework } = this;
    const reply = await wish(app, {
      what: this.whatIsPublished,
      aim: isPublished,
      show: () => this.publishing.add(() => isPublished),
      send: () => setPublished(app, homework, isPublished),
      // Has three answers: true or false when the current value could be read, and undefined when
      // the question itself failed, so that not knowing isn't mistaken for a no.
      isThere: async () => {
        const { result, data } = await fetchIsPublished(app, homework);
        return result === DONE ? data === isPublished : undefined;
      },
    });
    if (!reply) return;
    // Asks again after success and failure alike, so the switch settles on what the server
    // reports.
    void this.showPublished();
    if (reply.result === DONE) return;
    await tellTrouble(app, reply, {
      refusal: 'putDataFailure',
      retry: () => void this.publish(isPublished),
    });
  };
  private remind = async (): Promise<void> => {
    if ((await askPerson(this.app, markingTexts, 'apnMessage', ['continue', 'cancel'])) === 'continue')
      await this.sendReminder(this.state.classId);
  };
  /**
   * The class comes as an argument so that a retry reminds the same class, even if another has
   * been chosen in the meantime.
   */
  private async sendReminder(classId: string): Promise<void> {
    const { app, homework } = this;
    // The key includes the class, so reminders to two classes for the same homework count as
    // separate actions.
    const reply = await act(app, {
      what: `reminder ${homework.course_id}/${homework.res_id}/${classId}`,
      send: () => sendReminder(app, homework, classId),
    });
    if (!reply) return;
    if (reply.result === DONE) return void askPerson(app, markingTexts, 'notificationSent');
    await tellTrouble(app, reply, {
      texts: { ...markingTexts, unsure: markingTexts.notificationUnsure },
      refusal: { text: this.say('notificationFail') },
      retry: () => void this.sendReminder(classId),
    });
  }

  /**
   * Opens a work, or closes the panel when called without one. The navigation param and the state
   * change together, because the bar is hidden through displayNavBar and the panel appears through
   * marking.
   */
  private mark = (work?: PupilReportRecord): void => {
    this.navigation.setParams({ displayNavBar: !work });
    this.setState({ marking: work });
    if (work) void bringAlong(this.app, work);
  };
  private open = (work: PupilReportRecord): void => this.mark(work);
  private close = (): void => {
    this.mark();
    void this.load();
  };
  /** The next child comes at once, unless the teacher has gone on by herself; what the cloud makes of it follows. */
  private saved = (work: PupilReportRecord): void => {
    showToast(this.say('setMarkSuccess'), { place: 'center' });
    this.refresh();
    if (this.isClosed) return;
    // The works are still those from before the refresh just started, since load sets them only
    // after waiting for its reply.
    const { works, marking } = this.state;
    // A tool may lie above.
    const isDone = this.isOnTop() && !hasGoneOn(this.app, work);
    // Moves on only if the saved work is still the open one; a late save must not pull the teacher
    // away from another child. When waitingAfter finds nobody, mark gets undefined and the panel
    // closes.
    if (isDone && marking && isSameId(marking.ur_id, work.ur_id)) this.mark(waitingAfter(works, work.ur_id));
  };

  private say = (key: MarkingText): string => say(this.app, markingTexts, key);
  private draw = (work: PupilReportRecord, place: number) => (
    <PupilCard app={this.app} work={work} number={place + 1} onOpen={this.open} />
  );

  /**
   * The panel is keyed by ur_id, so the next work gets a fresh panel and nothing typed for one
   * child carries over to another. The foot gets no onRemind when everybody has handed in, nor
   * while works is empty, because every is true for an empty list.
   */
  render() {
    const { app, navigation } = this;
    const { classes, classId, status, works, progress, marking } = this.state;
    // A value being sent goes before the stored one. It has to be ?? here, as false is a real
    // value: withdrawing while the state still says true must show false.
    const isPublished = underWay<boolean>(app, this.whatIsPublished) ?? this.state.isPublished;
    const { screenWidth } = app.state;
    const columns = COLUMNS[shapeIn(app.state)];
    // Rounded down so that a row never grows wider than the screen. With a width of 810, a gap of
    // 10 and 4 columns, 790 / 4 = 197.5 becomes 197.
    const cell = Math.floor((screenWidth - 2 * PUPIL_CARD_GAP) / columns);
    // Counted over the whole class, whatever status is chosen. The panel's waiting count leaves
    // out the open work: of 5 unmarked works, 4 wait if the open one is among them, and 5 if it is
    // already marked.
    const notMarked = worksIn('notMarked', works);
    return (
      <View style={styles.page}>
        <GridList
          rows={worksIn(status, works)}
          topic={`${classId} ${status}`}
          edge={PUPIL_CARD_GAP}
          {...{ columns, cell }}
          heightOf={() => heightFor(cell)}
          draw={this.draw}
          pullTitle={this.say('pullToRefresh')}
          onPull={() => void this.load()}
          header={
            <ClassBar
              {...{ app, classes, classId, works, status }}
              onClass={this.chooseClass}
              onStatus={this.chooseStatus}
            />
          }
          empty={
            <ListState
              app={app}
              hasSpinner
              progress={progress}
              text={this.say('noData')}
              failure={this.say('notArrived')}
              onRetry={this.retry}
            />
          }
        />
        <ClassFoot
          app={app}
          isPublished={isPublished}
          onPublish={this.publish}
          onRemind={works.every(isHandedIn) ? undefined : () => void this.remind()}
        />
        {marking && (
          <MarkingPanel
            key={marking.ur_id}
            {...{ app, navigation }}
            work={marking}
            notMarked={notMarked.length}
            waiting={notMarked.filter(({ ur_id }) => !isSameId(ur_id, marking.ur_id)).length}
            onSaved={this.saved}
            onGoOn={() => this.mark(waitingAfter(works, marking.ur_id))}
            onClose={this.close}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
