import type { Bundle } from '../bundles';
import { answers } from './answers';
import { befalls } from './befalls';
import type { Deed } from './deed';
import { Roamer } from './Roamer';
import { border } from './rules/border';
import { errors } from './rules/errors';
import { quiet } from './rules/quiet';
import type { Look } from './rules/rule';
import { waysOn } from './rules/waysOn';
import { works } from './rules/works';
import { type Setting, written } from './setting';
import { touches } from './touches';

const rules = [errors, border, waysOn, works, quiet];
const ownDeeds: readonly Deed[] = [...touches, ...answers];
const deeds: readonly Deed[] = [...ownDeeds, ...befalls];
/** So long somebody looks before the next step. */
const PAUSES = [50, 700, 700, 700, 2500, 9000];
/** In so many steps everybody has found home who looks for it. */
const MOST_TO_HOME = 100;
/** So many steps tell how it came about. */
const LAST = 15;
export const STEPS = 200;

interface Journey {
  setting: Setting;
  steps?: number;
  bundle?: Bundle;
  /** Hears of each step. */
  tell?: (step: string) => void;
}
/** Somebody does anything at random, and then wants home. Says what didn't hold, and how it came about. */
export async function roam({ setting, steps = STEPS, bundle, tell }: Journey): Promise<string | undefined> {
  const roamer = new Roamer(setting, bundle);
  const looks: Look[] = rules.map((rule) => rule(roamer));
  const { trail, chance } = roamer;
  const note = (step: string) => {
    trail.push(step);
    tell?.(step);
  };
  function look(): void {
    for (const { afterStep } of looks) fail(afterStep());
  }
  async function go(among: readonly Deed[]): Promise<void> {
    const deed = chance.weighed(among, ({ weight }) => weight(roamer)) as Deed;
    note(await deed.do(roamer));
    await roamer.rest(chance.oneOf(PAUSES));
    look();
  }
  async function walk(): Promise<void> {
    await roamer.phone.started();
    for (let step = 0; step < steps; step++) await go(deeds);
    note('leaves it alone for a while, with a network');
    await roamer.settle();
    look();
    for (const { atEnd } of looks) fail(await atEnd?.());
    roamer.wish = 'home';
    for (let step = 0; !roamer.isAtHome; step++) {
      if (step === MOST_TO_HOME) fail(`No way leads home from ${roamer.place}`);
      await go(ownDeeds);
    }
  }
  const fault = await walk().then(
    () => undefined,
    (error: Error) => (error instanceof Finding ? error.message : error.stack),
  );
  const again = `npm run roam -- --seed ${setting.seed} --steps ${steps}`;
  return fault && [fault, written(setting), ...trail.slice(-LAST), again].join('\n  ');
}

/** Something doesn't hold. */
class Finding extends Error {}
function fail(fault?: string): void {
  if (fault) throw new Finding(fault);
}
