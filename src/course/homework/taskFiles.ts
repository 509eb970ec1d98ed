import type { TaskFileRecord } from '../../api/records';
import { type FileKind, kindOf } from '../../courses/files/fileKinds';
import { clipFor, type Lesson, versionsFor, voiceOf } from '../../courses/voices';
import { isWebAddress } from '../../platform/fileTypes';

export interface TaskFile {
  /** As the teacher calls it. */
  name?: string;
  address: string;
  kind?: FileKind;
  stream?: string;
}
type Records = readonly TaskFileRecord[] | null | undefined;

/** What comes with a task, in the version for the family's voice. */
export const filesOf = (items: Records, { region, rsLanguage }: Lesson): TaskFile[] =>
  (items ?? []).flatMap(({ file, file_name, streaming_url, lang }) => {
    // Where the voice is said, the script may still be that of others.
    const spoken = [...versionsFor(lang, region), ...(lang ?? []).filter(({ vo_lang }) => !vo_lang)];
    const version = spoken.find((one) => voiceOf(one) === rsLanguage);
    const address = version?.file || file;
    if (!isWebAddress(address)) return [];
    return [
      { name: file_name || undefined, address, kind: kindOf(address), stream: streaming_url || undefined },
    ];
  });

/** The teacher reads aloud what there is to do. */
export const readingOf = (items: Records, { rsLanguage }: Lesson): string | undefined =>
  (items ?? []).map(({ sound }) => clipFor(sound, rsLanguage)).find(Boolean);
