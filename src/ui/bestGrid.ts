export interface Grid {
  columns: number;
  /** Width of a card; its height follows from `ratio`. */
  width: number;
}
/** How cards of one shape fill an area: as large as all of them can be, never smaller than `least`. */
export function bestGrid(
  count: number,
  area: { width: number; height: number },
  { ratio, gap, least }: { ratio: number; gap: number; least: number },
): Grid {
  const tries = Array.from({ length: Math.max(count, 1) }, (_, more) => {
    const rows = more + 1;
    const columns = Math.ceil(count / rows);
    const across = (area.width - gap * (columns - 1)) / columns;
    const down = ((area.height - gap * (rows - 1)) / rows) * ratio;
    return { columns, width: Math.floor(Math.min(across, Math.max(down, least))) };
  });
  return tries.reduce((best, next) => (next.width > best.width ? next : best));
}
