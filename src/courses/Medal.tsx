/*
 * Draws a course's medal and its bar, and puts the same facts into words for a screen reader.
 * Medal and courseWords both take the medal from medalForRate, so picture and words agree.
 * CourseBar and courseWords both read their numbers through countsOf, so a minus sign reaches
 * neither.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CourseCompletionRecord, Id, Language } from '../api/records';
import { textOf } from '../app/pack';
import { Dance } from '../ui/Dance';
import { Icon } from '../ui/Icon';
import { Picture } from '../ui/Picture';
import { colors, radius } from '../ui/theme';
import { medalForRate, medalPictures } from './medals';
import { courseTexts } from './texts';

/** What has been won with so many percent of a course; it shines. */
export function Medal({ rate, size }: { rate: Id; size: number }) {
  const medal = medalForRate(rate);
  return (
    <View style={{ width: size, height: size }}>
      <Picture source={medalPictures[medal]} fit="contain" />
      {medal !== 'nothing' && <Gleam />}
    </View>
  );
}

/**
 * Places are shares of the medal's box, while the icon sizes are fixed and don't grow with it.
 * Gleam uses left as the key, so it must differ from spark to spark.
 */
const SPARKS = [
  { top: '20%', left: '4%', size: 20, ahead: 0 },
  { top: '62%', left: '76%', size: 16, ahead: 0.4 },
  { top: '34%', left: '60%', size: 12, ahead: 0.7 },
] as const;
const Gleam = () =>
  SPARKS.map(({ top, left, size, ahead }) => (
    <Dance key={left} name="twinkle" seconds={2.4} ahead={ahead} style={[styles.spark, { top, left }]}>
      <Icon name="sparkle" size={size} color={colors.white} />
    </Dance>
  ));

/** The numbers of a course may come as negative ones. */
export const countsOf = ({ count, total }: CourseCompletionRecord): [count: number, total: number] => [
  Math.abs(Number(count)),
  Math.abs(Number(total)),
];

/** What a course and its medal tell the eye, for whoever hears it. */
export function courseWords(course: CourseCompletionRecord, language: Language): string {
  const medal = medalForRate(course.rate);
  const won = medal !== 'nothing' && textOf(courseTexts, language, medal);
  // The filter drops the medal's word where won is false: "Shapes" with -3 of 12 and no medal
  // reads "Shapes, 3/12".
  return [course.course_name, won, countsOf(course).join('/')].filter(Boolean).join(', ');
}

interface BarProps {
  course: CourseCompletionRecord;
  color: string;
  style?: StyleProp<ViewStyle>;
}
/** How much of a course is done. */
export function CourseBar({ course, color, style }: BarProps) {
  // The two parts share the width: 3 of 12 gives flex 3 and 9. With 5 of 4 the rest is held at 0
  // and the bar is full.
  const [count, total] = countsOf(course);
  return (
    <View style={[styles.track, style]}>
      <View style={{ flex: count, backgroundColor: color }} />
      <View style={{ flex: Math.max(0, total - count) }} />
    </View>
  );
}

const styles = StyleSheet.create({
  spark: { position: 'absolute' },
  track: {
    alignSelf: 'stretch',
    height: 9,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: radius.round,
    backgroundColor: '#D9D9D9',
  },
});
