import { memo, type ReactElement, type Ref, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../theme';
import { type DrawnRows, lineTops } from './DrawnRows';
import { PullToRefresh } from './PullToRefresh';
import { ScrollButtons } from './ScrollButtons';
import { useDrawnRows } from './useDrawnRows';

export interface GridListHandle {
  /** Moves a row to the top. */
  reveal(place: number): void;
}
export interface GridListProps<Row> {
  ref?: Ref<GridListHandle>;
  rows: Row[];
  /** What the rows are about: those of something else begin at the top. */
  topic?: string;
  columns: number;
  /** How wide a cell is, and how high a row is drawn: the list never measures one. */
  cell: number;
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
  /** With words for them, buttons that lead to both ends float over a long list while it moves. */
  scrollLabels?: { top: string; end: string };
}

/** A long list of cards side by side. Only those near the window exist. */
export function GridList<Row>(props: GridListProps<Row>) {
  const { rows, columns, cell, heightOf, edge = 0, draw, header, empty, color = colors.blue } = props;
  const { ref, topic, onPull, pullTitle = '', scrollLabels, onNearEnd } = props;
  const list = useRef<ScrollView>(null);
  const moved = useRef<() => void>(() => undefined);
  const tops = useMemo(
    () => lineTops(rows.filter((_, place) => place % columns === 0).map(heightOf)),
    [rows, columns, heightOf],
  );
  const isLong = (tops.at(-1) ?? 0) > Dimensions.get('window').height;
  const drawn = useRef<DrawnRows>(null);
  const headerHeight = useRef(0);
  useImperativeHandle(ref, () => ({
    reveal: (place) =>
      list.current?.scrollTo({ y: headerHeight.current + tops[Math.floor(place / columns)] }),
  }));
  useEffect(() => list.current?.scrollTo({ y: 0, animated: false }), [topic]);
  return (
    <View style={styles.area}>
      <ScrollView
        ref={list}
        onLayout={({ nativeEvent }) => drawn.current?.look({ height: nativeEvent.layout.height })}
        onScroll={({ nativeEvent }) => {
          drawn.current?.look({ offset: nativeEvent.contentOffset.y });
          moved.current();
        }}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        refreshControl={
          onPull ? <PullToRefresh title={pullTitle} color={color} onPull={onPull} /> : undefined
        }
        style={styles.area}
        contentContainerStyle={isLong && styles.long}
      >
        <View
          onLayout={({ nativeEvent }) => {
            headerHeight.current = nativeEvent.layout.height;
            drawn.current?.look({ header: headerHeight.current });
          }}
        >
          {header}
        </View>
        <View style={{ height: tops.at(-1) }}>
          <Cells ref={drawn} {...{ rows, tops, columns, cell, heightOf, edge, draw, onNearEnd }} />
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

interface CellsProps<Row>
  extends Pick<GridListProps<Row>, 'rows' | 'columns' | 'cell' | 'heightOf' | 'edge' | 'draw' | 'onNearEnd'> {
  ref: Ref<DrawnRows>;
  tops: number[];
}
/** Apart from the list, so that nothing else is drawn anew while it moves. */
function Cells<Row>(props: CellsProps<Row>) {
  const { ref, rows, tops, columns, cell, heightOf, edge = 0, draw, onNearEnd } = props;
  const drawn = useDrawnRows(tops, columns, rows.length, Dimensions.get('window').height);
  useImperativeHandle(ref, () => drawn, [drawn]);
  const { from, until } = drawn.range;
  const isNearEnd = until >= rows.length;
  useEffect(() => {
    if (isNearEnd) onNearEnd?.();
  }, [isNearEnd, rows.length]);
  return rows.slice(from, until).map((row, index) => {
    const place = from + index;
    return (
      <Cell
        key={place}
        {...{ row, place, draw }}
        left={edge + (place % columns) * cell}
        top={tops[Math.floor(place / columns)]}
        width={cell}
        height={heightOf(row)}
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
  height: number;
}
const Cell = memo(function Cell<Row>({ row, place, draw, ...box }: CellProps<Row>) {
  return <View style={[styles.cell, box]}>{draw(row, place)}</View>;
}) as <Row>(props: CellProps<Row>) => ReactElement;

const styles = StyleSheet.create({
  area: { flex: 1 },
  // The last cards can be pushed out from under what floats above them.
  long: { paddingBottom: 40 },
  // Tells a browser that no card changes anything outside its cell.
  cell: { position: 'absolute', contain: 'strict' } as object,
});
