import { type GestureResponderEvent, PanResponder } from 'react-native';
import { Zooming } from '../../media/viewers/Zooming';
import type { Size } from '../../media/viewers/zoom';
import type { Finger } from '../../ui/fingers';
import type { Pen } from './pen';
import type { Sketch } from './Sketch';
import { fitInto, isOn, pointOn, type Sheet } from './sheet';

const LARGEST = 10;
/** In points: a hand that rests on the paper moves less. */
const STILL = 8;
/** A second finger that comes so soon may want to zoom; later it changes nothing. */
const BARELY_BEGUN = 6;

interface Desk {
  sketch: Sketch;
  pen: Pen;
  sheet: Sheet;
}
/** What fingers do on the board: one draws, two draw the page closer. What lies still or beside the paper is a hand. */
export class Hand {
  readonly zooming = new Zooming(() => undefined, LARGEST);
  private window: Size = { width: 0, height: 0 };
  /** What lay in the window when it was measured. */
  private sheet?: Sheet;
  private does: 'draw' | 'zoom' | undefined;
  /** The one that draws, whatever else touches the page. */
  private finger?: string;
  /** Where each has come down; nothing for those beside the paper. */
  private readonly starts = new Map<string, Finger | undefined>();

  /** Asked anew with every touch. */
  constructor(private readonly desk: () => Desk) {}

  measure = (window: Size): void => {
    // The paper moves away under a finger that draws.
    this.letGo();
    const { sheet } = this.desk();
    const widthIn = (place: Size) => fitInto(place, sheet).width;
    const growth = sheet === this.sheet ? widthIn(window) / widthIn(this.window) : undefined;
    Object.assign(this, { window, sheet });
    this.zooming.measure(window, growth);
  };

  get isDown(): boolean {
    return this.does !== undefined || this.starts.size > 0;
  }
  /** A finger has just come down on the board. */
  isTouchedBy = (event: GestureResponderEvent): boolean =>
    this.zooming.fingersOf(event).some((finger) => finger.isActive && this.reaches(finger));
  private reaches = ({ x, y }: Finger): boolean =>
    x >= 0 && x < this.window.width && y >= 0 && y < this.window.height;

  readonly handlers = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => true,
    onMoveShouldSetPanResponderCapture: () => true,
    onPanResponderStart: (event) => this.touch(event),
    onPanResponderMove: (event) => this.move(event),
    onPanResponderEnd: ({ nativeEvent: { touches } }) => {
      const isDown = (finger?: string) => touches.some(({ identifier }) => identifier === finger);
      for (const finger of this.starts.keys()) if (!isDown(finger)) this.starts.delete(finger);
      // The hand beside it may stay, and the next finger draws again.
      if (this.does === 'draw' && !isDown(this.finger)) this.letGo();
    },
    onPanResponderRelease: (event, moved) => {
      if (this.does === 'zoom') this.zooming.letGo(event, moved);
      this.leave();
    },
    // What has been drawn until then stays.
    onPanResponderTerminate: () => this.leave(),
  }).panHandlers;

  private touch(event: GestureResponderEvent): void {
    const fingers = this.fingersOf(event);
    if (this.desk().pen.primaryAction === 'scrollable') return this.zoom(fingers);
    const newest = fingers.filter(({ isActive }) => isActive).at(-1);
    if (newest && !this.does) this.draw(newest);
  }
  private move(event: GestureResponderEvent): void {
    const fingers = this.fingersOf(event);
    if (this.does === 'zoom') return this.zooming.follow(fingers);
    const { sketch } = this.desk();
    if (this.does && fingers.length > 1 && (sketch.live.get()?.path.length ?? 0) < BARELY_BEGUN) {
      const [first, second] = [...fingers].sort((one, other) => this.wayOf(other) - this.wayOf(one));
      // Nobody can tell yet what they want.
      if (this.wayOf(first) < STILL) return;
      if (this.wayOf(second) > STILL / 2) {
        sketch.drop();
        return this.zoom(fingers);
      }
      if (first.id !== this.finger) {
        sketch.drop();
        this.draw(first);
      }
    }
    const finger = fingers.find(({ id }) => id === this.finger);
    if (this.does && finger) sketch.extend(this.pointAt(finger));
  }
  /** A hand outside the board may stay, but nobody tells when that is lifted. */
  private leave(): void {
    this.starts.clear();
    this.letGo();
  }
  private letGo(): void {
    this.desk().sketch.end();
    this.does = undefined;
  }
  private draw(finger: Finger): void {
    const { sketch, pen } = this.desk();
    const { primaryAction, strokeColor, strokeWidth, fillColor } = pen;
    if (primaryAction === 'scrollable') return;
    this.finger = finger.id;
    this.does = 'draw';
    const start = this.starts.get(finger.id) ?? finger;
    sketch.begin(primaryAction, { strokeColor, strokeWidth, fillColor }, this.pointAt(start));
  }
  private zoom(fingers: readonly Finger[]): void {
    this.does = 'zoom';
    this.zooming.hold(fingers);
  }

  /** Those that have come down on the paper or, where they only move it, anywhere on the board. */
  private fingersOf(event: GestureResponderEvent): Finger[] {
    const { pen, sheet } = this.desk();
    const isMeant = (finger: Finger) =>
      this.reaches(finger) && (pen.primaryAction === 'scrollable' || isOn(sheet, this.pointAt(finger)));
    const fingers = this.zooming.fingersOf(event);
    for (const finger of fingers)
      if (!this.starts.has(finger.id)) this.starts.set(finger.id, isMeant(finger) ? finger : undefined);
    return fingers.filter(({ id }) => this.starts.get(id));
  }
  /** How far it is from where it has come down. */
  private wayOf({ id, x, y }: Finger): number {
    const start = this.starts.get(id);
    return start ? Math.hypot(x - start.x, y - start.y) : 0;
  }
  private pointAt = (finger: Finger) => pointOn(this.desk().sheet, this.window, this.zooming.under(finger));
}
