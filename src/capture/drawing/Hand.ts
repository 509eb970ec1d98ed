import { type GestureResponderEvent, PanResponder } from 'react-native';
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
    const point = this.pointAt(event);
    if (!isOn(sheet, point)) return;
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
    if (this.does) sketch.extend(this.pointAt(event));
  }
  private letGo(): void {
    this.desk().sketch.end();
    this.does = undefined;
  }
  private zoom(event: GestureResponderEvent): void {
    this.does = 'zoom';
    this.zooming.hold(event);
  }
  private pointAt = (event: GestureResponderEvent) =>
    pointOn(this.desk().sheet, this.window, this.zooming.under(event));
}
const isTwo = ({ nativeEvent }: GestureResponderEvent): boolean => nativeEvent.touches.length > 1;
