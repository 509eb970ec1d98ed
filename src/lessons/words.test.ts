/*
 * Checks how a word is written for a region and a voice: the region picks the Chinese script,
 * while the voice decides whether pinyin comes along or English is used.
 */
import type { Region } from '../api/records';
import type { WordRecord } from '../api/series';
import type { VoiceLanguage } from '../app/launcher/voices';
import { wordFor } from './words';

/** As readers of English get it. */
const frog: WordRecord = {
  text: 'frog',
  phonics: '',
  file: 'frog.png',
  lang: [
    { lang: 'zh', text: '青蛙（繁）', phonics: 'qīng wā' },
    { lang: 'cn', text: '青蛙（简）', phonics: 'qīng wā' },
    { lang: 'english', text: 'frog', phonics: '' },
  ],
};
test.each<[Region, VoiceLanguage, string, string]>([
  ['hk', 'cantonese', '青蛙（繁）', ''],
  ['hk', 'putonghua', '青蛙（繁）', 'qīng wā'],
  ['cn', 'putonghua', '青蛙（简）', 'qīng wā'],
  ['tw', 'english', 'frog', ''],
])('in %s, said in %s, it is written %s', (region, voice, text, phonics) => {
  expect(wordFor(frog, region, voice)).toEqual({ picture: 'frog.png', text, phonics });
});

test('a picture that holds the word itself needs no text, and a word without a version keeps its own', () => {
  // The voice in capitals still fits putonghua, and the result has neither text nor phonics.
  const drawn = { ...frog, lang: [{ lang: 'zh', vo_lang: 'PUTONGHUA', file: 'word.png' }] };
  expect(wordFor(drawn, 'hk', 'putonghua')).toEqual({ picture: 'word.png' });
  // With no versions at all, the record's own text and pinyin are used.
  const plain = { text: '青蛙', phonics: 'qīng wā', file: 'frog.png' };
  expect(wordFor(plain, 'hk', 'putonghua')).toMatchObject({ text: '青蛙', phonics: 'qīng wā' });
});
