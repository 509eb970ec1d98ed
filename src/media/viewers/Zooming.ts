import { Animated, type GestureResponderEvent, type NativeTouchEvent, PanResponder } from 'react-native';
import { glide } from '../../ui/motion';
import { FITTED, type Grip, moveWith, type Size, type View } from './zoom';

const DOUBLE_TAP = 300;
const CLOSER = 2.5;
/** A finger that has moved less has tapped. */
const STILL = 8;

/** Follows the fingers on a picture. */
export class Zooming {
  private readonly scale = new Animated.Value(1);
  private readonly x = new Animated.Value(0);
  private readonly y = new Animated.Value(0);
  readonly transform = [{ translateX: this.x }, { translateY: this.y }, { scale: this.scale }];
  private window: Size = { width: 0, height: 0 };
  view: View = FITTED;
  private grip?: Grip;
  private lastTap = 0;

  constructor(
    private readonly tellClose: (isClose: boolean) => void,
    private readonly largest?: number,
  ) {}

  measure = (window: Size): void => {
    this.window = window;
    this.show(FITTED);
  };

  readonly handlers = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderGrant: (event) => this.hold(event),
    onPanResponderMove: (event) => this.follow(event),
    onPanResponderRelease: (event, moved) => this.letGo(event, moved),
    // A page around it may scroll as long as nothing is drawn closer.
    onPanResponderTerminationRequest: () => this.view.scale === 1,
  }).panHandlers;

  hold(event: GestureResponderEvent): void {
    this.grip = this.gripOf(event);
  }
  follow(event: GestureResponderEvent): void {
    const grip = this.gripOf(event);
    const isSame = this.grip && Boolean(this.grip.width) === Boolean(grip.width);
    if (this.grip && isSame) this.show(moveWith(this.view, this.grip, grip, this.window, this.largest));
    this.grip = grip;
  }
  letGo(event: GestureResponderEvent, { dx, dy }: { dx: number; dy: number }): void {
    if (Math.hypot(dx, dy) < STILL) this.tap(this.gripOf(event));
  }
  /** What lies under a finger, measured from the middle of the fitted picture. */
  under({ locationX, locationY }: Pick<NativeTouchEvent, 'locationX' | 'locationY'>): {
    x: number;
    y: number;
  } {
    const { scale, x, y } = this.view;
    const { width, height } = this.window;
    return { x: (locationX - width / 2 - x) / scale, y: (locationY - height / 2 - y) / scale };
  }

  private tap(at: Grip): void {
    const now = Date.now();
    if (now - this.lastTap > DOUBLE_TAP) {
      this.lastTap = now;
      return;
    }
    this.lastTap = 0;
    const closer = moveWith(this.view, { ...at, width: 1 }, { ...at, width: CLOSER }, this.window);
    this.show(this.view.scale > 1 ? FITTED : closer, 200);
  }
  private show(view: View, duration = 0): void {
    if (view.scale > 1 !== this.view.scale > 1) this.tellClose(view.scale > 1);
    this.view = view;
    for (const part of ['scale', 'x', 'y'] as const) {
      if (duration) glide(this[part], view[part], duration).start();
      else this[part].setValue(view[part]);
    }
  }
  private gripOf({ nativeEvent }: GestureResponderEvent): Grip {
    const { width, height } = this.window;
    const [one, other = one] = nativeEvent.touches.length ? nativeEvent.touches : [nativeEvent];
    return {
      x: (one.locationX + other.locationX - width) / 2,
      y: (one.locationY + other.locationY - height) / 2,
      width: Math.hypot(one.locationX - other.locationX, one.locationY - other.locationY),
    };
  }
}
