/*
 * Gathers the lists of topics, songs, papers, photos, people and categories into one plain object
 * of names and file paths. It makes no files: the paths are put together from slugs, so whatever
 * writes the media has to use the same folders and endings. Changing a slug or a key therefore
 * changes the path as well. A topic has films only if `stillAt` is given, and 0 counts as given
 * because the test is for undefined.
 */
import { categories } from './categories';
import { papers } from './papers';
import { crafts } from './photos/crafts';
import { portraits } from './portraits';
import { songs } from './songs/songs';
import { topics } from './topics';

/**
 * `Object.keys` is typed as plain strings; the cast brings back the exact names, which is right as
 * long as the record holds no keys beyond its type.
 */
const keys = <K extends string>(record: Record<K, unknown>) => Object.keys(record) as K[];

const filmsOf = (slug: string) => ({
  cantonese: `films/${slug}-cantonese.mp4`,
  putonghua: `films/${slug}-putonghua.mp4`,
  english: `films/${slug}-english.mp4`,
});

/** What the cloud reads to know which media there are. */
export const catalogue = {
  topics: topics.map(({ slug, name, line, stillAt }) => ({
    slug,
    name,
    line,
    picture: `pictures/${slug}.png`,
    film: stillAt === undefined ? undefined : filmsOf(slug),
  })),
  songs: songs.map(({ slug, name, lyrics, voice }) => ({
    slug,
    name,
    voice,
    film: `songs/${slug}.mp4`,
    sung: `songs/${slug}-sung.mp3`,
    music: `songs/${slug}-music.mp3`,
    picture: `pictures/song-${slug}.png`,
    lyrics,
  })),
  stream: 'stream/index.m3u8',
  documents: papers.map(({ slug, name, pages }) => ({
    slug,
    name,
    file: `documents/${slug}.pdf`,
    pages: pages.length,
  })),
  photos: keys(crafts).map((slug) => `photos/${slug}.jpg`),
  people: Object.fromEntries(keys(portraits).map((who) => [who, `people/${who}.png`])),
  menu: keys(categories).map((slug) => ({ slug, file: `menu/${slug}.png` })),
};
