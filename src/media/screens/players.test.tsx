/*
 * Opens the film and song players on a disk held in memory and under fake timers, and checks which
 * addresses or files reach the video player. `open` mounts a screen, gives it a size and lets its
 * first steps run; `plays` then reads what the player holds at that moment. Tests answer
 * questions, break single addresses or press buttons, and count the downloads in `disk.fetched`.
 */
import { act, fireEvent } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';
import type { ScreenClass } from '../../app/Screen';
import { memoryFiles } from '../../testing/memoryFiles';
import { onStage } from '../../testing/onStage';
import { AVPlayer } from './AVPlayer';
import { AVPlayerWithDownload } from './AVPlayerWithDownload';
import { KTVPlayer } from './KTVPlayer';

// A plain element name takes the player's place, so `plays` can find it by type and read its
// props.
jest.mock('../EmbeddedVideoPlayer', () => ({ EmbeddedVideoPlayer: 'Player' }));

const film = 'https://host/film.mp4';
const track = 'https://host/track.mp3';
const filmFile = expect.stringMatching(/^\/temporary\/film-.*mp4$/);
const trackFile = expect.stringMatching(/^\/temporary\/track-.*mp3$/);
let disk: ReturnType<typeof memoryFiles>;
// Each test gets an empty disk; a film stored by one would otherwise change what the next is
// asked.
beforeEach(() => {
  jest.useFakeTimers();
  disk = memoryFiles();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
/**
 * The async form lets promises settle between timers, which downloads made of both need.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(Player: ScreenClass, params: object, isParent = true) {
  const stage = onStage(Player, { resourceId: 7, ...params }, {}, ({ app }) => app.put({ isParent }));
  // PlayerStage draws no player while its width is 0, and no layout happens by itself here, so the
  // event is sent by hand.
  const ground = stage.UNSAFE_root.find(({ props }: { props: ViewProps }) => Boolean(props.onLayout));
  fireEvent(ground, 'layout', { nativeEvent: { layout: { width: 300, height: 400 } } });
  await pass(100);
  /** What the player has been given, once it is there. */
  const plays = () => {
    const [player] = stage.UNSAFE_queryAllByType('Player' as never);
    // Undefined means that no player is up, which differs from a player without a track: [film,
    // undefined].
    return player && [player.props.video, player.props.audio];
  };
  return { ...stage, plays };
}

// Each row fails another condition of isOffered: no web address in the first two, a stream's
// ending in the third, despite capitals and a query, and in the last no isDownload that is true.
test.each([
  ['a local file', AVPlayer, { videos: ['/documents/film.mp4'] }],
  ['a recording', AVPlayer, { videos: ['blob:http://host/1-2'] }],
  ['a stream', AVPlayer, { videos: ['https://host/film.M3U8?x=1'] }],
  ['what is not to be downloaded', AVPlayerWithDownload, { videos: [film] }],
])('%s plays at once', async (_what, Player, params) => {
  const { plays, alert } = await open(Player as ScreenClass, params);
  expect(plays()?.[0]).toBe(params.videos[0]);
  expect(alert).not.toHaveBeenCalled();
});

// The steps build on one disk, so their order matters: what is stored by one decides what the next
// is asked.
test('a grown-up chooses whether a film is downloaded, and once it is, whether to use that; a child alone sees it at once', async () => {
  const see = async (choice: string, isParent = true) => {
    const { plays, answer, alert, unmount } = await open(
      AVPlayer as ScreenClass,
      { videos: [film] },
      isParent,
    );
    if (choice) await answer(choice);
    await pass(1000);
    const found = plays()?.[0];
    expect(alert).toHaveBeenCalledTimes(choice ? 1 : 0);
    unmount();
    return found;
  };
  expect([await see('', false), await see('No, play by streaming.')]).toEqual([film, film]);
  // The download breaks off, and the film plays from its web address instead.
  disk.broken.add(film);
  expect(await see('Yes, download it first.')).toBe(film);
  disk.broken.clear();
  expect(await see('Yes, download it first.')).toEqual(filmFile);
  expect([await see('Yes, use the downloaded file.'), await see('', false)]).toEqual([filmFile, filmFile]);
  // The broken attempt and the good one make two; using the stored file adds none, whether chosen
  // by a grown-up or taken without a question for a child.
  expect(disk.fetched).toHaveLength(2);
  expect(await see('No, download the file again.')).toEqual(filmFile);
  expect(disk.fetched).toHaveLength(3);
  expect(await see('No, play by streaming.')).toBe(film);
});

// The track is asked for only once the film is stored. A broken film therefore sends both to the
// web, while a broken track leaves the film local.
test.each([
  ['both files', [], [filmFile, trackFile]],
  ['the web, when its film breaks off', [film], [film, track]],
  ['its film and the track from the web', [track], [filmFile, track]],
])('a song plays from %s', async (_what, broken, expected) => {
  for (const address of broken) disk.broken.add(address);
  const myData = { lang: [{ file: film }], sound: [{ file: track }] };
  const { plays } = await open(KTVPlayer as ScreenClass, { myData, language: 'english' });
  await pass(3000);
  expect(plays()).toEqual(expected);
});

test('a song is downloaded anew once, however often that is pressed', async () => {
  const myData = { lang: [{ file: film }] };
  const { plays, opened } = await open(KTVPlayer as ScreenClass, { myData, language: 'english' });
  const song = () => opened.current as KTVPlayer;
  const again = () => act(async () => song()._redownload());
  // Pressed while the first download is still running, so it adds no second one.
  await again();
  await pass(3000);
  expect(disk.fetched).toEqual([film]);
  act(() => void song()._redownload());
  // The press before has already set `downloading`, so this one is turned away; the list below
  // grows by one film, not two.
  act(() => void song()._redownload());
  expect(plays()).toBeUndefined();
  await pass(3000);
  expect(disk.fetched).toEqual([film, film]);
  expect(plays()).toEqual([filmFile, undefined]);
});

test('a song whose item does not come can be tried again, and once stored it plays without a network', async () => {
  const { cloud, navigation, plays, getByRole, signInAs } = await open(KTVPlayer as ScreenClass, {
    language: 'english',
  });
  expect(plays()).toBeUndefined();
  signInAs('mei');
  // findSong reads the params anew at each try, so changing them in place is enough for the
  // reload.
  navigation.params.resourceId = [...cloud.world.resources.values()].find(
    ({ type }) => type === 'song_zh',
  )?.id;
  fireEvent.press(getByRole('button', { name: /try reloading/ }));
  await pass(3000);
  const files = [expect.stringMatching(/^\/.*mp4$/), expect.stringMatching(/^\/.*mp3$/)];
  expect(plays()).toEqual(files);

  const { resourceId } = navigation.params;
  const offline = await open(KTVPlayer as ScreenClass, { language: 'english', resourceId });
  // With the network gone nobody names the song's files; they have to come from what the first
  // screen remembered and stored.
  act(() => offline.app.setState({ isNetworkConnected: false }));
  fireEvent.press(offline.getByRole('button', { name: /try reloading/ }));
  await pass(3000);
  expect(offline.plays()).toEqual(files);
});
