/** The error is the system's own code for what went wrong. */
type OwnerAnswer = { passed: true } | { passed: false; error: string };
export interface OwnerCheck {
  /** False where no device could do it. */
  isAvailable: boolean;
  /** Its owner has set up what it takes. */
  isSupported(): Promise<boolean>;
  ask(reason: string, cancel: string): Promise<OwnerAnswer>;
}
