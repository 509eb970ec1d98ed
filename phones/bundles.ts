import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { Os } from '../e2e/devices';

/** Where the app for phones of that system lies. */
export function bundleFor(os: Os): string {
  const folder = path.join(process.env.PHONES as string, os, '_expo/static/js', os);
  return path.join(folder, readdirSync(folder)[0] as string);
}
