/*
 * Judges the device by its user agent and the window's size, once at load; resizing changes
 * nothing afterwards.
 */
import type { Device } from './device.types';
import { keptId } from './keptId';

const agent = navigator.userAgent;
/**
 * iPads may call themselves Macintosh, so Macs count as iOS, too.
 */
const isApple = /iPhone|iPad|iPod|Macintosh/.test(agent);

export const device: Device = {
  os: isApple ? 'ios' : 'android',
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= 600,
  isSlowTablet: false,
  model: 'browser',
  brand: isApple ? 'Apple' : 'browser',
  systemVersion: /(?:OS|Android|Chrome\/)\s?(\d+)/.exec(agent)?.[1] ?? '',
  apiLevel: isApple ? 0 : 34,
  isEmulator: false,
  uniqueId: keptId,
};
