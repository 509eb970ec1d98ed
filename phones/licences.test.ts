import { readFileSync } from 'node:fs';
import path from 'node:path';

test.each(['android', 'ios'])('a build for %s carries the terms of what others have made of it', (os) => {
  const folder = path.join(process.env.PHONES as string, os);
  const read = (place: string) => readFileSync(path.join(folder, place), 'utf8');
  const { assets } = JSON.parse(read('metadata.json')).fileMetadata[os];
  const terms = assets.find(({ ext }: { ext: string }) => ext === 'txt');
  for (const maker of ['Adobe Systems', 'Dailymotion', 'Meta Platforms', 'The Fredoka Project'])
    expect(read(terms.path)).toMatch(new RegExp(`Copyright.*${maker}`));
});
