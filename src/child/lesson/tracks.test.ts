/*
 * Checks how the files of a resource are sorted into voices by region, and which voice a lesson
 * begins with. Small builders make the variants and films, `sorted` runs them through
 * `playableOf`, and the tables compare the outcome. File names carry the voice or script they came
 * from, so an expected list shows which variant was taken.
 */
import type { DisplayedItem, Language, Region } from '../../api/records';
import { firstVoice, voicesIn } from './lesson';
import { hasTrack, playableOf } from './tracks';

const cantonese = (name: string) => ({ lang: 'zh', vo_lang: 'CANTONESE', file: `${name}-cantonese` });
/**
 * Takes either script, because `playableOf` keeps only the Putonghua variant in the script of the
 * region.
 */
const putonghua = (name: string, lang = 'cn') => ({ lang, vo_lang: 'PUTONGHUA', file: `${name}-${lang}` });
const english = (name: string) => ({ lang: 'english', vo_lang: 'ENGLISH', file: `${name}-english` });
/**
 * `& object` takes undefined out of the optional type, so that it can be a rest parameter. Called
 * with a name alone, it gives an empty `lang`, the case without versions.
 */
const film = (name: string, ...lang: DisplayedItem['lang'] & object): DisplayedItem => ({
  item_type: 'video',
  file: `${name}.mp4`,
  lang,
});
const sorted = (region: Region, ...items: DisplayedItem[]) => playableOf(items, region, ['mp4']);

// The mainland row step by step: `a` has Cantonese alone, so its track is copied to Putonghua and
// the kind is remembered. `b` brings its own `b-cn`. `c` has no Putonghua and lends its Cantonese
// track. The Cantonese list is dropped at the end, as the region doesn't offer it.
test.each<[string, Region, DisplayedItem[], object]>([
  [
    'every voice has its part',
    'hk',
    [
      film('a', cantonese('a'), putonghua('a', 'zh'), putonghua('a'), english('a')),
      film('b', cantonese('b')),
    ],
    { cantonese: ['a-cantonese', 'b-cantonese'], putonghua: ['a-zh'], english: ['a-english'] },
  ],
  [
    'a version that names no voice goes by its language, and streams where it can',
    'mo',
    [film('a', { lang: 'cn', file: 'a-cn', streaming_url: 'a.m3u8' }, { lang: 'zh', file: 'a-zh' })],
    { cantonese: ['a-zh'], putonghua: ['a.m3u8'], english: [] },
  ],
  [
    'without versions a film speaks as the region does',
    'tw',
    [film('a')],
    { cantonese: [], putonghua: ['a.mp4'], english: [] },
  ],
  [
    'on the mainland what begins in Cantonese alone is offered as it is, and each part once',
    'cn',
    [film('a', cantonese('a')), film('b', cantonese('b'), putonghua('b')), film('c', cantonese('c'))],
    { cantonese: [], putonghua: ['a-cantonese', 'b-cn', 'c-cantonese'], english: [] },
  ],
  [
    'Cantonese is no voice of Taiwan',
    'tw',
    [film('a', cantonese('a'))],
    { cantonese: [], putonghua: [], english: [] },
  ],
])('%s', (_what, region, items, videos) => {
  // Compares all three voices, the empty lists and the order of the parts included.
  expect(sorted(region, ...items).videos).toEqual(videos);
});

test('of other files only films count, whatever their case; games have a list of their own', () => {
  // Has no variants, so a film among these goes under its own file name to the first voice of the
  // region, Cantonese in `hk`.
  const multi = (file: string): DisplayedItem => ({ item_type: 'multi', file });
  const game: DisplayedItem = { item_type: 'game', file: 'g', lang: [{ lang: 'zh', file: 'g-zh' }] };
  const missing = { ...film('x', cantonese('x')), file: '' };
  const { videos, games } = sorted('hk', multi('a.MP4'), multi('a.pdf'), multi('a.mp3'), missing, game);
  expect([videos.cantonese, games.cantonese]).toEqual([['a.MP4'], ['g-zh']]);
  // A file that is no film is skipped before the fallback to the first voice, so it leaves no
  // track at all.
  expect(hasTrack(sorted('hk', multi('a.pdf')).videos)).toBe(false);
});

// Only the reader of English in `hk` departs from the order of the region; the others begin with
// the first voice in their list.
test.each<[Region, Language, string, string[]]>([
  ['hk', 'zh', 'cantonese', ['cantonese', 'putonghua', 'english']],
  ['hk', 'english', 'english', ['cantonese', 'putonghua', 'english']],
  ['tw', 'zh', 'putonghua', ['putonghua', 'english']],
  ['cn', 'cn', 'putonghua', ['putonghua', 'english']],
])('in %s a reader of %s begins in %s', (region, language, voice, voices) => {
  // Both scripts of Putonghua are given, so every region in the table finds one that it keeps.
  const lesson = sorted(
    region,
    film('a', cantonese('a'), putonghua('a', 'zh'), putonghua('a'), english('a')),
  );
  expect([firstVoice(lesson, region, language), voicesIn(lesson, region)]).toEqual([voice, voices]);
});
