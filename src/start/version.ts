import { askOldPlatform, DONE } from '../api/ask';
import type { App } from '../app/App';
import { device } from '../platform/device';
import { renewal } from '../platform/renewal';

interface Published {
  current_version?: string;
  min_version?: string;
  force_update?: string;
}
/** Above 0 when the first is newer: 3.10.0 is newer than 3.2.8. */
function compareVersions(one: string, other: string): number {
  const [mine, theirs] = [one, other].map((version) =>
    version.split('.').map((part) => Number.parseInt(part, 10) || 0),
  );
  for (let place = 0; place < Math.max(mine?.length ?? 0, theirs?.length ?? 0); place++) {
    const difference = (mine?.[place] ?? 0) - (theirs?.[place] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}

/** What the update prompt needs to know; nothing where this version is still the newest. */
export function newerVersion(own: string, published: Published = {}) {
  const { current_version, min_version, force_update } = published;
  if (!current_version || compareVersions(String(current_version), own) <= 0) return undefined;
  const isTooOld = min_version !== undefined && compareVersions(String(min_version), own) > 0;
  return { latestVersion: String(current_version), isForceUpdate: force_update === 'Y' || isTooOld };
}

/** Asks the Hong Kong host in every region. No answer means no newer version, and browsers load theirs at once. */
export async function checkVersion(app: App) {
  const { version, language: lang, region } = app.state;
  const form = { device: device.os, version, lang, app_type: 'PLUMGROVE', region, checksum: '' };
  const { result, data } = await askOldPlatform<Published>(app, 'common/get_config', form, 'hk');
  const newer = result === DONE ? newerVersion(version, data) : undefined;
  if (!newer || renewal.hasStore) return newer;
  await renewal.renew();
}
