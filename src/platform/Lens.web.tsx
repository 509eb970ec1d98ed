/*
 * Shows the browser's camera in a video element and takes photos, films and codes from it. One
 * effect opens the stream and leaves it in a ref, from which the lamp and the recorder take it;
 * codes and photos are read from the picture on the screen instead. Another `facing` or `films`
 * ends the old stream and opens a new one. Photos and films are only to be asked for once
 * `onReady` has been called, as both need a running stream.
 */
import { createElement, forwardRef, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { codeIn } from './codes.web';
import { files } from './files';
import type { LensHandle, LensProps } from './Lens.types';
import { jpegOf } from './photo.web';
import { keepBlob, type Recording, recordStream, silence } from './recording.web';
import { uniqueName } from './uniqueName';

/** Codes are looked for a few times a second: more would make an old phone warm. */
const LOOKS_AGAIN = 200;
const CLEAR_FILM = 2_500_000;

const openCamera = (facing: string, hasSound: boolean): Promise<MediaStream> =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: facing, width: { ideal: 1280 }, height: { ideal: 720 } },
    audio: hasSound,
  });

/** Browsers that can switch it know it, and the types of TypeScript don't. */
type Lamp = MediaTrackConstraintSet & { torch?: boolean };
/**
 * A browser without `getCapabilities`, or a stream without a picture track, counts as having no
 * lamp.
 */
const hasLamp = (stream: MediaStream): boolean =>
  Boolean((stream.getVideoTracks()[0]?.getCapabilities?.() as Lamp | undefined)?.torch);

/** What the camera sees, and what it is told to keep of that. */
export const Lens = forwardRef<LensHandle, LensProps>(function Lens(props, ref) {
  const { facing = 'back', films = false, isLit = false, onCode, style } = props;
  const screen = useRef<HTMLVideoElement>(null);
  const stream = useRef<MediaStream>(undefined);
  const recording = useRef<{ stop: () => void }>(undefined);
  // The effects below outlive many drawings. Through this they reach the callbacks of the latest
  // one without having to start again for each new function.
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    let isOver = false;
    const show = async () => {
      const opened = await openCamera(facing === 'back' ? 'environment' : 'user', films);
      // The camera may open only after the lens has gone or turned to the other side. The cleanup
      // had no stream to end then, so it is ended here; otherwise the camera would stay on.
      if (isOver || !screen.current) return silence(opened);
      stream.current = opened;
      screen.current.srcObject = opened;
      await screen.current.play();
      latest.current.onReady?.(hasLamp(opened));
    };
    show().catch((error: Error) => {
      if (!isOver) latest.current.onFault?.(error.name === 'NotAllowedError' ? 'refused' : 'missing');
    });
    // A film that is still being taken is told to stop first, so that its wait ends together with
    // the stream.
    return () => {
      isOver = true;
      recording.current?.stop();
      silence(stream.current);
    };
  }, [facing, films]);

  useEffect(() => {
    const [track] = stream.current?.getVideoTracks() ?? [];
    // Where there is no lamp nobody is offered one.
    track?.applyConstraints({ advanced: [{ torch: isLit } as Lamp] }).catch(() => undefined);
  }, [isLit]);

  // Only whether codes are wanted counts here: a new `onCode` function at each drawing would
  // otherwise start the search anew.
  const isReading = Boolean(onCode);
  useEffect(() => {
    if (!isReading) return;
    let isOver = false;
    const look = async () => {
      const isSeen = screen.current && screen.current.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA;
      const text = isSeen ? await codeIn(screen.current as HTMLVideoElement) : undefined;
      if (isOver) return;
      if (text) latest.current.onCode?.(text);
      // The next look is planned only once this one is done, so that slow ones never pile up.
      setTimeout(() => isOver || look(), LOOKS_AGAIN);
    };
    void look();
    return () => {
      isOver = true;
    };
  }, [isReading]);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const seen = screen.current as HTMLVideoElement;
      // The size of the camera's own picture, not of the element on the page. The mirroring is
      // mere style, so a photo from the front isn't mirrored.
      const size = { width: seen.videoWidth, height: seen.videoHeight };
      const canvas = Object.assign(document.createElement('canvas'), size);
      canvas.getContext('2d')?.drawImage(seen, 0, 0);
      return keepBlob(await jpegOf(canvas, 0.9), files.at('temporary', uniqueName('jpg')));
    },
    async film(seconds) {
      const film: Recording = recordStream(stream.current as MediaStream, 'video', CLEAR_FILM);
      // Whichever comes first ends the wait: `stop`, or the time, which is 40,000 milliseconds for
      // `film(40)`. The later one finds the promise settled and does nothing.
      await new Promise<void>((stop) => {
        recording.current = { stop };
        setTimeout(stop, seconds * 1000);
      });
      const taken = await film.stop();
      if (!taken.size) throw new Error('nothing recorded');
      return keepBlob(taken, files.at('temporary', uniqueName('mp4')));
    },
    stop: () => recording.current?.stop(),
  }));

  return (
    <View style={style}>
      {createElement('video', {
        ref: screen,
        muted: true,
        playsInline: true,
        style: {
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          // One's own face looks right only as in a mirror.
          transform: facing === 'front' ? 'scaleX(-1)' : undefined,
        },
      })}
    </View>
  );
});
