import { setAudioModeAsync } from 'expo-audio';
import { AppState } from 'react-native';

interface AudioMode {
  records: boolean;
}
let wanted: AudioMode | undefined;

/**
 * Sounds come also while the device doesn't ring, and beside each other: the pop of a button leaves a film alone. But what
 * another app plays would get into a recording.
 */
export async function setAudioMode(mode: AudioMode): Promise<void> {
  wanted = mode;
  try {
    await setAudioModeAsync({
      allowsRecording: mode.records,
      playsInSilentMode: true,
      interruptionMode: mode.records ? 'doNotMix' : 'mixWithOthers',
    });
  } catch (error) {
    // As during a call: it is asked for again when the app is back.
    const { remove } = AppState.addEventListener('change', (now) => {
      if (now !== 'active') return;
      remove();
      if (wanted === mode) setAudioMode(mode).catch(() => undefined);
    });
    throw error;
  }
}
/** For sounds; a system that refuses it now keeps nobody waiting. */
export const listenAgain = (): Promise<void> => setAudioMode({ records: false }).catch(() => undefined);
