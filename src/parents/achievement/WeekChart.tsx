/*
 * Draws one column per day: the rounded minutes, a bar, the date with its weekday, and the exact
 * time. Bar heights are measured against the longest day given, so they compare days within one
 * chart, not between charts. A press marks a day or unmarks it, and the measured width decides
 * whether the exact times break into two lines.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { DailyUsageRecord } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { heardLength } from '../../app/texts/lengths';
import { glide } from '../../ui/motion';
import { onSize } from '../../ui/onSize';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { exactTime } from './learning';
import { achievementTexts } from './texts';

/**
 * The height of the longest bar. With NUMBER above it, a column is 170 high.
 */
const HEIGHT = 130;
/** The minutes stand above their bar. */
const NUMBER = 40;
/** Below that an exact time needs two lines. */
const TIME = 58;
/**
 * Looked up by week_day_name when the language isn't English, so the keys have to be spelled just
 * as the records spell them.
 */
const WEEKDAYS: Record<string, string> = {
  Mon: '星期一',
  Tue: '星期二',
  Wed: '星期三',
  Thu: '星期四',
  Fri: '星期五',
  Sat: '星期六',
  Sun: '星期日',
};

/** The minutes of each day as a bar; the longest one fills the height. Seven stand side by side: no letters can grow. */
export function WeekChart({ app, days }: { app: App; days: DailyUsageRecord[] }) {
  // Holds the date of the marked day, or undefined when none is. Pressing the marked day again
  // clears it.
  const [chosen, setChosen] = useState<string>();
  // Seven days need 7 * 58 = 406 of width; below that each time breaks after its colons.
  const [isNarrow, setNarrow] = useState(false);
  // Made in a state initialiser so that the same value lives through every render; a new one would
  // start the bars from nothing again.
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => glide(growth, 1, 900).start(), [growth]);
  // Durations may come as text, hence Number. With no days at all this is -Infinity, which the
  // next line turns into no room.
  const longest = Math.max(...days.map(({ duration }) => Number(duration)));
  // When nobody has learned anything, the columns shrink to their numbers instead of leaving 130
  // of empty space.
  const room = longest > 0 ? HEIGHT : 0;
  const text = (key: 'minute' | 'usageDetails') => say(app, achievementTexts, key);
  return (
    <View style={styles.chart} onLayout={onSize(({ width }) => setNarrow(width < days.length * TIME))}>
      <View style={styles.days}>
        {days.map(({ date, week_day_name: weekday, duration }, place) => {
          const [, month, day] = date.split('-');
          const isChosen = chosen === date;
          // With a longest day of 40 minutes, 20 minutes give 130 * 20 / 40 = 65. The 1 avoids
          // dividing by zero when all days are 0.
          const height = (room * Number(duration)) / (longest || 1);
          return (
            <Tap
              key={date}
              label={`${date} ${heardLength(app.state.language, Number(duration) * 60)}`}
              accessibilityState={{ selected: isChosen }}
              onPress={() => setChosen(isChosen ? undefined : date)}
              style={styles.day}
            >
              <View style={[styles.column, { height: room + NUMBER }]}>
                <Txt inBar bold center kind="small">
                  {Math.round(Number(duration) * 10) / 10}
                </Txt>
                <Txt inBar center kind="tiny" color={colors.inkSoft}>
                  {text('minute')}
                </Txt>
                <Animated.View
                  style={[styles.bar, isChosen && styles.chosen, { height, transform: [{ scaleY: growth }] }]}
                />
              </View>
              <Txt inBar center kind="tiny" bold={isChosen}>
                {`${day}/${month}\n(${app.state.language === 'english' ? weekday : WEEKDAYS[weekday]})`}
              </Txt>
              <View style={[styles.time, place % 2 === 1 && styles.darker]}>
                <Txt inBar center kind="tiny" bold={isChosen}>
                  {isNarrow ? exactTime(duration).replace(':', ':\n') : exactTime(duration)}
                </Txt>
              </View>
            </Tap>
          );
        })}
      </View>
      <Txt center kind="small" color={colors.inkSoft}>
        {text('usageDetails')}
      </Txt>
    </View>
  );
}

/**
 * Columns end at the bottom, so all bars share one base line, and the bars scale from their bottom
 * edge, so they rise from it. Without that origin they would grow out of their middle.
 */
const styles = StyleSheet.create({
  chart: { paddingHorizontal: space.xs, paddingVertical: space.m, gap: space.s },
  days: { flexDirection: 'row' },
  day: { flex: 1, gap: space.xs },
  column: { justifyContent: 'flex-end' },
  bar: {
    alignSelf: 'center',
    width: '62%',
    maxWidth: 44,
    borderTopLeftRadius: radius.s,
    borderTopRightRadius: radius.s,
    backgroundColor: '#b78ad6',
    transformOrigin: 'bottom',
  },
  chosen: { backgroundColor: colors.plum },
  time: { flexGrow: 1, justifyContent: 'center', paddingVertical: space.xs, backgroundColor: '#f4f4f6' },
  darker: { backgroundColor: '#e9e9ee' },
});
