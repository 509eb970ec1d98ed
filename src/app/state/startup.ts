/*
 * First values for the start's progress, counted to 9 on iOS and 10 elsewhere.
 */
import { device } from '../../platform/device';

export const startupState = () => ({
  startupStatus: '',
  startupCount: 0,
  startupTotal: device.os === 'ios' ? 9 : 10,
  startupDisplay: false,
});
