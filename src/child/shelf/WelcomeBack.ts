import { Animated } from 'react-native';
import type { Timers } from '../../app/timers';
import { waits } from '../../app/waits';
import { glide } from '../../ui/motion';
import { playEffect } from '../../ui/sounds';

/** Greets a child that comes back from the player: the card it has played swings in the light, the others step back. */
export class WelcomeBack {
  /** From 0 to 1 and back. */
  readonly light = new Animated.Value(0);
  /** From -1 to 1. */
  readonly swing = new Animated.Value(0);
  private movement?: Animated.CompositeAnimation;
  private beginning?: ReturnType<Timers['after']>;

  constructor(private readonly timers: Timers) {}

  begin(done: () => void): void {
    this.beginning = this.timers.after(waits.welcomeBegins, () => {
      playEffect('welcome');
      this.movement = Animated.parallel([
        Animated.sequence([glide(this.swing, 1, 300), glide(this.swing, -1, 600), glide(this.swing, 0, 300)]),
        Animated.sequence([glide(this.light, 1, 600), Animated.delay(1800), glide(this.light, 0, 600)]),
      ]);
      this.movement.start(({ finished }) => finished && done());
    });
  }
  stop(): void {
    this.timers.stop(this.beginning);
    this.movement?.stop();
    this.light.setValue(0);
    this.swing.setValue(0);
  }
}
