import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { LensProps } from '../../platform/Lens.types';
import { appInCloud } from '../../testing/appInCloud';
import { films } from '../../testing/filmStage';
import { createStore } from '../../ui/store';
import { Viewfinder } from './Viewfinder';

jest.mock('../../platform/film', () => jest.requireActual('../../testing/filmStage'));

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with mock.
 */
const mockLens = { props: {} as LensProps, film: jest.fn() };
jest.mock('../../platform/Lens', () => {
  // Fetched inside the factory, since that may not refer to the imports of this file.
  const { forwardRef, useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    Lens: forwardRef(function Lens(props: LensProps, ref: unknown) {
      mockLens.props = props;
      // Reports ready again after each turn of the camera. The finder hides its buttons until
      // then, so later presses would find none.
      useEffect(() => props.onReady?.(true), [props.facing]);
      useImperativeHandle(ref, () => mockLens);
      return null;
    }),
  };
});
/**
 * The async act lets the promises that a press sets going settle before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

function open() {
  const { app, alerts } = appInCloud();
  // Review holds a film paused unless the app is active.
  app.setState({ appState: 'active' });
  const onClose = jest.fn();
  const shot = createStore<string | undefined>(undefined);
  render(
    <Viewfinder app={app} language="english" facing="back" seconds={40} shot={shot} onClose={onClose} />,
  );
  return { alerts, onClose };
}

test('a film that came out empty can’t be handed in, but taken again', async () => {
  const { alerts } = open();
  // Only the next call fails, as a camera does that recorded nothing.
  mockLens.film.mockRejectedValueOnce(new Error('nothing recorded'));
  await press('START');
  expect(alerts).toMatchObject([{ message: 'Nothing was recorded. Please try again.' }]);
  expect(screen.queryByText('Upload')).toBeNull();
  screen.getByLabelText('START');
});

test('the lamp burns for what is before the back camera, and goes out with it', async () => {
  open();
  await press('Flash On');
  expect(mockLens.props).toMatchObject({ facing: 'back', isLit: true });
  await press('Front');
  expect(mockLens.props).toMatchObject({ facing: 'front', isLit: false });
  expect(screen.getByRole('button', { name: 'Flash On' })).toBeDisabled();
});

test('a film that was taken plays and stops as often as somebody likes, and tells how far it is', async () => {
  open();
  // Resolves at once, so a single press on START leads straight to the review.
  mockLens.film.mockResolvedValueOnce('/cache/plums.mp4');
  await press('START');
  const film = films.at(-1) as (typeof films)[number];
  // Reads both afresh on each call: whether the player is paused, and whether that time is on the
  // screen.
  const playsAt = (time: string) => [film.state.paused, Boolean(screen.queryByText(time))];
  expect(playsAt('00:00')).toEqual([true, true]);
  await press('Play');
  act(() => film.events.onProgress({ currentTime: 7.9, playableDuration: 12, seekableDuration: 12 }));
  expect(playsAt('00:07')).toEqual([false, true]);
  await press('Pause');
  expect(playsAt('00:07')).toEqual([true, true]);
  await press('Play');
  act(() => film.events.onEnd());
  expect([...playsAt('00:00'), film.currentTime]).toEqual([true, true, 0]);
  await press('Retake');
  screen.getByRole('button', { name: 'START' });
});
