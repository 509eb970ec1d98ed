import { useMemo } from 'react';
import { isSameId } from '../api/ids';
import type { Id } from '../api/records';
import type { SubmissionRecord } from '../api/submissions';
import type { UploadTarget } from '../api/upload';
import type { App } from '../app/App';
import { spared } from '../app/cache';
import { createKept } from '../app/kept';
import { uuid } from '../platform/crypto';
import { files } from '../platform/files';
import { fileExtension, fileName, isSound, RECORDED } from '../platform/fileTypes';
import { createStore, useStore } from '../ui/store';
import { isMine, type Owned, ownerIn } from './owner';

/** Something a person has made or picked: a file of this device. */
export interface Work {
  path: string;
  /** What the cloud is told that it is called. */
  name: string;
  type: string;
  /** What has kept it until now needn't any more: it lies in the outbox. */
  letGo?: () => unknown;
}
/** A work for the cloud. It stays on the device until the cloud has confirmed it. */
export interface Parcel extends Omit<Work, 'letGo'>, Owned {
  target: UploadTarget;
  /** Then it goes by itself as soon as it can; before that it is only ready. */
  isHandedIn?: boolean;
  /** It stays here until a person sends it: somebody has stopped it on its way, or it can't go as it is. */
  isStopped?: boolean;
  /** The task takes one work after the other. With others a new one takes the place of the last. */
  takesSeveral?: boolean;
  /** It belongs to the lesson itself, whatever course that was opened from. */
  isOfLesson?: boolean;
  /** What the cloud was about to call it. Then it may have arrived although nobody said so. */
  storedAs?: string;
  /** The same on earlier ways there: of those it may still arrive, too. */
  alsoStoredAs?: readonly string[];
  /** It may arrive by itself: within so many milliseconds since the cloud was first found without it. */
  mayArrive?: { within: number; since?: number };
  /** Whose place it may take, by what the cloud calls them: the person knows of these. */
  replaces?: readonly string[];
  /** What it has found in its place, and may not replace yet. */
  found?: string;
  /** The teacher has marked an earlier one: this one can't go any more. */
  isLate?: boolean;
  /** The class in which a teacher has marked the work: her marks are there, and what she has added follows by itself. */
  markedIn?: Id;
  /** The file that it is about: it says nothing of another one in its place. */
  madeOn?: string;
}

const placeOf = (name: string) => files.at('documents', name);
const COPY = /_unsent(\.\w+)?$/;
/** The folder moves when the system updates the app. */
const placedAnew = (found: Parcel[]): Parcel[] =>
  found.flatMap((one) => (one.target ? { ...one, path: placeOf(fileName(one.path)) } : []));
const kept = createKept<Parcel[]>('plumgroveUnsent', [], placedAnew, true);
/** What a full device has no room for, neither for the file nor in the list: it is there for as long as the app runs. */
const loose = createStore<Parcel[]>([]);
/** Whether it is still there the next time. */
export const isKept = ({ path }: Work): boolean => !loose.get().some((one) => one.path === path);
const all = (): Parcel[] => [...kept.get(), ...loose.get()];

/**
 * The last that have arrived from here: their paths, and what the cloud calls them. What is gone and not among them somebody
 * has thrown away.
 */
const arrived = createKept<string[]>('plumgroveArrived', []);
const MOST_ARRIVED = 50;
export const hasArrived = (name: string): boolean => arrived.get().includes(name);

export const loadParcels = async (): Promise<void> => void (await Promise.all([kept.read(), arrived.read()]));
export const parcelAt = (path: string): Parcel | undefined => all().find((one) => one.path === path);

/** All that the cloud may have it as. */
export const cloudNames = ({ storedAs, alsoStoredAs = [] }: Parcel): string[] =>
  storedAs ? [...alsoStoredAs, storedAs] : [...alsoStoredAs];
const MOST_WAYS = 10;
/** The cloud lets it come once more, under another name. */
export async function noteGranted(
  parcel: Parcel,
  fields: Pick<Parcel, 'storedAs' | 'mayArrive'>,
): Promise<void> {
  const before = cloudNames(parcelAt(parcel.path) ?? parcel);
  await note(parcel, { ...fields, alsoStoredAs: before.slice(-MOST_WAYS) });
}

