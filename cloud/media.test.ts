/*
 * Checks the media folder against the catalogue in the code, and that a song with too few
 * syllables is refused.
 */
import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { catalogue } from './making/catalogue';
import { scoreOf } from './making/songs/score';
import { songs } from './making/songs/songs';

const media = join(__dirname, 'media');

/**
 * Gathers the file paths from a nested value by their look, such as folder/name.ext without
 * spaces. Null and numbers yield nothing.
 */
const filesIn = (value: unknown): string[] =>
  typeof value === 'string'
    ? /^[a-z]+\/\S+\.\w+$/.test(value)
      ? [value]
      : []
    : Object.values(value ?? {}).flatMap(filesIn);

test('the list of the media is that of the last making, and every file in it is there', () => {
  const list = JSON.parse(readFileSync(join(media, 'index.json'), 'utf8'));
  // The round trip through JSON drops undefined fields, as writing the list does.
  expect(list).toEqual(JSON.parse(JSON.stringify(catalogue)));
  // An empty file counts as absent, since its size is 0.
  expect(
    filesIn(list).filter((file) => !statSync(join(media, file), { throwIfNoEntry: false })?.size),
  ).toEqual([]);
});

test('a song whose words do not fit its tune is refused', () => {
  const [line] = songs[0].lines;
  expect(() => scoreOf({ ...songs[0], lines: [{ ...line, syllables: 'good morning' }] })).toThrow(
    '2 syllables for 9 notes',
  );
});
