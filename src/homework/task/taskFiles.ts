import type { TaskFileRecord } from '../../api/records';
import type { App } from '../../app/App';
import { type FileKind, fileKind } from '../../courses/files/fileKinds';
import { clipFor, type Lesson, versionFor, versionsFor, voiceOf } from '../../courses/voices';
import { openAnyFile } from '../../media/openAnyFile';
import { isWebAddress } from '../../platform/fileTypes';

export interface TaskFile {
  /** Its place among all that belongs to the task, from 1. */
  number: number;
  /** As the teacher calls it. */
  name?: string;
  address: string;
  kind?: FileKind;
  stream?: string;
}
type Records = readonly TaskFileRecord[] | null | undefined;

/** What comes with a task, in the version for the family's voice. */
export const filesOf = (items: Records, { region, rsLanguage }: Lesson): TaskFile[] =>
  (items ?? []).flatMap(({ file, file_name, streaming_url, lang }, place) => {
    // Where the voice is said, the script may still be that of others.
    const spoken = [...versionsFor(lang, region), ...(lang ?? []).filter(({ vo_lang }) => !vo_lang)];
    const version = spoken.find((one) => voiceOf(one) === rsLanguage);
    const address = version?.file || file;
    if (!isWebAddress(address)) return [];
    // Few schools name a file in every language.
    const name = versionFor(lang, region, rsLanguage, 'lang')?.name || file_name || undefined;
    const stream = streaming_url || undefined;
    return [{ number: place + 1, name, address, kind: fileKind(address), stream }];
  });

/** The teacher reads aloud what there is to do. */
export const readingOf = (items: Records, { rsLanguage }: Lesson): string | undefined =>
  (items ?? []).map(({ sound }) => clipFor(sound, rsLanguage)).find(Boolean);

/** Opens a file of a task, or a work, in its viewer or player. */
export function openTaskFile(
  app: App,
  task: object,
  { address, stream, name }: Pick<TaskFile, 'address' | 'stream' | 'name'>,
  /** It may be kept and sent on. */
  isDownload = true,
): void {
  const streamingVideos = stream ? [stream] : [];
  openAnyFile(app, address, { isDownload, name, film: { ...task, streamingVideos, isDownload } });
}
