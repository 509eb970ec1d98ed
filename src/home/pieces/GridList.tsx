import { memo, type ReactElement, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../../ui/theme';
import { EDGE } from './gridOf';
import { linesBetween, lineTops } from './linesInView';
import { PullToRefresh } from './PullToRefresh';
import { ScrollButtons } from './ScrollButtons';

export interface GridListProps<Row> {
  rows: Row[];
  columns: number;
  /** How high a row is drawn: the list never measures one. Those in a line are equally high. */
  heightOf: (row: Row) => number;
  /** A row is drawn anew only when this function or the row changes. */
  draw: (row: Row, place: number) => ReactElement;
  header?: ReactElement | null;
  empty?: ReactElement | null;
  color?: string;
  onPull?: () => void;
  pullTitle?: string;
  /** With words for them, buttons that lead to both ends float over the list. */
  scrollLabels?: { top: string; end: string };
}
/** What is drawn beyond each edge of the window, in windows. */
const AHEAD = 0.75;

/** A long list of cards side by side. Only those near the window exist. */
export function GridList<Row>(props: GridListProps<Row>) {
  const { rows, columns, heightOf, draw, header, empty, color = colors.blue } = props;
  const { onPull, pullTitle = '', scrollLabels } = props;
  const list = useRef<ScrollView>(null);
  const view = useRef({ offset: 0, height: 900, header: 0 }).current;
  const [, redraw] = useState('');

  const tops = useMemo(() => {
    const firstOfLines = rows.filter((_, place) => place % columns === 0);
    return lineTops(firstOfLines.map(heightOf));
  }, [rows, columns, heightOf]);
  const near = () => {
    const top = view.offset - view.header;
    return linesBetween(tops, top - view.height * AHEAD, top + view.height * (1 + AHEAD));
  };
  const look = (seen: Partial<typeof view>) => {
    Object.assign(view, seen);
    const { from, until } = near();
    redraw(`${from} to ${until}`);
  };

  const { from, until } = near();
  const lines = Array.from({ length: until - from }, (_, place) => from + place);
  return (
    <View style={styles.area}>
      <ScrollView
        ref={list}
        onLayout={({ nativeEvent }) => look({ height: nativeEvent.layout.height })}
        onScroll={({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y })}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        refreshControl={
          onPull ? <PullToRefresh title={pullTitle} color={color} onPull={onPull} /> : undefined
        }
        style={styles.area}
      >
        <View onLayout={({ nativeEvent }) => look({ header: nativeEvent.layout.height })}>{header}</View>
        <View style={{ height: tops[tops.length - 1] }}>
          {lines.map((line) => (
            <Line key={line} {...{ rows, columns, line, draw }} top={tops[line]} />
          ))}
        </View>
        {rows.length === 0 && empty}
      </ScrollView>
      {scrollLabels && rows.length > 0 && (
        <ScrollButtons
          labels={scrollLabels}
          color={color}
          onTop={() => list.current?.scrollTo({ y: 0 })}
          onEnd={() => list.current?.scrollToEnd()}
        />
      )}
    </View>
  );
}

interface LineProps<Row> extends Pick<GridListProps<Row>, 'rows' | 'columns' | 'draw'> {
  line: number;
  top: number;
}
const Line = memo(function Line<Row>({ rows, columns, line, top, draw }: LineProps<Row>) {
  const first = line * columns;
  const isAlone = columns === 1;
  return (
    <View style={[styles.line, isAlone && styles.alone, { top }]}>
      {rows.slice(first, first + columns).map((row, place) => draw(row, first + place))}
    </View>
  );
}) as <Row>(props: LineProps<Row>) => ReactElement;

const styles = StyleSheet.create({
  area: { flex: 1 },
  line: { position: 'absolute', left: EDGE, flexDirection: 'row' },
  alone: { left: 0 },
});
