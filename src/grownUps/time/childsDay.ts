import { fetchAccount } from '../../api/account';
import { DONE } from '../../api/ask';
import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord, Id } from '../../api/records';
import type { App } from '../../app/App';
import { readText } from '../../app/settingKeys';
import { isChild } from '../../app/users';
import { storage } from '../../platform/storage';

const MINUTE = 60_000;

/** A child, and a day by the cloud's calendar: whose time it is, whoever is signed in when it is looked at. */
export interface ChildsDay {
  child: Id;
  date: string;
}

/** Minutes a day that the family has set for a child in its account; 0 for no limit. Only mainland China can set them. */
export const accountLimit = ({ state }: App, child?: FamilyMemberRecord): number =>
  (state.region === 'cn' && Number.parseInt(`${child?.permit_user_duration}`, 10)) || 0;

/** Parents may have changed the limits of the account on a device of their own. */
export async function refreshLimits(app: App): Promise<void> {
  if (app.state.region !== 'cn') return;
  const { result, data } = await fetchAccount(app, app.state.asyncStorage.familyToken ?? '');
  if (result !== DONE) return;
  const { asyncStorage } = app.state;
  const family = asyncStorage.family?.map((row) => {
    const found = data.family?.find(({ permit_user }) => isSameId(permit_user, row.permit_user));
    return { ...row, permit_user_duration: found?.permit_user_duration };
  });
  app.put({ asyncStorage: { ...asyncStorage, family } });
}

/** Minutes a day for that child. This device may have a limit too: then the shorter one holds. */
export function dailyMinutes(app: App, child: Id): number {
  const { timeSetting, asyncStorage } = app.state;
  const row = asyncStorage.family?.find(({ permit_user }) => isSameId(permit_user, child));
  const limit = accountLimit(app, row);
  return timeSetting && limit ? Math.min(timeSetting, limit) : timeSetting || limit;
}

/** For whom a limit of this device counts: the child who is signed in, or with a parent every child of the family. */
export function childrenHere({ state }: App): Id[] {
  const { type, id = '', family = [] } = state.asyncStorage;
  return type === 'PARENT' ? family.filter(isChild).map(({ permit_user }) => permit_user) : [id];
}

const leftKey = ({ child, date }: ChildsDay): string => `zoaZari_${child}_${date}`;
/** Under which limit that was left. */
const limitKey = ({ child }: ChildsDay): string => `zoaZariLimit_${child}`;

/** Milliseconds of play that are left of the day. A limit that has changed since counts at once. */
export async function readTimeLeft(app: App, day: ChildsDay): Promise<number> {
  const limit = dailyMinutes(app, day.child);
  const [left, before] = await Promise.all([leftKey(day), limitKey(day)].map(readText));
  if (!left) return limit * MINUTE;
  return Number.parseInt(left, 10) + (limit - Number(before || limit)) * MINUTE;
}
export const keepTimeLeft = (day: ChildsDay, ms: number): Promise<void> =>
  storage.setItem(leftKey(day), String(ms));
/** The child plays by today's limit from now on. */
export async function beginTime(app: App, day: ChildsDay, ms: number): Promise<void> {
  await keepTimeLeft(day, ms);
  await storage.setItem(limitKey(day), String(dailyMinutes(app, day.child)));
}
/** The day begins anew. */
export const forgetTime = (day: ChildsDay): Promise<void> => storage.setItem(leftKey(day), '');
