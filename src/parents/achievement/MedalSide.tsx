/*
 * Shows the courses with their medals and how far each has got, under a heading that counts the
 * medals won. The count and the cells come from the same reply, but courses without a medal are
 * left out of the count alone and still get a cell. Tapping a cell hands its course to onOpen.
 */
import { StyleSheet, View } from 'react-native';
import type { CourseCompletionRecord } from '../../api/records';
import { say } from '../../app/talk';
import { CourseBar, countsOf, courseWords, Medal } from '../../courses/Medal';
import { medalForRate } from '../../courses/medals';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { Findings } from './Findings';
import { recordsIn } from './learning';
import { Section, type SideProps } from './Section';
import { achievementTexts } from './texts';

interface CellsProps {
  /**
   * Must be at least 1, as each cell takes 100 / columns percent of the width: 4 columns give 25%,
   * and a fifth course wraps to the next row.
   */
  columns: number;
  onOpen: (course: CourseCompletionRecord) => void;
}
export function MedalSide({ columns, onOpen, learning, onRetry, ...bar }: SideProps & CellsProps) {
  // Stays undefined without records, so no summary is passed on; with records but no medal the
  // count is 0 and the summary says so.
  const won = recordsIn(learning.medals)?.filter(({ rate }) => medalForRate(rate) !== 'nothing');
  return (
    <Section
      icon="awards"
      color="#f5d69d"
      title="achievementStr.title"
      summary={won && say(bar.app, achievementTexts, 'medals', { count: won.length })}
      hint="achievementHint"
      {...bar}
    >
      <Findings
        app={bar.app}
        reply={learning.medals}
        onRetry={onRetry}
        draw={(courses) => <MedalCells {...{ courses, columns, onOpen }} app={bar.app} />}
      />
    </Section>
  );
}

/** The medal of each course, and how much of it is done. */
const MedalCells = ({
  app,
  courses,
  columns,
  onOpen,
}: CellsProps & Pick<SideProps, 'app'> & { courses: CourseCompletionRecord[] }) => (
  <View style={styles.cells}>
    {courses.map((course) => (
      <Tap
        key={course.course_id}
        label={courseWords(course, app.state.language)}
        onPress={() => onOpen(course)}
        style={[styles.cell, { width: `${100 / columns}%` }]}
      >
        <View>
          <Medal rate={course.rate} size={58} />
          {course.file ? <Picture source={course.file} style={styles.course} /> : null}
        </View>
        <CourseBar course={course} color={colors.orange} />
        <Txt kind="small" color={colors.inkSoft}>{`(${countsOf(course).join('/')})`}</Txt>
        <Txt bold center kind="small">
          {course.course_name}
        </Txt>
      </Tap>
    ))}
  </View>
);

/**
 * The negative offsets push the small course picture past the upper right corner of the medal; the
 * View around both is what they are measured from.
 */
const styles = StyleSheet.create({
  cells: { padding: space.s, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { paddingHorizontal: space.s, paddingVertical: space.s, alignItems: 'center', gap: 2 },
  course: {
    position: 'absolute',
    top: -6,
    right: -14,
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: colors.white,
  },
});
