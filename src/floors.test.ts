/*
 * Holds the folders of src to the floors in ARCHITECTURE.md by reading the relative imports out of
 * the source text. Paths start at the working directory, so the test must run from the project's
 * root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const read = (file: string) => readFileSync(file, 'utf8');
/** As ARCHITECTURE.md lists them, the highest first. */
const floors = [...read('ARCHITECTURE.md').matchAll(/^\| ((?:`\w+\/`(?:, )?)+) +\|/gm)].map(([, folders]) =>
  folders.match(/\w+/g),
);
/**
 * Floor 0 is the highest; a folder missing from the table gets -1, and its relative imports are
 * all reported.
 */
const floorOf = (folder: string): number => floors.findIndex((folders) => folders?.includes(folder));

const folderOf = (file: string): string => path.normalize(file).split(path.sep)[0];
const importsOf = (file: string): string[] =>
  [...read(path.join('src', file)).matchAll(/(?:from|import) ?\(?'(\.[^']+)'/g)].map(([, to]) =>
    folderOf(path.join(path.dirname(file), to)),
  );

test('no import leads upwards, nor to a neighbour on the same floor', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !file.includes('.test.') && file.includes(path.sep),
  );
  const wrong = files.flatMap((file) => {
    const own = folderOf(file);
    // '..' stands for whatever lies outside src, such as assets.
    const isBelow = (folder: string) => floorOf(folder) > floorOf(own) || folder === own || folder === '..';
    const others = importsOf(file).filter((folder) => floorOf(own) < 0 || !isBelow(folder));
    return others.map((folder) => `${file} imports ${folder}/`);
  });
  expect(wrong).toEqual([]);
});
