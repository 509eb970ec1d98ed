/*
 * Collects the Chinese characters that the sources contain and cuts two fonts down to them. The
 * sources are searched as plain text, so characters in comments count too. What `lettersToDraw`
 * finds is also among the letters saved from the same sources, because `saveLetters` searches
 * those folders and more.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { run } from './tools';

const cloud = join(__dirname, '..');

/** Whose texts are drawn: they must look the same on a machine without Chinese fonts. */
const drawn = ['world/series', 'world/magazine/covers', 'workshop', 'making/topics'];

/**
 * Punctuation, Chinese characters and full-width forms. The `g` makes `match` return all of them
 * instead of the first.
 */
const chinese = /[\u2010-\u2027\u3000-\u9fff\uff00-\uffef]/g;
const pinyin = ' abcdefghijklmnopqrstuvwxyzāáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ';

const filesBelow = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => join(folder, file));

/**
 * `match` gives null for a file without Chinese, hence the empty list. Sorting makes the result
 * independent of the order in which files are read.
 */
const lettersIn = (folders: string[]): string[] =>
  [
    ...new Set(
      folders.flatMap(filesBelow).flatMap((file) => readFileSync(file, 'utf8').match(chinese) ?? []),
    ),
  ].sort();

export const lettersToDraw = (): string[] => lettersIn(drawn.map((folder) => join(cloud, folder)));

/** The letters that the whole project uses leave room for texts to come. */
export function saveLetters(folder: string): void {
  // `workshop` is in none of the other folders, so `drawn` must stay in this list; the set takes
  // care of overlaps.
  const all = lettersIn([...drawn, 'making', 'world', '../src'].map((one) => join(cloud, one))).join('');
  writeFileSync(join(folder, 'all.txt'), `${all}\n`);
  const collection = run('fc-match', ['-f', '%{file}', 'Noto Sans CJK HK:bold']).toString();
  // Which font to take from the one collection file; the numbers depend on the order inside it.
  const fonts = { 'traditional.otf': 4, 'simplified.otf': 2 };
  for (const [file, number] of Object.entries(fonts))
    run('pyftsubset', [
      collection,
      `--font-number=${number}`,
      `--text=${all}${pinyin}`,
      `--output-file=${join(folder, file)}`,
      '--layout-features=',
      '--no-hinting',
      '--desubroutinize',
    ]);
}
