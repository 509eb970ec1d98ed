/*
 * Checks through a mounted player how a film and its second sound track are held together. Each
 * test starts from `song`, then sends events or moves the time and reads what the two films were
 * told.
 */
import { act, screen } from '@testing-library/react-native';
import { playIn } from '../../testing/filmStage';
import { EmbeddedVideoPlayer } from '../EmbeddedVideoPlayer';

// Jest lifts this above the imports, hence the `require` inside.
jest.mock('../../platform/film', () => require('../../testing/filmStage'));
jest.useFakeTimers();

const song = () => {
  const stage = playIn(EmbeddedVideoPlayer, { audio: 'sung.mp3' });
  // The film itself is opened first, with the tracks; the second one follows on loading.
  const second = stage.films[1] as (typeof stage.films)[0];
  stage.runTo(10);
  // Until the second track reports that it no longer buffers, it isn't corrected.
  act(() => second.events.onBuffer({ isBuffering: false }));
  return { ...stage, second };
};

test('the second track keeps step with the film, and waits where that waits', () => {
  const { film, second, runTo } = song();
  // 0.1 seconds apart is within the 0.2 allowed, so it is left alone; at 12 the gap is 0.9 and it
  // is moved.
  second.currentTime = 11.1;
  runTo(11);
  expect(second.currentTime).toBe(11.1);
  runTo(12);
  expect(second.currentTime).toBe(12);
  act(() => film().events.onBuffer({ isBuffering: true }));
  expect([film().state.paused, second.state.paused]).toEqual([false, true]);
});

test('a second track that is shorter stays at its end', () => {
  const { second, runTo } = song();
  second.currentTime = 30;
  // Its end stops the correction, or the gap of 10 seconds would send it to 40.
  act(() => second.events.onEnd());
  runTo(40);
  expect(second.currentTime).toBe(30);
});

test('one of the two is heard', () => {
  const { film, second } = song();
  expect([film().state.volume, second.state.volume]).toEqual([1, 0]);
  act(() => screen.UNSAFE_getByType(EmbeddedVideoPlayer).instance.setState({ isPlayingAudio: true }));
  expect([film().state.volume, second.state.volume]).toEqual([0, 1]);
});

test('whatever holds up one of the two, a call or the keys of a headset, means both', () => {
  const { film, second } = song();
  act(() => second.events.onHeld());
  expect([film().state.paused, second.state.paused]).toEqual([true, true]);
  act(() => second.events.onWanted());
  expect([film().state.paused, second.state.paused]).toEqual([false, false]);
});
