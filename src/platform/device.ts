/*
 * Describes the device once, when the module loads; only the id is asked for later, and a kept one
 * stands in where the system gives none.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './device.types';
import { keptId } from './keptId';

const isIos = Platform.OS === 'ios';
const isTablet = ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET;
/**
 * In bytes; a tablet that doesn't tell its memory counts as having enough.
 */
const SMALL_MEMORY = 2.5e9;

export const device: Device = {
  os: isIos ? 'ios' : 'android',
  isTablet,
  isSlowTablet: !isIos && isTablet && (ExpoDevice.totalMemory ?? Infinity) < SMALL_MEMORY,
  model: ExpoDevice.modelId ?? ExpoDevice.modelName ?? '',
  brand: ExpoDevice.brand ?? '',
  systemVersion: ExpoDevice.osVersion ?? '',
  apiLevel: ExpoDevice.platformApiLevel ?? 0,
  isEmulator: !ExpoDevice.isDevice,
  async uniqueId() {
    const own = isIos
      ? await Application.getIosIdForVendorAsync().catch(() => null)
      : Application.getAndroidId();
    // `||` and not `??`, so that an empty id falls back as well.
    return own || keptId();
  },
};
