import { act, screen } from '@testing-library/react-native';
import type { Region, ResourceItemRecord } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import * as picker from '../../app/picker';
import { layOut } from '../../testing/layOut';
import { onStage } from '../../testing/onStage';
import { WayfindStorybook } from '../WayfindStorybook';
import { addressFor, songIn } from './tileOf';

// A plain string as the component loads no film, so onLoad comes only when a test calls it.
jest.mock('../../media/EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));
// These two stay real, so that work queued through them runs without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Putonghua is there for both "zh" and "cn", so a right answer needs the region as well as the
 * voice. The second record must not be chosen.
 */
const storyOf = (grade: string) => ({
  video: [
    {
      file: `${grade}-own`,
      lang: [
        { lang: 'zh', vo_lang: 'CANTONESE', file: `${grade}-cantonese` },
        { lang: 'zh', vo_lang: 'PUTONGHUA', file: `${grade}-zh-putonghua` },
        { lang: 'cn', vo_lang: 'PUTONGHUA', file: `${grade}-cn-putonghua` },
      ],
    },
    { file: 'another' },
  ],
});

async function open(params: object) {
  const lesson = { region: 'hk', rsLanguage: 'cantonese', resourceId: '7', userAccType: 'staff' };
  const stage = onStage(
    WayfindStorybook,
    { ...lesson, sectionCompleted: false, ...params },
    {},
    ({ cloud }) => {
      // K1 has a book and no film, for the test of the empty page.
      const books = { PN: storyOf('PN'), K1: { document: [{ file: 'K1.pdf' }] }, K3: storyOf('K3') };
      cloud.fail({ path: '/trek/get_storybook', how: { result: 1, data: { resource: { package: books } } } });
    },
  );
  await pass(600);
  layOut();
  // Looked up anew at each call, so the props are those of the latest drawing.
  const player = () => stage.UNSAFE_queryAllByType('Player' as never)[0]?.props;
  const film = () => player()?.video;
  const noted = () => stage.cloud.seen.filter(({ path }) => path === '/main/set_log').length;
  return { ...stage, player, film, noted };
}

// The first row also shows that a grade in small letters is found. In the last one an unknown
// grade ends at K3, and a voice without a page at the first page of the region.
test.each<[Region, VoiceLanguage, string, string]>([
  ['hk', 'cantonese', 'pn', 'PN-cantonese'],
  ['hk', 'putonghua', 'K3', 'K3-zh-putonghua'],
  ['hk', 'english', 'K3', 'K3-own'],
  ['cn', 'putonghua', 'PN', 'PN-cn-putonghua'],
  // There is no Cantonese page in Taiwan, and nobody is in grade "2A".
  ['tw', 'cantonese', '2A', 'K3-zh-putonghua'],
])('in %s, %s, grade %s the story is %s', async (region, rsLanguage, gradeType, film) => {
  expect((await open({ region, rsLanguage, gradeType })).film()).toBe(film);
});

test('a grade without a film says so and counts as nothing; another one counts once its film has come', async () => {
  const { player, film, noted, navigation, opened } = await open({ gradeType: 'K1' });
  await pass(5000);
  expect([film(), noted()]).toEqual([undefined, 0]);
  expect(screen.getByText('未有內容')).toBeTruthy();

  // The fields are merged into the same params object, which redraws nothing; hence the
  // forceUpdate after the choice.
  navigation.setParams.mockImplementation((fields) => Object.assign(navigation.params, fields));
  // No picker opens: the test takes the options from the call and makes the choice itself.
  const openPicker = jest.spyOn(picker, 'openPicker').mockImplementation(() => undefined);
  act(() => (opened.current as WayfindStorybook).askGrade());
  const { labels, onChoose } = openPicker.mock.calls[0][1];
  act(() => onChoose(labels.indexOf('PN')));
  act(() => (opened.current as WayfindStorybook).forceUpdate());
  layOut();
  await pass(3000);
  // The new film is there, but nothing is noted before it reports that it has loaded.
  expect([film(), noted()]).toEqual(['PN-cantonese', 0]);
  act(() => player().onLoad());
  await pass(0);
  expect(noted()).toBe(1);
});

const item = (section: string | null, file: string, lang: object[] = []): ResourceItemRecord =>
  ({ item_type: 'video', section, file, lang }) as ResourceItemRecord;
/**
 * For Hong Kong the first entry has the wrong script and the last one comes too late, so only "zh"
 * can be right.
 */
const films = [
  { lang: 'cn', vo_lang: 'PUTONGHUA', file: 'cn' },
  { lang: 'zh', vo_lang: 'PUTONGHUA', file: 'zh' },
  { lang: 'zh', vo_lang: 'PUTONGHUA', file: 'later' },
];
test.each<[string, ResourceItemRecord, Region, VoiceLanguage, string]>([
  ['the first version for the region', item('MAIN', 'own', films), 'hk', 'putonghua', 'zh'],
  ['its own file without one', item(null, 'own', films), 'hk', 'english', 'own'],
  [
    'one that names no voice, in every region',
    item('MAIN', 'own', [{ lang: 'cn', file: 'cn' }]),
    'hk',
    'putonghua',
    'cn',
  ],
  [
    'a page that is told the voice',
    item('GAME', 'page'),
    'hk',
    'cantonese',
    'page?lang=zh&vo_lang=cantonese',
  ],
  [
    'a page with a query',
    item('EBOOK', 'page?a=1'),
    'cn',
    'english',
    'page?a=1&lang=english&vo_lang=english',
  ],
])('a tile opens %s', (_what, record, region, rsLanguage, address) => {
  expect(addressFor(record, { region, rsLanguage })).toBe(address);
});

test('a song is the one of its tile, with the music in the same voice', () => {
  // The fitting music stands second, so taking simply the first sound would fail here.
  const sound = [
    { vo_lang: 'CANTONESE', file: 'first.mp3' },
    { vo_lang: 'PUTONGHUA', file: 'cn.mp3' },
  ];
  const song = { ...item('MULTI', 'own', films), sound };
  const lesson = { region: 'cn', rsLanguage: 'putonghua' } as const;
  expect(songIn(song, lesson)).toEqual({ lang: [{ file: 'cn' }], sound: [{ file: 'cn.mp3' }] });
});
