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
const deeds: readonly Deed[] = [...touches, ...answers, ...befalls];
/** So long somebody looks before the next step. */
const PAUSES = [50, 700, 700, 700, 2500, 9000];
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
/** Somebody does anything at random. Says what didn't hold, and how it came about. */
export async function roam({ setting, steps = STEPS, bundle, tell }: Journey): Promise<string | undefined> {
  const roamer = new Roamer(setting, bundle);
  const looks: Look[] = rules.map((rule) => rule(roamer));
  const { trail, chance } = roamer;
  const note = (step: string) => {
    trail.push(step);
    tell?.(step);
  };
  async function walk(): Promise<string | undefined> {
    await roamer.phone.started();
    for (let step = 0; step < steps; step++) {
      const deed = chance.weighed(deeds, ({ weight }) => weight(roamer)) as Deed;
      note(await deed.do(roamer));
      await roamer.rest(chance.oneOf(PAUSES));
      for (const { afterStep } of looks) {
        const fault = afterStep();
        if (fault) return fault;
      }
    }
    note('leaves it alone for a while, with a network');
    await roamer.settle();
    for (const { afterStep, atEnd } of looks) {
      const fault = afterStep() ?? (await atEnd?.());
      if (fault) return fault;
    }
  }
  const fault = await walk().catch((error: Error) => error.stack);
  const again = `npm run roam -- --seed ${setting.seed} --steps ${steps}`;
  return fault && [fault, written(setting), ...trail.slice(-LAST), again].join('\n  ');
}
