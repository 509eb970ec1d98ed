import { Camera } from 'expo-camera';
import type { ReadCode } from './codes.types';

export const readCode: ReadCode = async (path) => {
  const [code] = await Camera.scanFromURLAsync(path, ['qr']).catch(() => []);
  return code?.data;
};
