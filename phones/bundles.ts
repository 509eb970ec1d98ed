import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Os } from '../e2e/devices';

/** The app for phones, and where they have it from. */
export interface Bundle {
  code: string;
  address: string;
}

/** Where the one for phones of that system lies. */
export function fileFor(os: Os): string {
  const folder = path.join(process.env.PHONES as string, os, '_expo/static/js', os);
  return path.join(folder, readdirSync(folder)[0] as string);
}
/** As it lies in an installed app. */
export const bundleFor = (os: Os): Bundle => ({
  code: readFileSync(fileFor(os), 'utf8'),
  address: 'file:///bundle.js',
});
