import type { Id } from '../../api/records';
import { storage } from '../../platform/storage';
import { unsignedAddress } from '../download/storedFiles';

interface Clip {
  file?: string | null;
}
/** A song among the items of a resource: its film by language, and its own sound tracks. */
export interface SongItem {
  lang?: Clip[] | null;
  sound?: Clip[] | null;
}
export interface Song {
  film: string;
  track?: string;
}
/** The first of each is the one that is played; without a film there is no song. */
export function songOf(item?: SongItem): Song | undefined {
  const film = item?.lang?.[0]?.file;
  return film ? { film, track: item.sound?.[0]?.file ?? undefined } : undefined;
}

const keyOf = (resourceId: Id): string => `plumgroveSong_${resourceId}`;

/** Without a network nobody tells which files belong to a song. Signatures run out, so they are left out. */
export function rememberSong(resourceId: Id, { film, track }: Song): void {
  const song: Song = { film: unsignedAddress(film), track: track && unsignedAddress(track) };
  void storage.setItem(keyOf(resourceId), JSON.stringify(song));
}
export const rememberedSong = (resourceId: Id): Promise<Song | undefined> =>
  storage.getItem(keyOf(resourceId)).then(
    (text) => (text ? JSON.parse(text) : undefined),
    () => undefined,
  );
