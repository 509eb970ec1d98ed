import { device } from '../../platform/device';

/** Where a film goes on when its slider is let go. Android plays on from what it has, not from beyond it. */
export const landingAt = (seconds: number, playableDuration: number): number =>
  device.os === 'android' ? Math.min(seconds, playableDuration) : seconds;
