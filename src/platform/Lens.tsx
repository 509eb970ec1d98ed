import { CameraView, useCameraPermissions } from 'expo-camera';
import { forwardRef, useEffect, useImperativeHandle, useRef } from 'react';
import type { LensHandle, LensProps } from './Lens.types';

/** What the device's camera sees. */
export const Lens = forwardRef<LensHandle, LensProps>(function Lens(props, ref) {
  const { facing = 'back', films, onCode, onReady, onFault, style } = props;
  const view = useRef<CameraView>(null);
  const [permission, ask] = useCameraPermissions();
  const isRefused = permission && !permission.granted && !permission.canAskAgain;
  useEffect(() => {
    if (permission && !permission.granted && permission.canAskAgain) void ask();
    if (isRefused) onFault?.('refused');
  }, [permission]);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await view.current?.takePictureAsync({ quality: 0.8 });
      if (!photo) throw new Error('no photo');
      return photo.uri;
    },
    async film(seconds) {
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
      facing={facing}
      mode={films ? 'video' : 'picture'}
      // Whoever films here has a slow tablet.
      videoQuality="480p"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onCameraReady={onReady}
      onMountError={() => onFault?.('missing')}
      style={style}
    />
  );
});
