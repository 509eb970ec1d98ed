/*
 * Turns the entries of TABS into the items of Segments, adding text and count to each, and passes
 * a press on to onChoose. The items come from TABS alone, so a key that Segments hands back is a
 * CourseStatus, which the cast in onChoose relies on.
 */
import { StyleSheet, View } from 'react-native';
import type { Language } from '../api/records';
import type { CourseFilter } from '../app/courseFilter';
import { textOf } from '../app/pack';
import { appTexts } from '../app/texts';
import type { IconName } from '../ui/Icon';
import { Segments } from '../ui/Segments';
import type { CourseStatus, StatusCounts } from './courseEntries';
import { EDGE } from './gridOf';

/**
 * The tabs stand in this order. A status added here also needs a text in appTexts, such as
 * courseFilter.coming, and its number in counts.
 */
const TABS: { status: CourseStatus; icon: IconName; color: string }[] = [
  { status: 'inProgress', icon: 'inProgress', color: '#2d80e0' },
  { status: 'coming', icon: 'scheduled', color: '#e32929' },
  { status: 'finished', icon: 'completed', color: '#50a310' },
];
/**
 * For a count other than 0; 0 takes NONE.
 */
const SOME = 'rgb(214,14,58)';
const NONE = 'rgb(11,116,174)';

interface StatusTabsProps {
  chosen: CourseFilter;
  counts: StatusCounts;
  language: Language;
  isLow: boolean;
  onChoose: (status: CourseStatus) => void;
}
/** What of a school course goes on now, comes later and is over, with how much there is of each. */
export const StatusTabs = ({ chosen, counts, language, isLow, onChoose }: StatusTabsProps) => (
  <View style={[styles.place, isLow && styles.low]}>
    <Segments
      isLow={isLow}
      chosen={chosen}
      onChoose={(status) => onChoose(status as CourseStatus)}
      items={TABS.map(({ status, icon, color }) => ({
        key: status as CourseFilter,
        text: textOf(appTexts, language, `courseFilter.${status}`),
        icon,
        color,
        count: counts[status],
        countColor: counts[status] ? SOME : NONE,
      }))}
    />
  </View>
);

/**
 * When low, the margins go, as the row in SchoolChoices has its own padding.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: 2 * EDGE, marginVertical: EDGE },
  low: { marginHorizontal: 0, marginVertical: 0 },
});
