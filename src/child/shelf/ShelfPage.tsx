import { type ReactElement, type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { FlyingStar } from '../../ui/FlyingStar';
import type { CellListHandle } from '../../ui/list/CellList';
import { onSize } from '../../ui/onSize';
import { TapSound } from '../../ui/TapSound';
import { colors } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import type { Drift } from '../land/Drift';
import { Landscape } from '../land/Landscape';
import { CourseStrip, type StripCourse } from './CourseStrip';
import { Growing } from './Growing';
import type { Shelf } from './Shelf';
import { ShelfCards } from './ShelfCards';
import { shelfSizes } from './sizes';

interface Props<Course extends StripCourse> {
  app: App;
  shelf: Shelf;
  /** Round pictures above the cards. */
  courses: readonly Course[];
  chosen?: Course;
  strip?: Ref<CellListHandle>;
  onChoose: (course: Course) => void;
  /** What stands around the round pictures, and so much of it over their beginning. */
  top: (strip: ReactElement, width: number) => ReactNode;
  lead: number;
  /** What stands below the cards. */
  foot: (height: number) => ReactNode;
  /** What the cards name besides. */
  category?: string;
  hasDates: boolean;
  /** Moves the land along with the cards. */
  drift?: Drift;
  onLayout?: () => void;
  /** What may lie over all of it. */
  children?: ReactNode;
}
/** A child's own place, at home and in every folder: courses above, their cards in the middle, and a wide land behind. */
export function ShelfPage<Course extends StripCourse>(props: Props<Course>) {
  const { app, shelf, courses, chosen, strip, onChoose, top, foot, drift, onLayout, children } = props;
  const window = useWindow();
  const [{ width, height } = window, setSize] = useState<{ width: number; height: number }>();
  const sizes = shelfSizes(width, height);
  const [above, middle, below] = sizes.rows.map((flex) => ({ flex }));
  const isWelcoming = shelf.playing !== undefined;
  return (
    <TapSound.Provider value="pop">
      <View
        ref={shelf.passage.page}
        onLayout={onSize((size) => {
          setSize(size);
          onLayout?.();
        })}
        style={styles.page}
      >
        <Landscape width={width} height={height} drift={drift} />
        <View style={above}>
          {top(
            <CourseStrip
              ref={strip}
              courses={courses}
              chosen={chosen}
              cell={sizes.course}
              lead={props.lead}
              light={isWelcoming ? shelf.welcome.light : undefined}
              onChoose={onChoose}
            />,
            width,
          )}
        </View>
        <View style={middle}>
          <ShelfCards
            key={chosen?.id}
            {...{ app, shelf, sizes }}
            category={props.category}
            hasDates={props.hasDates}
            onMove={drift?.follow}
          />
        </View>
        <View style={below}>{foot(sizes.foot)}</View>
        <Growing passage={shelf.passage} width={width} height={height} />
        {shelf.passage.star && <FlyingStar {...shelf.passage.star} />}
        {children}
      </View>
    </TapSound.Provider>
  );
}
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
