/*
 * Plays the list of files against a pretended cloud and checks when a single file opens by itself,
 * what the list shows and how failures are told. Each test plants a reply for the request of the
 * full info through open, lets the screen settle, and then looks at the mocked navigation, the
 * alert or the requests the cloud has seen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Fault } from '../../cloud';
import { onStage } from '../testing/onStage';
import { WayfindProject } from './WayfindProject';

/**
 * Waits 50 ms of real time inside act, so that the chain of promises in load and its state updates
 * are through before anything is expected.
 */
const settle = () => act(() => new Promise<void>((done) => setTimeout(done, 50)));

/**
 * The answer to the request is planted before the screen is staged, because loading starts on
 * mounting. It is either a whole reply body or the name of a failure.
 */
async function open(how: Fault['how'], isOnTop = true) {
  const params = { region: 'hk', rsLanguage: 'english', resourceId: '7', resourceTitle: 'Papers' };
  const stage = onStage(WayfindProject, params, {}, ({ cloud, signInAs }) => {
    signInAs('mei');
    cloud.fail({ path: '/main/get_full_info', how });
  });
  // Set before settling: load asks isOnTop only when its reply has come, so the mocked value is in
  // place by then.
  stage.navigation.isOnTop.mockReturnValue(isOnTop);
  await settle();
  return stage;
}
/**
 * A reply that succeeds; fields in more are spread last and so add to the data or replace it.
 */
const holding = (item: object[], more = {}) => ({
  result: 1,
  data: { id: '7', name: 'Papers', item, ...more },
});
const paper = { file: 'https://host/frog.pdf', file_name: 'Frog' };
/**
 * The download is allowed here because the reply holds no is_download, and only 'N' forbids it.
 */
const viewer = ['PDFViewer', { pdfUrl: paper.file, name: 'Frog', isDownload: true }];

test('a single file opens at once, in place of the list', async () => {
  const { navigation } = await open(holding([paper]));
  // Compares how often each was called, one step back and one file opened, but not which came
  // first.
  expect([navigation.goBack.mock.calls.length, navigation.navigate.mock.calls]).toEqual([1, [viewer]]);
});

test('a song to listen to takes the picture of its lesson along', async () => {
  const song = { file: 'https://host/moon.mp3' };
  const { navigation } = await open(holding([song], { file: 'https://host/moon.png' }));
  const player = { videos: [song.file], picture: 'https://host/moon.png' };
  expect(navigation.navigate).toHaveBeenCalledWith('AVPlayerWithDownload', expect.objectContaining(player));
});

test('it waits in the list for whoever has gone elsewhere meanwhile', async () => {
  const { navigation } = await open(holding([paper]), false);
  // The same reply as in the first test; only isOnTop differs.
  expect([navigation.goBack.mock.calls, navigation.navigate.mock.calls]).toEqual([[], []]);
  expect(screen.getByLabelText('Frog')).toBeTruthy();
});

test('where the teacher has something to say, nothing opens by itself', async () => {
  // The note alone holds the file back, as there is still just one item.
  const { navigation } = await open(holding([paper], { teaching_point: '<p>Hop!</p>' }));
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(screen.getByText('Hop!')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Frog'));
  expect(navigation.navigate.mock.calls).toEqual([viewer]);
});

test('files keep their numbers; what is missing, or no address of the web, isn’t offered', async () => {
  // Has no file_name, so its card falls back on the word for its kind. The English version
  // replaces the main file, and is known as a video despite capitals and a query.
  const film = { file: 'https://host/zh.mp4', lang: [{ lang: 'english', file: 'https://host/A.MOV?v=2' }] };
  const { navigation } = await open(
    holding([paper, { file: '' }, { file: 'javascript:alert(1)' }, film], { is_download: 'N' }),
  );
  // Items 2 and 3 are dropped without renumbering, so 01 is followed by 04. The zero-width
  // character in the drawn text is taken out before comparing.
  expect(screen.getAllByText(/^\d\d\. /).map(({ props }) => props.children.replace('\u200c', ''))).toEqual([
    '01. Frog',
    '04. VIDEO',
  ]);
  fireEvent.press(screen.getByLabelText('VIDEO'));
  const player = { videos: ['https://host/A.MOV?v=2'], isDownload: false };
  expect(navigation.navigate).toHaveBeenLastCalledWith(
    'AVPlayerWithDownload',
    expect.objectContaining(player),
  );
});

test('after an outage the files can be asked for again, or left', async () => {
  const { cloud, answer, alert, navigation } = await open('minus');
  expect(alert.mock.lastCall?.[2].map(({ text }) => text)).toEqual(['Go Back', 'Retry']);
  cloud.heal();
  // A different failure after healing shows that the retry really asked again: the message
  // changes.
  cloud.fail({ path: '/main/get_full_info', how: { result: 9 } });
  await answer('Retry');
  await settle();
  expect(alert.mock.lastCall?.[1]).toMatch('System is busy');
  await answer('Go Back');
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

// Two files, so that none opens by itself and the list stays.
test.each<[string, Fault['how'], number]>([
  ['counts as seen', holding([paper, paper]), 1],
  ['that never came doesn’t', 'broken', 0],
])('a list of files %s', async (_what, how, times) => {
  const { cloud } = await open(how);
  expect(cloud.seen.filter(({ path }) => path === '/main/set_log')).toHaveLength(times);
});
