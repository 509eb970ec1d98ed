import type { SessionRecord } from '../../api/records';
import { device } from '../../platform/device';

/** Sent in place of a push token until there is one. */
const NO_TOKEN = `${device.os.toUpperCase()}_PLEASE_TURN_ON_THE_NOTIFICATION_FOR_PLUMGROVE_`;

export const sessionState = () => ({
  /** Who is signed in. */
  asyncStorage: { family: [] } as SessionRecord,
  deviceId: `${device.os}_`,
  /** Without the push token. */
  oldDeviceId: `${device.os}_`,
  newDeviceId: `${device.os}_`,
  notificationToken: NO_TOKEN,
  canOpenZOAFamily: false,
  tokenType: '' as '' | 'asyncStorage' | 'sharedGroupPreferences',
  /** The companion app's sign-in may still be offered. */
  syncAccountRequired: true,
  /** A parent is there; false while a child is alone with the app. */
  isParent: true,
  isNewMode: true,
  useChildHome: false,
  godotInited: false,
  optionInited: false,
  userAgreement: false,
  laSupported: false,
  laEnabled: false,
});
