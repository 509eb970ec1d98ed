import { deployment } from '@deployment';
import { isRunningInExpoGo } from 'expo';
import { device } from './device';
import { noPush } from './noPush';
import type { Push } from './push.types';

/** The Expo Go app gets messages for itself only, and Android has Google bring them. */
const hasService = !isRunningInExpoGo() && (device.os === 'ios' || Boolean(deployment.googleServicesFile));

export const push: Push = hasService
  ? (require('./messaging') as typeof import('./messaging')).messaging
  : noPush;
