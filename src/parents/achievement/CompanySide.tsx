/*
 * Shows hearts and words for how often a parent was there, over a chosen period. The reply holds
 * both periods in one list, so the chosen tab is simply the place of the record to show.
 * companyText puts into words what HeartRow shows as hearts, and it serves the summary too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ParentChildTimeRecord } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Segments } from '../../ui/Segments';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { Findings } from './Findings';
import { HEART, HeartRow, MOST } from './HeartRow';
import { recordsIn } from './learning';
import { Section, type SideProps } from './Section';
import { achievementTexts } from './texts';

/** How often a parent was there, in words. */
const companyText = (app: App, record?: ParentChildTimeRecord): string =>
  say(
    app,
    achievementTexts,
    record ? `togetherHint${Math.min(MOST, Math.max(0, Number(record.point))) + 1}` : 'selfStr.noRecord',
  );

export function CompanySide({ learning, onRetry, ...bar }: SideProps) {
  const { app } = bar;
  // Held here and not in Hearts, which is taken away when Findings shows something else, so the
  // choice outlasts a reload.
  const [period, setPeriod] = useState(0);
  const records = recordsIn(learning.company);
  // The summary reads the first record, the one for seven days, whichever tab is chosen.
  return (
    <Section
      icon="heart"
      color="#f7c6c6"
      title="togetherStr.title"
      summary={records && companyText(app, records[0])}
      hint="togetherHint"
      {...bar}
    >
      <Findings
        app={app}
        reply={learning.company}
        onRetry={onRetry}
        draw={(found) => <Hearts {...{ app, period }} records={found} onPeriod={setPeriod} />}
      />
    </Section>
  );
}

interface Props {
  app: App;
  records: ParentChildTimeRecord[];
  /** The last seven days, or the last thirty. */
  period: number;
  onPeriod: (period: number) => void;
}
/**
 * For the words, points are held between 0 and 3 and the texts count from 1: 2 points give
 * togetherHint3, 5 give togetherHint4. With no record for the period there are 0 filled hearts and
 * the words for no record.
 */
const Hearts = ({ app, records, period, onPeriod }: Props) => (
  <View style={styles.card}>
    <Segments
      isLow
      chosen={period}
      onChoose={onPeriod}
      items={(['togetherStr.byWeek', 'togetherStr.byMonth'] as const).map((text, key) => ({
        key,
        text: say(app, achievementTexts, text),
        color: HEART,
      }))}
    />
    <HeartRow count={Number(records[period]?.point ?? 0)} size={72} rest="#ffffff" />
    <Txt bold center kind="large">
      {companyText(app, records[period])}
    </Txt>
    <Picture source={pictures.fourAnimals} fit="contain" style={styles.animals} />
  </View>
);

const styles = StyleSheet.create({
  card: { padding: space.m, paddingBottom: 0, gap: space.m, backgroundColor: '#ffe2e9' },
  animals: { height: 90, marginTop: -space.xs },
});
