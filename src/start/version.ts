import { readReply } from '../api/ask';
import { encodeForm } from '../api/client';
import type { AppState } from '../app/state';
import { device } from '../platform/device';
import { send } from '../platform/http';
import { renewal } from '../platform/renewal';

interface Published {
  current_version?: string;
  min_version?: string;
  force_update?: string;
}
/** Above 0 when the first is newer: 3.10.0 is newer than 3.2.8. */
export function compareVersions(one: string, other: string): number {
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
export async function checkVersion(state: AppState) {
  const { text } = await send({
    method: 'POST',
    url: `${state.http}${state.oldBaseUrl.hk}/api/common/get_config`,
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
    body: encodeForm({
      device: device.os,
      version: state.version,
      lang: state.language,
      app_type: 'PLUMGROVE',
      region: state.region,
      checksum: '',
    }),
  });
  const reply = readReply<Published>(text);
  const newer = reply.result === 1 ? newerVersion(state.version, reply.data) : undefined;
  if (!newer || renewal.hasStore) return newer;
  await renewal.renew();
}
