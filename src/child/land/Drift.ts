import { Animated, Easing } from 'react-native';
import type { Timers } from '../../app/timers';
import { isCalm, useNativeDriver } from '../../ui/motion';

const STEP = 60;
const STEP_TIME = 2000;
/** The cards have come to rest when they haven't moved for so long. */
const REST = 250;

/** How far a land without end has passed by: it wanders along while a child moves the cards. */
export class Drift {
  readonly x = new Animated.Value(0);
  /** Where the land looks the same again. */
  round = Number.POSITIVE_INFINITY;
  private place = 0;
  private offset = 0;
  private direction = 0;
  private isMoving = false;
  private resting?: ReturnType<Timers['after']>;

  constructor(private readonly timers: Timers) {}

  follow = (offset: number): void => {
    this.direction = Math.sign(this.offset - offset);
    this.offset = offset;
    this.timers.stop(this.resting);
    this.resting = this.timers.after(REST, () => {
      this.direction = 0;
    });
    if (!this.isMoving) this.step();
  };
  /** To where the journey began. */
  goHome(): void {
    this.direction = 0;
    this.offset = 0;
    this.moveTo(0, 300);
  }

  private step(): void {
    if (this.direction === 0 || isCalm()) return;
    this.moveTo(this.place + this.direction * STEP, STEP_TIME);
  }
  private moveTo(place: number, duration: number): void {
    this.place = place;
    this.isMoving = true;
    const move = { toValue: place, duration, easing: Easing.linear, useNativeDriver, isInteraction: false };
    Animated.timing(this.x, move).start(({ finished }) => {
      if (!finished) return;
      this.isMoving = false;
      this.comeRound();
      this.step();
    });
  }
  /** Nobody sees it jump by a whole round. */
  private comeRound(): void {
    if (this.place > -this.round && this.place <= 0) return;
    this.place -= Math.ceil(this.place / this.round) * this.round;
    this.x.setValue(this.place);
  }
}
