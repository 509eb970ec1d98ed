import { isWebAddress } from './fileTypes';
import { links } from './links';

export async function browse(url: string): Promise<void> {
  if (isWebAddress(url)) await links.open(url);
}
