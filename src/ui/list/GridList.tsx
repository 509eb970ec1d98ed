import {
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../theme';
import { useLine, windowRoom } from '../window';
import { type DrawnRows, lineTops } from './DrawnRows';
import { heightNow } from './heightNow';
import { PullToRefresh } from './PullToRefresh';
import { ScrollButtons } from './ScrollButtons';
import { useDrawnRows } from './useDrawnRows';
import { useSteadyRow } from './useSteadyRow';

export interface GridListHandle {
  /** Moves a row to the top. */
  reveal(place: number): void;
}
export interface GridListProps<Row> {
  ref?: Ref<GridListHandle>;
  rows: Row[];
  /** The same for a row that has come anew: it keeps its height, and its place in view. Never changes itself. */
  keyOf?: (row: Row) => unknown;
  /** What the rows are about: those of something else begin at the top. */
  topic?: string;
  columns: number;
  cell: number;
  /** How high a row is, unless its words ask for more. */
  heightOf: (row: Row) => number;
  /** Left free at both sides. */
  edge?: number;
  /** A row is drawn anew only when this function or the row changes. */
  draw: (row: Row, place: number) => ReactElement;
  header?: ReactElement | null;
  empty?: ReactElement | null;
  color?: string;
  onPull?: () => void;
  pullTitle?: string;
  /** The last rows are about to come into view. */
  onNearEnd?: () => void;
  /** With words for them, buttons that lead to both ends float over a long list. */
  scrollLabels?: { top: string; end: string };
}

const itself = (row: unknown) => row;

/** A long list of cards side by side. Only those near the window exist. `FlatList` lost too many frames. */
export function GridList<Row>(props: GridListProps<Row>) {
  const { rows, columns, cell, edge = 0, draw, header, empty, color = colors.blue } = props;
  const { ref, topic, keyOf = itself, onPull, pullTitle = '', scrollLabels, onNearEnd } = props;
  const line = useLine();
  const list = useRef<ScrollView>(null);
  const moved = useRef<() => void>(() => undefined);
  const { tops, onNeed } = useLines(props, keyOf);
  const isLong = (tops.at(-1) ?? 0) > windowRoom.get().height;
  const drawn = useRef<DrawnRows>(null);
  const headerHeight = useRef(0);
  useImperativeHandle(ref, () => ({
    reveal: (place) =>
      list.current?.scrollTo({ y: headerHeight.current + tops[Math.floor(place / columns)] }),
  }));
  const steady = useSteadyRow(
    {
      ...{ rows, keyOf },
      drawn: () => drawn.current,
      scrollTo: (y) => list.current?.scrollTo({ y, animated: false }),
    },
    [columns, cell],
  );
  useEffect(() => list.current?.scrollTo({ y: 0, animated: false }), [topic]);
  return (
    <View style={styles.area}>
      <ScrollView
        ref={list}
        onLayout={({ nativeEvent: { layout } }) => {
          drawn.current?.look({ height: layout.height });
          steady.resize(layout.width);
        }}
        onScrollBeginDrag={steady.letGo}
        onScroll={({ nativeEvent }) => {
          drawn.current?.look({ offset: nativeEvent.contentOffset.y });
          steady.follow(nativeEvent);
          moved.current();
        }}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        refreshControl={
          onPull ? <PullToRefresh title={pullTitle} color={color} onPull={onPull} /> : undefined
        }
        style={styles.area}
        contentContainerStyle={
          isLong ? [styles.long, scrollLabels && styles.longer] : { paddingBottom: line }
        }
      >
        <View
          onLayout={({ nativeEvent }) => {
            headerHeight.current = nativeEvent.layout.height;
            drawn.current?.look({ header: headerHeight.current });
            steady.hold();
          }}
        >
          {header}
        </View>
        <View style={{ height: tops.at(-1) }}>
          <Cells ref={drawn} {...{ rows, tops, columns, cell, edge, draw, onNeed, onNearEnd }} />
        </View>
        {rows.length === 0 && empty}
      </ScrollView>
      {scrollLabels && isLong && (
        <ScrollButtons
          labels={scrollLabels}
          color={color}
          moved={moved}
          onTop={() => list.current?.scrollTo({ y: 0 })}
          onEnd={() => list.current?.scrollToEnd()}
        />
      )}
    </View>
  );
}

/** Where the lines begin. One whose words need more room moves those below it. */
function useLines<Row>({ rows, columns, cell, heightOf }: GridListProps<Row>, keyOf: (row: Row) => unknown) {
  const needed = useMemo(() => new Map<unknown, number>(), [columns, cell]);
  const [changes, redraw] = useReducer((times: number) => times + 1, 0);
  const tops = useMemo(() => {
    const heights: number[] = [];
    for (const [place, row] of rows.entries()) {
      const line = Math.floor(place / columns);
      heights[line] = Math.max(heights[line] ?? heightOf(row), needed.get(keyOf(row)) ?? 0);
    }
    return lineTops(heights);
  }, [rows, columns, heightOf, needed, changes]);
  const onNeed = useCallback(
    (row: Row, height: number) => {
      if (height <= (needed.get(keyOf(row)) ?? 0)) return;
      needed.set(keyOf(row), height);
      redraw();
    },
    [needed],
  );
  return { tops, onNeed };
}

interface CellsProps<Row>
  extends Pick<GridListProps<Row>, 'rows' | 'columns' | 'cell' | 'edge' | 'draw' | 'onNearEnd'>,
    Pick<CellProps<Row>, 'onNeed'> {
  ref: Ref<DrawnRows>;
  tops: number[];
}
/** Apart from the list, so that nothing else is drawn anew while it moves. */
function Cells<Row>(props: CellsProps<Row>) {
  const { ref, rows, tops, columns, cell, edge = 0, draw, onNeed, onNearEnd } = props;
  const drawn = useDrawnRows(tops, columns, rows.length, windowRoom.get().height);
  useImperativeHandle(ref, () => drawn, [drawn]);
  const { from, until } = drawn.range;
  const isNearEnd = until >= rows.length;
  useEffect(() => {
    if (isNearEnd) onNearEnd?.();
  }, [isNearEnd, rows.length]);
  return rows.slice(from, until).map((row, index) => {
    const place = from + index;
    const line = Math.floor(place / columns);
    return (
      <Cell
        key={place}
        {...{ row, place, draw, onNeed }}
        left={edge + (place % columns) * cell}
        top={tops[line]}
        width={cell}
        minHeight={tops[line + 1] - tops[line]}
      />
    );
  });
}

interface CellProps<Row> extends Pick<GridListProps<Row>, 'draw'> {
  row: Row;
  place: number;
  left: number;
  top: number;
  width: number;
  minHeight: number;
  /** It has become higher than it was thought to be. */
  onNeed: (row: Row, height: number) => void;
}
const Cell = memo(function Cell<Row>({ row, place, draw, onNeed, ...box }: CellProps<Row>) {
  const view = useRef<View>(null);
  useLayoutEffect(() =>
    heightNow(view.current, (height) => height > box.minHeight + 1 && onNeed(row, Math.ceil(height))),
  );
  return (
    <View ref={view} style={[styles.cell, box]}>
      {draw(row, place)}
    </View>
  );
}) as <Row>(props: CellProps<Row>) => ReactElement;

const styles = StyleSheet.create({
  area: { flex: 1 },
  // The last cards can be pushed out from under what floats above them.
  long: { paddingBottom: 40 },
  longer: { paddingBottom: 88 },
  // Tells a browser that no card changes anything outside its cell.
  cell: { position: 'absolute', contain: 'content' } as object,
});
