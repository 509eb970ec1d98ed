/*
 * Runs ensurePackages and waits until it is done.
 */
import { ensurePackages } from './packages.mjs';

await ensurePackages();
