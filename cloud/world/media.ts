import type { Path } from '../http';
import type { Text } from '../making/words';
import index from '../media/index.json';

export interface Topic {
  slug: string;
  name: Text;
  /** A sentence about it. */
  line: Text;
  picture: string;
  film?: Record<'cantonese' | 'putonghua' | 'english', string>;
}
export interface Song {
  slug: string;
  name: Text;
  /** In which it is sung. */
  voice: string;
  film: string;
  sung: string;
  music: string;
  picture: string;
  lyrics: Text;
}
interface Media {
  topics: Topic[];
  songs: Song[];
  stream: string;
  documents: { name: Text; file: string }[];
  photos: string[];
  people: Record<string, string>;
}

export const media: Media = index;

/** Where a file of the media is served. */
export const served = (file: string): Path => `/media/${file}`;

/** Only these have a film, in three voices. */
export const filmed: Topic[] = media.topics.filter(({ film }) => film);

export const songIn = (track: string): Song =>
  media.songs.find(({ voice }) => voice === track) ?? media.songs[0];

export const topicsAbout = (...slugs: string[]): Topic[] =>
  slugs.flatMap((slug) => media.topics.filter((topic) => topic.slug === slug));

/** One after the other, and again from the first. */
export const turn = <T>(list: T[], place: number): T => list[place % list.length];
