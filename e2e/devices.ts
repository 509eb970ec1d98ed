import type { BrowserContextOptions } from 'playwright-core';

export type Os = 'ios' | 'android';
export type DeviceName = keyof typeof screens;

/** The screens that everything must fit. */
const screens = {
  phone: { width: 390, height: 844 },
  /** The most common width of Android phones. */
  phone360: { width: 360, height: 740 },
  /** The smallest in use. */
  phone320: { width: 320, height: 568 },
  phoneAcross: { width: 844, height: 390 },
  tablet: { width: 820, height: 1180 },
  tabletAcross: { width: 1180, height: 820 },
};
export const deviceNames = Object.keys(screens) as DeviceName[];

const webKit = 'AppleWebKit/605.1.15 (KHTML, like Gecko)';
const userAgents = {
  ios: {
    phone: `Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) ${webKit} Version/18.0 Mobile/15E148 Safari/604.1`,
    tablet: `Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) ${webKit} Version/18.0 Mobile/15E148 Safari/604.1`,
  },
  android: {
    phone: 'Mozilla/5.0 (Linux; Android 14; Phone) AppleWebKit/537.36 Chrome/140.0.0.0 Mobile Safari/537.36',
    tablet: 'Mozilla/5.0 (Linux; Android 14; Tablet) AppleWebKit/537.36 Chrome/140.0.0.0 Safari/537.36',
  },
};

/** A touch device of that size; its user agent tells the app which system it runs. */
export const deviceOptions = (device: DeviceName, os: Os): BrowserContextOptions => ({
  viewport: screens[device],
  userAgent: userAgents[os][device.startsWith('tablet') ? 'tablet' : 'phone'],
  hasTouch: true,
  isMobile: true,
  deviceScaleFactor: 1,
});
