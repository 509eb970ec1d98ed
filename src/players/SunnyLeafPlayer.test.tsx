/*
 * Checks which film addresses a book gives for a region and a spoken language, and who is offered
 * the suggestions. The table calls filmsOf by itself, without a screen. The other test mounts the
 * whole player through open, which puts the account type into the app and a ready book into the
 * cloud before the player asks for it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ResourceItemRecord } from '../api/records';
import type { Lesson } from '../courses/voices';
import { onStage } from '../testing/onStage';
import { filmsOf } from './leaf/leafBook';
import { SunnyLeafPlayer } from './SunnyLeafPlayer';

jest.mock('../platform/pictureColor', () => ({ pictureColor: async () => '#abc' }));

const film = (section: string, lang: ResourceItemRecord['lang'] = []): ResourceItemRecord => ({
  item_type: 'video',
  section,
  name: section,
  file: `${section}.mp4`,
  lang,
});
/**
 * Films carry bare file names, papers a full address, which the test below expects unchanged in
 * pdfUrl.
 */
const paper = (section: string) => ({ item_type: 'document', section, file: `https://host/${section}.pdf` });

/**
 * Only 'mei' is a pupil; another name, such as 'mum', gives a parent's account.
 */
async function open(params: object, as = 'mei') {
  const stage = onStage(
    SunnyLeafPlayer,
    { region: 'hk', rsLanguage: 'english', ...params },
    {},
    ({ app, cloud }) => {
      app.put({ asyncStorage: { familyToken: 'x', type: as === 'mei' ? 'STUDENT' : 'PARENT' } });
      const item = [film('EXTEND'), film('STORYBOOK'), paper('ANSWER'), paper('RECOMMEND')];
      cloud.fail({ path: '/main/get_full_info', how: { result: 1, data: { item } } });
    },
  );
  // The timers are real here: the wait inside act lets the book arrive and be drawn before a test
  // looks.
  await act(() => new Promise<void>((done) => setTimeout(done, 50)));
  return stage;
}

test.each<[string, Lesson, string]>([
  ['a film in the voice', { region: 'hk', rsLanguage: 'cantonese' }, 'zh'],
  ['Cantonese everywhere', { region: 'cn', rsLanguage: 'cantonese' }, 'zh'],
  ['the region’s own Putonghua', { region: 'my', rsLanguage: 'putonghua' }, 'cn'],
  ['its own film where there is no version', { region: 'hk', rsLanguage: 'putonghua' }, 'MAIN.mp4'],
])('plays %s', (_what, lesson, address) => {
  const versions = [
    { lang: 'zh', vo_lang: 'CANTONESE', streaming_url: '', file: 'zh' },
    { lang: 'cn', vo_lang: 'PUTONGHUA', file: 'cn' },
  ];
  // EXTEND stands first in the book but MAIN is expected first, so the order has to come from
  // filmsOf.
  const book = { item: [film('EXTEND'), film('MAIN', versions)] };
  expect(filmsOf(book, lesson).map((one) => one.address)).toEqual([address, 'EXTEND.mp4']);
});

test('the suggestions are for grown-ups, but a link opens them for everybody', async () => {
  // The account is a pupil's: the paper named in the parameters opens, while its button stays
  // away.
  const { navigation, unmount } = await open({ section: 'recommend' });
  expect(navigation.navigate.mock.calls).toEqual([['PDFViewer', { pdfUrl: 'https://host/RECOMMEND.pdf' }]]);
  expect([screen.queryByText('References'), screen.queryByText('Suggestions')]).toEqual([
    expect.anything(),
    null,
  ]);
  // The pupil's player has to go first, or screen would not look at the grown-up's alone.
  unmount();
  const grownUp = await open({}, 'mum');
  fireEvent.press(screen.getByText('Suggestions'));
  // No section was given this time, so the press accounts for the single call.
  expect(grownUp.navigation.navigate).toHaveBeenCalledTimes(1);
});
