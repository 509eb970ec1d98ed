/*
 * Asks for a day and then a time, and hands both back as one string. While no day is set the
 * calendar shows, and touching a day brings the wheels in its place. Confirming there joins the
 * two, as in 2024-03-05 09:07. The cross on the calendar and the cancel on the wheels both call
 * onChoose with nothing, which ends the whole choice and doesn't lead back a step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { cloudDay, two } from '../../app/dates';
import { say } from '../../app/talk';
import { MonthCalendar } from '../../courses/calendar/MonthCalendar';
import { monthOf } from '../../courses/calendar/months';
import { CloseButton } from '../../ui/CloseButton';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { WheelList, WheelSheet } from '../../ui/wheelPicker';
import { markingTexts } from './texts';

/**
 * Each label stands at the index of its own number, so the wheels can work with plain numbers.
 * HOURS[9] + MINUTES[7] gives 09:07, the colon coming with the minute.
 */
const HOURS = Array.from({ length: 24 }, (_, hour) => two(hour));
const MINUTES = Array.from({ length: 60 }, (_, minute) => `:${two(minute)}`);

interface Props {
  app: App;
  title: string;
  /** As 2024-03-05 09:07. */
  value: string;
  /** With nothing when it was left as it is. */
  onChoose: (value?: string) => void;
}
/** First the day, then the time. It needs a layer around it. */
export function MomentChoice({ app, title, value, onChoose }: Props) {
  // A value without a time starts the wheels at midnight.
  const [before, time = '00:00'] = value.split(' ');
  const [day, setDay] = useState<string>();
  const [month, setMonth] = useState(monthOf(before));
  // The hooks have to stay above this early return, or their number would change once a day is
  // chosen.
  if (day)
    return (
      <TimeWheel
        app={app}
        title={`${title}: ${day}`}
        value={time}
        onChoose={(chosen) => onChoose(chosen && `${day} ${chosen}`)}
      />
    );
  return (
    <View style={styles.frame}>
      <View style={styles.title}>
        <Txt bold kind="large" accessibilityRole="header" style={styles.fill}>
          {title}
        </Txt>
        <CloseButton onPress={() => onChoose()} />
      </View>
      <View style={styles.fill}>
        <MonthCalendar
          app={app}
          month={month}
          today={cloudDay()}
          day={before}
          onMonth={setMonth}
          onDay={setDay}
        />
      </View>
    </View>
  );
}

/** Any minute of the day, as 09:07. */
function TimeWheel({ app, title, value, onChoose }: Props) {
  // From 09:07 the two cuts take 09 and 07, which become the indexes 9 and 7. Whatever follows the
  // fifth character is left out.
  const [hour, setHour] = useState(Number(value.slice(0, 2)));
  const [minute, setMinute] = useState(Number(value.slice(3, 5)));
  return (
    <WheelSheet
      title={title}
      confirm={say(app, markingTexts, 'done')}
      cancel={say(app, markingTexts, 'cancel')}
      onConfirm={() => onChoose(HOURS[hour] + MINUTES[minute])}
      onCancel={() => onChoose()}
    >
      <WheelList labels={HOURS} chosen={hour} onChoose={setHour} />
      <WheelList labels={MINUTES} chosen={minute} onChoose={setMinute} />
    </WheelSheet>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '92%',
    maxWidth: 420,
    height: '96%',
    maxHeight: 480,
    borderRadius: radius.l,
    backgroundColor: colors.white,
  },
  title: {
    paddingVertical: space.xs,
    paddingLeft: space.l,
    paddingRight: space.s,
    flexDirection: 'row',
    alignItems: 'center',
  },
  fill: { flex: 1 },
});
