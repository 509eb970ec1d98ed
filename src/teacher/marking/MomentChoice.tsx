import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { cloudDay, two } from '../../app/dates';
import { say } from '../../app/talk';
import { MonthCalendar } from '../../courses/calendar/MonthCalendar';
import { monthOf } from '../../courses/calendar/months';
import { Wheel } from '../../ui/wheelPicker';
import { markingTexts } from './texts';

/** Every half hour, and the last minute of the day. */
const TIMES = Array.from({ length: 48 }, (_, half) =>
  [Math.floor(half / 2), (half % 2) * 30].map(two).join(':'),
);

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
  const [before, time] = value.split(' ');
  const [day, setDay] = useState<string>();
  const [month, setMonth] = useState(monthOf(before));
  const times = [...new Set([...TIMES, '23:59', time])].sort();
  if (day)
    return (
      <Wheel
        title={`${title}: ${day}`}
        confirm={say(app, markingTexts, 'done')}
        cancel={say(app, markingTexts, 'cancel')}
        labels={times}
        selected={times.indexOf(time)}
        onConfirm={(place) => onChoose(`${day} ${times[place]}`)}
        onCancel={() => onChoose()}
      />
    );
  return (
    <View style={styles.calendar}>
      <MonthCalendar
        app={app}
        month={month}
        today={cloudDay()}
        day={before}
        onMonth={setMonth}
        onDay={setDay}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { width: '92%', maxWidth: 420, height: '86%', maxHeight: 420 },
});
