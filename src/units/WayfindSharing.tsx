/*
 * Shows a unit's activities as pages and lets the family hand in one work, whichever page it is
 * for. Loading fetches the activities, the earlier answer and the campaign together, and the
 * answer then decides which page opens first. Handing in runs from the page in view to a target,
 * through making and sending, and ends by asking the cloud again what it holds. The answer, the
 * fresh work and the chosen worksheet live in plain fields, so a change to them shows after a
 * `forceUpdate`. WayfindThinking2 reuses all this by overriding the protected members.
 */
import { StyleSheet, View } from 'react-native';
import { DONE, NOTHING_YET, type Reply } from '../api/ask';
import { isSameId } from '../api/ids';
import type { Id } from '../api/records';
import { fetchExplored, type SubmissionRecord } from '../api/submissions';
import type { UploadTarget } from '../api/upload';
import { textOf } from '../app/pack';
import { askPerson } from '../app/talk';
import { makeWork, sendWork } from '../capture/handIn';
import type { Phrasing } from '../capture/phrasing';
import { UnsentWork } from '../capture/sending/UnsentWork';
import type { Source } from '../capture/sources/sources';
import type { Work } from '../capture/work';
import { gradeName } from '../courses/grades';
import { noteLearned } from '../lessons/frame/learned';
import type { PageTab } from '../lessons/frame/PageTabs';
import type { SectionFrameProps } from '../lessons/frame/SectionFrame';
import { newSection, type SectionParams, SectionScreen } from '../lessons/frame/SectionScreen';
import { sectionRoutes } from '../lessons/frame/sectionRoutes';
import { clipsIn } from '../lessons/quiz/questions';
import type { Clip } from '../media/ClipPlayer';
import { openAnyFile } from '../media/openAnyFile';
import { openDocument } from '../media/openDocument';
import { useTightWords } from '../ui/shape';
import { playEffect } from '../ui/sounds';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { Wide } from '../ui/Wide';
import { TalkPage } from './exercise/TalkPage';
import { looks } from './menu/looks';
import {
  type Activity,
  type AnswerPlace,
  answerPlaces,
  fetchActivities,
  isAt,
  pageOf,
  type Worksheet,
} from './sharing/activities';
import { Campaign } from './sharing/Campaign';
import { OwnPart } from './sharing/OwnPart';
import { Sheets } from './sharing/Sheets';
import { type SharingText, sharingTexts } from './sharing/texts';

/** White words can be read on it. */
const ORANGE = '#b35900';
/**
 * Has a key for each kind of activity, as `tabOf` looks the icon up by `kind`.
 */
const ICONS = { thinking: 'question', brainstorm: 'extend', worksheet: 'pencil' } as const;

/** What a family may do together after a unit, and the picture or film of it that it hands in. */
export class WayfindSharing extends SectionScreen<SectionParams, Activity> {
  state = newSection<Activity>();
  private readonly campaign = new Campaign(this.app, this.params);
  /** What the cloud has last said of the family's answer; nothing while it is being asked. */
  private reply?: Reply<SubmissionRecord>;
  /**
   * The work that has just arrived. It can still be shown when the reading after it fails; an
   * arrival without a work clears it.
   */
  private fresh?: Work;
  /** The worksheet that has been chosen. */
  private sheet?: Id;

  /** What the variant of this screen does in another way. */
  protected get sources(): readonly Source[] {
    // A getter and not a field, so that a subclass can build on `super.sources` and decide anew at
    // each hand-in.
    return ['videoCamera', 'videoLibrary', 'photoCamera', 'photoLibrary'];
  }
  /**
   * Infinity sets no limit; a subclass puts a number of seconds or the like in its place.
   */
  protected readonly longestFilm: number = Infinity;
  /**
   * Subclasses replace these arrow fields with their own. Their fields are set after this class's,
   * so the fetchers may be called once construction is over, but not from an initialiser here.
   */
  protected fetchActivities = (): Promise<Reply<Activity[]>> => fetchActivities(this.app, this.params);
  protected fetchOwn = (): Promise<Reply<SubmissionRecord>> =>
    fetchExplored(this.app, { res_id: this.params.resourceId });
  /** The answer belongs to the lesson, and to none of its activities. */
  protected readonly isOfLesson: boolean = false;
  /**
   * The place adds its section and section id to the request, so the cloud can tell which activity
   * the work is for.
   */
  protected targetAt(place: AnswerPlace): UploadTarget {
    return { kind: 'trek_user_record/add', res_id: this.params.resourceId, ...place };
  }
  /** The unit's last section is done. */
  protected noteDone(): void {
    noteLearned(this.app, this.params.resourceId, sectionRoutes.EXPLORE);
  }

