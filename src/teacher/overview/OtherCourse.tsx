/*
 * Shows a small banner that opens another course, with the number of works waiting in it. The
 * count is summed over the homework rows the course carries, and is also spoken after the name; a
 * count of 0 is filtered out there, leaving the name alone.
 */
import type { CourseItemRecord, SchoolClassRecord } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { BannerWay } from '../../courses/BannerWays';
import { localName } from '../../courses/localText';
import { colors } from '../../ui/theme';
import { markingTexts } from '../marking/texts';
import { useUnmarked } from '../marking/unmarked';
import { placesOf } from './places';

interface Props {
  app: App;
  /** With its rows. */
  course: CourseItemRecord;
  classes: SchoolClassRecord[];
  since: number;
  onOpen: (course: CourseItemRecord) => void;
}
/** Leads to another of the school's courses, and says how many works wait there. */
export function OtherCourse({ app, course, classes, since, onOpen }: Props) {
  // The empty object goes unread for a row of type COURSE, which supplies its own grade and
  // classes. Without an item_list there are no places, and the count stays 0.
  const count = useUnmarked(app, placesOf(course, {}, classes), since);
  const name = localName(course, app.state.language);
  return (
    <BannerWay
      isSmall
      app={app}
      icon="courses"
      text={name}
      said={[name, count && `${say(app, markingTexts, 'notMarked')} ${count}`].filter(Boolean).join(', ')}
      color={colors.plum}
      count={count}
      onPress={() => onOpen(course)}
    />
  );
}
