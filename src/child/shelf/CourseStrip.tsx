import type { Ref } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { isSameId } from '../../api/ids';
import type { Id } from '../../api/records';
import { grown } from '../../ui/letters';
import { CellList, type CellListHandle } from '../../ui/list/CellList';
import { Picture } from '../../ui/Picture';
import { Txt } from '../../ui/Txt';
import { colors, radius, size } from '../../ui/theme';
import { ListTap } from '../ListTap';
import { Shade } from './ShelfCard';

/** A course or a category that can be chosen. */
export interface StripCourse {
  id: Id;
  name: string;
  picture?: string | null;
}
interface Props<Course> {
  ref?: Ref<CellListHandle>;
  courses: readonly Course[];
  chosen?: Course;
  cell: { width: number; height: number };
  /** So much is taken at its beginning by what they pass under. */
  lead: number;
  /** While a child is welcomed back: what falls on its card, and leaves all else in the dark. */
  light?: Animated.Value;
  onChoose: (course: Course) => void;
}

/** Of a name, in letters of the usual size. */
const LINE = Math.round(size.tiny * 1.35);
/** Children know the pictures, not the names: those don't grow where that would leave no more of a picture. */
const LEAST = 40;

/** Round pictures side by side; the chosen one has a green ring. */
export function CourseStrip<Course extends StripCourse>(props: Props<Course>) {
  const { ref, courses, chosen, cell, lead, light, onChoose } = props;
  // A second line takes the free room above and below the first, so that all pictures stand at one height.
  const sideOver = (line: number) => Math.min(cell.width, cell.height - 2 * line + 2);
  const isLow = sideOver(grown(LINE, size.tiny)) < LEAST;
  const line = isLow ? LINE : grown(LINE, size.tiny);
  const side = sideOver(line);
  return (
    <CellList
      ref={ref}
      rows={courses}
      keyOf={({ id }) => `${id}`}
      cell={cell}
      lead={lead}
      reaches="bothSides"
      isStill={light !== undefined}
      draw={(course) => {
        const isChosen = isSameId(course.id, chosen?.id);
        return (
          <ListTap
            label={course.name}
            accessibilityState={{ selected: isChosen }}
            give={1.12}
            onPress={() => onChoose(course)}
            style={styles.course}
          >
            <View style={[styles.ring, { width: side, height: side }, isChosen && styles.chosen]}>
              <Picture source={course.picture} style={styles.picture} />
              {light && <Shade light={light} />}
            </View>
            <View style={[styles.name, { height: line }]}>
              <View style={[styles.label, isChosen && styles.chosenLabel]}>
                <Txt
                  bold
                  center
                  inBar={isLow}
                  kind="tiny"
                  lines={2}
                  color={isChosen ? colors.white : colors.greenDark}
                >
                  {course.name}
                </Txt>
              </View>
            </View>
          </ListTap>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  course: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  ring: {
    overflow: 'hidden',
    borderRadius: radius.round,
    borderWidth: 4,
    borderColor: colors.white,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(43, 70, 43, 0.2)',
  },
  chosen: { borderColor: colors.green },
  picture: { width: '100%', height: '100%' },
  name: { maxWidth: '100%', justifyContent: 'center' },
  label: {
    paddingHorizontal: 4,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
  chosenLabel: { backgroundColor: colors.greenDark },
});
