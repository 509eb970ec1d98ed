import { clock } from './clock';
import type { Phone } from './Phone';
import { placeAt } from './places';
import type { View } from './view';

interface Finger {
  identifier: number;
  pageX: number;
  pageY: number;
  /** Where it came down. */
  view: View;
}

/** What the app is told of several fingers at once. */
export class Fingers {
  private readonly down = new Map<string, Finger>();

  constructor(private readonly phone: Phone) {}

  async put(name: string, x: number, y: number): Promise<void> {
    const [first] = this.down.values();
    const view = placeAt(this.phone.views.inPlace, x, y)?.view;
    if (!view) throw new Error(`There is nothing at ${x}, ${y}`);
    const numbers = [...this.down.values()].map(({ identifier }) => identifier);
    const identifier = [0, 1, 2, 3].find((number) => !numbers.includes(number)) as number;
    // Android tells the view below the first finger of all of them.
    const told = this.phone.os === 'android' && first ? first.view : view;
    this.down.set(name, { identifier, pageX: x, pageY: y, view: told });
    await this.tell('topTouchStart', [name]);
  }
  /** In ten steps. */
  async drag(ways: Record<string, [x: number, y: number]>): Promise<void> {
    for (let step = 0; step < 10; step++) {
      for (const [name, [x, y]] of Object.entries(ways)) {
        const finger = this.down.get(name) as Finger;
        this.down.set(name, { ...finger, pageX: finger.pageX + x / 10, pageY: finger.pageY + y / 10 });
      }
      await this.tell('topTouchMove', Object.keys(ways));
    }
  }
  lift = (name: string): Promise<void> => this.tell('topTouchEnd', [name]);
  /** An iPhone has found out that it was no finger. */
  cancel = (name: string): Promise<void> => this.tell('topTouchCancel', [name]);

  private async tell(type: string, names: string[]): Promise<void> {
    const isAndroid = this.phone.os === 'android';
    const changed = names.map((name) => this.down.get(name) as Finger);
    if (/End|Cancel/.test(type)) for (const name of names) this.down.delete(name);
    const touchOf = ({ view, ...place }: Finger) => ({ ...place, target: view.tag, timestamp: Date.now() });
    const touches = [...this.down.values()].map(touchOf);
    const named = isAndroid && type === 'topTouchMove' ? touches : changed.map(touchOf);
    const event = { touches, changedTouches: named };
    // Android tells it once for each finger, an iPhone once for each view.
    const views = isAndroid
      ? named.map(() => changed[0].view)
      : [...new Set(changed.map(({ view }) => view))];
    for (const [place, view] of views.entries())
      this.phone.views.send(view, type, { ...named[isAndroid ? place : 0], ...event });
    await clock.pass(16);
  }
}
