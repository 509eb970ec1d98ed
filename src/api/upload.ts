import { files } from '../platform/files';
import type { LocalFile } from '../platform/files.types';
import { fileName } from '../platform/fileTypes';
import { ask, type Caller, DONE, identity, isOutage, readReply, SIGNED_OUT } from './ask';
import type { Fields } from './client';
import type { Id } from './records';

/** A file as capture tools hand it over. */
export interface UploadFileInfo {
  lastModified: string;
  lastModifiedDate: string;
  name: string;
  size: number;
  type: string;
  uri: string;
}
interface UploadToken {
  sign_url: string;
  'x-oss-callback': string;
}
type Answer = { res_id: Id; course_id: Id };
type Exploration = { res_id: Id; section: 'THINK' | 'EXTEND' | 'WORKSHEET'; section_id: Id };
type Comment = { merchant_id: Id; ur_id: Id; course_id: Id; res_id: Id };
/** What is uploaded, and the records it belongs to. */
export type UploadTarget =
  | { kind: 'user/profile' }
  | ({ kind: 'user_record/add' } & Answer)
  | ({ kind: 'user_record/update'; id: Id } & Answer)
  | ({ kind: 'trek_user_record/add' } & Exploration)
  | ({ kind: 'trek_user_record/update'; id: Id } & Exploration)
  | ({ kind: 'user_record_comment/file' | 'user_record_comment/voice' } & Comment);

/** The store has the file, or not. */
export const STORE_IS_SILENT = 3;
/** 1 not stored, 2 refused by the store, 4 no permission, 6 an answer that can't be read. */
type UploadFailure = 1 | 2 | typeof STORE_IS_SILENT | 4 | 6;
export type UploadOutcome = 'done' | 'timeout' | 'signedOut' | UploadFailure;
export interface UploadSinks {
  /** The cloud is ready to take the file, which it will keep under this name. */
  onGranted?: (storedAs: string) => unknown;
  onStart?: () => void;
  /** Each whole percent once. */
  onProgress?: (percent: number) => void;
  /** Ends it: nobody wants it to arrive any more. */
  signal?: AbortSignal;
}

const GRANTED_ANYWAY = 1400;

function tokenFields(app: Caller, { kind, ...ids }: UploadTarget, file: UploadFileInfo): Fields {
  const isComment = kind.startsWith('user_record_comment');
  const meta: Fields = {
    'meta[lastModified]': isComment ? Date.now() : file.lastModified,
    ...(isComment ? {} : { 'meta[lastModifiedDate]': file.lastModifiedDate }),
    'meta[name]': file.name,
    'meta[size]': file.size,
    'meta[type]': file.type,
  };
  const language = isComment ? { lang: app.state.language } : {};
  const product = kind === 'user/profile' ? {} : { app_type: 'ZOA_APP' };
  return { ...identity(app), ...ids, ...meta, ...language, ...product };
}

/** What a teacher says is kept as a sound, whatever the device has recorded it in. */
const asSound = (file: UploadFileInfo): UploadFileInfo => ({
  ...file,
  name: `${file.name.replace(/\.\w+$/, '')}.mp3`,
  type: 'audio/mpeg',
});

/** The one way in which a family's file reaches the cloud: a permission for this file, then the file itself. */
export async function uploadWithToken(
  app: Caller,
  target: UploadTarget,
  made: UploadFileInfo,
  sinks: UploadSinks = {},
): Promise<UploadOutcome> {
  const file = target.kind === 'user_record_comment/voice' ? asSound(made) : made;
  const service = target.kind === 'user/profile' ? 'user' : 'resource';
  const path = `/upload/token/${target.kind}`;
  const reply = await ask<UploadToken>(app, service, path, tokenFields(app, target, file));
  if (isOutage(reply)) return 'timeout';
  if (reply.result === SIGNED_OUT) return 'signedOut';
  const isGranted =
    reply.result === DONE || (target.kind.startsWith('trek') && reply.result === GRANTED_ANYWAY);
  if (!isGranted) return 4;
  if (!reply.data?.sign_url) return 6;
  await sinks.onGranted?.(fileName(reply.data.sign_url));
  return putFile(reply.data, { path: file.uri, fileName: file.name, type: file.type }, sinks);
}

async function putFile(token: UploadToken, file: LocalFile, sinks: UploadSinks = {}): Promise<UploadOutcome> {
  let told: number | undefined;
  const onProgress = (sent: number, expected: number) => {
    const percent = Math.floor((100 * sent) / expected);
    if (expected <= 0 || percent === told) return;
    told = percent;
    sinks.onProgress?.(percent);
  };
  try {
    const { status, body } = await files.upload({
      url: token.sign_url,
      headers: { 'Content-Type': '', 'x-oss-callback': token['x-oss-callback'] },
      file,
      onStart: sinks.onStart,
      onProgress,
      signal: sinks.signal,
    });
    if (status !== 200) return 2;
    return readReply(body).result === DONE ? 'done' : 1;
  } catch {
    return STORE_IS_SILENT;
  }
}
