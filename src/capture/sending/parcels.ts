import type { UploadTarget } from '../../api/upload';
import type { App } from '../../app/App';
import { files } from '../../platform/files';
import { fileExtension, fileName } from '../../platform/fileTypes';
import { storage } from '../../platform/storage';
import { createStore, useStore } from '../../ui/store';
import type { Work } from '../work';

/** Something on its way to the cloud. It stays on the device until the cloud has confirmed it. */
export interface Parcel extends Work {
  /** Who hands it in, and for what. */
  whose: string;
  task: string;
  /** What the cloud was about to call it. Then it may have arrived although nobody said so. */
  storedAs?: string;
}
const KEY = 'plumgroveUnsent';
const parcels = createStore<Parcel[]>([]);
let loading: Promise<void> | undefined;

const whoIs = ({ state }: App): string => String(state.asyncStorage.id ?? '');

/** A first answer and a new one for it belong to the same task. */
function taskOf({ kind, ...ids }: UploadTarget): string {
  const about = Object.entries(ids).filter(([name]) => name !== 'id');
  return [kind.replace(/\/(add|update)$/, ''), ...about.map((entry) => entry.join(' '))].join(', ');
}
const placeOf = (name: string) => files.at('documents', name);
/** Whether it is still there the next time: a full device keeps no copy. */
export const isKept = ({ path }: Work) => path === placeOf(fileName(path));

async function load(): Promise<void> {
  const found: Parcel[] = JSON.parse((await storage.getItem(KEY)) ?? '[]');
  // The folder moves when the system updates the app.
  parcels.set(found.map((parcel) => ({ ...parcel, path: placeOf(fileName(parcel.path)) })));
}
export const loadParcels = (): Promise<void> => {
  loading ??= load().catch(() => undefined);
  return loading;
};
async function change(list: Parcel[]): Promise<void> {
  parcels.set(list);
  await storage.setItem(KEY, JSON.stringify(list.filter(isKept))).catch(() => undefined);
}

/** A copy of its own: what was picked may be gone tomorrow. On a full device the original has to do. */
async function keep({ path, name }: Work): Promise<string> {
  // Only the name tells what a file is that a browser has picked.
  const own = placeOf([`${Date.now()}_unsent`, fileExtension(name)].filter(Boolean).join('.'));
  return files.copy(path, own).then(
    () => own,
    () => path,
  );
}
/** Whatever waited for the same task before gives way. */
export async function pack(app: App, work: Work, target: UploadTarget): Promise<Parcel> {
  await loadParcels();
  const parcel = { ...work, path: await keep(work), whose: whoIs(app), task: taskOf(target) };
  const older = unsentFor(app, target);
  await change([...parcels.get().filter((one) => one !== older), parcel]);
  if (older) await removeFile(older);
  return parcel;
}
export async function note(parcel: Parcel, storedAs: string): Promise<void> {
  parcel.storedAs = storedAs;
  await change([...parcels.get()]);
}
export async function drop(parcel: Parcel): Promise<void> {
  await change(parcels.get().filter((one) => one !== parcel));
  await removeFile(parcel);
}
const removeFile = (parcel: Parcel) =>
  isKept(parcel) ? files.remove(parcel.path).catch(() => undefined) : undefined;

export const unsentFor = (app: App, target: UploadTarget): Parcel | undefined =>
  parcels.get().find(({ whose, task }) => whose === whoIs(app) && task === taskOf(target));

/** What this person has handed in for the task without it having arrived. */
export function useUnsent(app: App, target: UploadTarget): Parcel | undefined {
  useStore(parcels);
  return unsentFor(app, target);
}
