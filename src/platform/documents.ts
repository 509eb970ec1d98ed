/*
 * Lets only iOS draw office files, by endings in small letters such as "docx".
 */
import { device } from './device';
import type { Documents } from './documents.types';

export const documents: Documents = {
  takesAddresses: false,
  draws: (extension) => device.os === 'ios' && /^(doc|xls|ppt)x?$/.test(extension),
};