const droppedHere = new Set<string>();
type Edit = (list: Parcel[]) => Parcel[];
const without =
  ({ path }: Parcel): Edit =>
  (list) =>
    list.filter((one) => one.path !== path);
async function add(parcel: Parcel): Promise<void> {
  // On a full device the same recording may go a second time, and lies where it lay.
  const isSame = (one: Parcel) => one.path === parcel.path && taskOf(one.target) === taskOf(parcel.target);
  const append: Edit = (list) => [...list.filter((one) => !isSame(one)), parcel];
  if (COPY.test(parcel.path)) {
    await kept.change(append);
    if (kept.isWritten()) return;
    droppedHere.add(parcel.path);
    void kept.change(without(parcel));
  }
  spared.add(parcel.path);
  loose.set(append(loose.get()));
}
async function change(parcel: Parcel, edit: Edit): Promise<void> {
  if (isKept(parcel)) await kept.change(edit);
  else loose.set(edit(loose.get()));
}
export const note = (parcel: Parcel, fields: Partial<Parcel>): Promise<void> =>
  change(parcel, (list) => list.map((one) => (one.path === parcel.path ? { ...one, ...fields } : one)));
/** What still keeps those of which a full device has taken no copy. */
const keepers = new Map<string, Work['letGo']>();
export async function drop(parcel: Parcel): Promise<void> {
  const { path } = parcel;
  droppedHere.add(path);
  await change(parcel, without(parcel));
  spared.delete(path);
  if (COPY.test(path)) await files.remove(path).catch(() => undefined);
  await keepers.get(path)?.();
  keepers.delete(path);
}
/** The cloud has it. */
export async function noteArrived(parcel: Parcel): Promise<void> {
  const names = cloudNames(parcelAt(parcel.path) ?? parcel);
  await arrived.change((before) => [...before, parcel.path, ...names].slice(-MOST_ARRIVED));
  await drop(parcel);
}

/** Ends its way to the cloud. What an app that has ended since had begun doesn't count any more. */
export const stop = (parcel: Parcel): Promise<void> =>
  note(parcel, { isStopped: true, mayArrive: undefined });
/** The person wants it in place of what it has found there. */
export async function letReplace({ path }: Parcel): Promise<void> {
  const parcel = parcelAt(path);
  const { replaces = [], found = '' } = parcel ?? {};
  if (parcel) await note(parcel, { replaces: [...replaces, found], found: undefined, isStopped: undefined });
}
/** It was stopped or thrown away, in this window or another. */
export function isUnwanted({ path }: Parcel): boolean {
  const parcel = parcelAt(path);
  return !parcel || parcel.isStopped === true;
}
export const onceUnwanted = (parcel: Parcel, tell: () => void): (() => void) =>
  onParcels(() => isUnwanted(parcel) && tell());

/** Tells of each that another window has brought to the cloud. */
export function onceBrought(tell: (parcel: Parcel) => void): () => void {
  let before = kept.get();
  return kept.subscribe(async () => {
    const now = new Set(kept.get().map(({ path }) => path));
    const gone = before.filter(({ path }) => !now.has(path) && !droppedHere.has(path));
    before = kept.get();
    if (gone.length) await arrived.read();
    for (const parcel of gone) if (hasArrived(parcel.path)) tell(parcel);
  });
}
/** Tells whenever something is there, changed or gone. */
export function onParcels(changed: () => void): () => void {
  const endings = [kept, loose].map((list) => list.subscribe(changed));
  return () => {
    for (const end of endings) end();
  };
}

