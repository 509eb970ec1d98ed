import { type GestureResponderEvent, type NativeTouchEvent, PanResponder } from 'react-native';
import { Zooming } from '../../media/viewers/Zooming';
import type { Size } from '../../media/viewers/zoom';
import type { Pen } from './pen';
import type { Sketch } from './Sketch';
import { isOn, pointOn, type Sheet } from './sheet';

const LARGEST = 10;
/** A second finger that comes so soon wants to zoom; later it is only a hand that rests on the page. */
const BARELY_BEGUN = 6;

interface Desk {
  sketch: Sketch;
  pen: Pen;
  sheet: Sheet;
}
/** What fingers do on the board: one draws, two draw the page closer. */
export class Hand {
  readonly zooming = new Zooming(() => undefined, LARGEST);
  private window: Size = { width: 0, height: 0 };
  private does: 'draw' | 'zoom' | undefined;
  /** The one that draws, whatever else touches the page. */
  private finger?: string;

  /** Asked anew with every touch. */
  constructor(private readonly desk: () => Desk) {}

  measure = (window: Size): void => {
    this.window = window;
    this.zooming.measure(window);
  };

  readonly handlers = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => true,
    onMoveShouldSetPanResponderCapture: () => true,
    onPanResponderGrant: (event) => this.touch(event),
    onPanResponderMove: (event) => this.move(event),
    onPanResponderRelease: (event, moved) => {
      if (this.does === 'zoom') this.zooming.letGo(event, moved);
      this.letGo();
    },
    // What has been drawn until then stays.
    onPanResponderTerminate: () => this.letGo(),
  }).panHandlers;

  private touch(event: GestureResponderEvent): void {
    const { sketch, pen, sheet } = this.desk();
    const { primaryAction, strokeColor, strokeWidth, fillColor } = pen;
    if (primaryAction === 'scrollable' || isTwo(event)) return this.zoom(event);
    const [touch = event.nativeEvent] = event.nativeEvent.touches;
    const point = this.pointAt(touch);
    if (!isOn(sheet, point)) return;
    this.finger = touch.identifier;
    this.does = 'draw';
    sketch.begin(primaryAction, { strokeColor, strokeWidth, fillColor }, point);
  }
  private move(event: GestureResponderEvent): void {
    const { sketch } = this.desk();
    if (this.does === 'zoom') return this.zooming.follow(event);
    if (isTwo(event) && (sketch.live.get()?.path.length ?? 0) < BARELY_BEGUN) {
      sketch.drop();
      return this.zoom(event);
    }
    const { touches } = event.nativeEvent;
    const finger = touches.length ? touches.find((one) => one.identifier === this.finger) : event.nativeEvent;
    if (this.does && finger) sketch.extend(this.pointAt(finger));
  }
  private letGo(): void {
    this.desk().sketch.end();
    this.does = undefined;
  }
  private zoom(event: GestureResponderEvent): void {
    this.does = 'zoom';
    this.zooming.hold(event);
  }
  private pointAt = (finger: NativeTouchEvent) =>
    pointOn(this.desk().sheet, this.window, this.zooming.under(finger));
}
const isTwo = ({ nativeEvent }: GestureResponderEvent): boolean => nativeEvent.touches.length > 1;
