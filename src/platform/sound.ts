import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import { listenAgain } from './audioMode';
import type { SoundSource, StartSound } from './sound.types';

void listenAgain();

/** How often a sound is asked whether it still loads, and for how many times that counts: nobody tells how much has come. */
const LOOK = 1000;
const MOST_LOOKS = 60;

/** Nothing where the device doesn't understand the address, or lets nobody play: during a call an iPhone refuses even a pop. */
function begin(source: SoundSource): AudioPlayer | undefined {
  const isPath = typeof source === 'string' && source.startsWith('/');
  let player: AudioPlayer | undefined;
  try {
    player = createAudioPlayer(isPath ? `file://${source}` : source, {
      updateInterval: 250,
      // Its end would silence whatever else is playing.
      keepAudioSessionActive: true,
    });
    player.play();
    return player;
  } catch {
    player?.release();
    return undefined;
  }
}

export const startSound: StartSound = (source, { onMove, onLoad, onEnd, onError }) => {
  const player = begin(source);
  if (!player) {
    const telling = setTimeout(onError);
    return () => clearTimeout(telling);
  }
  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) onError();
    else if (status.didJustFinish) onEnd();
    else if (status.playing && status.currentTime > 0) onMove();
  });
  let looks = 0;
  const looking = onLoad && setInterval(() => ++looks < MOST_LOOKS && player.isBuffering && onLoad(), LOOK);
  let isOver = false;
  return () => {
    if (isOver) return;
    isOver = true;
    clearInterval(looking);
    subscription.remove();
    // None of these alone both silences it and gives back what the device has only a few of.
    player.pause();
    player.remove();
    player.release();
  };
};
