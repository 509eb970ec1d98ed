import { device } from '../platform/device';
import { links } from '../platform/links';
import { type PermissionName, type PermissionStatus, permissions } from '../platform/permissions';
import type { App } from './App';
import { textOf } from './pack';
import { startupStep } from './startupStep';
import { permissionTexts } from './texts/permissions';

const isIos = device.os === 'ios';
const STORAGE: PermissionName[] =
  device.apiLevel >= 33 ? [] : ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'];

/** What each function of the app needs of the device. */
const NEEDS = {
  photoCamera: ['CAMERA'],
  qrcodeCamera: ['CAMERA'],
  photoLibrary: isIos ? ['PHOTO_LIBRARY'] : ['READ_MEDIA_IMAGES', ...STORAGE],
  videoCamera: ['CAMERA', isIos ? 'MICROPHONE' : 'RECORD_AUDIO'],
  videoLibrary: isIos ? ['PHOTO_LIBRARY'] : ['READ_MEDIA_VIDEO', ...STORAGE],
  voiceRecorder: [isIos ? 'MICROPHONE' : 'RECORD_AUDIO'],
  photoCameraLibrary: isIos ? ['CAMERA', 'PHOTO_LIBRARY'] : [],
  videoCameraLibrary: isIos ? ['CAMERA', 'PHOTO_LIBRARY', 'MICROPHONE'] : [],
} satisfies Record<string, PermissionName[]>;
export type FuncType = keyof typeof NEEDS;
type Statuses = Partial<Record<PermissionName, PermissionStatus>>;

/** Android asks for everything at the start; the answer changes nothing yet. */
export async function dealWithAndroidPermission(app: App): Promise<void> {
  await startupStep(app, 'dealWithAndroidPermission');
  const all: PermissionName[] = ['CAMERA', 'READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO', 'RECORD_AUDIO'];
  await permissions
    .request([...all, 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'])
    .catch(() => undefined);
}

/** Older Android versions grant the library through the storage permission alone. */
function isEnough(funcType: FuncType, statuses: Statuses): boolean {
  const all = Object.values(statuses);
  if (isIos) return all.every((status) => status === 'granted' || status === 'limited');
  const libraries = { photoLibrary: 'READ_MEDIA_IMAGES', videoLibrary: 'READ_MEDIA_VIDEO' } as const;
  const own = funcType in libraries ? libraries[funcType as keyof typeof libraries] : undefined;
  const isLibraryOpen = own && (statuses[own] === 'granted' || statuses.READ_EXTERNAL_STORAGE === 'granted');
  return isLibraryOpen || all.every((status) => status === 'granted');
}

/** Runs `callback` once the device allows what the function needs; else the user learns what is missing. */
export async function checkMultiplePermissions(
  app: App,
  funcType: FuncType,
  callback: () => void,
): Promise<void> {
  const needed: PermissionName[] = NEEDS[funcType] ?? [];
  try {
    const found = Object.values(await permissions.check(needed));
    const passes: PermissionStatus[] = isIos
      ? ['granted', 'limited', 'unavailable']
      : ['granted', 'unavailable'];
    if (found.every((status) => passes.includes(status))) return callback();
    const mayAsk = !isIos || !found.includes('blocked');
    if (mayAsk && isEnough(funcType, await permissions.request(needed))) return callback();
  } catch {
    // A permission service that fails grants nothing.
  }
  sayWhatIsMissing(app, funcType, needed);
}

function sayWhatIsMissing(app: App, funcType: FuncType, needed: PermissionName[]): void {
  const { language } = app.state;
  const label = (key: FuncType | PermissionName) => textOf(permissionTexts, language, key);
  const lines = needed.map(
    (name, place) => `${needed.length === 1 ? '- ' : `${place + 1}. `}${label(name)}\n`,
  );
  const message = `${textOf(permissionTexts, language, 'noPermission', { funcType: label(funcType) })}\n\n${lines.join('')}`;
  app._alert(textOf(app._langPack, language, 'message'), message, [
    { text: textOf(app._langPack, language, 'iGotIt') },
    { text: textOf(app._langPack, language, 'openSetting'), onPress: () => void links.openAppSettings() },
  ]);
}
