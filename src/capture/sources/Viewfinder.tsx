/*
 * Takes a photo or a film and has it judged before it is handed on. Lens shows the camera and
 * reports when it is ready or has failed; shoot waits for its result and puts the path into the
 * shot store. As soon as a path is there, Review takes the place of the camera. Retaking empties
 * the store and brings the camera back, uploading closes with the path, and leaving closes without
 * one. Whether seconds is given decides between film and photo throughout.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import type { App } from '../../app/App';
import { clockText } from '../../app/dates';
import { closeDialog } from '../../app/openDialogs';
import { registerRecording } from '../../app/runningMedia';
import { Lens } from '../../platform/Lens';
import type { Facing, LensFault, LensHandle } from '../../platform/Lens.types';
import { CloseButton } from '../../ui/CloseButton';
import { DOUBLE_TAP } from '../../ui/goingOn';
import { Layer } from '../../ui/Layer';
import { RoundButton } from '../../ui/RoundButton';
import { Spinner } from '../../ui/Spinner';
import { type Store, useStore } from '../../ui/store';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { phrasing } from '../phrasing';
import { CameraBar } from './CameraBar';
import { Review } from './Review';
import { TimeBadge } from './TimeBadge';

interface Props {
  language: Language;
  /** Where it looks first. */
  facing: Facing;
  /** How long a film may be; without it photos are taken. */
  seconds?: number;
  /** What was taken, and is being judged. */
  shot: Store<string | undefined>;
  /**
   * Gets the path only when somebody chose to upload; leaving gives none.
   */
  onClose: (path?: string) => void;
}
declare module '../../app/dialogProps' {
  interface DialogProps {
    Viewfinder: Props;
  }
}

/** Behind a button that lies on a picture. */
const DIM = 'rgba(0,0,0,0.5)';

