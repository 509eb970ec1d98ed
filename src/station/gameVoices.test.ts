import type { Region } from '../api/records';
import { hasChoice, voicesOfGame } from './gameVoices';

const [cantonese, traditional, simplified, english] = [
  ['CANTONESE', 'zh'],
  ['PUTONGHUA', 'zh'],
  ['PUTONGHUA', 'cn'],
  ['ENGLISH', 'english'],
].map(([vo_lang, lang]) => ({ vo_lang, lang, file: `https://game/${vo_lang}/${lang}` }));

test.each<[Region, object[], string[], boolean]>([
  ['hk', [cantonese, traditional, simplified, english], ['cantonese', 'putonghua', 'english'], true],
  // A voice without a page isn't offered.
  ['hk', [cantonese, simplified, { ...english, file: null }], ['cantonese'], false],
  ['cn', [cantonese, traditional, simplified, english], ['cantonese', 'putonghua', 'english'], true],
  ['cn', [cantonese, english], ['cantonese', 'english'], false],
  ['tw', [simplified], [], false],
])('in %s, of %j: %j, a choice: %s', (region, lang, voices, isChoice) => {
  const offered = voicesOfGame({ item: [{ item_type: 'game', lang }] }, region);
  expect(offered.map(({ voice }) => voice)).toEqual(voices);
  expect(hasChoice(offered, region)).toBe(isChoice);
});
