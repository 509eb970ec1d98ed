import { CameraView, useCameraPermissions } from 'expo-camera';
import { forwardRef, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { device } from './device';
import type { Facing, LensHandle, LensProps } from './Lens.types';
import { screen } from './screen';

const OTHER: Record<Facing, Facing> = { back: 'front', front: 'back' };
/** Small enough for a slow network; bits in a second. */
const FILM = device.isSlowTablet
  ? ({ videoQuality: '480p', videoBitrate: 2_000_000 } as const)
  : ({ videoQuality: '720p', videoBitrate: 4_000_000 } as const);
/** In milliseconds: a camera that takes longer to begin anew has said so already. */
const BEGINS = 3000;

/** What the device's camera sees. */
export const Lens = forwardRef<LensHandle, LensProps>(function Lens(props, ref) {
  const { facing = 'back', films, isLit, onCode, onReady, onFault, style } = props;
  const view = useRef<CameraView>(null);
  const [permission, ask] = useCameraPermissions();
  const isRefused = permission && !permission.granted && !permission.canAskAgain;
  useEffect(() => {
    if (permission && !permission.granted && permission.canAskAgain) void ask();
    if (isRefused) onFault?.('refused');
  }, [permission]);

  /** Some tablets have a single camera, on either side: where one fails, the other is tried. */
  const [isTurned, setTurned] = useState(false);
  const failed = useRef(0);
  const fail = ({ message }: { message: string }) => {
    // Apple's goes on by itself after that.
    if (/was reset/.test(message)) return;
    if (++failed.current > 1) onFault?.('missing');
    else setTurned(!isTurned);
  };

  /** How often it has begun anew, and how the device was held each time. */
  const [begun, setBegun] = useState(0);
  const held = useRef<Promise<string>>(undefined);
  const whenReady = useRef<() => void>(undefined);
  const getReady = () => {
    failed.current = 0;
    held.current = screen.orientation();
    whenReady.current?.();
    onReady?.(true);
  };
  /** Android films as the device was held when its camera began. */
  const followDevice = async () => {
    if ((await held.current) === (await screen.orientation())) return;
    let late: ReturnType<typeof setTimeout> | undefined;
    await new Promise<void>((ready) => {
      whenReady.current = ready;
      setBegun((count) => count + 1);
      late = setTimeout(ready, BEGINS);
    });
    clearTimeout(late);
  };

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await view.current?.takePictureAsync({ quality: 0.8 });
      if (!photo) throw new Error('no photo');
      return photo.uri;
    },
    async film(seconds) {
      await followDevice();
      const film = await view.current?.recordAsync({ maxDuration: seconds });
      if (!film) throw new Error('no film');
      return film.uri;
    },
    stop: () => view.current?.stopRecording(),
  }));
  if (!permission?.granted) return null;
  return (
    <CameraView
      ref={view}
      facing={isTurned ? OTHER[facing] : facing}
      mode={films ? 'video' : 'picture'}
      flash={isLit && !films ? 'on' : 'off'}
      enableTorch={isLit && films}
      videoQuality={FILM.videoQuality}
      // Another value makes the camera begin anew, and nothing else does as long as it is in view.
      videoBitrate={FILM.videoBitrate + begun}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onCameraReady={getReady}
      onMountError={fail}
      style={style}
    />
  );
});
