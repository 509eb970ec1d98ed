import { setAudioModeAsync } from 'expo-audio';

/** Sounds come also while the device doesn't ring, and beside each other: the pop of a button leaves a film alone. */
export const setAudioMode = ({ records }: { records: boolean }): Promise<void> =>
  setAudioModeAsync({ allowsRecording: records, playsInSilentMode: true, interruptionMode: 'mixWithOthers' });
