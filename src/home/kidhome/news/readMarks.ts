import type { Id } from '../../../api/records';
import { createKept } from '../../../app/kept';

/** Keys of the notices that each member of the family has read on this device. */
const marks = createKept<Partial<Record<string, string[]>>>('zoaZariHideThisNews', {});
const memberOf = (userId: Id | undefined): string => `user_${userId}`;

export const readMarks = async (userId: Id | undefined): Promise<string[]> =>
  (await marks.read())[memberOf(userId)] ?? [];

export const markNews = (userId: Id | undefined, key: string, isRead: boolean): Promise<void> =>
  marks.change(({ [memberOf(userId)]: own = [], ...others }) => {
    const rest = own.filter((one) => one !== key);
    return { ...others, [memberOf(userId)]: isRead ? [...rest, key] : rest };
  });
