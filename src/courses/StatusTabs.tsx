import { StyleSheet, View } from 'react-native';
import type { Language } from '../api/records';
import type { CourseFilter } from '../app/courseFilter';
import { textOf } from '../app/pack';
import { appTexts } from '../app/texts';
import { Icon, type IconName } from '../ui/Icon';
import { Badge } from '../ui/RoundButton';
import { Tap } from '../ui/Tap';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import type { Status, StatusCounts } from './courseEntries';

const TABS: { status: Status; icon: IconName; color: string }[] = [
  { status: 'inProgress', icon: 'inProgress', color: '#2d80e0' },
  { status: 'coming', icon: 'scheduled', color: '#e32929' },
  { status: 'finished', icon: 'completed', color: '#50a310' },
];
const SOME = 'rgba(232,16,63,0.85)';
const NONE = 'rgba(13,142,212,0.85)';

export interface StatusTabsProps {
  chosen: CourseFilter;
  counts: StatusCounts;
  language: Language;
  onChoose: (status: Status) => void;
}
/** What of a school course goes on now, comes later and is over, with how much there is of each. */
export const StatusTabs = ({ chosen, counts, language, onChoose }: StatusTabsProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {TABS.map(({ status, icon, color }) => {
      const text = textOf(appTexts, language, `courseFilter.${status}`).toUpperCase();
      return (
        <Tap
          key={status}
          label={`${text} ${counts[status]}`}
          accessibilityRole="tab"
          accessibilityState={{ selected: status === chosen }}
          onPress={() => onChoose(status)}
          style={[styles.tab, status === chosen && { borderBottomColor: color }]}
        >
          <View style={styles.top}>
            <Icon name={icon} size={26} color={color} />
            <Badge count={counts[status]} color={counts[status] ? SOME : NONE} />
          </View>
          <Txt bold kind={language === 'english' ? 'tiny' : 'small'} lines={1}>
            {text}
          </Txt>
        </Tap>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.white },
  tab: {
    flex: 1,
    paddingVertical: space.xs,
    alignItems: 'center',
    borderBottomWidth: 4,
    borderBottomColor: 'transparent',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
