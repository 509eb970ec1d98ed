export interface Recorded {
  path: string;
  seconds: number;
}
export interface VoiceRecording {
  /** Ends it. Fails when nothing came out. */
  stop(): Promise<Recorded>;
}
/**
 * Records a voice into a file; fails when the device doesn't let it. `onLevel` tells how loud it is, from 0 to 1.
 * `onKept` tells that the file holds all until now: more isn't left when a browser's page closes.
 */
export type RecordVoice = (
  path: string,
  onLevel: (level: number) => void,
  onKept: (recorded: Recorded) => void,
) => Promise<VoiceRecording>;
