import { Animated, type View as Area, type GestureResponderEvent, PanResponder } from 'react-native';
import { keepTouches } from '../../platform/touches';
import { type Finger, fingersOn } from '../../ui/fingers';
import { glide } from '../../ui/motion';
import { FITTED, type Grip, growWith, moveWith, type Size, type View } from './zoom';

const DOUBLE_TAP = 300;
const CLOSER = 2.5;
/** A finger that has moved less has tapped. */
const STILL = 8;

interface Held extends Grip {
  /** Of the fingers. */
  ids: string;
}
/** Follows the fingers on a picture. */
export class Zooming {
  private area: Area | null = null;
  private readonly scale = new Animated.Value(1);
  private readonly x = new Animated.Value(0);
  private readonly y = new Animated.Value(0);
  readonly transform = [{ translateX: this.x }, { translateY: this.y }, { scale: this.scale }];
  private window: Size = { width: 0, height: 0 };
  view: View = FITTED;
  private grip?: Held;
  private isHeld = false;
  private lastTap = 0;

  constructor(
    /** It is drawn closer, or two fingers are about to: nothing around it may scroll. */
    private readonly tellHeld: (isHeld: boolean) => void,
    private readonly largest?: number,
  ) {}

  /** For the view in which it lies, and on which the fingers are. */
  ref = (area: Area | null): void => {
    this.area = area;
    keepTouches(area);
  };
  /** In a window of another size all of it is seen again, unless somebody knows how much it has grown with that. */
  measure = (window: Size, growth?: number): void => {
    this.window = window;
    this.show(growth ? growWith(this.view, growth, window) : FITTED);
  };

  readonly handlers = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderStart: (event) => this.hold(this.fingersOf(event)),
    onPanResponderMove: (event) => this.follow(this.fingersOf(event)),
    onPanResponderRelease: (event, moved) => this.letGo(event, moved),
    onPanResponderTerminate: () => this.leave(),
    // Until it is held, a page around it may scroll.
    onPanResponderTerminationRequest: () => !this.isHeld,
    onShouldBlockNativeResponder: () => this.isHeld,
  }).panHandlers;

  fingersOf = (event: GestureResponderEvent): Finger[] => fingersOn(this.area, event);

  hold(fingers: readonly Finger[]): void {
    this.grip = this.gripOf(fingers);
    this.tell();
  }
  follow(fingers: readonly Finger[]): void {
    const { grip } = this;
    this.hold(fingers);
    // Where a finger has come or gone it starts anew.
    if (grip && this.grip && grip.ids === this.grip.ids)
      this.show(moveWith(this.view, grip, this.grip, this.window, this.largest));
  }
  letGo(event: GestureResponderEvent, { dx, dy }: { dx: number; dy: number }): void {
    const last = this.gripOf(this.fingersOf(event));
    if (last && Math.hypot(dx, dy) < STILL) this.tap(last);
    this.leave();
  }
  private leave(): void {
    this.grip = undefined;
    this.tell();
  }
  private tell(): void {
    const isHeld = this.view.scale > 1 || Boolean(this.grip?.width);
    if (isHeld !== this.isHeld) this.tellHeld(isHeld);
    this.isHeld = isHeld;
  }
  /** What lies under a finger, measured from the middle of the fitted picture. */
  under(finger: Pick<Finger, 'x' | 'y'>): Pick<Finger, 'x' | 'y'> {
    const { scale, x, y } = this.view;
    const { width, height } = this.window;
    return { x: (finger.x - width / 2 - x) / scale, y: (finger.y - height / 2 - y) / scale };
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
    this.view = view;
    this.tell();
    for (const part of ['scale', 'x', 'y'] as const) {
      if (duration) glide(this[part], view[part], duration).start();
      else this[part].setValue(view[part]);
    }
  }
  private gripOf([one, other = one]: readonly Finger[]): Held | undefined {
    if (!one) return undefined;
    const { width, height } = this.window;
    return {
      ids: `${one.id} ${other.id}`,
      x: (one.x + other.x - width) / 2,
      y: (one.y + other.y - height) / 2,
      width: Math.hypot(one.x - other.x, one.y - other.y),
    };
  }
}
