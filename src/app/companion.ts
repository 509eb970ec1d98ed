import { deviceType } from '../api/account';
import { askOldPlatform, DONE } from '../api/ask';
import type { AccountRecord, Language, Region } from '../api/records';
import { device } from '../platform/device';
import { sharedGroup } from '../platform/sharedGroup';
import type { App } from './App';
import { asLanguage, asRegion } from './settingKeys';

/** What the companion parents' app hands over. */
interface SharedGroupRecord {
  token: string;
  region: Region;
  language: Language;
  uuid: string;
}

/** The companion app writes its record in quotes, and on Android as JSON text. */
export function cleanRecord(found: unknown): SharedGroupRecord | undefined {
  const record = typeof found === 'string' ? JSON.parse(found) : found;
  if (!record) return undefined;
  const text = (field: keyof SharedGroupRecord) => String(record[field] ?? '').replace(/"/g, '');
  return {
    token: text('token'),
    region: asRegion(text('region')) ?? 'hk',
    language: asLanguage(text('language')) ?? 'zh',
    uuid: text('uuid'),
  };
}

export async function readCompanionRecord({ state }: App): Promise<SharedGroupRecord | undefined> {
  if (state.isTaiwanVersion) return undefined;
  const group = state.companionGroup + (device.os === 'android' ? '.android' : '');
  try {
    return cleanRecord(await sharedGroup.get('zoaFamilyInfoFault', group));
  } catch {
    return undefined;
  }
}

/** Exchanges the companion app's token for one of this app; null when the older backend doesn't know it. */
export async function exchangeToken(app: App, token: string, region: Region): Promise<string | null> {
  const { deviceId: device_id } = app.state;
  const form = { accessToken: token, device_id, type: deviceType(), checksum: '' };
  const { result, data } = await askOldPlatform<string>(app, 'app/user/gen_access_token', form, region);
  return result === DONE && data ? String(data) : null;
}

/** Inside a value of a link; ordinary names, and the parentheses around the school account, stay as they are. */
const linkValue = (text = ''): string => encodeURI(text).replace(/[&=?#+]/g, encodeURIComponent);

export interface CompanionSignIn {
  token: string;
  region: Region;
  lang: Language;
  account: Pick<AccountRecord, 'first_name' | 'token_uid' | 'intranet'>;
}
/** The link that hands this app's sign-in to the companion app. */
export function companionLink({ state }: App, { token, region, lang, account }: CompanionSignIn): string {
  const name = `${linkValue(account.first_name)}(${linkValue(account.intranet?.acc_passport)})`;
  const fields = { token, deviceId: state.deviceId, region, lang, name, userId: account.token_uid ?? '' };
  const parameters = Object.entries(fields).map(([field, value]) => `${field}=${value}`);
  return `zoafamily://callfromzoakids?${parameters.join('&')}`;
}
