/*
 * Draws the picture of a card and stacks on it the title, the marks, the grade and, on wide cards,
 * the type and the explored picture. Later elements lie over earlier ones, so their order in the
 * JSX is the order of the layers. The row decides much of this: with a bg_id the picture is a
 * background that needs the title written on it, without one it stands by itself.
 */
import { StyleSheet, View } from 'react-native';
import type { CourseItemRecord, ListedResource } from '../api/records';
import { Picture } from '../ui/Picture';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { type CardMarks, typeIcon } from './cardMarks';
import type { CardGrid } from './gridOf';
import { PictureMarks } from './PictureMarks';

interface CardCoverProps {
  row: CourseItemRecord;
  title: string;
  marks: CardMarks;
  grid: CardGrid;
  /** For which it is, where that is told. */
  grade?: string;
  /** Wide cards show the type on the picture. */
  isWide: boolean;
}
/**
 * Once bg_id is set, bg_file is taken even if it is empty; file is no fallback then. CardCover
 * writes the title under the same condition, so the two tests have to change together.
 */
export const coverOf = ({ bg_id, bg_file, file }: CourseItemRecord) => (bg_id ? bg_file : file);

/** The picture of a card with all that lies on it. */
export const CardCover = ({ row, title, marks, grid, grade, isWide }: CardCoverProps) => (
  <View style={grid.picture}>
    <Picture source={coverOf(row)} style={grid.picture} />
    {row.bg_id ? <CoverTitle title={title} isSmall={grid.picture.width < NARROW} /> : null}
    <PictureMarks marks={marks} />
    {grade && row.type === 'COURSE' ? (
      <Txt inBar bold kind="tiny" lines={1} color={colors.white} style={styles.grade}>
        {grade}
      </Txt>
    ) : null}
    {isWide && (
      <>
        <View style={[styles.type, marks.isHot && styles.besideHot]}>
          <TypeIcon row={row} size={38} />
        </View>
        {row.user_log?.trek_icon ? (
          <Picture source={row.user_log.trek_icon} fit="contain" style={styles.explored} />
        ) : null}
      </>
    )}
  </View>
);

/** On narrower pictures long words have no room in large letters. */
const NARROW = 160;
/**
 * A picture 159 wide gets the small letters and four lines, one of exactly 160 the large letters
 * and five.
 */
const CoverTitle = ({ title, isSmall }: { title: string; isSmall: boolean }) => (
  <View style={styles.over}>
    <Txt inBar bold center lines={isSmall ? 4 : 5} style={[styles.title, isSmall && styles.small]}>
      {title}
    </Txt>
  </View>
);

/**
 * Asks for no more of a row than res_type, so the card can also draw it beside a name, at another
 * size.
 */
export const TypeIcon = ({ row, size }: { row: Pick<ListedResource, 'res_type'>; size: number }) => (
  <Picture source={typeIcon(row)} fit="contain" style={{ width: size, height: size }} />
);

/**
 * The order in the style arrays matters: besideHot follows type and replaces only its left, which
 * moves the icon from 5 to 36 while top stays 5.
 */
const styles = StyleSheet.create({
  over: {
    ...StyleSheet.absoluteFill,
    // The marks stand there.
    right: 44,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.s,
  },
  title: {
    fontSize: 20,
    lineHeight: 25,
    color: colors.white,
    textShadowColor: 'rgba(0,0,0,0.75)',
    textShadowRadius: 5,
    textShadowOffset: { width: 0, height: 1 },
  },
  small: { fontSize: 15, lineHeight: 19 },
  grade: {
    position: 'absolute',
    top: 7,
    right: 7,
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.s,
    overflow: 'hidden',
    backgroundColor: colors.blueDark,
  },
  type: { position: 'absolute', left: 5, top: 5 },
  besideHot: { left: 36 },
  explored: { position: 'absolute', left: 5, bottom: 5, width: 46, height: 46 },
});
