/*
 * Draws a ring of the time spent per category, with the total in its middle and a legend below.
 * Slices and legend lines are made from the same list in the same order, and colorOf takes the
 * place in it, so a line's dot matches its slice. The total also serves as the base for the
 * percentages.
 */
import { StyleSheet, View } from 'react-native';
import type { CourseUsageRecord } from '../../api/records';
import type { App } from '../../app/App';
import { ownName } from '../../courses/localText';
import { Donut } from '../../ui/Donut';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { exactTime, minutesIn, spokenTime } from './learning';

const COLORS = [
  ...['#C0FF8C', '#FFF78C', '#FFD08C', '#8CEAFF', '#FF8C9D', '#91cf5f', '#ccc458', '#cf9f5b', '#57b4c9'],
  ...['#c75a6a', '#649c36', '#9e962e', '#ab7932', '#2f879c', '#ba2d41', '#46751e', '#9e962e', '#ab7932'],
  ...['#0f6a80', '#b00c24'],
];
/**
 * There are 20 colours, for places 0 to 19; from place 20 on a category gets blue.
 */
const colorOf = (place: number): string => COLORS[place] ?? colors.blue;

/** The share of each category in the time spent. */
export function CategoryChart({ app, categories }: { app: App; categories: CourseUsageRecord[] }) {
  const whole = minutesIn(categories);
  const slices = categories.map(({ duration }, place) => ({
    color: colorOf(place),
    amount: Number(duration),
  }));
  return (
    <View style={styles.chart}>
      <Donut size={200} line={44} slices={slices}>
        <Txt bold center kind="large" style={styles.whole}>
          {spokenTime(app, whole)}
        </Txt>
      </Donut>
      <View style={styles.legend}>
        {categories.map((category, place) => {
          const name = ownName({ ...category, name: category.course_name }, app.state.language);
          // The share is rounded to two decimals: 30 of 90 gives 10,000 * 30 / 90 = 3333.3, then
          // 3333, then 33.33%. A total of 0 is replaced by 1, which gives 0% instead of NaN.
          return (
            <View key={category.course_name} style={styles.line}>
              <View style={[styles.dot, { backgroundColor: colorOf(place) }]} />
              <Txt kind="small" style={styles.name}>
                {`${name} (${exactTime(category.duration)})`}
              </Txt>
              <Txt
                bold
                kind="small"
              >{`${Math.round((10_000 * Number(category.duration)) / (whole || 1)) / 100}%`}</Txt>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: space.m },
  whole: { maxWidth: 104 },
  legend: { width: '100%', maxWidth: 420, gap: space.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  dot: { width: 18, height: 18, borderRadius: 9 },
  name: { flex: 1 },
});
