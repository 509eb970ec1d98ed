/*
 * Lays out the choice of classes, where teaches is given, and the status tabs. It keeps no state:
 * what is chosen comes in as props, and a new choice goes back through onFilter or onStatus. Where
 * isLow holds, the two share a row that may wrap; otherwise they stand one below the other.
 */
import { StyleSheet, View } from 'react-native';
import type { SchoolClassRecord } from '../api/records';
import type { App } from '../app/App';
import type { CourseFilter } from '../app/courseFilter';
import { isLow } from '../app/layout';
import { grown } from '../ui/letters';
import { size, space } from '../ui/theme';
import { ClassChoices } from './ClassChoices';
import type { ClassFilter } from './classes';
import type { CourseStatus, StatusCounts } from './courseEntries';
import { StatusTabs } from './StatusTabs';

/**
 * One optional prop holds all three, so class choices can't appear without their filter and
 * handler.
 */
export interface Teaches {
  classes: SchoolClassRecord[];
  filter: ClassFilter;
  onFilter: (filter: ClassFilter) => void;
}
interface Props {
  app: App;
  status: CourseFilter;
  counts: StatusCounts;
  onStatus: (status: CourseStatus) => void;
  /** Only teachers choose among classes. */
  teaches?: Teaches;
}
/** Which of a school's courses to see. */
export const SchoolChoices = ({ app, status, counts, onStatus, teaches }: Props) => (
  <View style={isLow(app.state) && styles.line}>
    {teaches && (
      <ClassChoices app={app} classes={teaches.classes} filter={teaches.filter} onChoose={teaches.onFilter} />
    )}
    <View style={isLow(app.state) && [styles.tabs, { flexBasis: grown(416, size.small) }]}>
      <StatusTabs
        chosen={status}
        counts={counts}
        language={app.state.language}
        isLow={isLow(app.state)}
        onChoose={onStatus}
      />
    </View>
  </View>
);

/**
 * The flexBasis of the tabs decides when they wrap below the classes; maxWidth keeps them within a
 * narrower row.
 */
const styles = StyleSheet.create({
  // One line where there is room for it.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.m,
    paddingHorizontal: space.m,
  },
  tabs: { flexGrow: 3, maxWidth: '100%' },
});
