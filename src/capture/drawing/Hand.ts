import { type GestureResponderEvent, PanResponder } from 'react-native';
import { Zooming } from '../../media/viewers/Zooming';
import type { Size } from '../../media/viewers/zoom';
import { type Finger, isDown } from '../../ui/fingers';
import type { Mark, Point } from './marks';
import type { Pen } from './pen';
import type { Sketch } from './Sketch';
import { type DrawingSheet, fitInto, isOn, pointOn } from './sheet';
import { goTo, hasDrawn, isMeantRather, type Way, wishOf } from './ways';

const LARGEST = 10;

interface Desk {
  sketch: Sketch;
  pen: Pen;
  sheet: DrawingSheet;
}
interface Line {
  finger: string;
  way: Way;
  mark: Mark;
}
/** What fingers do on the board: one draws, two draw the page closer. What lies still or beside the paper is a hand. */
export class Hand {
  readonly zooming = new Zooming(() => undefined, LARGEST);
  private window: Size = { width: 0, height: 0 };
  /** What lay in the window when it was measured. */
  private sheet?: DrawingSheet;
  private does: 'draw' | 'zoom' | undefined;
  /** The one that draws, whatever else touches the page. */
  private finger = '';
  /** Of those that may be meant. All others are hands until they are lifted. */
  private readonly ways = new Map<string, Way>();
  /** What was finished last. */
  private last?: Line;
  /** All touches are the board's. */
  isDown = false;

  /** Asked anew with every touch. */
  constructor(private readonly desk: () => Desk) {}

  measure = (window: Size): void => {
    // The paper moves away under a finger that draws.
    this.letGo();
    this.last = undefined;
    const { sheet } = this.desk();
    const widthIn = (place: Size) => fitInto(place, sheet).width;
    const growth = sheet === this.sheet ? widthIn(window) / widthIn(this.window) : undefined;
    Object.assign(this, { window, sheet });
    this.zooming.measure(window, growth);
  };

  /** A finger has just come down on the board. */
  isTouchedBy = (event: GestureResponderEvent): boolean =>
    this.zooming.fingersOf(event).some((finger) => finger.isActive && this.reaches(finger));
  private reaches = ({ x, y }: Point): boolean =>
    x >= 0 && x < this.window.width && y >= 0 && y < this.window.height;

  private readonly pan = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => true,
    onMoveShouldSetPanResponderCapture: () => true,
    onPanResponderGrant: () => {
      this.isDown = true;
    },
    onPanResponderStart: (event) => this.touch(this.zooming.fingersOf(event)),
    onPanResponderMove: (event) => this.move(this.zooming.fingersOf(event)),
    onPanResponderEnd: (event) => {
      for (const finger of this.ways.keys()) if (!isDown(finger, event)) this.lift(finger);
    },
    onPanResponderRelease: (_event, moved) => {
      if (this.does === 'zoom') this.zooming.letGo(moved);
      this.leave();
    },
    onPanResponderTerminate: ({ nativeEvent: { changedTouches } }) => {
      if (changedTouches?.some(({ identifier }) => identifier === this.last?.finger)) this.takeBack();
      this.zooming.leave();
      this.leave();
    },
  });
  readonly handlers = this.zooming.own.lasting(this.pan.panHandlers);

  private touch(fingers: readonly Finger[]): void {
    this.last = undefined;
    if (!this.isOpen) return;
    const come = fingers.filter(
      (finger) => finger.isActive && !this.ways.has(finger.id) && this.isMeant(finger),
    );
    for (const { id, x, y } of come) this.ways.set(id, { places: [{ x, y }], since: 0 });
    this.countAnew();
    if (this.isOnlyMoved) return this.zoom(fingers);
    for (const { id } of come) if (this.does !== 'draw' || this.mayTakePen(id)) this.draw(id);
  }
  private move(fingers: readonly Finger[]): void {
    if (!this.does && this.isOnlyMoved) return this.touch(fingers);
    if (this.does === 'zoom') return this.zooming.follow(this.meantOf(fingers));
    for (const finger of this.meantOf(fingers)) {
      const hasMoved = goTo(finger, this.ways.get(finger.id) as Way);
      if (hasMoved && finger.id === this.finger) this.desk().sketch.extend(this.pointAt(finger));
    }
    if (this.ways.size > 1) this.decide(fingers);
  }
  private decide(fingers: readonly Finger[]): void {
    const wish = wishOf(this.ways, this.zooming.view.scale > 1);
    if (wish === 'zoom') {
      this.desk().sketch.drop();
      return this.zoom(fingers);
    }
    if (!wish) return;
    const { finger, isSure } = wish;
    if (finger !== this.finger && (isSure || this.mayTakePen(finger))) this.draw(finger);
    if (isSure) for (const id of this.ways.keys()) if (id !== finger) this.ways.delete(id);
  }
  private lift(id: string): void {
    if (this.does === 'draw' && id === this.finger) this.letGo();
    this.ways.delete(id);
  }
  private leave(): void {
    this.isDown = false;
    this.letGo();
  }
  private letGo(): void {
    const way = this.ways.get(this.finger);
    const mark = this.desk().sketch.end();
    if (mark && way) this.last = { finger: this.finger, way, mark };
    this.does = undefined;
    this.ways.clear();
  }
  /** The touch was a hand's, and has left a dot. */
  private takeBack(): void {
    const { last } = this;
    const { sketch } = this.desk();
    if (last && !hasDrawn(last.way) && sketch.isLast(last.mark)) sketch.undo();
  }

  private draw(id: string): void {
    const { sketch, pen } = this.desk();
    const { primaryAction, strokeColor, strokeWidth, fillColor } = pen;
    const way = this.ways.get(id);
    if (primaryAction === 'scrollable' || !way) return;
    this.finger = id;
    this.does = 'draw';
    this.countAnew();
    // Who had the pen before has drawn nothing that counts.
    sketch.drop();
    sketch.begin(primaryAction, { strokeColor, strokeWidth, fillColor }, way.places.map(this.pointAt));
  }
  private zoom(fingers: readonly Finger[]): void {
    this.does = 'zoom';
    this.zooming.hold(this.meantOf(fingers));
  }

  private get isOnlyMoved(): boolean {
    return this.desk().pen.primaryAction === 'scrollable';
  }
  /** Whoever comes down now may be meant. */
  private get isOpen(): boolean {
    const way = this.ways.get(this.finger);
    if (this.does === 'draw') return !way || !hasDrawn(way);
    return !this.does || this.isOnlyMoved || this.ways.size < 2;
  }
  /** On the paper or, where that is only moved, anywhere on the board. */
  private isMeant = (finger: Finger): boolean =>
    this.reaches(finger) && (this.isOnlyMoved || isOn(this.desk().sheet, this.pointAt(finger)));
  private meantOf = (fingers: readonly Finger[]) => fingers.filter(({ id }) => this.ways.has(id));
  private mayTakePen(id: string): boolean {
    const [way, other] = [this.ways.get(id), this.ways.get(this.finger)];
    return !way || !other || isMeantRather(way, other);
  }
  private countAnew(): void {
    for (const way of this.ways.values()) way.since = way.places.length - 1;
  }
  private pointAt = (place: Point) => pointOn(this.desk().sheet, this.window, this.zooming.under(place));
}
