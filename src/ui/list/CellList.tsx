import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReach, useWindow } from '../window';
import { lineTops } from './DrawnRows';
import { useDrawnRows } from './useDrawnRows';
import { useSteadyRow } from './useSteadyRow';

export interface CellListHandle {
  /** Moves a cell into view, and with it the one before it where both have room. */
  reveal(place: number, isAtOnce?: boolean): void;
}
export interface CellListProps<Row> {
  ref?: Ref<CellListHandle>;
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  draw: (row: Row, place: number) => ReactElement;
  /** With the space around it. */
  cell: { width: number; height: number };
  /** Left free before the first one, and before every one that is moved into view. */
  lead?: number;
  /** Side by side in a list that runs down; without them there is one line that runs across. */
  columns?: number;
  /** Its line goes on to both sides of the window, under an island or the system's buttons; or only to its end. */
  reaches?: 'bothSides' | 'end';
  /** Nobody can move it for now. */
  isStill?: boolean;
  onMove?: (offset: number) => void;
}

/** Many cells of one size, across or down. Only those near the window exist. */
export function CellList<Row>(props: CellListProps<Row>) {
  const { ref, rows, keyOf, draw, cell, lead = 0, columns = 0, reaches, isStill = false, onMove } = props;
  const isAcross = columns === 0;
  const abreast = columns || 1;
  const length = isAcross ? cell.width : cell.height;
  const lines = Math.ceil(rows.length / abreast);
  const starts = useMemo(
    () => lineTops(Array(lines).fill(length)).map((top) => lead + top),
    [lead, lines, length],
  );
  const window = useWindow();
  const reach = useReach();
  const drawn = useDrawnRows(starts, abreast, rows.length, isAcross ? window.width : window.height);
  const list = useRef<ScrollView>(null);
  const scrollTo = (offset: number, animated: boolean) =>
    list.current?.scrollTo({ [isAcross ? 'x' : 'y']: offset, animated });
  const steady = useSteadyRow(
    { rows, keyOf, lead, drawn: () => drawn, scrollTo: (offset) => scrollTo(offset, false) },
    [abreast, length],
  );
  useImperativeHandle(ref, () => ({
    reveal(place, isAtOnce = false) {
      const hasBoth = lead + 2 * length <= window.width;
      const line = Math.max(0, isAcross ? place - (hasBoth ? 1 : 0) : Math.floor(place / abreast));
      scrollTo(line * length, !isAtOnce);
    },
  }));

  const { from, until } = drawn.range;
  const whole = starts.at(-1);
  return (
    <ScrollView
      ref={list}
      horizontal={isAcross}
      scrollEnabled={!isStill}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      {...(reaches && isAcross && reaching(reach, reaches === 'bothSides'))}
      onLayout={({ nativeEvent: { layout } }) => {
        drawn.look({ height: isAcross ? layout.width : layout.height });
        steady.resize(layout.width);
      }}
      onScrollBeginDrag={steady.letGo}
      onScroll={({ nativeEvent }) => {
        const { x, y } = nativeEvent.contentOffset;
        const offset = isAcross ? x : y;
        drawn.look({ offset });
        steady.follow(nativeEvent);
        onMove?.(offset);
      }}
    >
      <View style={isAcross ? { width: whole, height: cell.height } : { height: whole }}>
        {rows.slice(from, until).map((row, index) => {
          const place = from + index;
          const along = starts[Math.floor(place / abreast)];
          const beside = (place % abreast) * cell.width;
          const corner = isAcross ? { left: along, top: 0 } : { left: beside, top: along };
          return (
            <View key={keyOf(row)} style={[styles.cell, cell, corner]}>
              {draw(row, place)}
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}

const reaching = ({ marginLeft, marginRight, paddingLeft, paddingRight }: ViewStyle, hasStart: boolean) => ({
  style: [{ marginRight }, hasStart && { marginLeft }],
  contentContainerStyle: [{ paddingRight }, hasStart && { paddingLeft }],
});

const styles = StyleSheet.create({ cell: { position: 'absolute' } });
