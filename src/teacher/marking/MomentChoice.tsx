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
