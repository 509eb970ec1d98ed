/*
 * Fetches the completion records of the courses and lays them out in as many columns as the width
 * allows. `load` runs on mounting and again as the retry of `ListState`. The number of courses,
 * not the progress, decides what is drawn: without any there is the spinner or the state of the
 * list, otherwise the grid.
 */
import { useCallback, useContext, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DONE } from '../../api/ask';
import { fetchCompletion } from '../../api/courses';
import type { CourseCompletionRecord } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { ListState, type Progress } from '../../courses/ListState';
import { Spinner } from '../../ui/Spinner';
import { space } from '../../ui/theme';
import { Ends } from '../../ui/window';
import { childTexts } from '../texts';
import { MedalCard } from './MedalCard';

interface Props {
  app: App;
  /** The room that it has. */
  width: number;
  onChoose: (course: CourseCompletionRecord) => void;
}
const EDGE = 10;
/** A card needs so much to show its medal well. */
const LEAST = 130;
/**
 * From 4 * 130 + 2 * 10 = 540 on, more width makes the cards larger and adds no column.
 */
const MOST_COLUMNS = 4;

/** What a child has won in each of its courses. Cards go on below the system's buttons. */
export function MedalGrid({ app, width, onChoose }: Props) {
  const [courses, setCourses] = useState<CourseCompletionRecord[]>([]);
  const [progress, setProgress] = useState<Progress>('busy');
  // Used twice: as a negative margin it lets the grid run on below the page, and as padding it
  // lets the last row be scrolled clear of that strip.
  const { bottom } = useContext(Ends);
  // Kept by `useCallback` because the effect depends on it. A new function on each render would
  // fetch again after every state that it sets, without end.
  const load = useCallback(async () => {
    setProgress('busy');
    const { result, data } = await fetchCompletion(app);
    // Set whatever the result, so records that come with a failure are still shown.
    setCourses(data);
    setProgress(result === DONE ? 'done' : 'failed');
  }, [app]);
  // `void` keeps the promise from being returned, as React takes an effect's return value for its
  // cleanup.
  useEffect(() => void load(), [load]);

  const columns = Math.min(MOST_COLUMNS, Math.floor((width - 2 * EDGE) / LEAST));
  // Rounded down so that a full row never exceeds the room and wraps early: a width of 430 gives 3
  // columns of 136, which is 408 of the 410 inside the edges.
  const cell = Math.floor((width - 2 * EDGE) / columns);
  if (courses.length === 0)
    return (
      <View style={styles.empty}>
        {progress === 'busy' && <Spinner />}
        <ListState
          app={app}
          progress={progress}
          text={say(app, childTexts, 'noResurceData')}
          onRetry={load}
        />
      </View>
    );
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ marginBottom: -bottom }}
      contentContainerStyle={[styles.grid, { paddingBottom: space.xl + bottom }]}
    >
      {courses.map((course) => (
        <View key={course.course_id} style={{ width: cell }}>
          <MedalCard app={app} course={course} size={cell} onPress={() => onChoose(course)} />
        </View>
      ))}
    </ScrollView>
  );
}
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: EDGE },
});
