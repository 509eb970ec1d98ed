import { files } from '../platform/files';
import type { LocalFile } from '../platform/files.types';
import { fileName } from '../platform/fileTypes';
import {
  ask,
  type Caller,
  DONE,
  identity,
  NO_ANSWER,
  OFFLINE,
  type Reply,
  readReply,
  SIGNED_OUT,
  WRONG_CLOCK,
} from './ask';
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

type Refusal = 'offline' | 'noAnswer' | 'wrongClock' | 'signedOut' | 'notGranted';
/** What each means stands in `src/outbox/outcomes.ts`. */
export type UploadOutcome = 'done' | Refusal | 'noAddress' | 'storeIsSilent' | 'storeRefuses' | 'notRecorded';
export interface UploadReply<Outcome = UploadOutcome> {
  outcome: Outcome;
  /** The result or status with which the cloud has said so. */
  said?: number;
}
const REFUSALS: Partial<Record<number, Refusal>> = {
  [OFFLINE]: 'offline',
  [NO_ANSWER]: 'noAnswer',
  [WRONG_CLOCK]: 'wrongClock',
  [SIGNED_OUT]: 'signedOut',
};
/** Why a service hasn't said yes. */
export const refusalIn = ({ result }: Reply): UploadReply<Refusal> => ({
  outcome: REFUSALS[result] ?? 'notGranted',
  said: result,
});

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
): Promise<UploadReply> {
  const file = target.kind === 'user_record_comment/voice' ? asSound(made) : made;
  const service = target.kind === 'user/profile' ? 'user' : 'resource';
  const path = `/upload/token/${target.kind}`;
  const reply = await ask<UploadToken>(app, service, path, tokenFields(app, target, file));
  const isGranted =
    reply.result === DONE || (target.kind.startsWith('trek') && reply.result === GRANTED_ANYWAY);
  if (!isGranted) return refusalIn(reply);
  if (!reply.data?.sign_url) return { outcome: 'noAddress', said: reply.result };
  await sinks.onGranted?.(fileName(reply.data.sign_url));
  return putFile(reply.data, { path: file.uri, fileName: file.name, type: file.type }, sinks);
}

async function putFile(token: UploadToken, file: LocalFile, sinks: UploadSinks = {}): Promise<UploadReply> {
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
    if (status !== 200) return { outcome: 'storeRefuses', said: status };
    const { result } = readReply(body);
    if (result === DONE) return { outcome: 'done', said: result };
    return { outcome: result === NO_ANSWER ? 'storeIsSilent' : 'notRecorded', said: result };
  } catch {
    return { outcome: 'storeIsSilent' };
  }
}
