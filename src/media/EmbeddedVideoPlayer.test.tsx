/*
 * Runs EmbeddedVideoPlayer on a simulated film stage that records the sources, position, pause and
 * volume of the film. A common opening brings each film to 20 seconds and lets the switch to full
 * screen settle. From there the tests press buttons, turn the device, change the app's state or
 * fire film events, and move the fake clock past the delays. Many compare the player's own paused
 * with that of the film, since a film can be held for a while without being paused.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { limitMedia } from '../app/runningMedia';
import { volume } from '../platform/volume';
import { pass, playIn } from '../testing/filmStage';
import { Slider } from '../ui/Slider';
import { EmbeddedVideoPlayer, type VideoPlayerProps } from './EmbeddedVideoPlayer';

jest.mock('../platform/film', () => require('../testing/filmStage'));
jest.useFakeTimers();

/**
 * Sets hasOnEnd to false unless a test says otherwise, and waits 1500 ms after the film has begun,
 * so that tests start with no switch under way.
 */
const open = (its: Partial<VideoPlayerProps> = {}) => {
  const stage = playIn(EmbeddedVideoPlayer, { hasOnEnd: false, ...its });
  const player = () => screen.UNSAFE_getByType(EmbeddedVideoPlayer).instance as EmbeddedVideoPlayer;
  // Picks the three values that matter, read afresh at each call. The lookup goes through screen,
  // which follows the latest render, so a test may open several players in turn.
  const is = () => {
    const { fullscreenBool, paused, progress } = player().state;
    return { fullscreenBool, paused, progress };
  };
  stage.runTo(20);
  pass(1500);
  return { ...stage, player, is };
};
const tap = (label: string) => fireEvent.press(screen.getByLabelText(label));

test('a film takes the whole screen when it opens, but where it is a part of a page', () => {
  expect(open().is()).toEqual({ fullscreenBool: true, paused: false, progress: 20 });
  expect(open({ isInline: true }).is()).toEqual({ fullscreenBool: false, paused: false, progress: 20 });
  expect(open({ isPreview: true }).is()).toEqual({ fullscreenBool: false, paused: true, progress: 20 });
});

test('into full screen and out goes one and the same film, held for the moment', () => {
  const { films, film, is, app } = open({ isInline: true });
  tap('Full screen');
  expect(film().state.paused).toBe(true);
  pass(1500);
  // One film object and one source show that the picture moved without loading again, and the
  // position is still 20.
  expect([films.length, film().sources, film().state.paused, is().progress]).toEqual([
    1,
    ['a.mp4'],
    false,
    20,
  ]);
  expect(app.state.globalVideoIsFullscreen).toBe(true);
});

test('a second press while the picture moves changes its mind, and the film plays on', () => {
  const { film, is } = open({ isInline: true });
  tap('Full screen');
  // 700 ms is in the midst of the switch. The hold belonging to the first press must not outlast
  // the second.
  pass(700);
  tap('Full screen');
  pass(1500);
  expect([is().fullscreenBool, film().state.paused]).toEqual([false, false]);
});

test('when the play time is up in the midst of a switch, the film stays paused', () => {
  const { player, film, is } = open({ isInline: true });
  tap('Full screen');
  pass(500);
  // The pause comes 500 ms into the switch, while the film is held anyway. When the switch ends,
  // it must not bring back the playing from before it.
  act(() => player().setState({ paused: true }, () => player()._toggleFullscreen(false)));
  pass(3000);
  expect([is().fullscreenBool, film().state.paused]).toEqual([false, true]);
});

test.each([
  [{ isInline: true }, true],
  [{ isPreview: true }, false],
])('turned across with %o: full screen is %s', (its, expected) => {
  const { set, is } = open(its);
  set({ orientation: 'landscape' });
  pass(2500);
  expect(is().fullscreenBool).toBe(expected);
});

// A limit of 'small' is enough to keep an inline film in its page, though turning the device would
// otherwise enlarge it.
test('when the time to play is over no film takes the screen', () => {
  const { app, set, is } = open({ isInline: true });
  const release = limitMedia(app, 'small');
  set({ orientation: 'landscape' });
  pass(2500);
  expect(is().fullscreenBool).toBe(false);
  release();
});

test('a film under another screen is silent, leaves full screen, and stays there when the device is turned', () => {
  const { isOnTop, set, is } = open();
  // The changed answer is noticed when the app's state next changes, so it is set before the new
  // screen comes.
  isOnTop.mockReturnValue(false);
  set({ currentScreen: 'PDFViewer' });
  pass(10);
  expect(is()).toMatchObject({ fullscreenBool: false, paused: true });
  set({ orientation: 'landscape' });
  pass(2500);
  expect(is().fullscreenBool).toBe(false);
});

