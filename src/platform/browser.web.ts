/*
 * Opens http and https addresses through `links`; any other text gives false.
 */
import { isWebAddress } from './fileTypes';
import { links } from './links';

export const browse = async (url: string): Promise<boolean> => isWebAddress(url) && links.open(url);
