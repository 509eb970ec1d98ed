import { uuid } from './crypto';
import { storage } from './storage';

/** For a device that doesn't tell an id of its own: made once, then kept. A full device gets another each time. */
export async function keptId(): Promise<string> {
  const kept = await storage.getItem('plumgroveDeviceUUID').catch(() => null);
  if (kept) return kept;
  const made = uuid();
  await storage.setItem('plumgroveDeviceUUID', made);
  return made;
}
