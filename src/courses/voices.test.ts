/*
 * Checks which file is chosen for a region and a voice. Versions in the other script drop out
 * first, then the voice is matched, and the item's own file is the last resort.
 */
import type { Region } from '../api/records';
import type { VoiceLanguage } from '../app/launcher/voices';
import { clipFor, fileFor, lessonLanguage } from './voices';

const film = {
  file: 'own',
  lang: [
    { lang: 'zh', vo_lang: 'CANTONESE', file: 'zh-cantonese' },
    { lang: 'zh', vo_lang: 'PUTONGHUA', file: 'zh-putonghua' },
    { lang: 'cn', vo_lang: 'PUTONGHUA', file: 'cn-putonghua', streaming_url: 'cn-stream' },
    { lang: 'english', file: 'english' },
  ],
};

test.each<[Region, VoiceLanguage, string]>([
  ['hk', 'cantonese', 'zh-cantonese'],
  ['tw', 'putonghua', 'zh-putonghua'],
  ['cn', 'putonghua', 'cn-stream'],
  ['my', 'cantonese', 'own'],
  ['hk', 'english', 'english'],
])('in %s a film in %s comes from %s', (region, voice, file) => {
  // For my the zh versions drop out, and with them the only cantonese one, so the film's own file
  // plays.
  expect(fileFor(film, region, voice)).toBe(file);
});

test('where only the voice counts, a version that names none is left out', () => {
  expect(fileFor(film, 'hk', 'english', 'vo_lang')).toBe('own');
  // By `lang` both zh versions count as cantonese, and the later one wins although its vo_lang is
  // PUTONGHUA.
  expect(fileFor(film, 'hk', 'cantonese', 'lang')).toBe('zh-putonghua');
});

test('a clip without a file is none, and words follow the script of the region', () => {
  const sound = [
    { vo_lang: 'ENGLISH', file: 'a.mp3' },
    { vo_lang: 'ENGLISH', file: null },
  ];
  // The later English clip has no file, so the search goes on back to a.mp3.
  expect([clipFor(sound, 'english'), clipFor(sound, 'cantonese'), clipFor(null, 'english')]).toEqual([
    'a.mp3',
    undefined,
    undefined,
  ]);
  expect([lessonLanguage('my', 'putonghua'), lessonLanguage('tw', 'putonghua')]).toEqual(['cn', 'zh']);
});
