/*
 * Lays course entries out as a grid of cards and gives each card what it shares with the others:
 * the grid, the language, the bookmarks and the handlers. One grid from gridOf feeds the drawing,
 * the cell sizes and the heights, so these agree. Values and callbacks are memoised to keep their
 * identity between renders, which the memoised CourseCard relies on to skip work.
 */
import { type ReactElement, useCallback, useMemo } from 'react';
import type { CourseItemRecord } from '../api/records';
import type { App } from '../app/App';
import { say } from '../app/talk';
import { useWaiting } from '../outbox/parcels';
import { GridList } from '../ui/list/GridList';
import { useStore } from '../ui/store';
import { accentOf } from '../ui/theme';
import { bookmarks, changeBookmark } from './bookmarks';
import { CourseCard, type CourseCardProps } from './CourseCard';
import type { CourseListEntry } from './courseEntries';
import { gradeName } from './grades';
import { EDGE, entryHeight, gridOf } from './gridOf';
import { courseTexts } from './texts';

export interface CourseListProps {
  app: App;
  entries: CourseListEntry[];
  /** Whose courses these are, where that changes. */
  topic?: string;
  /** What it has of the screen's width; by itself all of it. */
  width?: number;
  /** Cards over the whole width, with the sections of each resource. */
  isWide: boolean;
  showsGrade?: boolean;
  header?: ReactElement | null;
  empty?: ReactElement | null;
  hasScrollButtons: boolean;
  onOpen: (row: CourseItemRecord) => void;
  /** In place of the card that families see. */
  drawCard?: (card: CourseCardProps) => ReactElement;
  onPull: () => void;
}

/**
 * The type is part of the key because ref_id alone might repeat: 'COURSE 12' and 'RESOURCE 12'
 * remain two rows.
 */
const keyOf = ({ rawData: { type, ref_id } }: CourseListEntry) => `${type} ${ref_id}`;
/**
 * Stands outside the component so that the default is the same function at each render; made
 * inside, it would renew draw each time.
 */
const familyCard = (card: CourseCardProps) => <CourseCard {...card} />;

/** The cards of a course. Only those whose own data change are drawn anew. */
export function CourseList(props: CourseListProps) {
  const { app, entries, topic, isWide, showsGrade, header, empty, hasScrollButtons } = props;
  const { onOpen, onPull, drawCard = familyCard } = props;
  const { orientation, isTablet, region, language } = app.state;
  // Only a missing width falls back to the screen's; a width of 0 would be used as it is.
  const { width: screenWidth = app.state.screenWidth } = props;
  // Depends on single fields and not on app.state as a whole, so a change of language, for
  // instance, leaves the grid the same object.
  const grid = useMemo(
    () => gridOf({ screenWidth, orientation, isTablet }, isWide),
    [screenWidth, orientation, isTablet, isWide],
  );
  const isWaiting = useWaiting(app);
  const marked = useStore(bookmarks);
  const onBookmark = useCallback(
    (resId: number, isSet: boolean) => void changeBookmark(app, resId, isSet),
    [app],
  );
  // Places count from 0 and cards from 1, so the first row is number 1. Whatever draw reads from
  // outside must be in its dependencies, or cards would go on showing old bookmarks or an old
  // language. A parent that passes a fresh onOpen or drawCard at each render renews draw as well.
  const draw = useCallback(
    (entry: CourseListEntry, place: number) =>
      drawCard({
        entry,
        number: place + 1,
        isWaiting: isWaiting(entry.rawData.ref_id),
        grade: showsGrade ? gradeName(region, entry.rawData.grade) : undefined,
        ...{ grid, language, bookmarks: marked, onOpen, onBookmark },
      }),
    [grid, language, region, marked, isWaiting, showsGrade, onOpen, onBookmark, drawCard],
  );
  // Heights are worked out from the same grid that the cards are drawn with, so a change to the
  // card's layout concerns entryHeight too.
  const height = useCallback((entry: CourseListEntry) => entryHeight(grid, entry), [grid]);
  return (
    <GridList
      rows={entries}
      keyOf={keyOf}
      topic={topic}
      columns={grid.columns}
      cell={grid.cell}
      edge={EDGE}
      heightOf={height}
      draw={draw}
      header={header}
      empty={empty}
      color={accentOf(app.state)}
      onPull={onPull}
      pullTitle={say(app, courseTexts, 'pullToRefresh')}
      scrollLabels={
        hasScrollButtons
          ? { top: say(app, courseTexts, 'toTop'), end: say(app, courseTexts, 'toEnd') }
          : undefined
      }
    />
  );
}
