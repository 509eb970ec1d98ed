/*
 * Lays out one course as a card: logo and name on top, then the medal, the counts and the bar.
 * Medal and text room are derived from `size`, which `MedalGrid` sets to the width of a cell, so
 * the card grows with its column. The whole card is one tap target, labelled with the words for
 * the course.
 */
import { StyleSheet, View } from 'react-native';
import type { CourseCompletionRecord } from '../../api/records';
import type { App } from '../../app/App';
import { CourseBar, countsOf, courseWords, Medal } from '../../courses/Medal';
import { grown } from '../../ui/letters';
import { Picture } from '../../ui/Picture';
import { Txt } from '../../ui/Txt';
import { colors, radius, size as sizes, space } from '../../ui/theme';
import { ListTap } from '../ListTap';

/** So wide is a card that holds the longest word of a name. */
const WORD = 85;

interface Props {
  app: App;
  course: CourseCompletionRecord;
  /** Of the card with the space around it. */
  size: number;
  onPress: () => void;
}
/** One course with its medal, and how far it is to the next. */
export function MedalCard({ app, course, size, onPress }: Props) {
  // `||` and not `??`, so an empty `file` falls back to the school's logo as well. With neither,
  // the name has the row to itself.
  const logo = course.file || app.state.asyncStorage.intranet?.school_info?.logo;
  return (
    <ListTap
      label={courseWords(course, app.state.language)}
      give={1.05}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.title}>
        {logo ? <Picture source={logo} style={styles.logo} /> : null}
        <Txt
          bold
          kind="small"
          lines={3}
          room={size / WORD}
          style={[styles.name, { flexBasis: grown(60, sizes.small) }]}
        >
          {course.course_name}
        </Txt>
      </View>
      <Medal rate={course.rate} size={size * 0.56} />
      <Txt bold center>
        {countsOf(course).join(' / ')}
      </Txt>
      <CourseBar course={course} color="#7BDBF0" />
    </ListTap>
  );
}

/**
 * In a cell of 130, margin and padding leave 130 - 12 - 20 = 98. The logo and the gap take 34 of
 * it, so a name with a `flexBasis` of up to 64 stands beside the logo, and a larger one wraps
 * below.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
    margin: 6,
    padding: 10,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(90, 70, 20, 0.16)',
  },
  title: {
    alignSelf: 'stretch',
    minHeight: 40,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: 4,
  },
  logo: { width: 30, height: 30, borderRadius: 15 },
  // Large letters stand below the picture.
  name: { flexGrow: 1, maxWidth: '100%' },
});
