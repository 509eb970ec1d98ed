import { useEffect, useMemo, useReducer } from 'react';
import { DrawnRows } from './DrawnRows';

/** Which rows exist of a list whose lines begin at these places. `length` is that of its window, until it is measured. */
export function useDrawnRows(tops: number[], columns: number, count: number, length: number): DrawnRows {
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const drawn = useMemo(() => new DrawnRows({ offset: 0, height: length, header: 0 }, redraw), []);
  useMemo(() => drawn.arrange({ tops, columns, count }), [drawn, tops, columns, count]);
  useEffect(() => {
    drawn.look();
    return () => drawn.stop();
  }, [drawn, tops]);
  return drawn;
}
