import { device } from '../platform/device';
import { type PermissionName, type PermissionStatus, permissions } from '../platform/permissions';
import type { App } from './App';
import { goOut } from './door';
import { askInWords, say } from './talk';
import { permissionTexts } from './texts/permissions';

const isIos = device.os === 'ios';
/** Up to there Android guards the photos against new ones, too. */
const LAST_CLOSED_API = 29;
const isClosed = !isIos && device.apiLevel <= LAST_CLOSED_API;

/** What each function of the app needs of the device. Photos and films are chosen without any permission. */
const NEEDS = {
  photoCamera: ['CAMERA'],
  qrcodeCamera: ['CAMERA'],
  videoCamera: ['CAMERA', isIos ? 'MICROPHONE' : 'RECORD_AUDIO'],
  voiceRecorder: [isIos ? 'MICROPHONE' : 'RECORD_AUDIO'],
  savedPhoto: isIos ? ['PHOTO_LIBRARY'] : isClosed ? ['WRITE_EXTERNAL_STORAGE'] : [],
} satisfies Record<string, PermissionName[]>;
export type FuncType = keyof typeof NEEDS;

/** Android asks for everything at the start; the answer changes nothing yet. */
export async function dealWithAndroidPermission(): Promise<void> {
  await permissions.request(['CAMERA', 'RECORD_AUDIO']).catch(() => undefined);
}

const isEnough = (status: PermissionStatus): boolean => ['granted', 'unavailable'].includes(status);

/** Runs `callback` once the device allows what the function needs; else the user learns what is missing. */
export async function checkMultiplePermissions(
  app: App,
  funcType: FuncType,
  callback: () => void,
): Promise<void> {
  const needed: PermissionName[] = NEEDS[funcType] ?? [];
  try {
    const found = Object.values(await permissions.check(needed));
    if (found.every(isEnough)) return callback();
    const mayAsk = !isIos || !found.includes('blocked');
    if (mayAsk && Object.values(await permissions.request(needed)).every(isEnough)) return callback();
  } catch {
    // A permission service that fails grants nothing.
  }
  void sayWhatIsMissing(app, funcType, needed);
}

async function sayWhatIsMissing(app: App, funcType: FuncType, needed: PermissionName[]): Promise<void> {
  const label = (key: FuncType | PermissionName) => say(app, permissionTexts, key);
  const lines = needed.map((name, place) => `${needed.length === 1 ? '- ' : `${place + 1}. `}${label(name)}`);
  const message = `${say(app, permissionTexts, 'noPermission', { funcType: label(funcType) })}\n\n${lines.join('\n')}`;
  if ((await askInWords(app, app._langPack, '', message, ['iGotIt', 'openSetting'])) === 'openSetting')
    void goOut(app, ({ openSettings }) => openSettings());
}
