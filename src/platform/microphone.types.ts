export interface Recorded {
  path: string;
  seconds: number;
}
/** In seconds: nobody says anything in less. */
const SHORTEST = 0.5;
export const isSlip = (seconds: number): boolean => seconds < SHORTEST;

export interface VoiceRecording {
  /** Ends it. Brings nothing where it was only a slip of the finger; fails when nothing came out. */
  stop(): Promise<Recorded | undefined>;
}
/** Told while a voice is recorded. */
export interface VoiceEvents {
  /** How loud it is, from 0 to 1. */
  onLevel: (level: number) => void;
  /** The file holds all until now: more isn't left when a browser's page closes. */
  onKept: (recorded: Recorded) => void;
  /** A call, an alarm or another app has taken the microphone: nothing more is heard. */
  onTaken: () => void;
}
/** Records a voice into a file; fails when the device doesn't let it. */
export type RecordVoice = (path: string, events: VoiceEvents) => Promise<VoiceRecording>;
