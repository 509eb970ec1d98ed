// Writes src/ui/icons: the drawings of the icons that icons.json names.
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { icons as set } from '@iconify-json/ph';
import names from './icons.json';

interface Drawing {
  solid: string;
  tint?: string;
}

function pathsOf(icon: string) {
  const body = set.icons[icon]?.body;
  if (!body) throw new Error(`The icon set has no "${icon}"`);
  return [...body.matchAll(/<path\b[^>]*>/g)].map(([tag]) => ({
    d: / d="([^"]+)"/.exec(tag)?.[1] ?? '',
    isTint: tag.includes('opacity'),
  }));
}

/** A layer is an icon of the set or, where the set has none, a path of our own. */
const layerPaths = (layer: string) =>
  layer.startsWith('M') ? [{ d: layer, isTint: false }] : pathsOf(layer);

function draw(layers: string[]): Drawing {
  const paths = layers.flatMap(layerPaths);
  // A path may begin with a relative step, so each starts again from zero.
  const join = (isTint: boolean) =>
    paths
      .filter((each) => each.isTint === isTint)
      .map((each) => each.d)
      .join('M0 0');
  const tint = join(true);
  return { solid: join(false), ...(tint && { tint }) };
}

/** Drawn before anybody has signed in. Browsers fetch the others later: see `src/ui/icons/drawings.web.ts`. */
const FIRST = 'account back check close down erase eye eyeOff language lock mail region retry'.split(' ');

const rowOf = ([name, layers]: [string, string | string[]]) =>
  `  ${name}: ${JSON.stringify(draw([layers].flat()))
    .replace(/"(\w+)":/g, '$1: ')
    .replace(/^{(.*)}$/, '{ $1 }')},`;

function write(file: string, isMeant: (name: string) => boolean): void {
  const rows = Object.entries(names).filter(([name]) => isMeant(name));
  writeFileSync(
    path.join(import.meta.dirname, '../src/ui/icons', file),
    `// Written by assets/make-icons.ts from assets/icons.json. Change that file, not this one.
import type { IconDrawing } from './drawing';

export default {
${rows.map(rowOf).join('\n')}
} satisfies Record<string, IconDrawing>;
`,
  );
}
write('first.ts', (name) => FIRST.includes(name));
write('others.ts', (name) => !FIRST.includes(name));
