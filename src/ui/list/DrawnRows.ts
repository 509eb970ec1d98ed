/** Places in a list, without the last. */
export interface Range {
  from: number;
  until: number;
}
export interface Lines {
  /** Where each line begins; behind the last one, where the list ends. */
  tops: number[];
  columns: number;
  /** Of all rows. */
  count: number;
}
/** What is drawn beyond each edge of the window, in windows. More makes every frame dearer. */
const AHEAD = 0.4;

export function lineTops(heights: number[]): number[] {
  const tops = [0];
  for (const height of heights) tops.push((tops.at(-1) ?? 0) + height);
  return tops;
}

/** The rows that lie between two heights, at least in part. */
function rowsBetween({ tops, columns, count }: Lines, top: number, bottom: number): Range {
  const line = (edge: number) => (edge < 0 ? tops.length : edge);
  const from = Math.max(0, line(tops.findIndex((edge) => edge > top)) - 1);
  const until = Math.max(from, line(tops.findIndex((edge) => edge >= bottom)));
  return { from: Math.min(count, from * columns), until: Math.min(count, until * columns) };
}

const stepTo = (now: number, wanted: number, most: number): number =>
  now + Math.max(-most, Math.min(most, wanted - now));

/** Which rows of a long list exist: those in view at once, those around them line by line, so that no frame has much to do. */
export class DrawnRows {
  range: Range = { from: 0, until: 0 };
  private lines: Lines = { tops: [0], columns: 1, count: 0 };
  private frame = 0;

  constructor(
    private readonly view: { offset: number; height: number; header: number },
    private readonly onChange: () => void,
  ) {}

  /** The window has moved or changed. */
  look(view: Partial<DrawnRows['view']> = {}): void {
    Object.assign(this.view, view);
    const inView = this.rowsNear(0);
    const isCovered = this.range.from <= inView.from && this.range.until >= inView.until;
    if (!isCovered) this.advance();
    else this.frame ||= requestAnimationFrame(this.advance);
  }
  arrange(lines: Lines): void {
    this.lines = lines;
    this.range = this.rowsNear(0);
  }
  /** How far the list has been scrolled. */
  get offset(): number {
    return this.view.offset;
  }
  /** The first row that is more than half in view; none while the list stands at its beginning. */
  firstInView(): number | undefined {
    const { tops, columns } = this.lines;
    const top = this.view.offset - this.view.header;
    const line = tops.findIndex((edge, place) => (edge + (tops[place + 1] ?? edge)) / 2 > top);
    return top > 0 && line > 0 ? line * columns : undefined;
  }
  /** How far one scrolls to a row. */
  offsetOf(row: number): number | undefined {
    const top = this.lines.tops[Math.floor(row / this.lines.columns)];
    return top === undefined ? undefined : this.view.header + top;
  }
  stop(): void {
    cancelAnimationFrame(this.frame);
    this.frame = 0;
  }

  private advance = (): void => {
    this.stop();
    const { from, until } = this.range;
    this.range = this.next();
    if (this.range.from === from && this.range.until === until) return;
    this.onChange();
    this.frame = requestAnimationFrame(this.advance);
  };
  /** Everything in view, and one more line at each end on the way to all that is wanted. */
  private next(): Range {
    const { from, until } = this.range;
    const { columns } = this.lines;
    const inView = this.rowsNear(0);
    if (until <= inView.from || from >= inView.until) return inView;
    const wanted = this.rowsNear(AHEAD * this.view.height);
    return {
      from: Math.min(stepTo(from, wanted.from, columns), inView.from),
      until: Math.max(stepTo(until, wanted.until, columns), inView.until),
    };
  }
  private rowsNear(margin: number): Range {
    const { offset, header, height } = this.view;
    const top = offset - header;
    return rowsBetween(this.lines, top - margin, top + height + margin);
  }
}
