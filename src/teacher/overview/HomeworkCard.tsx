/*
 * Draws a course card and lays a small badge with the number of unmarked works over the corner of
 * its picture. The number comes from useUnmarked, which asks about the places one after the other
 * and gives 0 until each has an answer, so no badge shows before then. CourseCard gets the same
 * number as words in `said`, because the badge itself is hidden from screen readers and lets
 * touches through to the card.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { CourseCard, type CourseCardProps } from '../../courses/CourseCard';
import { EDGE } from '../../courses/gridOf';
import { Icon } from '../../ui/Icon';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { markingTexts } from '../marking/texts';
import { type ClassHomework, useUnmarked } from '../marking/unmarked';

interface Props extends CourseCardProps {
  app: App;
  places: ClassHomework[];
  /** Works counted before that are counted anew. */
  since: number;
}
/** Homework, or a course that holds some, with how many works wait for the teacher: in a corner, where no faces are. */
export function HomeworkCard({ app, places, since, ...card }: Props) {
  const { width, height } = card.grid.picture;
  // Two places with 2 and 3 waiting give 5. If one of them couldn't be fetched this is '?', which
  // is neither 0 nor falsy, so badge and spoken text both show it.
  const count = useUnmarked(app, places, since);
  const text = say(app, markingTexts, 'notMarked');
  return (
    <>
      <CourseCard {...card} said={count ? `${text} ${count}` : ''} />
      {count !== 0 && (
        <View aria-hidden pointerEvents="none" style={[styles.place, { width, height }]}>
          <View style={styles.count}>
            <Icon name="pencil" size={16} color={colors.white} />
            <Txt inBar bold kind="small" color={colors.white}>
              {count}
            </Txt>
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: EDGE, left: EDGE, padding: space.s },
  count: {
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    backgroundColor: colors.redDark,
  },
});
