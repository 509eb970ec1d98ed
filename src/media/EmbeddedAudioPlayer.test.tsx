import { act, fireEvent, screen } from '@testing-library/react-native';
import { EmbeddedAudioPlayer } from './EmbeddedAudioPlayer';
import { playIn } from './player/filmStage';
import { PageFilm } from './player/PageFilm';
import { soundPage } from './player/soundPage';

jest.mock('../platform/film', () => require('./player/filmStage'));
jest.useFakeTimers();
jest.spyOn(console, 'info').mockImplementation();

test('a sound waits while the finger is on the slider, and plays on from there only if it played', () => {
  const { film, runTo } = playIn(EmbeddedAudioPlayer, { video: 'a.mp3', isPreview: true });
  runTo(5);
  const slider = screen.getByLabelText('Position');
  const touch = { nativeEvent: { pageX: 162, locationX: 162 }, touchHistory: { touchBank: [] } };
  const slide = (): boolean[] => {
    fireEvent(slider, 'responderGrant', touch);
    const during = film().state.paused;
    fireEvent(slider, 'responderRelease', touch);
    return [during, film().state.paused];
  };
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 324 } } });
  expect(slide()).toEqual([true, true]);
  fireEvent.press(screen.getByLabelText('Play'));
  expect(slide()).toEqual([true, false]);
  expect([film().currentTime, screen.UNSAFE_getByType(EmbeddedAudioPlayer).instance.state.progress]).toEqual([
    30, 30,
  ]);
});

test('when the setting changes the sound goes on from its place in the other player', () => {
  const { films, runTo, set } = playIn(EmbeddedAudioPlayer, { video: 'a.mp3', isInline: true });
  runTo(25);
  set({ useWebPlayer: true });
  expect(films[0]?.isClosed).toBe(true);
  set({ useWebPlayer: false });
  act(() => films[1]?.events.onLoad({ duration: 60 }));
  expect([films.length, films[1]?.currentTime, films[1]?.state.paused]).toEqual([2, 25, false]);
});

describe('a sound in a web page', () => {
  const open = () => {
    const events = { onLoad: jest.fn(), onProgress: jest.fn(), onEnd: jest.fn(), onHeld: jest.fn() };
    const film = new PageFilm(events);
    const send = jest.fn();
    (film.page as { current: unknown }).current = { send };
    return { film, events, send };
  };

  test('whole seconds count; a length that is none is 0; other words change nothing', () => {
    const { film, events } = open();
    film.take('onended');
    for (const word of ['oncanplay:63', 'oncanplay:63.9', 'onprogress:12.7', 'onprogress:x', 'hello'])
      film.take(word);
    expect(events.onLoad.mock.calls).toEqual([[{ duration: 63 }]]);
    expect(events.onProgress.mock.calls).toEqual([
      [{ currentTime: 12, playableDuration: 63, seekableDuration: 63 }],
    ]);
    expect(events.onEnd).not.toHaveBeenCalled();
    film.take('onended');
    film.take('oncanplay:NaN');
    expect([events.onEnd.mock.calls.length, events.onLoad.mock.lastCall]).toEqual([1, [{ duration: 0 }]]);
  });

  test('the answer to a pause of the app does not count as a pause by the page', () => {
    const { film, events, send } = open();
    film.set({ paused: false, volume: 1 });
    film.set({ paused: true, volume: 1 });
    film.set({ paused: false, volume: 1 });
    film.take('onpause');
    expect(events.onHeld).not.toHaveBeenCalled();
    film.take('onpause');
    expect(events.onHeld).toHaveBeenCalledTimes(1);
    expect(send.mock.calls.flat()).toEqual(['paused:no', 'paused:yes', 'paused:no']);
  });

  test('an address never becomes a part of the page', () => {
    const page = soundPage('https://x.test/a.mp3?b=1&c="><script>alert(1)</script>');
    expect(page).toContain('src="https://x.test/a.mp3?b=1&amp;c=&quot;><script>alert(1)</script>"');
  });
});
