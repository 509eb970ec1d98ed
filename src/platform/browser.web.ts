import { links } from './links';

export const browse = async (url: string): Promise<void> => void (await links.open(url));
