/*
 * Shows one month under a title and weekday names, in a Pager that reaches 24 months back and
 * ahead from the month it was first drawn with. It keeps neither the shown month nor the chosen
 * day: buttons and swipes go through turn to onMonth, a pressed day goes to onDay, and the new
 * values have to come back as props. Inside, a month is a page number counted from first. The
 * props gathered as marks pass through Month to each Day.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Pager } from '../../ui/Pager';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { monthAfter, monthsBetween, weeksOf } from './months';
import { calendarTexts } from './texts';

/** As far as one can turn, back and ahead. */
const MONTHS = 24;
/**
 * 0 is Sunday, the first place in a week; each number also picks its text, such as column.0.
 */
const WEEK = [0, 1, 2, 3, 4, 5, 6];

interface Props {
  app: App;
  month: string;
  /**
   * Compared as text with the day names from weeksOf, so today, day and markedDays must all be
   * written in that same form.
   */
  today: string;
  /** The chosen day. */
  day: string;
  /** Days with a dot below them. */
  markedDays?: ReadonlySet<string>;
  onMonth: (month: string) => void;
  onDay: (day: string) => void;
}
/** A month at a glance; the others are a swipe away. */
export const MonthCalendar = memo(function MonthCalendar({ app, month, onMonth, ...marks }: Props) {
  // Fixed at the first drawing. Counted anew from each month, the page would stay at 24 and the
  // range would move along with every turn.
  const [first] = useState(() => monthAfter(month, -MONTHS));
  // The first drawing gives 24, the middle of pages 0 to 48; one month back gives 23. The buttons
  // stop at both ends.
  const page = monthsBetween(first, month);
  const turn = (to: number) => onMonth(monthAfter(first, to));
  return (
    <View style={styles.calendar}>
      <View style={styles.title}>
        <RoundButton
          icon="back"
          label={say(app, calendarTexts, 'previousMonth')}
          color={colors.white}
          disabled={page === 0}
          onPress={() => turn(page - 1)}
        />
        <Txt inBar bold kind="large" color={colors.white} accessibilityRole="header">
          {month}
        </Txt>
        <RoundButton
          icon="forward"
          label={say(app, calendarTexts, 'nextMonth')}
          color={colors.white}
          disabled={page === 2 * MONTHS}
          onPress={() => turn(page + 1)}
        />
      </View>
      <View style={styles.week}>
        {WEEK.map((weekday) => (
          <Txt inBar bold kind="tiny" center key={weekday} color={colors.inkSoft} style={styles.place}>
            {say(app, calendarTexts, `column.${weekday}`)}
          </Txt>
        ))}
      </View>
      <Pager
        count={2 * MONTHS + 1}
        page={page}
        onTurn={turn}
        draw={(place) => <Month app={app} month={monthAfter(first, place)} {...marks} />}
      />
    </View>
  );
});

/**
 * A place in a week that has no day still gets an empty view as wide as a day, so that the others
 * stay below their weekday.
 */
const Month = ({
  month,
  ...marks
}: Pick<Props, 'app' | 'month' | 'today' | 'day' | 'markedDays' | 'onDay'>) => (
  <View style={styles.month}>
    {weeksOf(month).map((week, place) => (
      // A week is known by its place alone.
      <View key={`week-${place.toString()}`} style={styles.days}>
        {week.map((day, weekday) =>
          day ? (
            <Day key={day} name={day} isSunday={weekday === 0} {...marks} />
          ) : (
            <View key={`none-${weekday.toString()}`} style={styles.place} />
          ),
        )}
      </View>
    ))}
  </View>
);

/**
 * name is the day this cell stands for, while the inherited day is the chosen one; the cell is
 * chosen where the two are equal.
 */
interface DayProps extends Pick<Props, 'app' | 'today' | 'day' | 'markedDays' | 'onDay'> {
  name: string;
  isSunday: boolean;
}
function Day({ app, name, isSunday, today, day, markedDays, onDay }: DayProps) {
  const { isTablet } = app.state;
  const isToday = name === today;
  // Six weeks have little height there.
  const isLow = useShape() === 'phoneAcross';
  // Today's white comes before Sunday's red, and a chosen Sunday takes the plain ink on its orange
  // disc. Where today is also chosen, plum covers the orange, because that style stands last in
  // the list.
  const ink = isToday ? colors.white : isSunday && name !== day ? colors.red : colors.ink;
  // The number drawn is what follows the first eight characters of the name, without a leading
  // zero: 07 becomes 7.
  return (
    <Tap
      label={name}
      accessibilityState={{ selected: name === day }}
      onPress={() => onDay(name)}
      style={[styles.place, styles.day]}
    >
      <View
        style={[
          styles.number,
          isTablet && styles.large,
          isLow && styles.small,
          name === day && styles.chosen,
          isToday && styles.today,
        ]}
      >
        <Txt inBar bold kind={isTablet ? 'large' : 'small'} color={ink}>
          {Number(name.slice(8))}
        </Txt>
      </View>
      <View style={[styles.dot, isLow && styles.beside, markedDays?.has(name) && styles.marked]} />
    </Tap>
  );
}

/**
 * Weekday names, days and empty places all share place, which keeps the seven columns in line. On
 * a low screen beside takes the dot out of the flow, so it needs no height: it starts 11 right of
 * the middle, just at the edge of the small disc of 22.
 */
const styles = StyleSheet.create({
  calendar: {
    flex: 1,
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  title: {
    paddingHorizontal: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.blueDark,
  },
  week: { paddingTop: space.xs, flexDirection: 'row' },
  month: { flex: 1, paddingBottom: space.xs },
  days: { flex: 1, flexDirection: 'row' },
  place: { flex: 1 },
  day: { alignItems: 'center', justifyContent: 'center' },
  number: {
    width: 28,
    height: 28,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  large: { width: 42, height: 42 },
  small: { width: 22, height: 22 },
  chosen: { backgroundColor: colors.orange },
  today: { backgroundColor: colors.plum },
  dot: { width: 6, height: 6, borderRadius: 3 },
  beside: { position: 'absolute', left: '50%', marginLeft: 11 },
  marked: { backgroundColor: colors.red },
});
