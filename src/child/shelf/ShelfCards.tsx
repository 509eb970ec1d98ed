/*
 * Draws a shelf's rows as a grid of cards, or a note with the list's state while there are none.
 * Stars, obstacles, nods and the greeting are read from the Shelf at each drawing, and taps and
 * picture places go back to it through open and keepPlace. The sizes decide the columns and when a
 * card counts as small or tiny.
 */
import { StyleSheet, View } from 'react-native';
import { isSameId } from '../../api/ids';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { ListState } from '../../courses/ListState';
import { useWaiting } from '../../outbox/parcels';
import { grown } from '../../ui/letters';
import { CellList } from '../../ui/list/CellList';
import { radius } from '../../ui/theme';
import { childTexts } from '../texts';
import type { Shelf } from './Shelf';
import { ShelfCard } from './ShelfCard';
import type { ShelfSizes } from './sizes';

/** On narrower cards names and signs are small. */
const SMALL = 180;
/** On these, letters don't grow: long words would break. */
const TINY = 100;

interface Props {
  app: App;
  shelf: Shelf;
  sizes: ShelfSizes;
  /** What the cards name besides. */
  category?: string;
  /** It belongs to a school. */
  hasDates: boolean;
  onMove?: (offset: number) => void;
}
/** The cards of a shelf, or why there are none. */
export function ShelfCards({ app, shelf, sizes, category, hasDates, onMove }: Props) {
  // Shelf changes these fields in place and then has its screen redraw; memoizing this component
  // on its props would miss that, as the shelf object stays the same.
  const { rows, progress, playing, welcome } = shelf;
  const isWaiting = useWaiting(app);
  // Shelf.show empties the rows, so a new course starts here as busy; a later load that brings
  // nothing keeps the old cards instead.
  if (rows.length === 0)
    return (
      <View style={styles.empty}>
        <View style={styles.note}>
          <ListState
            app={app}
            progress={progress}
            text={say(app, childTexts, 'noResurceData')}
            onRetry={shelf.retry}
          />
        </View>
      </View>
    );
  // A key needs the type too, as a course and a lesson may share an id: with playing at 7, lesson
  // 7 swings and course 7 is shaded.
  return (
    <CellList
      ref={shelf.list}
      rows={rows}
      keyOf={({ type, ref_id }) => `${type} ${ref_id}`}
      cell={sizes.card}
      columns={sizes.columns}
      reaches="bothSides"
      isStill={playing !== undefined}
      onMove={onMove}
      draw={(row) => (
        <ShelfCard
          row={row}
          category={category}
          hasDates={hasDates}
          isSmall={sizes.card.width < grown(SMALL)}
          isTiny={sizes.card.width < grown(TINY)}
          language={app.state.language}
          obstacle={shelf.lookout.obstacleTo(row)}
          hasStar={shelf.hasStar(row)}
          isWaiting={isWaiting(row.ref_id)}
          welcome={
            playing === undefined
              ? undefined
              : { by: welcome, isPlayed: row.type === 'RESOURCE' && isSameId(row.ref_id, playing) }
          }
          nod={shelf.passage.nodOf(row)}
          onOpen={shelf.open}
          onPlace={shelf.keepPlace}
        />
      )}
    />
  );
}
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { borderRadius: radius.l, backgroundColor: 'rgba(255,255,255,0.85)' },
});
