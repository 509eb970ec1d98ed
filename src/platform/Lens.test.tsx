/*
 * Drives the lens through a mocked expo-camera that keeps the props of its latest drawing, so that
 * a test can call the events which a real camera would send. `begun` draws a lens that films and
 * makes it ready; each test then sends further events and looks at the changed props, the
 * recording or what `onFault` was told.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Lens } from './Lens';
import type { LensHandle } from './Lens.types';
import { screen } from './screen';

const mockCamera = {
  props: {} as Record<string, never>,
  recordAsync: jest.fn(async () => ({ uri: 'film' })),
};
jest.mock('expo-camera', () => {
  const { forwardRef, useImperativeHandle } = jest.requireActual('react');
  return {
    useCameraPermissions: () => [{ granted: true }, jest.fn()],
    CameraView: forwardRef(function CameraView(props: never, ref: unknown) {
      mockCamera.props = props;
      useImperativeHandle(ref, () => mockCamera);
      return null;
    }),
  };
});

/** A lens that has begun with the device held upright. */
async function begun() {
  const hold = (way: string) => jest.spyOn(screen, 'orientation').mockResolvedValue(way);
  const tell = (event: string, what?: object) =>
    act(async () => (mockCamera.props[event] as jest.Mock)(what));
  const lens = createRef<LensHandle>();
  const onFault = jest.fn();
  // This has to come before the camera is ready, for at that moment the lens asks how the device
  // is held and keeps the answer for later.
  hold('PORTRAIT');
  render(<Lens ref={lens} films onFault={onFault} />);
  await tell('onCameraReady');
  return { hold, tell, lens, onFault };
}

test('the camera begins anew before it films, if the device has been turned since', async () => {
  const { hold, tell, lens } = await begun();
  const { videoBitrate } = mockCamera.props;
  hold('LANDSCAPE-LEFT');
  let film: Promise<string> | undefined;
  await act(async () => {
    film = lens.current?.film(40);
  });
  // Another bit rate is what makes the camera begin anew. Until it is ready again `film` waits, so
  // nothing may be recorded yet.
  expect(mockCamera.props.videoBitrate).not.toBe(videoBitrate);
  expect(mockCamera.recordAsync).not.toHaveBeenCalled();
  await tell('onCameraReady');
  expect(await film).toBe('film');
});

test('a tablet with a single camera shows what that sees, and says so only when there is none', async () => {
  const { tell, onFault } = await begun();
  const message = 'Camera could not be started';
  await tell('onMountError', { message });
  expect([mockCamera.props.facing, onFault.mock.calls]).toEqual(['front', []]);
  await tell('onMountError', { message });
  expect(onFault).toHaveBeenCalledWith('missing');
});
