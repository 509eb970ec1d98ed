import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let wishes = 0;

/** The display doesn't go dark by itself, which would end what plays or is recorded, until the returned function is called. */
export function stayAwake(): () => void {
  const wish = `wish ${++wishes}`;
  activateKeepAwakeAsync(wish).catch(() => undefined);
  return () => void deactivateKeepAwake(wish).catch(() => undefined);
}
