import type { DialogName } from '../../src/app/dialogProps';
import { type Route, rulesOf } from '../../src/app/routes';
import type { Bundle } from '../bundles';
import { clock } from '../clock';
import { Phone } from '../Phone';
import type { Place } from '../places';
import { isField, nameOf } from '../view';
import { Chance } from './Chance';
import { Hands } from './Hands';
import { Pages } from './Pages';
import type { Setting } from './setting';

/** They hold a child up until a grown-up has answered, or its rest is over. */
export const HOLD: readonly DialogName[] = [
  ...(['InitOption', 'TimerLocker', 'ParentTimer'] as const),
  ...(['ParentAge', 'ParentUnlocker', 'ParentalGate'] as const),
];
/** No sum and no year has the answer 1, 11 or 1111: that is all that a child alone types there. */
const isForGrownUps = (name: string): boolean => /^[02-9]$/.test(name);
const SECOND = 1000;
const SETTLES = 200_000;
const WEEK = 7 * 24 * 3_600_000;

/** Somebody with a phone in hand, and what has happened so far. */
export class Roamer {
  readonly chance: Chance;
  /** What was done, and what befell the phone. */
  readonly trail: string[] = [];
  /** Nobody answers a question for grown-ups. */
  isAlone: boolean;
  isOnline = true;
  wish: 'anything' | 'home' = 'anything';
  phone: Phone;
  hands: Hands;
  pages: Pages;
  private works = 0;

  constructor(
    readonly setting: Setting,
    private readonly bundle?: Bundle,
  ) {
    this.chance = new Chance(setting.seed);
    this.isAlone = setting.company === 'a child alone';
    // A Monday, and then any time of that week.
    clock.set(Date.UTC(2027, 0, 4) + this.chance.next() * WEEK);
    this.phone = this.begin();
    [this.hands, this.pages] = this.hold();
  }

  private begin(after?: Phone): Phone {
    const { os, as, device, way, seed } = this.setting;
    const { next: chance } = new Chance(-seed - this.trail.length);
    return new Phone({
      ...{ os, as, device, way, chance, after, bundle: this.bundle },
      ...{ language: 'english', isExpoGo: false },
    });
  }
  private hold(): [Hands, Pages] {
    return [new Hands(this.phone), new Pages(this.phone, () => this.isOnline, this.newWork)];
  }
  /** The system has ended the app, and somebody opens it again. */
  async startAnew(): Promise<void> {
    this.phone = this.begin(this.phone);
    [this.hands, this.pages] = this.hold();
    await this.phone.pass(100);
    this.tellNetwork();
  }

  /** What is made or picked has a content of its own, by which it can be found again. */
  newWork = (): string => `(work ${++this.works} of seed ${this.setting.seed})`;

  setOnline(isOnline: boolean): void {
    this.isOnline = isOnline;
    const { cloud } = this.phone;
    cloud.heal();
    if (!isOnline) cloud.fail({ path: /./, how: 'broken' });
    this.tellNetwork();
  }
  private tellNetwork(): void {
    const network = { type: this.isOnline ? 'wifi' : 'none', isConnected: this.isOnline };
    this.phone.tell('netInfo.networkStatusDidChange', network);
  }

  get state() {
    return this.phone.app.state;
  }
  get rules() {
    return rulesOf(this.state.currentScreen as Route);
  }
  get isSignedIn(): boolean {
    return Boolean(this.state.asyncStorage.familyToken);
  }
  /** The screen, and what lies over it. */
  get place(): string {
    const { currentScreen, dialogs } = this.state;
    return [currentScreen, ...dialogs.map(({ name }) => name)].join(', ');
  }
  /** A child alone stays where only a grown-up leads on. */
  get isAtHome(): boolean {
    const { isLowest, hasTabs } = this.rules;
    const isFree = !this.state.dialogs.length && this.buttons.length > 0;
    return (isFree && Boolean(isLowest || hasTabs)) || (this.isAlone && Boolean(this.lock));
  }
  /** Nobody gets past it. */
  get lock(): DialogName | undefined {
    return this.state.dialogs.findLast(({ name }) => HOLD.includes(name))?.name;
  }

  private get reach(): Place[] {
    return this.hands.reach.filter(({ view }) => !(this.isAlone && this.lock && isForGrownUps(nameOf(view))));
  }
  get buttons(): Place[] {
    return this.reach.filter(({ view }) => !isField(view));
  }
  get fields(): Place[] {
    return this.reach.filter(({ view }) => isField(view));
  }

  /** All is well again, and what waits has had its time. */
  async settle(): Promise<void> {
    this.phone.disk.pace = 0;
    for (const isOnline of [false, true]) this.setOnline(isOnline);
    await this.rest(SETTLES);
  }
  /** Lets time pass, in which pages of the web come. */
  async rest(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= SECOND) {
      this.pages.follow();
      await this.phone.pass(Math.min(left, SECOND));
    }
    this.pages.follow();
  }
}
