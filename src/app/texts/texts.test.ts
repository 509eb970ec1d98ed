import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { TextDecoder } from 'node:util';

type Span = readonly [from: number, to: number];
const numbersIn = ([from, to]: Span) => Array.from({ length: to - from + 1 }, (_, place) => from + place);
/** All that an encoding can write: these two know one script each. */
const charactersOf = (encoding: string, leads: Span, trails: readonly Span[]): string => {
  const decoder = new TextDecoder(encoding);
  const pairs = numbersIn(leads).flatMap((lead) => trails.flatMap(numbersIn).map((trail) => [lead, trail]));
  return pairs.map((pair) => decoder.decode(new Uint8Array(pair))).join('');
};
const BIG5 = [
  [0x40, 0x7e],
  [0xa1, 0xfe],
] as const;
/** Hong Kong writes 着 where Taiwan, whose encoding it is, writes 著. */
const traditional = `着${charactersOf('big5', [0xa4, 0xf9], BIG5)}`;
/** Its encoding also has some that only names are written with, where the other script writes them everywhere. */
const simplified = charactersOf('gbk', [0xb0, 0xf7], [[0xa1, 0xfe]]).replace(/[後於夥麽]/g, '');

const isChinese = (text: string) => /\p{Script=Han}/u.test(text);
const isIn = (script: string) => (text: string) =>
  [...text].every((one) => !isChinese(one) || script.includes(one));

/** Whatever the sources say in three languages: three literals after each other, the first one in Chinese. */
const LITERAL = /'(?:[^'\\\n]|\\.)*'|`[^`]*`/.source;
const THREE = new RegExp(`(${LITERAL}),\\s*(${LITERAL}),\\s*(${LITERAL})`, 'g');
const texts = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.tsx?$/.test(name) && !name.includes('.test.'))
  .flatMap((name) => [...readFileSync(join('src', name), 'utf8').matchAll(THREE)])
  .map(([, ...three]) => three.map((text) => text.slice(1, -1)))
  // Languages are called by their own names.
  .filter(([zh, , english]) => isChinese(zh) && zh !== english);

test.each([
  ['traditional Chinese', 0, isIn(traditional)],
  ['simplified Chinese', 1, isIn(simplified)],
  ['English', 2, (text: string) => !isChinese(text)],
] as const)('%s is written in its own script', (_language, place, isOwn) => {
  const wrong = texts.map((three) => three[place]).filter((text) => !isOwn(text));
  expect([texts.length > 500, wrong]).toEqual([true, []]);
});

test('what is filled in has its place in every language', () => {
  const placesIn = (text: string) => (text.match(/%\w+%/g) ?? []).sort().join();
  const uneven = texts.filter((three) => new Set(three.map(placesIn)).size > 1);
  expect(uneven).toEqual([]);
});
