import { type GestureResponderEvent, type NativeTouchEvent, PanResponder } from 'react-native';
import { Zooming } from '../../media/viewers/Zooming';
import type { Size } from '../../media/viewers/zoom';
import type { Pen } from './pen';
import type { Sketch } from './Sketch';
import { isOn, pointOn, type Sheet } from './sheet';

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
  /** Where the window lies on the page. */
  place = { x: 0, y: 0 };
  private does: 'draw' | 'zoom' | undefined;
  /** The one that draws, whatever else touches the page. */
  private finger?: string;
  /** Where each has come down; nothing for those beside the paper. */
  private readonly starts = new Map<string, NativeTouchEvent | undefined>();

  /** Asked anew with every touch. */
  constructor(private readonly desk: () => Desk) {}

  measure = (window: Size): void => {
    this.window = window;
    this.zooming.measure(window);
  };

  get isDown(): boolean {
    return this.does !== undefined || this.starts.size > 0;
  }
  reaches = ({ locationX, locationY }: NativeTouchEvent): boolean =>
    locationX >= 0 && locationX < this.window.width && locationY >= 0 && locationY < this.window.height;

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
    if (this.desk().pen.primaryAction === 'scrollable') return this.zoom(event);
    const newest = this.fingersOf(event).at(-1);
    if (newest && !this.does) this.draw(newest);
  }
  private move(event: GestureResponderEvent): void {
    if (this.does === 'zoom') return this.zooming.follow(event);
    const { sketch } = this.desk();
    const fingers = this.fingersOf(event);
    if (this.does && fingers.length > 1 && (sketch.live.get()?.path.length ?? 0) < BARELY_BEGUN) {
      const [first, second] = fingers.sort((one, other) => this.wayOf(other) - this.wayOf(one));
      // Nobody can tell yet what they want.
      if (this.wayOf(first) < STILL) return;
      if (this.wayOf(second) > STILL / 2) {
        sketch.drop();
        return this.zoom(event);
      }
      if (first.identifier !== this.finger) {
        sketch.drop();
        this.draw(first);
      }
    }
    const finger = fingers.find(({ identifier }) => identifier === this.finger);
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
  private draw(finger: NativeTouchEvent): void {
    const { sketch, pen } = this.desk();
    const { primaryAction, strokeColor, strokeWidth, fillColor } = pen;
    if (primaryAction === 'scrollable') return;
    this.finger = finger.identifier;
    this.does = 'draw';
    const start = this.starts.get(finger.identifier) ?? finger;
    sketch.begin(primaryAction, { strokeColor, strokeWidth, fillColor }, this.pointAt(start));
  }
  private zoom(event: GestureResponderEvent): void {
    this.does = 'zoom';
    this.zooming.hold(event);
  }

  /** Those that have come down on the paper. */
  private fingersOf({ nativeEvent }: GestureResponderEvent): NativeTouchEvent[] {
    const touches = nativeEvent.touches.length ? nativeEvent.touches : [nativeEvent];
    for (const touch of touches)
      if (!this.starts.has(touch.identifier))
        this.starts.set(
          touch.identifier,
          isOn(this.desk().sheet, this.pointAt(touch)) ? { ...touch } : undefined,
        );
    return touches.filter(({ identifier }) => this.starts.get(identifier));
  }
  /** How far it is from where it has come down. */
  private wayOf({ identifier, locationX, locationY }: NativeTouchEvent): number {
    const start = this.starts.get(identifier);
    return start ? Math.hypot(locationX - start.locationX, locationY - start.locationY) : 0;
  }
  private pointAt = (finger: NativeTouchEvent) =>
    pointOn(this.desk().sheet, this.window, this.zooming.under(finger));
}