test('in the background a film pauses and stays paused; a call holds it only for as long', () => {
  const { film, set, is } = open();
  set({ appState: 'inactive' });
  // While inactive the film is held but the player's paused stays false, which is why it plays on
  // afterwards. After the background the pause remains.
  expect([film().state.paused, is().paused]).toEqual([true, false]);
  set({ appState: 'active' });
  expect(film().state.paused).toBe(false);
  set({ appState: 'background' });
  set({ appState: 'active' });
  expect(film().state.paused).toBe(true);
});

test('at the end a film goes back to its beginning and into its page', () => {
  const { film, is } = open();
  act(() => film().events.onEnd());
  // The 2500 ms leave time both for the pause at the end and for the way out of full screen.
  pass(2500);
  expect([is(), film().currentTime]).toEqual([{ fullscreenBool: false, paused: true, progress: 0 }, 0]);
});

test('a screen that handles the end can play the film once more', () => {
  const onEnd = jest.fn();
  const { film, is } = open({ hasOnEnd: true, onEnd });
  act(() => film().events.onEnd());
  // The screen is told exactly 1000 ms after the end: not yet at 999, but one millisecond later.
  pass(999);
  expect(onEnd).not.toHaveBeenCalled();
  pass(1);
  // The handler receives two functions, one to go back to the beginning and one to play or pause.
  // Calling them in this order leaves the film playing from 0.
  const [rewind, playOrPause, ...airPlay] = onEnd.mock.lastCall ?? [];
  expect(airPlay).toEqual([false, false]);
  act(() => rewind());
  act(() => playOrPause());
  expect([is().paused, film().currentTime]).toEqual([false, 0]);
});

test('whoever skips back from the last picture goes on watching', () => {
  const { film, runTo, is } = open();
  runTo(60);
  act(() => film().events.onEnd());
  // Pressed within the second after the end, so the return to the page is called off. Five seconds
  // back from 60 gives 55, still in full screen.
  tap('Back 5 seconds');
  pass(2500);
  expect(is()).toEqual({ fullscreenBool: true, paused: false, progress: 55 });
});

test('skips stop at both ends', () => {
  const { film, runTo } = open();
  // 57 + 5 would be 62 and is held at 60; 2 - 5 would be -3 and is held at 0.
  runTo(57);
  tap('Forward 5 seconds');
  expect(film().currentTime).toBe(60);
  runTo(2);
  tap('Back 5 seconds');
  expect(film().currentTime).toBe(0);
});

test('a film that plays clears its picture; paused it keeps its buttons', () => {
  const { film } = open();
  // A query by role gives null for a hidden button, where a get would throw, so both outcomes can
  // be checked.
  const button = (name: string) => screen.queryByRole('button', { name });
  tap('Back 5 seconds');
  pass(20_000);
  expect(button('Pause')).toBeNull();
  tap('Show the buttons');
  tap('Pause');
  pass(20_000);
  expect(button('Play')).toBeTruthy();

  tap('Play');
  pass(20_000);
  expect(button('Pause')).toBeNull();
  // A pause that comes from the film itself must bring the buttons back just as a pressed one
  // does.
  act(() => film().events.onHeld?.());
  expect(button('Play')).toBeTruthy();
});

test('the speaker turns the sound of one film off, and on again as it was', () => {
  volume.set(0.6);
  const { film } = open();
  tap('Sound');
  // The film is at 0 while the shared volume keeps its 0.6, which is the level the second press
  // returns to.
  expect([film().state.volume, volume.get()]).toEqual([0, 0.6]);
  tap('Sound');
  expect(film().state.volume).toBe(0.6);
  // The volume is shared by all tests here, so it goes back to 1 for those that follow.
  act(() => volume.set(1));
});

test('a finger that drags the sound of one film down to nothing leaves the others as loud as they were', () => {
  const { film } = open();
  fireEvent(screen.getByLabelText('Sound'), 'longPress');
  const sliders = screen.UNSAFE_getAllByType(Slider);
  const { onChange, onEnd } = sliders.find(({ props }) => props.label === 'Volume')?.props ?? {};
  act(() => {
    // The finger passes 0.4 and 0.03 on its way down. Ending at 0 silences this film and gives the
    // shared volume its earlier 1 back, not one of the levels passed.
    for (const level of [0.4, 0.03, 0]) onChange(level);
    onEnd(0);
  });
  expect([film().state.volume, volume.get()]).toEqual([0, 1]);
  act(() => volume.set(0.03));
  tap('Sound');
  // At 0.03 next to nothing would be heard, so the speaker button turns the sound on at 0.35.
  expect(film().state.volume).toBe(0.35);
  act(() => volume.set(1));
});

