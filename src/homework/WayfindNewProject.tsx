/*
 * Loads a homework task, reads its instructions aloud and takes in the child's work. After
 * mounting, the task is fetched first and then, for a resource of type 'project', the record of
 * what was handed in before; both land in the state, from which the cover, the instructions and
 * the own-work part are drawn. Handing in runs through makeWork and sendWork, and a success
 * fetches both again. The loading methods test isClosed after their waits, so a reply that comes
 * too late changes nothing.
 */
import { StyleSheet, View } from 'react-native';
import { DONE, merchantIdOf, NOTHING_YET, type Reply } from '../api/ask';
import type { ResourceFullInfo } from '../api/records';
import { fetchFullInfo } from '../api/resources';
import { fetchAnswer, type SubmissionRecord } from '../api/submissions';
import type { UploadTarget } from '../api/upload';
import { countUsage } from '../api/usage';
import { askAgain } from '../app/askAgain';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import { shapeIn } from '../app/layout';
import { textOf } from '../app/pack';
import { Screen, type ScreenProps } from '../app/Screen';
import { checkUseGodot } from '../app/session';
import { waits } from '../app/waits';
import { makeWork, sendWork } from '../capture/handIn';
import { UnsentWork } from '../capture/sending/UnsentWork';
import { SOURCES } from '../capture/sources/sources';
import { taskWords } from '../courses/files/taskWords';
import { lessonLanguage } from '../courses/voices';
import { openInside, openOutside } from '../grownUps/openOutside';
import { ClipPlayer } from '../media/ClipPlayer';
import { setReadLog } from '../outbox/readLogs';
import type { PictureProps } from '../ui/Picture';
import { ScrollArea } from '../ui/ScrollArea';
import { colors, shadow, space } from '../ui/theme';
import { OwnWork } from './task/OwnWork';
import { TaskCover } from './task/TaskCover';
import { filesOf, openTaskFile, readingOf, type TaskFile } from './task/taskFiles';
import { tellNoTask } from './task/tellNoTask';
import { type HomeworkText, handInTexts, homeworkTexts } from './task/texts';
import { WhatToDo } from './task/WhatToDo';

/**
 * Merged into the RouteParams of the navigation module, so that the type checker knows this
 * screen's name together with its params.
 */
declare module '../app/navigation' {
  interface RouteParams {
    WayfindNewProject: ResourceLaunchParams;
  }
}

/** So high, in widths of the window, a picture fills the side where it stands beside the text. */
const BESIDE = 1 / 3;

interface State {
  /**
   * Missing until a first fetch succeeds; render draws only the background so long.
   */
  task?: ResourceFullInfo;
  /**
   * Undefined before the reply as well as when nothing was handed in; isAnswerKnown tells the two
   * apart.
   */
  answer?: SubmissionRecord;
  /** Until then nothing can be handed in: it might be there already. */
  isAnswerKnown: boolean;
  /**
   * Decides whether the cover's button starts the voice or stops it.
   */
  isReading: boolean;
}

