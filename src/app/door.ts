import { waysOut } from '../platform/out/waysOut';
import type { App } from './App';
import { doneWithGrownUp, type GateMode } from './grownUp';

export type WaysOut = typeof waysOut;
/**
 * The one door of the app: whatever leads to other apps, pages and people goes through it. Who hasn't shown to be a
 * grown-up fetches one first, whoever is signed in; nothing comes of it once the question has been put away.
 */
export const goOut = <Told>(
  app: App,
  leave: (ways: WaysOut) => Promise<Told>,
  mode: GateMode = 'OPENLINK',
): Promise<Told | undefined> => doneWithGrownUp(app, mode, () => leave(waysOut));
