import type { App } from '../../app/App';
import { device } from '../../platform/device';
import { files } from '../../platform/files';
import { isStored, store } from '../download/storedFiles';

/** The last part of the address; none where that would lead to a folder. */
export function pdfName(address: string): string | undefined {
  const name = address.split(/[?#]/)[0]?.split('/').pop()?.toLowerCase() ?? '';
  return ['', '.', '..'].includes(name) ? undefined : name;
}

/** Where a document can be read: one of the web is fetched first, and read from its address when that fails. */
export async function fetchPdf(app: App, address: string): Promise<string> {
  const name = /^https?:\/\//.test(address) && pdfName(address);
  if (!name) return address;
  const path = files.at(device.os === 'ios' ? 'library' : 'documents', name);
  app.setState({ isRefreshing: true });
  // Without a network an earlier visit's copy serves.
  const isHere = (await store(address, path)) || (await isStored(address, path).catch(() => false));
  app.setState({ isRefreshing: false });
  return isHere ? path : address;
}