test('a film that stops for ten seconds says why; a slow start does not', () => {
  // Opened without the common beginning, which would already have let the film run. 15 seconds
  // without a first picture bring no message; 10 seconds of buffering after a start do.
  const { film } = playIn(EmbeddedVideoPlayer, {});
  pass(15_000);
  expect(screen.queryByText('The video is buffering.')).toBeNull();
  act(() => film().events.onBuffer({ isBuffering: false }));
  act(() => film().events.onBuffer({ isBuffering: true }));
  pass(10_000);
  screen.getByText('The video is buffering.');
});

test('a film that breaks off can be loaded anew, and there is a way out meanwhile', () => {
  const { film, navigation } = open({ isCourseware: false });
  act(() => film().events.onError());
  tap('Leave');
  expect(navigation.goBack).toHaveBeenCalled();
  fireEvent.press(screen.getByText(/press this/));
  pass(1000);
  // The same address appears twice, because loading anew adds a source even when it is unchanged,
  // and the film then plays.
  expect([film().sources, film().state.paused]).toEqual([['a.mp4', 'a.mp4'], false]);
});

test('a film that was given up and comes all the same plays on, unless somebody has gone elsewhere', () => {
  const { film, runTo, isOnTop, set } = open();
  // Fails the film, lets it come after all, and returns whether it is paused then.
  const failsAndComes = () => {
    act(() => film().events.onError());
    expect(film().state.paused).toBe(true);
    runTo(0);
    return film().state.paused;
  };
  expect(failsAndComes()).toBe(false);
  act(() => film().events.onError());
  isOnTop.mockReturnValue(false);
  // An empty change, made so that the player asks again whether its screen is on top.
  set({});
  runTo(0);
  expect(film().state.paused).toBe(true);
});

test('the next film comes into the same player, which plays on in full screen', () => {
  const { film, change, is } = open();
  change({ video: 'b.mp4' });
  pass(550);
  // Two sources in one film object: the player was kept, and full screen with it.
  expect([film().sources, is()]).toEqual([
    ['a.mp4', 'b.mp4'],
    expect.objectContaining({ fullscreenBool: true, paused: false }),
  ]);
});

test('a film goes on though its address is signed anew, and comes by the newest once it has broken off', () => {
  const { film, change } = open({ video: 'https://host/a.mp4?Expires=1' });
  // Only the query differs, so it counts as the same film and nothing is loaded. The newer address
  // is used at the next load, after the error.
  change({ video: 'https://host/a.mp4?Expires=2' });
  pass(1000);
  expect([film().sources.length, film().state.paused]).toEqual([1, false]);
  act(() => film().events.onError());
  fireEvent.press(screen.getByText(/press this/));
  pass(1000);
  expect(film().sources.at(-1)).toBe('https://host/a.mp4?Expires=2');
});

test('a broken film keeps nobody from the next one, which plays', () => {
  const goNext = jest.fn();
  const { film, change, is } = open({ hasNext: true, goNext });
  act(() => film().events.onError());
  tap('Next');
  expect([goNext.mock.calls.length, screen.queryByLabelText('Previous')]).toEqual([1, null]);
  change({ video: 'b.mp4' });
  pass(550);
  // The pause that the error brought belongs to the broken film and must not carry over to the
  // next.
  expect([film().state.paused, is().paused]).toEqual([false, false]);
});

test('at the end of a film that nobody takes back, the play button begins anew', () => {
  // An explicit undefined replaces the false that is otherwise passed, so nobody has said who
  // deals with the end.
  const { film, runTo } = open({ hasOnEnd: undefined });
  runTo(60);
  act(() => film().events.onEnd());
  pass(1000);
  tap('Play');
  expect([film().currentTime, film().state.paused]).toEqual([0, false]);
});

test('a closed player leaves nothing behind', () => {
  const first = open();
  // Closes the player in the midst of a switch and just after an end, when both still have timers
  // waiting.
  tap('Full screen');
  act(() => first.film().events.onEnd());
  first.unmount();
  expect([first.film().isClosed, first.app.state.globalVideoIsFullscreen]).toEqual([true, false]);
  pass(5000);
  // Five seconds let single timers run out, so a count above 0 would mean one that keeps renewing
  // itself or waits longer.
  expect(jest.getTimerCount()).toBe(0);
});
