// Writes src/ui/icons.ts: the drawings of the icons that icons.json names.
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

const rows = Object.entries(names).map(
  ([name, layers]) =>
    `  ${name}: ${JSON.stringify(draw([layers].flat()))
      .replace(/"(\w+)":/g, '$1: ')
      .replace(/^{(.*)}$/, '{ $1 }')},`,
);

writeFileSync(
  path.join(import.meta.dirname, '../src/ui/icons.ts'),
  `// Written by assets/make-icons.ts from assets/icons.json. Change that file, not this one.
export interface IconDrawing {
  solid: string;
  /** A second tone, drawn faintly in the same colour. */
  tint?: string;
}

const drawings = {
${rows.join('\n')}
} satisfies Record<string, IconDrawing>;

export type IconName = keyof typeof drawings;
export const icons: Record<IconName, IconDrawing> = drawings;
`,
);
