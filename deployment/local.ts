/*
 * Finds the cloud's address once, while the module loads, and builds a full set of settings around
 * it. Small helpers spread one value over the regions or one page over the languages, and single
 * regions are then overridden. The result is also the model in faults.ts: its names, kinds and
 * forms of text decide what other deployments may contain.
 */
import { localKeys } from './keys.local';
import type { Deployment, Language, Region } from './types';

/** The page tells a browser where its cloud is; a phone is told when the bundle is made. */
function cloudAddress(): string {
  // Outside a browser there is no document, and asking for its type is the one way to find out
  // that doesn't throw.
  const told =
    typeof document === 'undefined'
      ? undefined
      : document.querySelector('meta[name="plumgrove-cloud"]')?.getAttribute('content');
  // An empty text counts as not told, which "??" would let through. Expo puts the value in place
  // of this expression when it bundles, so the variable has to be written out in full here.
  return told || process.env.EXPO_PUBLIC_CLOUD || 'localhost:4810';
}

/**
 * Read only once: the meta element must be in the page before this module runs, and a later change
 * to it has no effect. The journeys in e2e put it right behind the opening of the head.
 */
const cloud = cloudAddress();
/**
 * All five regions get the very same value, not copies, so changing a group such as the services
 * under one region would change it under all. To give a region its own value, name it after the
 * spread, as cn does with its key.
 */
const everywhere = <T>(value: T): Record<Region, T> => ({
  hk: value,
  mo: value,
  cn: value,
  my: value,
  tw: value,
});
const services = {
  user: `${cloud}/user-service`,
  resource: `${cloud}/resource-service`,
  article: `${cloud}/article-service`,
};
const readIn = (page: string): Record<Language, string> => ({
  zh: `http://${cloud}/pages/${page}/zh`,
  cn: `http://${cloud}/pages/${page}/cn`,
  english: `http://${cloud}/pages/${page}/english`,
});
const { international, mainland, tokenLogin, dailyTimePassword } = localKeys;

/** Everything points to the cloud that `npm start` runs on this machine. */
export const deployment: Deployment = {
  appId: 'test.plumgrove.app',
  http: 'http://',
  baseUrl: everywhere(services),
  oldBaseUrl: everywhere(`${cloud}/legacy`),
  weekdayHosts: everywhere(`${cloud}/legacy`),
  appKey: { ...everywhere(international.key), cn: mainland.key },
  appSecret: { ...everywhere(international.secret), cn: mainland.secret },
  tokenLogin,
  logHost: `${cloud}/log`,
  webHosts: {
    live: 'plumgrove.test',
    preproduction: 'pre.plumgrove.test',
    taiwan: 'tw.plumgrove.test',
    mainland: 'cn.plumgrove.test',
  },
  productSites: {
    hk: 'https://plumgrove.test/hk/',
    mo: 'https://plumgrove.test/mo/',
    my: 'https://plumgrove.test/my',
    cn: 'https://cn.plumgrove.test',
    tw: 'https://tw.plumgrove.test',
  },
  resourceLinkPrefixes: [
    'https://plumgrove.test/hk/resource/',
    'https://plumgrove.test/mo/resource/',
    'https://plumgrove.test/my/resource/',
    'https://cn.plumgrove.test/resource/',
    'https://tw.plumgrove.test/resource/',
    'https://pre.plumgrove.test/resource/',
    'https://plumgrove.test/resource/',
  ],
  legacyWebHosts: {
    preproduction: 'pre.old-plumgrove.test',
    hk: 'hk.old-plumgrove.test',
    mo: 'mo.old-plumgrove.test',
    companionTaiwan: 'tw.old-family.test',
  },
  printedHosts: {
    mainland: ['www.cn.plumgrove.test', 'family.cn.plumgrove.test'],
    legacy: ['cn.old-family.test', 'my.old-family.test'],
  },
  informationHost: `${cloud}/pages`,
  awardHost: `${cloud}/pages/award`,
  stationHosts: { live: `${cloud}/pages/station`, staging: `${cloud}/pages/station` },
  companionGroup: 'group.test.plumgrove',
  stores: {
    ios: everywhere(`http://${cloud}/pages/store/ios`),
    android: `http://${cloud}/pages/store/android`,
    iosTaiwan: `http://${cloud}/pages/store/ios-tw`,
    androidTaiwan: `http://${cloud}/pages/store/android-tw`,
    companionIos: everywhere(`http://${cloud}/pages/store/family-ios`),
    companionAndroid: `http://${cloud}/pages/store/family-android`,
  },
  androidDownload: readIn('release'),
  accountRemoval: readIn('removal'),
  meetingHost: 'meeting.plumgrove.test',
  meetingStores: {
    ios: `http://${cloud}/pages/store/meeting-ios`,
    android: `http://${cloud}/pages/store/meeting-android`,
  },
  healthAdvice: readIn('health'),
  hotline: { ...everywhere('+852 5555 0100'), tw: '+886 5555 0100' },
  serviceHours: {
    zh: '星期一至五 09:00–18:00',
    cn: '星期一至五 09:00–18:00',
    english: 'Monday to Friday 09:00–18:00',
  },
  supportEmail: everywhere('help@plumgrove.test'),
  dailyTimePassword,
  staffEmailMarker: '@staff.plumgrove.test',
};
