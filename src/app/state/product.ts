import { deployment } from '@deployment';
import type { Language, Region } from '../../api/records';
import { device } from '../../platform/device';

/** The edition for Taiwan starts there and knows no companion app. */
export const isTaiwanVersion = false;

export const productState = () => ({
  appType: 'PLUMGROVE',
  version: '3.2.8',
  build: device.os === 'ios' ? '1.0' : '328',
  codeMode: 'production' as 'production' | 'development',
  developmentMode: false,
  environment: 'live',
  /** While off, the region follows the signed-in account. */
  isPrepro: false,
  isTaiwanVersion,
  useNewSupport: true,
});

export const regionState = () => ({
  region: 'hk' as Region,
  language: 'zh' as Language,
  /** The region in force when the start began. */
  currentLocation: '',
  languageHasChanged: false,
  /** Media come from the server for families who are across the border. */
  cbsEnabled: false,
});

export const cloudState = () => deployment;
