import * as Local from 'expo-local-authentication';
import { inFront } from './inFront';
import type { OwnerCheck } from './ownerCheck.types';

const CODES: Record<string, string> = {
  not_enrolled: 'NOT_ENROLLED',
  not_available: 'NOT_AVAILABLE',
  passcode_not_set: 'NOT_AVAILABLE',
  lockout: 'FINGERPRINT_ERROR_LOCKOUT',
  timeout: 'FINGERPRINT_ERROR_TIMEOUT',
  unable_to_process: 'FINGERPRINT_ERROR_UNABLE_TO_PROCESS',
  authentication_failed: 'AUTHENTICATION_FAILED',
  user_cancel: 'AUTHENTICATION_CANCELED',
  app_cancel: 'AUTHENTICATION_CANCELED',
  system_cancel: 'AUTHENTICATION_CANCELED',
};

/** Is this the device's owner? By finger or face, or by the device's own passcode. */
export const ownerCheck: OwnerCheck = {
  isAvailable: true,
  isSupported: async () => (await Local.getEnrolledLevelAsync()) !== Local.SecurityLevel.NONE,
  async ask(reason, cancelLabel) {
    // Unseen, an iPhone would only say that nobody has answered.
    await inFront();
    const answer = await Local.authenticateAsync({
      promptMessage: reason,
      cancelLabel,
      disableDeviceFallback: false,
    });
    return answer.success
      ? { passed: true }
      : { passed: false, error: CODES[answer.error] ?? 'NOT_AVAILABLE' };
  },
};
