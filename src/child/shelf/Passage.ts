import { createRef } from 'react';
import { Animated, type View } from 'react-native';
import type { CourseItemRecord } from '../../api/records';
import { type Box, boxIn } from '../../ui/box';
import type { Flight } from '../../ui/FlyingStar';
import { glide, spring } from '../../ui/motion';

const TIME = 350;
const NODS = 3;

export const cardPicture = ({ bg_file, file }: CourseItemRecord) => bg_file || file;
const keyOf = ({ type, ref_id }: CourseItemRecord): string => `${type} ${ref_id}`;
const middleOf = ({ x, y, width, height }: Box) => ({ x: x + width / 2, y: y + height / 2 });
/** The corner of a picture where a lesson keeps its star. */
const cornerOf = ({ x, y, width }: Box) => ({ x: x + width - 19, y: y + 19 });

/** What moves over the cards: a picture that grows into the player and comes back, and stars that fly to a card. */
export class Passage {
  readonly page = createRef<View>();
  /** From 0, where the card is, to 1, where the picture fills the page. */
  readonly size = new Animated.Value(0);
  /** None while nothing has grown. */
  picture?: { source?: string | null; card: Box };
  /** Whoever opens the player waits for it. */
  grown?: Promise<void>;
  star?: Flight;
  /** A friend points at this card, which nods. */
  private pointed?: string;
  private readonly nod = new Animated.Value(1);
  private readonly places = new Map<string, View>();
  private latest?: object;

  constructor(private readonly redraw: () => void) {}

  /** Tells where a card has its picture; nowhere when it goes. */
  keepPlace = (row: CourseItemRecord, place: View | null): void => {
    if (place) this.places.set(keyOf(row), place);
    else this.places.delete(keyOf(row));
  };
  nodOf = (row: CourseItemRecord): Animated.Value | undefined =>
    keyOf(row) === this.pointed ? this.nod : undefined;

  grow(row: CourseItemRecord): void {
    const growing = {};
    this.latest = growing;
    void this.boxOf(row).then((card) => {
      if (!card || growing !== this.latest) return;
      this.picture = { source: cardPicture(row), card };
      this.redraw();
      this.grown = this.resize(1);
    });
  }
  /** The player shows another lesson. */
  change(row: CourseItemRecord): void {
    if (this.picture) this.picture.source = cardPicture(row);
  }
  /** Back onto its card, wherever that is now. */
  async shrink(row?: CourseItemRecord): Promise<void> {
    this.latest = undefined;
    const card = row && (await this.boxOf(row));
    const { picture } = this;
    if (!picture) return;
    if (card) picture.card = card;
    this.redraw();
    await this.resize(0);
    // The next one may grow already; and a star goes on to its card.
    if (this.picture !== picture) return;
    this.grown = undefined;
    this.picture = undefined;
    this.redraw();
  }
  stop(): void {
    this.latest = undefined;
    this.grown = undefined;
    this.picture = undefined;
    this.star = undefined;
    this.pointed = undefined;
    this.redraw();
  }

  /** From where the film was to the card of whoever has seen it. */
  async reward(row: CourseItemRecord, landed: () => void): Promise<void> {
    const [page, card] = await Promise.all([boxIn(this.page.current, this.page.current), this.boxOf(row)]);
    if (page && card) this.fly({ from: middleOf(page), to: cornerOf(card), onLanded: landed });
    else landed();
  }
  async point(row: CourseItemRecord, friend: View | null): Promise<void> {
    const [from, to] = await Promise.all([boxIn(this.page.current, friend), this.boxOf(row)]);
    if (from && to) this.fly({ from: middleOf(from), to: middleOf(to), onLanded: () => this.beckon(row) });
  }

  private boxOf = (row: CourseItemRecord): Promise<Box | undefined> =>
    boxIn(this.page.current, this.places.get(keyOf(row)) ?? null);
  private resize = (size: number): Promise<void> =>
    new Promise((done) => glide(this.size, size, TIME).start(() => done()));
  private fly({ from, to, onLanded }: Flight): void {
    const land = () => {
      this.star = undefined;
      this.redraw();
      onLanded();
    };
    this.star = { from, to, onLanded: land };
    this.redraw();
  }
  private beckon(row: CourseItemRecord): void {
    this.pointed = keyOf(row);
    this.redraw();
    const nods = Array.from({ length: NODS }, () => [glide(this.nod, 1.1, 180), spring(this.nod, 1)]);
    Animated.sequence(nods.flat()).start(() => {
      this.pointed = undefined;
      this.redraw();
    });
  }
}
