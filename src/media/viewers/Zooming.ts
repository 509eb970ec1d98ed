import { Animated, type View as Area, type GestureResponderEvent, PanResponder } from 'react-native';
import { keepTouches } from '../../platform/touches';
import { type Finger, fingersOn, OwnFingers } from '../../ui/fingers';
import { glide } from '../../ui/motion';
import { FITTED, type Grip, growWith, moveWith, type Size, type ZoomedView } from './zoom';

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
  view: ZoomedView = FITTED;
  private grip?: Held;
  private isHeld = false;
  /** Whoever zooms doesn't tap. */
  private hasZoomed = false;
  private lastTap = 0;

  constructor(
    /** It is drawn closer, or two fingers are about to: nothing around it may scroll. */
    private readonly tellHeld: (isHeld: boolean) => void,
    private readonly largest?: number,
    private readonly tellTouched: (isTouched: boolean) => void = () => undefined,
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

  readonly own = new OwnFingers(() => this.area);
  private readonly pan = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderStart: (event) => this.hold(this.own.in(event)),
    onPanResponderMove: (event) => this.follow(this.own.in(event)),
    onPanResponderRelease: (_event, moved) => this.letGo(moved),
    onPanResponderTerminate: () => this.leave(),
    // Until it is held, a page around it may scroll.
    onPanResponderTerminationRequest: () => !this.isHeld,
    onShouldBlockNativeResponder: () => this.isHeld,
  });
  readonly handlers = this.own.lasting(this.pan.panHandlers);

  fingersOf = (event: GestureResponderEvent): Finger[] => fingersOn(this.area, event);

  hold(fingers: readonly Finger[]): void {
    if (!this.grip) this.tellTouched(true);
    this.grip = this.gripOf(fingers);
    this.hasZoomed ||= fingers.length > 1;
    this.tell();
  }
  follow(fingers: readonly Finger[]): void {
    const { grip } = this;
    this.hold(fingers);
    // Where a finger has come or gone it starts anew.
    if (grip && this.grip && grip.ids === this.grip.ids)
      this.show(moveWith(this.view, grip, this.grip, this.window, this.largest));
  }
  letGo({ dx, dy }: { dx: number; dy: number }): void {
    if (this.grip && !this.hasZoomed && Math.hypot(dx, dy) < STILL) this.tap(this.grip);
    this.leave();
  }
  leave(): void {
    this.grip = undefined;
    this.hasZoomed = false;
    this.tellTouched(false);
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
  private show(view: ZoomedView, duration = 0): void {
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