  protected fetchPages = async (): Promise<Reply<Activity[]>> => {
    // The pages wait for all three, because `firstPage` looks at the answer that `readOwn` stores.
    // A failed reading of the answer doesn't hold the pages back: its reply is kept and only the
    // activities' reply is returned.
    const [activities] = await Promise.all([this.fetchActivities(), this.readOwn(), this.campaign.begin()]);
    return activities;
  };
  private readOwn = async (): Promise<void> => {
    // Forgetting the old reply first takes the screen back to "not known yet", so nothing is
    // offered on the strength of an outdated answer.
    this.reply = undefined;
    this.forceUpdate();
    this.reply = await this.fetchOwn();
    this.campaign.know(this.own);
    // The screen may have been closed during the wait, and must not be drawn again then.
    if (!this.isClosed) this.forceUpdate();
  };
  /**
   * Undefined both when nothing has been handed in and when that isn't known. Whoever needs the
   * difference must look at `reply`.
   */
  protected get own(): SubmissionRecord | undefined {
    return this.reply?.result === DONE ? this.reply.data : undefined;
  }
  protected firstPage = (activities: Activity[]): number => pageOf(activities, this.own);
  protected begin(activities: Activity[]): void {
    super.begin(activities);
    // Not awaited: the pages are shown while the campaign may still be talking to the family.
    void this.invite(activities);
  }
  private async invite(activities: Activity[]): Promise<void> {
    if (!(await this.campaign.invite())) return;
    // The last brainstorm page is taken: for thinking, brainstorm, brainstorm, worksheet that is
    // index 2. Without one the index is -1 and the page stays. The page turns before the family is
    // told what to send, so that they see what it is about.
    const question = activities.findLastIndex(({ kind }) => kind === 'brainstorm');
    if (question >= 0) this.turnTo(question);
    await this.campaign.tellWhatToSend();
  }

  /** How whatever is handed in here speaks to the family. */
  private get manner(): Phrasing {
    return { language: this.language, texts: { hints: sharingTexts.hints } };
  }
  private say = (key: SharingText): string => textOf(sharingTexts, this.language, key);
  protected tabOf(activity: Activity, _page: number): PageTab {
    return { icon: ICONS[activity.kind], label: this.say(activity.kind) };
  }
  protected clipsOf = (activity: Activity): Clip[] =>
    activity.kind === 'worksheet' ? [] : activity.question.clips;
  /**
   * `clipsOf` gives the question's own clips, this one all that `clipsIn` finds in it. A worksheet
   * has none for either.
   */
  protected clipsWithin = (activity: Activity): Clip[] =>
    activity.kind === 'worksheet' ? [] : clipsIn(activity.question);

  /** Where an answer to an activity belongs. Of several worksheets it is the one chosen, and before that the last. */
  private placeIn(activity: Activity): AnswerPlace {
    // With four sheets and an earlier answer on the second, the second is taken. Once a sheet has
    // been chosen, its id alone decides and the earlier answer no longer counts. There must be at
    // least one place, as the callers use the result without a check.
    const places = answerPlaces(activity);
    const isChosen = (place: AnswerPlace) =>
      this.sheet === undefined ? isAt(place, this.own) : isSameId(place.section_id, this.sheet);
    return places.find(isChosen) ?? places[places.length - 1];
  }
  private handIn = async (): Promise<void> => {
    // Page, answer and manner are read once, before the first wait. If the page turns while the
    // work is being made, target and campaign check still concern the page where the family began.
    const { app, manner, campaign, own, isOfLesson } = this;
    const { courseId, resourceId, resourceTitle } = this.params;
    const { pages, active } = this.state;
    this.clips.stop();
    // Asked before anything is made, so that nobody films something that may not be handed in.
    if (!(await campaign.allowsChange())) return;
    const target = this.targetAt(this.placeIn(pages[active]));
    const work = await makeWork(app, {
      ...manner,
      from: this.sources,
      target,
      mostPhotos: 1,
      longestFilm: this.longestFilm,
      isSentAtOnce: true,
      lesson: { courseId, resourceId, resourceTitle },
    });
    // No work means that the family has turned back. The campaign judges a finished work by its
    // name and by whether it answers a brainstorm page.
    if (!work || !(await campaign.lets(work.name, pages[active].kind === 'brainstorm'))) return;
    // `earlier` is the answer to be replaced, if any. When sending doesn't succeed, neither the
    // campaign nor the section is told of an arrival.
    if (!(await sendWork(app, work, target, { ...manner, earlier: own, isOfLesson }))) return;
    await campaign.keepWord();
    this.arrived(work);
  };
  /**
   * Also called by UnsentWork when a work left from before gets through. The section is noted as
   * done before the answer is read again, so a failed reading doesn't undo it.
   */
  private arrived = (work?: Work): void => {
    this.fresh = work;
    playEffect('finale');
    this.noteDone();
    void this.readOwn();
  };

