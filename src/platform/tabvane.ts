import { device } from './device';

/** One make of tablets, on which some things go differently. */
export const isTabvane = (): boolean =>
  device.os === 'android' && device.model.toLowerCase().includes('tabvane');
