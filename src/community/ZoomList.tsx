import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { LiveLessonRecord } from '../api/records';
import { datetimeFormatter } from '../app/dates';
import { drawerScreenHeader } from '../app/drawerHeader';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { refreshLiveLessons } from '../app/unread';
import { MonthCalendar } from '../courses/calendar/MonthCalendar';
import { monthOf } from '../courses/calendar/months';
import { ListState, type Progress } from '../courses/ListState';
import { PullToRefresh } from '../ui/list/PullToRefresh';
import { colors, space } from '../ui/theme';
import { LessonCard } from './lessons/LessonCard';
import { dayOf } from './lessons/status';
import { lessonTexts } from './lessons/texts';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

interface State {
  now: string;
  month: string;
  /** Chosen in the calendar. */
  day: string;
  progress: Progress;
}
const timeNow = (): string => datetimeFormatter(new Date());

/** The live lessons of a month, below its calendar or beside it. */
export class ZoomList extends Screen<object, State> {
  static navigationOptions = drawerScreenHeader;
  state: State = {
    now: timeNow(),
    month: monthOf(timeNow()),
    day: dayOf(timeNow()),
    progress: this.app.state.liveLessons.length ? 'done' : 'busy',
  };
  private list = createRef<ScrollView>();
  /** Where the first lesson of each day begins in the list. */
  private tops = new Map<string, number>();

  protected onMount() {
    this.timers.every(SECOND, () => this.isOnTop() && this.setState({ now: timeNow() }));
    this.timers.every(MINUTE, this.refresh);
  }
  protected onOpen() {
    void this.refresh();
  }
  private refresh = async () => {
    const hasArrived = await refreshLiveLessons(this.app);
    if (!this.isClosed) this.setState({ progress: hasArrived ? 'done' : 'failed' });
  };
  private retry = () => {
    this.setState({ progress: 'busy' });
    void this.refresh();
  };

  private showMonth = (month: string) => {
    this.tops.clear();
    this.list.current?.scrollTo({ y: 0, animated: false });
    this.setState({ month });
  };
  private showDay = (day: string) => {
    this.setState({ day });
    this.list.current?.scrollTo({ y: this.tops.get(day) ?? 0 });
  };

  /** The same as long as the lessons are: the calendar isn't drawn anew every second. */
  private lessonDays = { of: [] as LiveLessonRecord[], days: new Set<string>() };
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
    return (
      <View style={[styles.page, isAcross && styles.across]}>
        <View
          style={isAcross ? [styles.half, styles.beside] : { height: Math.max(330, safeScreenHeight * 0.4) }}
        >
          <MonthCalendar
            {...{ app, month, day }}
            today={dayOf(now)}
            markedDays={this.findLessonDays()}
            onMonth={this.showMonth}
            onDay={this.showDay}
          />
        </View>
        <View style={styles.half}>{this.renderLessons()}</View>
      </View>
    );
  }
  private renderLessons() {
    const { app } = this;
    const { now, month, day, progress } = this.state;
    const lessons = app.state.liveLessons.filter(({ start }) => monthOf(start) === month);
    const isUnknown = progress === 'failed' && !app.state.liveLessons.length;
    if (!lessons.length)
      return (
        <View style={styles.empty}>
          <ListState
            app={app}
            hasSpinner
            progress={isUnknown || progress === 'busy' ? progress : 'done'}
            text={say(app, lessonTexts, 'noContent')}
            failure={say(app, lessonTexts, 'notArrived')}
            onRetry={this.retry}
          />
        </View>
      );
    return (
      <ScrollView
        ref={this.list}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <PullToRefresh
            title={say(app, lessonTexts, 'pullToRefresh')}
            color={colors.blue}
            onPull={this.refresh}
          />
        }
        contentContainerStyle={styles.list}
      >
        {lessons.map((lesson, place) => {
          const lessonDay = dayOf(lesson.start);
          const isFirst = lessons.findIndex(({ start }) => dayOf(start) === lessonDay) === place;
          return (
            <View
              key={`${lesson.start} ${place.toString()}`}
              onLayout={({ nativeEvent }) => isFirst && this.tops.set(lessonDay, nativeEvent.layout.y)}
            >
              <LessonCard {...{ app, lesson, now }} isChosen={lessonDay === day} />
            </View>
          );
        })}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: space.m, paddingBottom: 0, gap: space.m, backgroundColor: colors.ground },
  across: { flexDirection: 'row', paddingBottom: space.m },
  half: { flex: 1 },
  beside: { maxHeight: 560 },
  empty: { flex: 1, justifyContent: 'center' },
  list: { paddingBottom: space.l, gap: space.m },
});
