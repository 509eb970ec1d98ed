import { Animated } from 'react-native';
import type { Timers } from '../../app/timers';
import { waits } from '../../app/waits';
import { glide } from '../../ui/motion';

/**
 * When a player's controls show: a tap on the picture turns them on and off, and once used they go by themselves, unless
 * somebody still needs them.
 */
export class FadingControls {
  readonly opacity = new Animated.Value(1);
  private isShown = true;
  private going?: ReturnType<Timers['after']>;

  constructor(
    private readonly timers: Timers,
    private readonly isNeeded: () => boolean,
    private readonly tell: (isShown: boolean) => void,
  ) {}

  toggle = (): void => {
    if (this.isShown) this.hide();
    else this.used();
  };
  /** They have been used, and stay for another while. */
  used = (): void => {
    this.hold();
    this.going = this.timers.after(waits.controlsStay, this.hide);
  };
  /** They stay for as long as a finger is on them, also where it came while they were going. */
  hold = (): void => {
    this.timers.stop(this.going);
    if (this.isShown) return;
    this.isShown = true;
    this.tell(true);
    glide(this.opacity, 1, waits.controlsFade).start();
  };
  private hide = (): void => {
    if (this.isNeeded()) return this.used();
    this.timers.stop(this.going);
    this.isShown = false;
    glide(this.opacity, 0, waits.controlsFade).start();
    this.going = this.timers.after(waits.controlsFade, () => this.tell(false));
  };
}
