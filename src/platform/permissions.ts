/*
 * Checks and requests permissions and brings the answers of both systems into one set of statuses.
 * Which system it speaks to is settled once, when the module loads. On iOS names are looked up in
 * `APPLE` and go one by one through `collect`; elsewhere they become Android's own names, checked
 * one by one but requested in a single call.
 */
import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { Camera } from 'expo-camera';
import * as MediaLibrary from 'expo-media-library';
import { type Permission, PermissionsAndroid } from 'react-native';
import { device } from './device';
import type { PermissionName, PermissionStatus, Permissions, Statuses } from './permissions.types';

export type { PermissionName, PermissionStatus } from './permissions.types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
}
/**
 * What was never asked for is not granted but can still be asked, so it reads 'denied', not
 * 'blocked'.
 */
const statusOf = ({ granted, canAskAgain }: Answer): PermissionStatus =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

/**
 * A name without an entry, such as RECORD_AUDIO, ends as 'unavailable' without any question.
 */
const APPLE: Partial<
  Record<PermissionName, { check: () => Promise<Answer>; request: () => Promise<Answer> }>
> = {
  CAMERA: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  MICROPHONE: { check: getRecordingPermissionsAsync, request: requestRecordingPermissionsAsync },
  PHOTO_LIBRARY: {
    // Only to add one.
    check: () => MediaLibrary.getPermissionsAsync(true),
    request: () => MediaLibrary.requestPermissionsAsync(true),
  },
};
/**
 * If `status` fails for one name, the whole call fails and the names after it are not reached.
 */
const collect = async (
  names: PermissionName[],
  status: (name: PermissionName) => Promise<PermissionStatus>,
): Promise<Statuses> => {
  const statuses: Statuses = {};
  // One question after the other: the system shows one at a time.
  for (const name of names) statuses[name] = await status(name);
  return statuses;
};
const apple = (step: 'check' | 'request') => (names: PermissionName[]) =>
  collect(names, async (name) => {
    const kind = APPLE[name];
    return kind ? statusOf(await kind[step]()) : 'unavailable';
  });

const systemName = (name: PermissionName) => `android.permission.${name}` as Permission;
const ANDROID: Record<string, PermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

const android: Permissions = {
  // This check tells only yes or no, so even a final refusal reads 'denied'; 'blocked' comes from
  // `request` alone.
  check: (names) =>
    collect(names, async (name) =>
      (await PermissionsAndroid.check(systemName(name))) ? 'granted' : 'denied',
    ),
  async request(names) {
    const answers = await PermissionsAndroid.requestMultiple(names.map(systemName));
    // Puts the answers back under the short names: 'never_ask_again' for android.permission.CAMERA
    // gives CAMERA: 'blocked'. An answer that `ANDROID` doesn't list counts as refused.
    return Object.fromEntries(names.map((name) => [name, ANDROID[answers[systemName(name)]] ?? 'denied']));
  },
};

export const permissions: Permissions =
  device.os === 'ios' ? { check: apple('check'), request: apple('request') } : android;
