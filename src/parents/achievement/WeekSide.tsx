/*
 * Puts the week's chart under its bar, with the total time as the summary; Findings gets the reply
 * and draws the chart from what was found.
 */
import { Findings } from './Findings';
import { minutesIn, recordsIn, spokenTime } from './learning';
import { Section, type SideProps } from './Section';
import { WeekChart } from './WeekChart';

export function WeekSide({ learning, onRetry, ...bar }: SideProps) {
  const { app } = bar;
  // Undefined until the answer has succeeded, which leaves the summary out.
  const days = recordsIn(learning.week);
  return (
    <Section
      icon="clock"
      color="#dcb5f5"
      title="weeklyStr.title"
      summary={days && spokenTime(app, minutesIn(days))}
      {...bar}
    >
      <Findings
        app={app}
        reply={learning.week}
        onRetry={onRetry}
        draw={(found) => <WeekChart app={app} days={found} />}
      />
    </Section>
  );
}
