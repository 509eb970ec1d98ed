import { type ReactElement, type Ref, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LiveLessonRecord } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { monthOf } from '../../courses/calendar/months';
import { GridList, type GridListHandle } from '../../ui/list/GridList';
import { colors, space } from '../../ui/theme';
import { hasDescription, LessonCard } from './LessonCard';
import { dayOf } from './status';
import { lessonTexts } from './texts';

export const lessonsIn = (month: string, lessons: LiveLessonRecord[]): LiveLessonRecord[] =>
  lessons.filter(({ start }) => monthOf(start) === month);

interface Props {
  app: App;
  ref: Ref<GridListHandle>;
  now: string;
  month: string;
  /** Chosen in the calendar. */
  day: string;
  width: number;
  /** Scrolls with them. */
  header?: ReactElement;
  /** In their place where there are none. */
  empty: ReactElement;
  onPull: () => void;
}
/** The lessons of a month, however many. */
export function LessonList({ app, ref, now, month, day, width, header, empty, onPull }: Props) {
  const { isTablet, orientation, liveLessons } = app.state;
  const lessons = useMemo(() => lessonsIn(month, liveLessons), [month, liveLessons]);
  const heightOf = useMemo(
    () => (lesson: LiveLessonRecord) =>
      hasDescription(lesson, { isTablet, orientation }) ? DESCRIBED : PLAIN,
    [isTablet, orientation],
  );
  return (
    <View style={styles.list}>
      <GridList
        ref={ref}
        rows={lessons}
        topic={month}
        columns={1}
        cell={width + 2 * space.s}
        heightOf={heightOf}
        draw={(lesson) => (
          <View style={styles.row}>
            <LessonCard {...{ app, lesson, now }} isChosen={dayOf(lesson.start) === day} />
          </View>
        )}
        header={header && <View style={styles.row}>{header}</View>}
        empty={empty}
        color={colors.blue}
        onPull={onPull}
        pullTitle={say(app, lessonTexts, 'pullToRefresh')}
      />
    </View>
  );
}

/** Titles of two lines fit, so that a day stands where it is looked for. */
const PLAIN = 166;
const DESCRIBED = 206;
const styles = StyleSheet.create({
  // The shadows of the cards need some room.
  list: { flex: 1, marginHorizontal: -space.s },
  row: { flexGrow: 1, paddingHorizontal: space.s, paddingBottom: space.m },
});