  private openSheet = async ({ id, address }: Worksheet): Promise<void> => {
    // Chosen before the question is asked: a teacher who answers "no" still hands in for this
    // sheet.
    this.sheet = id;
    this.forceUpdate();
    const answers = ['yes', 'no'] as const;
    const { language } = this;
    if (
      this.isPupil ||
      (await askPerson(this.app, sharingTexts, 'openOrNot', answers, { language })) === 'yes'
    )
      await openDocument(this.app, address);
  };
  /**
   * Case doesn't matter, so "Student" counts too. Every other account type gets what a teacher
   * gets, such as the question before a worksheet opens.
   */
  protected get isPupil(): boolean {
    return this.params.userAccType.toLowerCase() === 'student';
  }
  /**
   * The fields after the params win over any of the same name. `fetchOwn` is an arrow function and
   * so still reads this lesson's answer when called from the other screen.
   */
  private seeMarks = (userRecordData: SubmissionRecord): void =>
    this.navigation.navigate('WayfindProjectResult', {
      ...this.params,
      userRecordData,
      fetchOwn: this.fetchOwn,
      navBarTitle: this.say('openMarkingResult'),
    });

  render() {
    // NOTHING_YET is a definite reply. While the answer is being asked for, or after a failure,
    // the caption stays away.
    const isChoice = this.state.pages.length > 1 && this.reply?.result === NOTHING_YET;
    return (
      <View style={styles.screen}>
        {isChoice && <Caption text={this.say('mainCaption')} />}
        {super.render()}
      </View>
    );
  }
  protected frame(): Partial<SectionFrameProps> {
    return { canSwipe: false, color: ORANGE, ground: looks.EXPLORE.ground, stays: this.renderOwnPart() };
  }
  private renderOwnPart() {
    // `isKnown` below has three values: undefined while the cloud is being asked, true after an
    // answer or a definite "nothing yet", and false when the reading failed. Before the pages
    // arrive there is no place, and so no UnsentWork.
    const { app, own, reply, fresh } = this;
    // The cloud keeps one answer, whichever activity it is for.
    const [place] = this.state.pages.flatMap(answerPlaces);
    return (
      <OwnPart
        app={app}
        say={this.say}
        own={own}
        fresh={fresh}
        caption={this.isOfLesson && this.state.pages.length > 1 ? this.say('forAllIdeas') : undefined}
        isKnown={reply && [DONE, NOTHING_YET].includes(reply.result)}
        onAskAgain={this.readOwn}
        onHandIn={this.handIn}
        onOpen={() => own && openAnyFile(app, own.file, { isDownload: true, film: { isDownload: true } })}
        onSeeMarks={() => own && this.seeMarks(own)}
      >
        {place && (
          <UnsentWork
            app={app}
            target={this.targetAt(place)}
            answer={own}
            {...this.manner}
            onArrived={this.arrived}
            onLate={this.readOwn}
          />
        )}
      </OwnPart>
    );
  }
  protected drawPage(activity: Activity, page: number, isInView: boolean) {
    // The same choice that `handIn` makes, so the sheet marked as chosen is the one that a work
    // would go to.
    const place = this.placeIn(activity);
    if (activity.kind === 'worksheet')
      return (
        <Sheets
          app={this.app}
          sheets={activity.sheets}
          chosen={place.section_id}
          isPupil={this.isPupil}
          nameOf={({ grade }) => gradeName(this.params.region, grade)}
          onOpen={this.openSheet}
        />
      );
    const { question } = activity;
    return (
      <TalkPage
        question={question}
        isInView={isInView}
        onSpeak={(clips) => this.clips.playFirst(clips)}
        onToggle={this.sayNext}
        color={ORANGE}
        language={this.language}
        turn={page}
        isNarrow
      />
    );
  }
}

/** Large letters would leave small phones no room below it. */
const Caption = ({ text }: { text: string }) => (
  <Wide style={styles.bar}>
    <Txt kind="small" center inBar={useTightWords()} style={styles.caption}>
      {text}
    </Txt>
  </Wide>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { backgroundColor: colors.white },
  caption: { paddingHorizontal: space.l, paddingVertical: space.s },
});
