import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Language } from '../../deployment/types';
import type { Os } from '../../e2e/devices';
import type { Route } from '../../src/app/routes';

/** What somebody wants to see. */
export interface Wish {
  devices: string[];
  /** As phones show it; else in a browser. */
  isOnPhone: boolean;
  os: Os;
  as?: string;
  language: Language;
  /** In percent of the usual. */
  letters: number;
  route?: Route;
  params: object;
  taps: string[];
  /** A file that does the looking itself. */
  script?: string;
  folder: string;
}
export type Shot = (name: string) => Promise<void>;

/** What can be used by hand, wherever the app runs. */
interface InHand {
  started(): Promise<unknown>;
  open(route: Route, params: object): Promise<void>;
  tap(text: string): Promise<void>;
}
export async function openAndTap(app: InHand, { route, params, taps }: Wish, shot: Shot): Promise<void> {
  await app.started();
  if (route) await app.open(route, params);
  for (const text of taps) await app.tap(text);
  await shot(route ?? 'start');
}

export const scriptIn = async (file: string) =>
  (await import(pathToFileURL(path.resolve(file)).href)).default;

/** Names a picture, and what doesn't fit in it. */
export const tell = (file: string, misfits: string[]): void => console.log([file, ...misfits].join('\n  '));
