/*
 * Shows one month of live lessons together with a calendar, and keeps the clock, the month and the
 * chosen day in one state. The lessons themselves are read from app.state.liveLessons; the own
 * state only says how the last request for them went. Opening, pulling and retrying go through
 * load, which also hands the reply to whatCame, while the minute timer calls refresh alone. A tick
 * each second moves the time on, and with it the month and day if they were still today's.
 * Choosing a day scrolls the list through its handle.
 */
import { createRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { DONE } from '../api/ask';
import type { LiveLessonRecord } from '../api/records';
import { cloudTime } from '../app/dates';
import { drawerScreenHeader } from '../app/drawerHeader';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { refreshLiveLessons } from '../app/unread';
import { whatCame } from '../app/whatCame';
import { MonthCalendar } from '../courses/calendar/MonthCalendar';
import { monthOf } from '../courses/calendar/months';
import { ListState, type Progress } from '../courses/ListState';
import type { GridListHandle } from '../ui/list/GridList';
import { colors } from '../ui/theme';
import { LessonList, lessonsIn } from './lessons/LessonList';
import { dayOf } from './lessons/status';
import { lessonTexts } from './lessons/texts';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/**
 * All three are strings cut from the cloud's time, the month in the form 2027-01. They are
 * compared as text, so month must come from monthOf and day from dayOf.
 */
interface State {
  now: string;
  month: string;
  /** Chosen in the calendar. */
  day: string;
  progress: Progress;
}
/** Whoever looks at today goes on to the next day with it, and to the next month. */
const atTime =
  (now: string) =>
  ({ now: before, month, day }: State): Pick<State, 'now' | 'month' | 'day'> => ({
    now,
    month: month === monthOf(before) ? monthOf(now) : month,
    day: day === dayOf(before) ? dayOf(now) : day,
  });

/** The live lessons of a month, below its calendar or beside it. */
export class ZoomList extends Screen<object, State> {
  static navigationOptions = drawerScreenHeader;
  /**
   * Lessons that are already in the app show at once as done; only an empty start is busy and gets
   * the spinner.
   */
  state: State = {
    now: cloudTime(),
    month: monthOf(cloudTime()),
    day: dayOf(cloudTime()),
    progress: this.app.state.liveLessons.length ? 'done' : 'busy',
  };
  private list = createRef<GridListHandle>();

  protected onMount() {
    // The tick rests while another screen lies on top. The first one afterwards compares with the
    // last time shown, so a view left on 2027-01 goes to 2027-02 if January was current then, and
    // one left on an older month stays there.
    this.timers.every(SECOND, () => this.isOnTop() && this.setState(atTime(cloudTime())));
    // There is no isOnTop check here, unlike the tick above.
    this.timers.every(MINUTE, this.refresh);
  }
  protected onOpen() {
    void this.load();
  }
  /**
   * An empty reply leaves progress as it is. Being an arrow field, it can be given to the timer
   * bare and still finds this.
   */
  private refresh = async () => {
    const reply = await this.latest(refreshLiveLessons(this.app));
    if (reply) this.setState({ progress: reply.result === DONE ? 'done' : 'failed' });
    return reply;
  };
  private load = async () => {
    const reply = await this.refresh();
    if (reply) whatCame(this.app, reply);
  };
  /**
   * Busy comes first, so that the failure gives way to the spinner before the new request is under
   * way.
   */
  private retry = () => {
    this.setState({ progress: 'busy' });
    void this.load();
  };

  private showMonth = (month: string) => this.setState({ month });
  /**
   * The index counts in what lessonsIn gives for the shown month, so it fits only while the list
   * draws the same lessons in the same order. Of several lessons on a day the first is revealed; a
   * day without any gives -1, which becomes 0, the top of the list.
   */
  private showDay = (day: string) => {
    this.setState({ day });
    const lessons = lessonsIn(this.state.month, this.app.state.liveLessons);
    const first = lessons.findIndex(({ start }) => dayOf(start) === day);
    this.list.current?.reveal(Math.max(0, first));
  };

  /** The same as long as the lessons are: the calendar isn't drawn anew every second. */
  private lessonDays = { of: [] as LiveLessonRecord[], days: new Set<string>() };
  /**
   * Compares the array itself, not what is in it: new lessons must come as a new array, or the
   * marks stay old. The empty array it starts with is never the app's own, so the first call
   * always builds the set.
   */
  private findLessonDays(): Set<string> {
    const { liveLessons } = this.app.state;
    if (this.lessonDays.of !== liveLessons)
      this.lessonDays = { of: liveLessons, days: new Set(liveLessons.map(({ start }) => dayOf(start))) };
    return this.lessonDays.days;
  }

  render() {
    const { app } = this;
    const { now, month, day } = this.state;
    const { orientation, safeScreenHeight } = app.state;
    const isAcross = orientation === 'landscape';
    // Built once and placed once, either beside or above the list or inside it as its header.
    // Upright it takes two fifths of the height, but at least 330: a height of 600 gives 330, one
    // of 900 gives 360.
    const calendar = (
      <View
        style={
          isAcross ? [styles.half, styles.beside] : { height: Math.max(CALENDAR, safeScreenHeight * 0.4) }
        }
      >
        <MonthCalendar
          {...{ app, month, day }}
          today={dayOf(now)}
          markedDays={this.findLessonDays()}
          onMonth={this.showMonth}
          onDay={this.showDay}
        />
      </View>
    );
    // Below 330 + 140 = 470 upright, a fixed calendar would leave too little of the lessons, so it
    // scrolls away with them.
    const scrollsAlong = !isAcross && safeScreenHeight < CALENDAR + LESSON;
    return (
      <View style={[styles.page, isAcross && styles.across]}>
        {!scrollsAlong && calendar}
        <View style={styles.half}>{this.renderLessons(scrollsAlong ? calendar : undefined)}</View>
      </View>
    );
  }
  private renderLessons(header?: ReactElement) {
    const { app } = this;
    const { now, month, day, progress } = this.state;
    const { liveLessons, orientation, screenWidth } = app.state;
    // What has arrived stays when nothing newer comes.
    const known = liveLessons.length && progress === 'failed' ? 'done' : progress;
    // Across, the edge counts three times, left, right and between the halves: 812 wide gives (812
    // - 18) / 2 = 397. Upright it counts twice: 390 gives 378. A change of the page's padding or
    // gap has to be followed here.
    return (
      <LessonList
        ref={this.list}
        {...{ app, now, month, day, header }}
        width={orientation === 'landscape' ? (screenWidth - 3 * EDGE) / 2 : screenWidth - 2 * EDGE}
        empty={
          <ListState
            app={app}
            hasSpinner
            progress={known}
            text={say(app, lessonTexts, 'noContent')}
            failure={say(app, lessonTexts, 'notArrived')}
            onRetry={this.retry}
          />
        }
        onPull={this.load}
      />
    );
  }
}

/** A finger has room for each of the seven days on the smallest phone. */
const EDGE = 6;
/** Six weeks for a finger; and what shows of the lessons below it, if they have a place of their own. */
const CALENDAR = 330;
const LESSON = 140;
const styles = StyleSheet.create({
  page: { flex: 1, padding: EDGE, paddingBottom: 0, gap: EDGE, backgroundColor: colors.ground },
  across: { flexDirection: 'row', paddingBottom: EDGE },
  half: { flex: 1 },
  beside: { maxHeight: 560 },
});
