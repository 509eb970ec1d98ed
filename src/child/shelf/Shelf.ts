import { createRef } from 'react';
import type { View } from 'react-native';
import { DONE, isOutage, type Reply } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { CourseItemRecord, Id } from '../../api/records';
import { fetchVoicedItems } from '../../api/resources';
import type { App } from '../../app/App';
import { samePlace } from '../../app/errand';
import type { NavigationHandle } from '../../app/navigation';
import type { Timers } from '../../app/timers';
import { waits } from '../../app/waits';
import { whatCame } from '../../app/whatCame';
import type { Progress } from '../../courses/ListState';
import type { CellListHandle } from '../../ui/list/CellList';
import { firstVoice, type Opener } from '../lesson/lesson';
import { Lookout } from './Lookout';
import { Passage } from './Passage';
import { refuse, showAway } from './playable';
import { loadShelfRows } from './rows';
import { WelcomeBack } from './WelcomeBack';

/** The screen on which a shelf stands, and in what it differs from the other one. */
export interface ShelfPlace {
  readonly app: App;
  readonly navigation: NavigationHandle;
  readonly timers: Timers;
  /** Extensions of files that play as films. */
  readonly formats: string[];
  /** Cards that don't say what they are may be played all the same. */
  readonly triesUnknown: boolean;
  /** `siblings` are the courses beside it, itself included. */
  openFolder(course: CourseItemRecord, siblings: CourseItemRecord[]): void;
  /** Waits for an answer under the busy sign. */
  whileBusy<T>(work: Promise<Reply<T>>): Promise<Reply<T>>;
  /** Nothing where something else has been asked for meanwhile. */
  latest<T>(answer: Promise<T>, about: string): Promise<T | undefined>;
  forceUpdate(): void;
}

/** The cards of one course, and the way from a card to the player and back. */
export class Shelf implements Opener {
  rows: CourseItemRecord[] = [];
  progress: Progress = 'busy';
  /** The resource that the player was opened with last. Until the child has been greeted nothing else opens. */
  playing?: Id;
  retry: () => void = () => undefined;
  readonly list = createRef<CellListHandle>();
  readonly welcome: WelcomeBack;
  readonly passage = new Passage(() => this.place.forceUpdate());
  readonly lookout: Lookout;
  private course?: Id;
  /** What the child has watched since; the cloud may hear of it later. */
  private readonly seen = new Set<string>();
  private readonly stars = new Set<string>();

  constructor(private readonly place: ShelfPlace) {
    this.welcome = new WelcomeBack(place.timers);
    this.lookout = new Lookout(place, () => place.forceUpdate());
  }

  /** Puts the cards of another course on it. */
  show(course: Id): void {
    this.course = course;
    this.retry = () => this.show(course);
    this.rows = [];
    this.progress = 'busy';
    this.place.forceUpdate();
    void this.load(true);
  }
  /** There is no course to show cards of: none at all, or none that has arrived. */
  stayEmpty(progress: Progress, retry: () => void): void {
    this.progress = progress;
    this.retry = retry;
    this.place.forceUpdate();
  }
  /** A card has come into view, or gone. */
  keepPlace = (row: CourseItemRecord, picture: View | null): void => {
    this.passage.keepPlace(row, picture);
    if (picture) void this.lookout.look(row);
  };

  /** A card has been tapped. A second tap finds something else on top already. */
  open = (row: CourseItemRecord): void => {
    const { app, navigation, openFolder } = this.place;
    if (this.playing !== undefined || this.passage.picture || !navigation.isOnTop()) return;
    // What isn't out yet may be by now.
    if (this.lookout.obstacleTo(row) === 'withGrownUp') refuse(app, row, 'withGrownUp');
    else if (row.type === 'RESOURCE') this.start(row);
    else
      openFolder(
        row,
        this.rows.filter((one) => one.type === 'COURSE' && isSameId(one.parent_id, row.parent_id)),
      );
  };