/** A copy of its own: what was picked may be gone tomorrow. */
async function keep({ path, name }: Work): Promise<string> {
  // Only the name tells what a file is that a browser has picked.
  const title = `${uuid()}${isSound(path) ? RECORDED : ''}_unsent`;
  const own = placeOf([title, fileExtension(name)].filter(Boolean).join('.'));
  return files.copy(path, own).then(
    () => own,
    () => path,
  );
}
export interface Packing extends Pick<Parcel, 'isHandedIn' | 'takesSeveral' | 'isOfLesson' | 'madeOn'> {
  /** What the person sees as handed in, and wants to replace. */
  earlier?: SubmissionRecord;
}
/** Makes a work ready for the cloud, in place of what gives way to it. */
export async function packParcel(
  app: App,
  { path, name, type, letGo }: Work,
  target: UploadTarget,
  { earlier, ...more }: Packing = {},
): Promise<Parcel> {
  // Until a film is copied, somebody else may be signed in, and the work before it may have set off.
  const whose = ownerIn(app);
  await loadParcels();
  const own = await keep({ path, name, type });
  const older = more.takesSeveral ? [] : allOf({ whose, target }).filter(givesWay);
  const known = older.flatMap((one) => [...cloudNames(one), ...(one.replaces ?? [])]);
  const replaces = [fileName(earlier?.file ?? ''), ...known].filter(Boolean);
  const parcel = { path: own, name, type, whose, target, replaces, ...more };
  if (hasArrived(own)) await arrived.change((names) => names.filter((one) => one !== own));
  await add(parcel);
  if (isKept(parcel)) await letGo?.();
  else keepers.set(own, letGo);
  for (const one of older) if (one.path !== own) await drop(one);
  return parcel;
}

/** A first answer and a new one for it belong to the same task, and so do those to any part of an exploration. */
export function taskOf({ kind, ...ids }: UploadTarget): string {
  const about = Object.entries(ids).filter(([name]) => !['id', 'section', 'section_id'].includes(name));
  return [kind.replace(/\/(add|update)$/, ''), ...about.map((entry) => entry.join(' '))].join(', ');
}
const allOf = ({ whose, target }: Pick<Parcel, 'whose' | 'target'>): Parcel[] =>
  all().filter((one) => one.whose === whose && taskOf(one.target) === taskOf(target));
/** Those for the same task that may have arrived although nobody said so. */
export const sentFor = (parcel: Parcel): Parcel[] =>
  allOf(parcel).filter(({ storedAs }) => storedAs !== undefined);
export const allUnsentFor = (app: App, target: UploadTarget): Parcel[] =>
  allOf({ whose: ownerIn(app), target });
const givesWay = ({ takesSeveral }: Parcel): boolean => !takesSeveral;
/** What waits for a task that takes only one. */
export const givingWay = (app: App, target: UploadTarget): Parcel[] =>
  allUnsentFor(app, target).filter(givesWay);
export const unsentFor = (app: App, target: UploadTarget): Parcel | undefined => allUnsentFor(app, target)[0];

/** All that this person has made for the task without it having arrived, the oldest first. */
export function useAllUnsent(app: App, target: UploadTarget): Parcel[] {
  useStore(kept);
  useStore(loose);
  return allUnsentFor(app, target);
}

/** What goes by itself. What a teacher says never goes before her marks. */
const isOnItsWay = ({ isHandedIn, isStopped, isLate, target, markedIn }: Parcel): boolean =>
  Boolean(isHandedIn && !isStopped && !isLate) && (!('ur_id' in target) || markedIn !== undefined);
/** What the person has handed in and can still go. */
export const handedIn = (app: App): Parcel[] => all().filter(isMine(app)).filter(isOnItsWay);

export const useParcels = (): Parcel[] => [...useStore(kept), ...useStore(loose)];
/** Not a face, nor what a teacher says. */
export const isWork = ({ target }: Parcel): boolean => 'res_id' in target && !('ur_id' in target);

/** Tells of a resource whether a work for it waits on this device. */
export function useWaiting(app: App): (resource: Id) => boolean {
  const parcels = [useStore(kept), useStore(loose)];
  const whose = ownerIn(app);
  return useMemo(() => {
    const waiting = parcels.flat().filter((one) => one.whose === whose && !one.isLate && isWork(one));
    return (resource) =>
      waiting.some(({ target }) => 'res_id' in target && isSameId(target.res_id, resource));
  }, [...parcels, whose]);
}
