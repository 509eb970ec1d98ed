/*
 * Opens web addresses through `apps.open` and answers false for everything else.
 */
import { isWebAddress } from '../fileTypes';
import { apps } from './apps';

export const browse = async (url: string): Promise<boolean> => isWebAddress(url) && apps.open(url);
