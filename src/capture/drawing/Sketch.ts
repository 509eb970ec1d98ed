import { createStore } from '../../ui/store';
import type { DrawingTool, Ink, Mark, Point } from './marks';

/** The marks on each page of a drawing. */
export type Pages = Readonly<Record<number, readonly Mark[]>>;

/** A drawing, and what a finger does to it. */
export class Sketch {
  /** What lies on the page in view. */
  readonly marks = createStore<readonly Mark[]>([]);
  /** What is just being drawn there. */
  readonly live = createStore<Mark | undefined>(undefined);
  private kept: Pages = {};

  /** `changed` is told whenever something has been finished or taken away. */
  constructor(
    private place = 1,
    private readonly changed: () => void = () => undefined,
  ) {}

  get page(): number {
    return this.place;
  }
  get pages(): Pages {
    return { ...this.kept, [this.place]: this.marks.get() };
  }
  /** A single dot is a drawing, too. */
  get isDrawn(): boolean {
    return Object.values(this.pages).some((marks) => marks.length > 0);
  }

  begin(action: DrawingTool, ink: Ink, path: readonly Point[]): void {
    this.end();
    this.live.set({ action, ink, path });
  }
  extend(point: Point): void {
    const mark = this.live.get();
    if (mark) this.live.set({ ...mark, path: [...mark.path, point] });
  }
  end(): Mark | undefined {
    const mark = this.live.get();
    if (!mark) return undefined;
    this.live.set(undefined);
    this.put([...this.marks.get(), mark]);
    return mark;
  }
  isLast = (mark: Mark): boolean => this.marks.get().at(-1) === mark;
  /** It wasn't meant: another finger has come, and both want to move the page. */
  drop(): void {
    this.live.set(undefined);
  }

  undo(): void {
    this.end();
    this.put(this.marks.get().slice(0, -1));
  }
  empty(): void {
    this.drop();
    this.put([]);
  }
  turnTo(page: number): void {
    this.end();
    this.kept = this.pages;
    this.place = page;
    this.marks.set(this.kept[page] ?? []);
  }
  /** Takes up an earlier drawing, beginning where one is. */
  restore(pages: Pages): void {
    this.kept = pages;
    this.marks.set(pages[this.place] ?? []);
  }

  private put(marks: readonly Mark[]): void {
    this.marks.set(marks);
    this.changed();
  }
}
