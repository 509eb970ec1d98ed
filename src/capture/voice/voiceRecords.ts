import { isSameId } from '../../api/ids';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { datetimeFormatter, timeFormatter } from '../../app/dates';
import { createKept } from '../../app/kept';
import { uuid } from '../../platform/crypto';
import { files } from '../../platform/files';
import { fileName, RECORDED } from '../../platform/fileTypes';
import type { Recorded } from '../../platform/microphone.types';

/** One recording in the history of this device. */
export interface VoiceRecord {
  createTime: string;
  userId?: Id;
  courseId?: Id;
  resourceTitle?: string;
  resourceId?: Id;
  /** What a child has handed in, when a teacher speaks to it. */
  answeredWork?: Id;
  path: string;
  /** 00:01:05 */
  duration: string;
  durationInSec: number;
}
export type VoiceOwner = Pick<
  VoiceRecord,
  'userId' | 'courseId' | 'resourceId' | 'resourceTitle' | 'answeredWork'
>;

/** The app's cleaning spares files that are called so. */
export const newVoicePath = (): string => files.at('documents', `${uuid()}${RECORDED}.mp4`);

/** The folder moves when the system updates the app: only the name of a file is sure. */
const found = (record: VoiceRecord): VoiceRecord => ({
  ...record,
  path: files.at('documents', fileName(record.path)),
});
const voices = createKept<VoiceRecord[]>('plumgroveVoiceRecords', [], (list) => list.map(found), true);

/** Made for nobody else: a word to one child is never meant for the next by itself. */
export const isMadeFor = (record: VoiceRecord, owner: VoiceOwner): boolean =>
  isSameId(record.answeredWork, owner.answeredWork);

/** Those of one person and lesson. */
export const keptVoices = (owner: VoiceOwner): Promise<VoiceRecord[]> =>
  find(
    ({ userId, courseId, resourceId }) =>
      isSameId(userId, owner.userId) &&
      isSameId(courseId, owner.courseId) &&
      isSameId(resourceId, owner.resourceId),
  );
/** All that the family who is signed in has said; whoever had the device before keeps theirs to themselves. */
export function voicesOfFamily({ state }: App): Promise<VoiceRecord[]> {
  const { id, family = [] } = state.asyncStorage;
  const members = [id, ...family.map(({ permit_user }) => permit_user)];
  return find(({ userId }) => members.some((member) => isSameId(member, userId)));
}
/** The newest first. */
async function find(isMeant: (record: VoiceRecord) => boolean): Promise<VoiceRecord[]> {
  // Of two within a second the later one stands first, too.
  const records = [...(await voices.read())].reverse().filter(isMeant);
  return records.sort((one, other) => other.createTime.localeCompare(one.createTime));
}

/** Puts it into the history, also while it is still growing. */
export async function keepVoice({ path, seconds }: Recorded, owner: VoiceOwner): Promise<VoiceRecord> {
  const { userId, courseId, resourceId, resourceTitle, answeredWork } = owner;
  const record: VoiceRecord = {
    createTime: datetimeFormatter(new Date()),
    userId,
    courseId,
    resourceTitle,
    resourceId,
    answeredWork,
    path,
    duration: timeFormatter(seconds),
    durationInSec: seconds,
  };
  // A full device keeps no file: then it can only be used right away.
  if (path === found(record).path)
    await voices.change((list) => [...list.filter((one) => one.path !== path), record]);
  return record;
}

export async function removeVoice({ path }: VoiceRecord): Promise<void> {
  await voices.change((list) => list.filter((one) => one.path !== path));
  await files.remove(path).catch(() => undefined);
}
