import type { Cloud } from '../cloud';
import { tokenFor } from '../cloud/testClient';
import type { Language } from '../deployment/types';
import type { Os } from './devices';

/** Where the app passes through before it shows anything. */
const START = [undefined, '', 'Starter', 'PreBlank', 'Blank', 'Router'];
export const showsScreen = (route?: string): boolean => !START.includes(route);

const DEVICE_ID = 'e2e';

export interface EarlierVisit {
  os: Os;
  /** User name or mail address of an account of the local cloud that is signed in already. */
  as?: string;
  /** Left out, the app starts as on a new device. */
  language?: Language;
}

/** What the app finds on the device. The account itself it fetches when it starts. */
export function keptFrom({ os, as, language }: EarlierVisit, cloud: Cloud) {
  const region = language === 'cn' ? 'cn' : 'hk';
  const entries = {
    plumgroveDeviceUUID: DEVICE_ID,
    ...(language && { zoaZariLanguage: language, zoaZariRegion: region }),
    ...(as && {
      getUser: JSON.stringify({ familyToken: tokenFor(cloud, as, `${os}_${DEVICE_ID}`), family: [] }),
    }),
  };
  return Object.entries(entries).map(([name, value]) => ({ name, value }));
}
