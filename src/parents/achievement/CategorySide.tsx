/*
 * Shows the time spent by category for a chosen period, under a heading that sums up today. The
 * chosen period is a place in PERIODS, and that entry names the reply to read from learning, the
 * tab and the title. Changing it sends no request from here, as the replies are handed in together
 * with learning.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { say } from '../../app/talk';
import { Segments } from '../../ui/Segments';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { CategoryChart } from './CategoryChart';
import { Findings } from './Findings';
import { minutesIn, recordsIn, spokenTime } from './learning';
import { Section, type SideProps } from './Section';
import { achievementTexts } from './texts';

const PERIODS = [
  { answer: 'today', tab: 'selfStr.today', title: 'selfStr.todayTitle' },
  { answer: 'sevenDays', tab: 'selfStr.byWeek', title: 'selfStr.byWeekTitle' },
  { answer: 'thirtyDays', tab: 'selfStr.byMonth', title: 'selfStr.byMonthTitle' },
] as const;

export function CategorySide({ learning, onRetry, ...bar }: SideProps) {
  const { app } = bar;
  const [period, setPeriod] = useState(0);
  const { answer, title } = PERIODS[period];
  const today = recordsIn(learning.today);
  // Missing until today's records are there, and then the summary is left out. An empty list still
  // counts as an answer and is summed up too.
  const time = today && spokenTime(app, minutesIn(today));
  return (
    <Section
      icon="courses"
      color="#78d6c8"
      title="selfStr.title"
      summary={time && say(app, achievementTexts, 'todaySum', { time })}
      {...bar}
    >
      <View style={styles.usage}>
        <Segments
          isLow
          chosen={period}
          onChoose={setPeriod}
          items={PERIODS.map(({ tab }, key) => ({ key, text: say(app, achievementTexts, tab) }))}
        />
        <Txt bold center>
          {say(app, achievementTexts, title)}
        </Txt>
        <Findings
          app={app}
          reply={learning[answer]}
          onRetry={onRetry}
          draw={(categories) => <CategoryChart app={app} categories={categories} />}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ usage: { padding: space.m, gap: space.m } });