/** A camera for places that bring none with buttons of its own. */
export function Viewfinder({ app, language, facing: first, seconds, shot, onClose }: Props & { app: App }) {
  const { say, ask } = phrasing(app, { language });
  const { width, height } = useWindow();
  const lens = useRef<LensHandle>(null);
  const [facing, setFacing] = useState(first);
  // Shown in place of the spinner, and only as long as the camera isn't ready.
  const [fault, setFault] = useState<LensFault>();
  const [isReady, setReady] = useState(false);
  // Not seen before the camera is ready, as the buttons wait for that. Without a lamp an empty
  // space of the same size keeps the shutter in the middle.
  const [hasLight, setHasLight] = useState(true);
  const [isLit, setLit] = useState(false);
  const [isFilming, setFilming] = useState(false);
  const taken = useStore(shot);

  const close = (path?: string) => closeDialog(app, 'Viewfinder', () => onClose(path));
  /** When it was begun; a double tap neither ends it nor begins another. */
  const begun = useRef<number>(undefined);
  // One button begins and ends a film. The first tap stays in this function until the camera
  // delivers; a second one finds begun set, and at most tells the lens to stop. The result then
  // still reaches the first call.
  const shoot = async () => {
    if (begun.current !== undefined) {
      if (isFilming && Date.now() - begun.current > DOUBLE_TAP) lens.current?.stop();
      return;
    }
    // A ref and not state, so that the very next tap sees it, even before anything is drawn again.
    begun.current = Date.now();
    setFilming(Boolean(seconds));
    // Lets the app stop a film from outside by the same way as the button. For a photo nothing is
    // registered, and endRecording stays undefined.
    const endRecording = seconds && registerRecording(app, () => lens.current?.stop());
    const taking = seconds ? lens.current?.film(seconds) : lens.current?.takePhoto();
    // A failure, a missing lens and an empty result all become undefined here. Thus the lines
    // below run in any case, and the shutter is free for another try.
    const path = await taking?.catch(() => undefined);
    if (endRecording) endRecording();
    begun.current = undefined;
    shot.set(path);
    setFilming(false);
    // Comes last, when the finder is ready again: the question may stay open for long.
    if (!path) await ask('nothingTaken', ['iGotIt']);
  };
  // Going back during a film only stops it, and shoot goes on from there. With something taken it
  // asks first, and anything but yes stays in the review. With nothing taken it closes at once.
  const leave = async () => {
    if (isFilming) return lens.current?.stop();
    if (taken && (await ask('doYouThrowAway', ['yes', 'no'])) !== 'yes') return;
    // Emptied before closing, so no thrown-away path remains in the caller's store. An upload
    // leaves its path there.
    shot.set(undefined);
    close();
  };
  // Until the lens reports anew, the buttons are hidden. The lamp has to go out here: for the
  // front camera its button is disabled, so nobody could switch it off there.
  const beginAnew = (next: Facing) => {
    setReady(false);
    setLit(false);
    setFacing(next);
  };
  // Review had replaced the lens, which now starts afresh. Without the reset the buttons would
  // show at once, by what the former lens had reported.
  const retake = () => {
    beginAnew(facing);
    shot.set(undefined);
  };
  return (
    <Layer name={say(seconds ? 'videoCamera' : 'photoCamera')} veil={colors.black} onBack={leave}>
      <View style={{ width, height }}>
        {taken ? (
          <Review
            app={app}
            language={language}
            path={taken}
            isFilm={Boolean(seconds)}
            onRetake={retake}
            onUpload={() => close(taken)}
          />
        ) : (
          <Lens
            ref={lens}
            facing={facing}
            films={Boolean(seconds)}
            isLit={isLit}
            onReady={(light) => {
              setHasLight(light);
              setReady(true);
            }}
            onFault={setFault}
            style={styles.fill}
          />
        )}
        {!isReady && !taken && (
          <View style={styles.wait}>
            {fault ? (
              <Txt bold center color={colors.white}>
                {say(fault === 'refused' ? 'noMediaPermission' : 'noCamera')}
              </Txt>
            ) : (
              <Spinner />
            )}
          </View>
        )}
        {isFilming && seconds && <Countdown seconds={seconds} />}
        {!isFilming && <CloseButton size={60} onPress={leave} style={styles.close} />}
        {!taken && isReady && (
          <CameraBar>
            {hasLight ? (
              <RoundButton
                icon="flash"
                label={say(isLit ? 'flashOff' : 'flashOn')}
                size={60}
                color={isLit ? colors.ink : colors.white}
                fill={isLit ? colors.star : DIM}
                disabled={facing === 'front'}
                onPress={() => setLit(!isLit)}
              />
            ) : (
              <View style={styles.balance} />
            )}
            <Tap
              label={say(seconds ? (isFilming ? 'end' : 'start') : 'take')}
              onPress={shoot}
              style={styles.shutter}
            >
              <View style={[styles.button, Boolean(seconds) && styles.red, isFilming && styles.square]} />
            </Tap>
            {isFilming ? (
              <View style={styles.balance} />
            ) : (
              <RoundButton
                icon="turnCamera"
                label={say(facing === 'back' ? 'frontCamera' : 'backCamera')}
                size={60}
                color={colors.white}
                fill={DIM}
                onPress={() => beginAnew(facing === 'back' ? 'front' : 'back')}
              />
            )}
          </CameraBar>
        )}
      </View>
    </Layer>
  );
}

/**
 * Only displays the time left; the limit itself goes to the lens with film(seconds). It is mounted
 * anew for each film and so begins at the full time.
 */
function Countdown({ seconds }: { seconds: number }) {
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    // From 40 it goes to 39 after one second, and it stays at 0 should the film take a little
    // longer to end. The updater form matters: the effect runs once and would otherwise keep
    // seeing the first value.
    const clock = setInterval(() => setLeft((before) => Math.max(0, before - 1)), 1000);
    return () => clearInterval(clock);
  }, []);
  return <TimeBadge time={clockText(left)} color={colors.redDark} />;
}

/**
 * The red and square styles come after button in the array and change only parts of it: red means
 * film, and a small red square that it is running.
 */
const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill },
  wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: space.xl },
  close: { position: 'absolute', top: space.l, left: space.l },
  balance: { width: 60, height: 60 },
  shutter: {
    width: 84,
    height: 84,
    padding: 6,
    borderRadius: radius.round,
    borderWidth: 5,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { width: 62, height: 62, borderRadius: 31, backgroundColor: colors.white },
  red: { backgroundColor: colors.red },
  square: { width: 34, height: 34, borderRadius: 8 },
});
