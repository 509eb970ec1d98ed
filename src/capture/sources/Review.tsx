/*
 * Shows what was just taken and lets somebody retake or upload it. A photo is only displayed; a
 * film gets a play button and a clock. Whether it plays is held in state here, and both the button
 * and the player's own events change that state, which goes back to the VideoView as paused.
 * Nothing is stored or sent here: both buttons just call back.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Language } from '../../api/records';
import type { App } from '../../app/App';
import { clockText } from '../../app/dates';
import { textOf } from '../../app/pack';
import { playerTexts } from '../../media/player/texts';
import { useSource } from '../../media/viewers/useSource';
import { VideoView } from '../../platform/VideoView';
import { Button } from '../../ui/Button';
import { Picture } from '../../ui/Picture';
import { RoundButton } from '../../ui/RoundButton';
import { colors } from '../../ui/theme';
import { phrasing } from '../phrasing';
import { CameraBar } from './CameraBar';
import { TimeBadge } from './TimeBadge';

interface ReviewProps {
  app: App;
  language: Language;
  /** What was taken. */
  path: string;
  isFilm: boolean;
  onRetake: () => void;
  onUpload: () => void;
}
/** A photo or a film, and whether it is good enough. */
export function Review({ app, language, path, isFilm, onRetake, onUpload }: ReviewProps) {
  const { say } = phrasing(app, { language });
  // Needed for seeking, which goes through the player's handle and not through props. It stays
  // null for a photo.
  const film = useRef<VideoView>(null);
  // What is wanted, not what runs: while the app isn't active the film is paused anyway, and this
  // value alone doesn't change by that.
  const [isPlaying, setPlaying] = useState(false);
  // Whole seconds, rounded down: at 7.9 the badge still says 00:07.
  const [seconds, setSeconds] = useState(0);
  // Runs at the end of the film. Without the seek the next tap on play would begin where the film
  // has just ended; the clock is set back by hand along with it.
  const beginAnew = () => {
    setPlaying(false);
    film.current?.seek(0);
    setSeconds(0);
  };
  const play = (
    <RoundButton
      icon={isPlaying ? 'pause' : 'play'}
      label={textOf(playerTexts, language, isPlaying ? 'pause' : 'play')}
      size={60}
      color={colors.white}
      fill={colors.greenDark}
      onPress={() => setPlaying(!isPlaying)}
    />
  );
  return (
    <>
      {isFilm ? (
        <VideoView
          ref={film}
          source={path}
          paused={!isPlaying || app.state.appState !== 'active'}
          onProgress={({ currentTime }) => setSeconds(Math.floor(currentTime))}
          onEnd={beginAnew}
          onHeld={() => setPlaying(false)}
          onWanted={() => setPlaying(true)}
          style={styles.fill}
        />
      ) : (
        <Photo path={path} />
      )}
      {isFilm && <TimeBadge time={clockText(seconds)} />}
      <CameraBar above={isFilm && play}>
        <Button kind="plain" icon="retry" title={say('retake')} onPress={onRetake} />
        <Button icon="check" title={say('upload')} onPress={onUpload} />
      </CameraBar>
    </>
  );
}
const Photo = ({ path }: { path: string }) => (
  <Picture source={useSource(path)} fit="contain" style={styles.fill} />
);

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill } });
