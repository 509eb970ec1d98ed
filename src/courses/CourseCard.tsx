import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CourseItemRecord, Language } from '../api/records';
import { textOf } from '../app/pack';
import { grown, letters } from '../ui/letters';
import { Tap } from '../ui/Tap';
import { Tinted, Txt } from '../ui/Txt';
import { childTouch, colors, radius, shadow, size, space } from '../ui/theme';
import { CardCover, TypeIcon } from './CardCover';
import { type CardMarks, cardMarks } from './cardMarks';
import { cardWords } from './cardWords';
import type { CourseListEntry } from './courseEntries';
import { type CardGrid, EDGE } from './gridOf';
import { localName } from './localText';
import { BookmarkMark } from './PictureMarks';
import { ProgressCup } from './ProgressCup';
import { datesOf } from './publishWindow';
import { SectionStrip } from './SectionStrip';
import { progressOf, shownSections } from './sections';
import { courseTexts } from './texts';

export interface CourseCardProps {
  entry: CourseListEntry;
  /** Its place among the cards in view, from 1. */
  number: number;
  grid: CardGrid;
  language: Language;
  bookmarks?: readonly number[];
  /** Something that was made for it is still on this device. */
  isWaiting: boolean;
  /** What the card tells a teacher, in place of what a child has done. */
  said?: string;
  /** Teachers see which grade a course is for. */
  grade?: string;
  onOpen: (row: CourseItemRecord) => void;
  onBookmark?: (resId: number, isSet: boolean) => void;
}

/** The longest of a name is so wide, and so is a date. */
const WORD = 72;

/** A course or a resource to tap, with its marks. */
export const CourseCard = memo(function CourseCard(props: CourseCardProps) {
  const { entry, number, grid, language, bookmarks, isWaiting, said, grade } = props;
  const { onOpen, onBookmark } = props;
  const row = entry.rawData;
  const isWide = grid.columns === 1;
  const name = localName(row, language);
  const title = `${number}. ${name}`;
  const isForTeacher = said !== undefined;
  const marks: CardMarks = isForTeacher
    ? { isHot: row.is_hot === 'Y' }
    : cardMarks(row, bookmarks, isWaiting);
  const dates = datesOf(row, isForTeacher);
  const sections = shownSections(entry.sectionData);
  const hasCup = isWide && row.type === 'RESOURCE';
  const progress = progressOf(sections);
  const words = [
    title,
    ...(isForTeacher ? [said] : cardWords(marks, language)),
    hasCup && `${progress.done}/${progress.total}`,
    dates,
  ];
  const strip = isWide && sections.length > 0 && (
    <SectionStrip {...{ sections, language }} room={grid.isNarrow ? grid.cell - 2 * EDGE : undefined} />
  );
  return (
    <>
      <Tap
        label={words.filter(Boolean).join(', ')}
        onPress={() => onOpen(row)}
        style={[styles.card, isWide && styles.wide]}
      >
        <CardCover {...{ row, title, marks, grid, grade, isWide }} />
        <View style={[styles.text, isWide && { minHeight: grid.picture.height }]}>
          <View style={[styles.line, isWide && styles.broken]}>
            <Txt
              bold
              even
              kind={isWide && !grid.isNarrow ? 'large' : grid.isLow ? 'small' : 'body'}
              lines={grid.isLow ? 2 : 4}
              room={isWide ? undefined : grid.picture.width / WORD}
              style={[
                styles.title,
                isWide && { flexBasis: grown(WORD, size.large) },
                !isWide && (grid.isLow ? styles.low : styles.usual),
              ]}
            >
              <Tinted color={colors.inkFaint}>{`${number}. `}</Tinted>
              {name}
            </Txt>
            {!isWide && <TypeIcon row={row} size={grid.isLow ? 24 : 30} />}
            {hasCup && <ProgressCup {...progress} />}
          </View>
          {dates !== '' && (
            <Txt kind="tiny" room={(grid.picture.width - space.m - space.s) / WORD} color={colors.blueDark}>
              {/* Phones break no line behind a hyphen between numbers by themselves. */}
              {dates.replace('-', '-\u200b')}
            </Txt>
          )}
          {!grid.isNarrow && strip}
        </View>
        {grid.isNarrow && strip}
      </Tap>
      {marks.isBookmarked !== undefined && (
        <BookmarkMark
          label={`${textOf(courseTexts, language, 'bookmark')}: ${title}`}
          isSet={marks.isBookmarked}
          onPress={() => onBookmark?.(Number(row.ref_id), !marks.isBookmarked)}
          style={[styles.bookmark, { left: EDGE + grid.picture.width - childTouch }]}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  card: {
    flex: 1,
    margin: EDGE,
    borderRadius: radius.l - 4,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  // The sections go below where there is no room beside the picture.
  wide: { flexDirection: 'row', flexWrap: 'wrap' },
  text: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: space.xs,
    paddingLeft: space.m,
    paddingRight: space.s,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  // What stands beside a name goes below it where the two have no room.
  broken: { flexWrap: 'wrap' },
  title: { flex: 1 },
  // Closer than elsewhere: the cards of a row are as high as the longest name.
  usual: { lineHeight: letters(size.body, 20).lineHeight },
  low: { lineHeight: letters(size.small, 17).lineHeight },
  bookmark: { position: 'absolute', top: EDGE },
});