  private start(row: CourseItemRecord): void {
    if (this.playing === undefined) this.passage.grow(row);
    void this.play(row);
  }
  async play(row: CourseItemRecord): Promise<void> {
    const { place, passage, lookout } = this;
    const { app, navigation } = place;
    const { region, language } = app.state;
    const isStillHere = samePlace(app);
    const items = place.whileBusy(fetchVoicedItems(app, row.ref_id, ''));
    const found = await place.latest(Promise.all([items, passage.grown]), 'lesson');
    if (!found) return;
    const [reply] = found;
    // The child has gone elsewhere meanwhile.
    if (!isStillHere()) return passage.stop();
    const lesson = lookout.lessonIn(row, reply);
    if (!lesson) return this.giveUp(() => showAway(app, row, () => this.start(row)));
    if (typeof lesson === 'string') return this.giveUp(() => refuse(app, row, lesson));
    this.playing = row.ref_id;
    passage.change(row);
    navigation.navigate('ChildPlayer', {
      ...lesson,
      thisResourceData: row,
      resourceType: (reply.data.type ?? '').toLowerCase(),
      defaultLanguage: firstVoice(lesson, region, language),
      otherResourceData: this.rows.filter(
        (one) => one.type === 'RESOURCE' && one.res_type && lookout.canPlay(one),
      ),
      fromView: this,
    });
  }
  /** Where another lesson plays already, that one stays. */
  private giveUp(tell?: () => unknown): void {
    if (this.playing === undefined) void this.passage.shrink();
    tell?.();
  }
  onSeen = ({ ref_id }: CourseItemRecord): void => void this.seen.add(`${ref_id}`);
  hasStar = ({ type, ref_id, is_seen }: CourseItemRecord): boolean =>
    type === 'RESOURCE' && (is_seen === 'Y' || this.stars.has(`${ref_id}`));

  /** The child is back from the player; what it has seen gets its star. */
  welcomeBack(): void {
    const { playing, place } = this;
    if (playing === undefined) return;
    const row = this.rows.find(({ type, ref_id }) => type === 'RESOURCE' && isSameId(ref_id, playing));
    if (row) this.list.current?.reveal(this.rows.indexOf(row), true);
    place.timers.after(waits.backInView, () => {
      void this.passage.shrink(row);
      if (row && this.seen.has(`${playing}`)) void this.passage.reward(row, () => this.giveStar(playing));
    });
    this.welcome.begin(() => {
      this.playing = undefined;
      void this.load();
    });
    place.forceUpdate();
  }
  private giveStar(lesson: Id): void {
    this.stars.add(`${lesson}`);
    this.place.forceUpdate();
  }
  /** A friend shows what comes next. */
  pointFrom = async (friend: View | null): Promise<void> => {
    const next = await this.place.latest(this.findNext(), 'next');
    if (!next || this.playing !== undefined) return;
    this.list.current?.reveal(this.rows.indexOf(next));
    this.place.timers.after(waits.cardsRest, () => void this.passage.point(next, friend));
  };
  /** What it hasn't seen comes first. */
  private findNext = (): Promise<CourseItemRecord | undefined> => {
    const seen = this.rows.filter(this.hasStar);
    return this.lookout.firstOf([...this.rows.filter((row) => !this.hasStar(row)), ...seen]);
  };
  /** However the child came here, every card can be opened. */
  wake(): void {
    this.welcome.stop();
    this.passage.stop();
    this.playing = undefined;
    // A star that was on its way is there.
    for (const lesson of this.seen) this.stars.add(lesson);
  }
  close(): void {
    this.welcome.stop();
  }

  /** Nothing moves while a child is on its way to a card, or is greeted there. */
  get isAtRest(): boolean {
    return this.playing === undefined && !this.passage.picture && this.progress !== 'busy';
  }
  catchUp = async (): Promise<Reply | undefined> => (this.isAtRest ? this.load() : undefined);
  private async load(isAwaited = false): Promise<Reply | undefined> {
    if (this.course === undefined) return undefined;
    const { place } = this;
    const rows = loadShelfRows(place.app, this.course);
    const reply = await place.latest(isAwaited ? place.whileBusy(rows) : rows, 'cards');
    if (!reply) return undefined;
    this.take(reply);
    place.forceUpdate();
    // A friend who is asked knows it at once.
    void this.findNext();
    // A refusal has been told.
    return isOutage(reply) ? reply : { result: DONE, data: undefined };
  }
  /** Cards that are there already stay when no newer ones come. */
  private take(reply: Reply<CourseItemRecord[]>): void {
    const rows = whatCame(this.place.app, reply);
    if (rows) this.rows = rows;
    this.progress = rows || this.rows.length ? 'done' : 'failed';
  }
}