/** A piece of homework: what there is to do, the child's own work, and the way to what the teacher says. */
export class WayfindNewProject extends Screen<ResourceLaunchParams, State> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.resourceTitle });
  state: State = { isAnswerKnown: false, isReading: false };
  /**
   * Reads this.app while the object is being built, so the base class has to supply it before its
   * constructor returns.
   */
  private readonly clips = new ClipPlayer(this.app);

  protected onMount(): void {
    this.atClose(countUsage(this.app, this.params.resourceId));
    this.atClose(() => this.clips.close());
    // Runs at every change of the app's state: once another screen lies on top, the voice stops.
    // stopReading returns early when nothing is read, which keeps these frequent calls cheap.
    this.atClose(this.app.subscribe(() => this.isOnTop() || this.stopReading()));
    void this.load();
  }

  private fetchTask = () => {
    const { resourceId, courseId } = this.params;
    return this.whileBusy(fetchFullInfo(this.app, resourceId, courseId));
  };
  /**
   * Serves as first load, as retry and as onLate of UnsentWork. Only the load that brings the
   * first task writes the read log and starts the voice; after a failed try the task is still
   * missing, so the retry counts as first.
   */
  private load = async (): Promise<void> => {
    // Has to be taken before the wait, since the task set further down would make it false.
    const isFirst = !this.state.task;
    const reply = await this.fetchTask();
    if (this.isClosed) return;
    if (reply.result !== DONE) return this.tell(reply, this.load);
    this.setState({ task: reply.data });
    if (isFirst) {
      // What didn't come nobody has seen.
      void setReadLog(this.app, { id: this.params.resourceId, type: 'movie' });
      // By the time this fires the child may have gone elsewhere, so read itself looks again
      // whether the screen is on top.
      this.timers.after(waits.pageSpeaks, this.read);
    }
    // Where several works are taken there is no single earlier one to wait for, so the own-work
    // part may show at once.
    if (this.takesSeveral) this.setState({ isAnswerKnown: true });
    else await this.loadAnswer();
  };
  /**
   * An arrow property, because it travels without its object: to askAgain, and in the route params
   * to the result screen.
   */
  private fetchOwn = () => {
    const { resourceId: res_id, courseId: course_id } = this.params;
    return fetchAnswer(this.app, { res_id, course_id });
  };
  /**
   * The default argument sends a fresh request at each call; arrived passes a promise of its own
   * instead. NOTHING_YET is a proper answer and clears the old one, while other failures leave
   * isAnswerKnown as it was. The retry is wrapped in a function so that it asks anew and doesn't
   * wait on the promise that has already failed.
   */
  private loadAnswer = async (asked = this.fetchOwn()): Promise<void> => {
    const reply = await this.whileBusy(asked);
    if (this.isClosed) return;
    if (reply.result === DONE) this.setState({ answer: reply.data, isAnswerKnown: true });
    else if (reply.result === NOTHING_YET) this.setState({ answer: undefined, isAnswerKnown: true });
    else this.tell(reply, () => void this.loadAnswer());
  };
  /** The teacher may have marked it, or somebody else has handed it in. */
  protected catchUp = async () => {
    // Before the first answer is known, loadAnswer is still in charge of it.
    if (!this.state.isAnswerKnown || this.takesSeveral) return undefined;
    const reply = await this.latest(this.fetchOwn());
    // Other replies keep what is on display and raise no message.
    if (reply?.result === DONE) this.setState({ answer: reply.data });
    return reply;
  };
  /** The task is here already. Where the work is kept, only the cloud knows. */
  private arrived = async (): Promise<void> => {
    // A failure is passed over in silence, as the earlier task still stands on the screen.
    const { result, data: task } = await this.fetchTask();
    if (this.isClosed) return;
    if (result === DONE) this.setState({ task });
    // askAgain gets the fetch itself, not its promise, so that it can repeat it, and a condition
    // that turns false when the screen closes.
    if (!this.takesSeveral) await this.loadAnswer(askAgain(this.fetchOwn, () => !this.isClosed));
  };
  private tell(reply: Reply, retry: () => void): void {
    tellNoTask(this.app, reply, { ...this.params, retry, leave: this.navigation.goBack });
  }

  private get language() {
    return lessonLanguage(this.params.region, this.params.rsLanguage);
  }
  private say = (key: HomeworkText): string => textOf(homeworkTexts, this.language, key);

  /**
   * Undefined until the task is there, or when readingOf finds nothing; then the cover gets no
   * button and read does nothing.
   */
  private get reading(): string | undefined {
    return readingOf(this.state.task?.item, this.params);
  }
  private read = (): void => {
    if (!this.reading || !this.isOnTop()) return;
    this.setState({ isReading: true });
    this.clips.play(this.reading, () => this.setState({ isReading: false }));
  };
  private stopReading = (): void => {
    if (!this.state.isReading) return;
    this.clips.stop();
    this.setState({ isReading: false });
  };

  /**
   * Only 'Y' allows the download, so a missing flag forbids it. WayfindProject takes the same
   * field the other way round: there only 'N' forbids.
   */
  private openFile = (file: TaskFile): void => {
    const { task } = this.state;
    openTaskFile(this.app, { ...this.params, picture: task?.file }, file, task?.is_download === 'Y');
  };
  private openLink = (url: string): void =>
    void (url.startsWith('https') ? openInside : openOutside)(this.app, url);

  /** A task for the family always takes another work. */
  private get takesSeveral(): boolean {
    // Every type but exactly 'project' counts, a missing one too. This settles whether an earlier
    // answer is fetched and whether makeWork gets a target.
    return this.params.resourceType !== 'project';
  }
  private get target(): UploadTarget {
    const { resourceId: res_id, courseId: course_id = '' } = this.params;
    return { kind: 'user_record/add', res_id, course_id };
  }
  /**
   * Makes the work, sends it, then refreshes the screen. If makeWork yields nothing, or sendWork
   * reports no success, the state stays as it is.
   */
  private handIn = async (): Promise<void> => {
    const { app, language } = this;
    this.stopReading();
    const { courseId, resourceId, resourceTitle } = this.params;
    // Only pictures and PDFs can lie under the child's work: of an image, a PDF and a song, two
    // backgrounds remain, with isPdf false and true.
    const backgrounds = filesOf(this.state.task?.item, this.params)
      .filter(({ kind }) => kind === 'image' || kind === 'pdf')
      .map(({ address, kind, name }) => ({ address, isPdf: kind === 'pdf', name }));
    const lesson = { courseId, resourceId, resourceTitle };
    const { target, takesSeveral } = this;
    const work = await makeWork(app, {
      from: SOURCES,
      target: takesSeveral ? undefined : target,
      isSentAtOnce: true,
      language,
      backgrounds,
      lesson,
      texts: handInTexts,
    });
    // The earlier answer is read after makeWork has finished, so it includes what catchUp may have
    // brought in the meantime.
    const manner = { language, texts: handInTexts, takesSeveral, earlier: this.state.answer };
    if (work && (await sendWork(app, work, target, manner))) await this.arrived();
  };

  private renderCover(task: ResourceFullInfo, style: object, fit?: PictureProps['fit']) {
    const { isReading } = this.state;
    return (
      <TaskCover
        picture={task.file ?? undefined}
        label={this.say('readAloud')}
        onRead={this.reading ? (isReading ? this.stopReading : this.read) : undefined}
        isReading={isReading}
        {...{ style, fit }}
      />
    );
  }
  private renderTask(task: ResourceFullInfo) {
    return (
      <WhatToDo
        app={this.app}
        guidelines={taskWords(task, this.language).guidelines}
        isHtml={checkUseGodot(this.app)}
        files={filesOf(task.item, this.params)}
        say={this.say}
        onOpenLink={this.openLink}
        onOpenFile={this.openFile}
      />
    );
  }
  /**
   * Draws nothing until the answer is known, which keeps the way to hand in closed so long.
   */
  private renderOwnWork() {
    const { app, params, navigation, language } = this;
    const { answer, isAnswerKnown } = this.state;
    if (!isAnswerKnown) return null;
    const isTeacher = merchantIdOf(app.state.asyncStorage) !== '';
    // The record lets the result screen draw at once, and fetchOwn lets it ask for newer marks
    // later. Both come after the spread params, so they win over fields of the same name.
    const seeMarks = (userRecordData: SubmissionRecord) =>
      navigation.navigate('WayfindProjectResult', {
        ...params,
        userRecordData,
        fetchOwn: this.fetchOwn,
        navBarTitle: this.say('openMarkingResult'),
      });
    const mark = () => navigation.navigate('StudentRecordList', { ...params, displayNavBar: true });
    return (
      <>
        <UnsentWork
          app={app}
          target={this.target}
          answer={answer}
          language={language}
          texts={handInTexts}
          onArrived={this.arrived}
          onLate={this.load}
        />
        <OwnWork
          answer={answer}
          say={this.say}
          onHandIn={this.handIn}
          onOpen={(address) => openTaskFile(app, params, { address })}
          onSeeMarks={seeMarks}
          onMark={isTeacher ? mark : undefined}
        />
      </>
    );
  }

  render() {
    const { task } = this.state;
    const shape = shapeIn(this.app.state);
    const { screenWidth } = this.app.state;
    if (!task) return <View style={styles.screen} />;
    // Held across, the cover and own work stand beside the scrolling text. The cover's height is
    // capped at a third of the window's width: 900 wide gives at most 300, which leaves room for
    // the own work below.
    if (shape.endsWith('Across'))
      return (
        <View style={[styles.screen, styles.across]}>
          <View style={styles.side}>
            {this.renderCover(task, { flex: 1, maxHeight: screenWidth * BESIDE }, 'contain')}
            {this.renderOwnWork()}
          </View>
          <ScrollArea style={styles.text} contentContainerStyle={styles.page}>
            {this.renderTask(task)}
          </ScrollArea>
        </View>
      );
    // Upright, the cover scrolls away with the text while the own work stays in reach at the foot.
    return (
      <View style={styles.screen}>
        <ScrollArea contentContainerStyle={[styles.page, shape === 'tablet' && styles.narrow]}>
          {this.renderCover(task, styles.wide)}
          {this.renderTask(task)}
        </ScrollArea>
        <View style={styles.foot}>
          <View style={[styles.own, shape === 'tablet' && styles.narrow]}>{this.renderOwnWork()}</View>
        </View>
      </View>
    );
  }
}

/**
 * Side and text share the row 1 to 1.2, so 1100 free units split into 500 and 600. The text's
 * flexBasis of 0 makes the ratio hold for the whole width and not just for what the content leaves
 * over.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ground },
  across: { flexDirection: 'row', padding: space.m, gap: space.m },
  side: { flex: 1, gap: space.m },
  text: { flexGrow: 1.2, flexBasis: 0 },
  page: { padding: space.m, gap: space.m },
  narrow: { width: '100%', maxWidth: 720, alignSelf: 'center' },
  wide: { aspectRatio: 16 / 9 },
  foot: { backgroundColor: colors.white, ...shadow.lifted },
  own: { padding: space.m, gap: space.s },
});
