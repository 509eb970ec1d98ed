import type { Disk } from './Disk';

const SECOND = 1000;

/** What it tells, as React Native calls it. */
export const LENS_EVENTS = { topCameraReady: { registrationName: 'onCameraReady' } };
/** What the app's own camera does: it films until somebody stops it, or its time is over. */
export function lensOn(disk: Disk): object {
  let taken = 0;
  let end = (): void => undefined;
  const keep = (kind: string) => {
    const uri = `file:///cache/Camera/${++taken}.${kind}`;
    disk.put(uri, `what the camera saw, ${taken}`);
    return { uri };
  };
  return {
    takePicture: async () => keep('jpg'),
    record: ({ maxDuration = 60 }) =>
      new Promise((tell) => {
        end = () => tell(keep('mp4'));
        setTimeout(end, maxDuration * SECOND);
      }),
    stopRecording: async () => end(),
  };
}
