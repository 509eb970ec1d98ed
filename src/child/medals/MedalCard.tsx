import { StyleSheet, View } from 'react-native';
import type { CourseCompletionRecord } from '../../api/records';
import type { App } from '../../app/App';
import { medalForRate, medalPictures } from '../../courses/medals';
import { Dance } from '../../ui/Dance';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { ListTap } from '../ListTap';

interface Props {
  app: App;
  course: CourseCompletionRecord;
  /** Of the card with the space around it. */
  size: number;
  onPress: () => void;
}
/** One course with its medal, and how far it is to the next. */
export function MedalCard({ app, course, size, onPress }: Props) {
  const [count, total] = [course.count, course.total].map((number) => Math.abs(Number(number)));
  const medal = medalForRate(course.rate);
  const logo = course.file || app.state.asyncStorage.intranet?.school_info?.logo;
  const side = size * 0.56;
  return (
    <ListTap label={course.course_name} give={1.05} onPress={onPress} style={styles.card}>
      <View style={styles.title}>
        {logo ? <Picture source={logo} style={styles.logo} /> : null}
        <Txt bold kind="small" lines={2} style={styles.name}>
          {course.course_name}
        </Txt>
      </View>
      <View style={{ width: side, height: side }}>
        <Picture source={medalPictures[medal]} fit="contain" />
        {medal !== 'nothing' && <Gleam />}
      </View>
      <Txt bold center>{`${count} / ${total}`}</Txt>
      <View style={styles.track}>
        <View style={{ flex: count, backgroundColor: '#7BDBF0' }} />
        <View style={{ flex: Math.max(0, total - count) }} />
      </View>
    </ListTap>
  );
}

const SPARKS = [
  { top: '20%', left: '4%', size: 20, ahead: 0 },
  { top: '62%', left: '76%', size: 16, ahead: 0.4 },
  { top: '34%', left: '60%', size: 12, ahead: 0.7 },
] as const;
/** It shines. */
const Gleam = () =>
  SPARKS.map(({ top, left, size, ahead }) => (
    <Dance key={left} name="twinkle" seconds={2.4} ahead={ahead} style={[styles.spark, { top, left }]}>
      <Icon name="sparkle" size={size} color={colors.white} />
    </Dance>
  ));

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
  title: { alignSelf: 'stretch', minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 30, height: 30, borderRadius: 15 },
  name: { flex: 1 },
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
