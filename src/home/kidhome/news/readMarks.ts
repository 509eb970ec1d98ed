import type { Id } from '../../../api/records';
import { storage } from '../../../platform/storage';

/** Keys of the notices that each member of the family has read on this device. */
type Marks = Record<string, string[]>;
const STORE = 'zoaZariHideThisNews';
const memberOf = (userId: Id | undefined): string => `user_${userId}`;

async function readAll(): Promise<Marks> {
  try {
    return JSON.parse((await storage.getItem(STORE)) ?? '{}') ?? {};
  } catch {
    return {};
  }
}
const marksOf = (marks: Marks, userId: Id | undefined): string[] => {
  const own = marks[memberOf(userId)];
  return Array.isArray(own) ? own : [];
};
export const readMarks = async (userId: Id | undefined): Promise<string[]> =>
  marksOf(await readAll(), userId);

async function change(userId: Id | undefined, key: string, isRead: boolean): Promise<void> {
  const marks = await readAll();
  const others = marksOf(marks, userId).filter((one) => one !== key);
  marks[memberOf(userId)] = isRead ? [...others, key] : others;
  await storage.setItem(STORE, JSON.stringify(marks));
}

let last: Promise<void> = Promise.resolve();
/** One after the other, so that two quick taps are both kept. A device that keeps nothing stops nobody. */
export function markNews(userId: Id | undefined, key: string, isRead: boolean): Promise<void> {
  last = last.then(() => change(userId, key, isRead)).catch(() => undefined);
  return last;
}
