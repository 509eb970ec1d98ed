/*
 * Checks which voices a region is offered for a resource's files, and under which name a reader
 * sees it. Both depend on the script of the region as well as on the variants listed.
 */
import type { Language, LanguageVariant, Region } from '../../api/records';
import { nameForReader, offeredVoices } from './offeredVoices';

const said = (vo_lang: string, lang = 'zh'): LanguageVariant => ({ lang, vo_lang });
const film = (...lang: LanguageVariant[]) => ({ item: [{ item_type: 'video', file: 'a.mp4', lang }] });
const three = film(said('CANTONESE'), said('PUTONGHUA'), said('PUTONGHUA', 'cn'), said('ENGLISH', 'english'));

// Where nothing fits, the default steps in: Putonghua written in "cn" doesn't count in "mo", whose
// script is "zh", so what remains is Cantonese.
test.each<[string, object, Partial<Record<Region, string[]>>]>([
  ['three voices', three, { hk: ['zh', 'cn', 'english'], tw: ['cn', 'english'], cn: ['cn', 'english'] }],
  ['only Cantonese', film(said('CANTONESE')), { hk: ['zh'], tw: ['cn'], my: ['cn'] }],
  ['Putonghua in the other script', film(said('PUTONGHUA', 'cn')), { mo: ['zh'], tw: ['cn'], cn: ['cn'] }],
  ['English and no word of the voice', film({ lang: 'english' }), { hk: ['english'], cn: ['english'] }],
  ['Putonghua and no word of the voice', film({ lang: 'cn' }), { hk: ['cn'], tw: ['cn'], my: ['cn'] }],
  ['a voice nobody knows', film(said('FRENCH')), { hk: ['zh'], tw: ['cn'] }],
  ['a film that is missing', { item: [{ ...film(said('ENGLISH')).item[0], file: '' }] }, { hk: ['zh'] }],
  ['a document', { item: [{ ...film(said('ENGLISH')).item[0], item_type: 'document' }] }, { hk: ['zh'] }],
  ['nothing at all', {}, { hk: ['zh'], cn: ['cn'] }],
])('%s: what each region may choose from', (_what, info, offers) => {
  // The region stands on both sides so that a failure names it.
  for (const [region, voices] of Object.entries(offers))
    expect([region, offeredVoices(info, region as Region)]).toEqual([region, voices]);
});

test.each<[Region, Language, string]>([
  ['hk', 'zh', '青蛙 2'],
  ['hk', 'english', 'Frog'],
  ['hk', 'cn', 'plain'],
  ['my', 'cn', '青蛙 3'],
  ['my', 'zh', 'plain'],
])('in %s, a reader of %s sees the title "%s"', (region, language, title) => {
  // The last variant with a name wins: "zh" gives 青蛙 2, while the empty English name is passed
  // over for Frog.
  const lang = [
    { lang: 'zh', name: '青蛙 1' },
    { lang: 'english', name: 'Frog' },
    { lang: 'zh', name: '青蛙 2' },
    { lang: 'cn', name: '青蛙 3' },
    { lang: 'english', name: '' },
  ];
  expect(nameForReader({ name: 'plain', lang }, region, language)).toBe(title);
});
