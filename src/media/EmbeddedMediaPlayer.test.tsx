/*
 * Opens EmbeddedMediaPlayer on a simulated film stage, by default in the second of two films, at 7
 * seconds, playing and muted. The tests fire the film's events by hand and let the clock run past
 * the fade between films. They then compare which sources were loaded, where the film stands and
 * what was handed to the app.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, playIn } from '../testing/filmStage';
import { EmbeddedMediaPlayer } from './EmbeddedMediaPlayer';

jest.mock('../platform/film', () => require('../testing/filmStage'));
jest.useFakeTimers();
jest.spyOn(console, 'info').mockImplementation();

const open = (its = {}) =>
  playIn(EmbeddedMediaPlayer, {
    video: ['a.mp4', 'b.mp4'],
    activeIndex: 1,
    progress: 7,
    paused: false,
    muted: true,
    ...its,
  });

// The start position is sought on load, hence 7 although the stage runs to 0. After the end, 350
// ms cover the fade, and the first film's load brings in the paused start chosen for it.
test('it starts where it was told to, and after the last film waits at the first', () => {
  const { film, runTo } = open();
  runTo(0);
  expect([film().sources, film().currentTime, film().state]).toEqual([
    ['b.mp4'],
    7,
    { paused: false, volume: 0 },
  ]);
  act(() => film().events.onEnd());
  pass(350);
  runTo(0);
  screen.getByText('1/2');
  expect([film().sources.at(-1), film().state.paused]).toEqual(['a.mp4', true]);
});

// The source stays the same, so no second load comes to begin the film. The player has to seek to
// 0 by itself, and the list of sources keeps one entry.
test('a single film goes back to its own beginning', () => {
  const { film, runTo } = open({ video: 'a.mp4', activeIndex: 0 });
  runTo(60);
  screen.getByText('1/1');
  act(() => film().events.onEnd());
  pass(350);
  expect([film().sources, film().currentTime, film().state.paused]).toEqual([['a.mp4'], 0, true]);
});

test('docked, the film goes on over the app; back in its screen it goes on from there', () => {
  const { film, app, runTo, set } = open();
  runTo(20);
  fireEvent.press(screen.getByLabelText('Floating player'));
  pass(1);
  // The handover carries the position reached, 20, and not the 7 it was opened with. The film in
  // the screen is paused afterwards, though the params say that it plays.
  expect(app.state).toMatchObject({
    displayMediaPlayer: true,
    mediaPlayerParams: {
      video: ['a.mp4', 'b.mp4'],
      activeIndex: 1,
      progress: 20,
      paused: false,
      muted: true,
    },
  });
  expect(film().state.paused).toBe(true);
  const handedBack = { activeIndex: 0, progress: 33, paused: false, muted: false };
  // A new params object is what tells the player of a handover. No fade runs here, so the load can
  // follow at once.
  set({
    displayMediaPlayer: false,
    mediaPlayerParams: { ...app.state.mediaPlayerParams, ...handedBack },
  });
  act(() => film().events.onLoad({ duration: 60 }));
  expect([film().sources.at(-1), film().currentTime, film().state]).toEqual([
    'a.mp4',
    33,
    { paused: false, volume: 1 },
  ]);
});

test('where a film is broken there is a way out, and one to the other films', () => {
  const { film } = open();
  act(() => film().events.onError());
  screen.getByText('This video can’t be played.');
  screen.getByLabelText('Floating player');
  // The buttons must be reachable although the film plays nothing. Moving to another film clears
  // the error and starts it playing.
  fireEvent.press(screen.getByLabelText('Previous'));
  pass(350);
  act(() => film().events.onLoad({ duration: 60 }));
  expect([film().sources.at(-1), film().state.paused]).toEqual(['a.mp4', false]);
  expect(screen.queryByText(/error/)).toBeNull();
});
