/*
 * Plays a sound in EmbeddedAudioPlayer on a simulated film stage and drags its slider by raw touch
 * events. The same drag is done twice, first while the sound is paused and then while it plays, to
 * compare the state during the touch with the state after it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { playIn } from '../testing/filmStage';
import { fingersAt } from '../testing/hands';
import { EmbeddedAudioPlayer } from './EmbeddedAudioPlayer';

jest.mock('../platform/film', () => require('../testing/filmStage'));
jest.useFakeTimers();
jest.spyOn(console, 'info').mockImplementation();

test('a sound waits while the finger is on the slider, and plays on from there only if it played', () => {
  const { film, runTo } = playIn(EmbeddedAudioPlayer, { video: 'a.mp3', isPreview: true });
  runTo(5);
  const slider = screen.getByLabelText('Position');
  // Returns two readings of paused, one with the finger down and one after it is lifted.
  const slide = (): boolean[] => {
    fireEvent(slider, 'responderGrant', fingersAt([162, 0]));
    const during = film().state.paused;
    for (const event of ['responderEnd', 'responderRelease']) fireEvent(slider, event, fingersAt());
    return [during, film().state.paused];
  };
  // The slider needs its width before a touch can be turned into a position. The finger at 162 is
  // in the middle of 324, which gives 30 of 60 seconds.
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 324 } } });
  expect(slide()).toEqual([true, true]);
  fireEvent.press(screen.getByLabelText('Play'));
  expect(slide()).toEqual([true, false]);
  // The sound itself and the progress on show must agree, so both are compared.
  expect([film().currentTime, screen.UNSAFE_getByType(EmbeddedAudioPlayer).instance.state.progress]).toEqual([
    30, 30,
  ]);
});
