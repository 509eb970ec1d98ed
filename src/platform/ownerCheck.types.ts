/** The error is the system's own code for what went wrong. */
type OwnerAnswer = { passed: true } | { passed: false; error: string };
export interface OwnerCheck {
  isSupported(): Promise<boolean>;
  ask(reason: string, cancel: string): Promise<OwnerAnswer>;
}
