import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, playIn } from '../testing/filmStage';
import { EmbeddedVideoPlayer2, type StationVideo } from './EmbeddedVideoPlayer2';

jest.mock('../platform/film', () => require('../testing/filmStage'));
jest.useFakeTimers();

function open() {
  const parent = {
    state: { displayVideo: true, payload: 'a.mp4', playedVideoList: ['a.mp4'] } as StationVideo,
    // Merges at once and takes both forms, as the player passes a function at a film's end and an
    // object on closing.
    setState(change: Partial<StationVideo> | ((state: StationVideo) => StationVideo)) {
      parent.state = { ...parent.state, ...(typeof change === 'function' ? change(parent.state) : change) };
    },
  };
  const stage = playIn(EmbeddedVideoPlayer2, { parent: parent as never });
  stage.runTo(59);
  return { ...stage, parent };
}

test('a film seen to its end is noted, and the player goes', () => {
  const { film, parent } = open();
  act(() => film().events.onEnd());
  pass(1000);
  // The film was in the list already: a repeat is added, not dropped.
  expect(parent.state).toEqual({ displayVideo: false, payload: null, playedVideoList: ['a.mp4', 'a.mp4'] });
});

test('closed in its last moment the film still counts, and a film asked for meanwhile stays', () => {
  const { film, parent, unmount } = open();
  act(() => film().events.onEnd());
  fireEvent.press(screen.getByLabelText('Leave'));
  expect(parent.state.displayVideo).toBe(false);
  unmount();
  // The payload no longer matches the film that ended, so the late note must leave the player
  // open.
  parent.setState({ displayVideo: true, payload: 'b.mp4' });
  pass(1000);
  expect(parent.state).toEqual({
    displayVideo: true,
    payload: 'b.mp4',
    playedVideoList: ['a.mp4', 'a.mp4'],
  });
});

test('it never takes the whole screen, and its controls go by themselves', () => {
  const { set } = open();
  screen.getByLabelText('Pause');
  set({ orientation: 'landscape' });
  pass(2500);
  expect(screen.UNSAFE_getByType(EmbeddedVideoPlayer2).instance.state.fullscreenBool).toBe(false);
  expect(screen.queryByLabelText('Pause')).toBeNull();
});
