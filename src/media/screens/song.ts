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
