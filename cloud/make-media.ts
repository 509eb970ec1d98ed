/*
 * Draws, records and prints the media, one named step after another. make picks the steps from the
 * command line, and each writes its results below the media folder through place. Films are first
 * drawn into a draft in a temporary folder and get their sound when they are put in place. The
 * drafts are overwritten from film to film, so each must be finished before the next begins.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { catalogue } from './making/catalogue';
import { categories } from './making/categories';
import { addSound, asStream, film } from './making/films';
import { saveLetters } from './making/letters';
import { narration, spoken } from './making/narration';
import { papers } from './making/papers';
import { letter } from './making/papers/letter';
import { print } from './making/papers/print';
import { crafts } from './making/photos/crafts';
import { savePhoto } from './making/photos/photo';
import { saveCutOut, savePicture } from './making/pictures';
import { portraits } from './making/portraits';
import { songScene } from './making/songs/film';
import { play } from './making/songs/play';
import { songs } from './making/songs/songs';
import { background } from './making/sound/music';
import { finished, saveMp3 } from './making/sound/sound';
import type { Voice } from './making/sound/voice';
import { pictureView, type View } from './making/stage';
import { stream, streamSeconds } from './making/stream';
import { topics } from './making/topics';

/*
 * Makes all that children see and hear from the cloud on this machine:
 *   npx tsx cloud/make-media.ts            everything, in a few minutes
 *   npx tsx cloud/make-media.ts pictures   only some of the steps below
 * It needs ffmpeg, sox, espeak-ng, chromium, fonttools and the Noto CJK fonts.
 */

const media = join(__dirname, 'media');
const drafts = mkdtempSync(join(tmpdir(), 'media-'));
/**
 * 200 units on 288 pixels, so one unit of a drawing is 1.44 pixels wide.
 */
const icon: View = { box: '0 0 200 200', width: 288, height: 288 };
const filmSeconds = 10;
const toTheFamily = [
  '親愛的家長：請和孩子一起種一顆種子，每天看看它。',
  'Dear family, please plant a seed with your child and look at it every day.',
];

/**
 * Makes the folder first, so steps can run in any order and on an empty disk. An empty part drops
 * out of the path: place('', 'index.json') is a file directly in media, and place('letters', '')
 * is the folder itself.
 */
function place(folder: string, file: string): string {
  mkdirSync(join(media, folder), { recursive: true });
  return join(media, folder, file);
}

async function filmsOfTopics(): Promise<void> {
  const draft = join(drafts, 'film.mp4');
  // A topic has a film if it has a stillAt, and 0 counts as one. The filter comes before entries,
  // so narration gets the number among the filmed topics, from 1, and not the place in the whole
  // list.
  for (const [i, topic] of topics.filter(({ stillAt }) => stillAt !== undefined).entries()) {
    // Drawn once for each topic and then used for every voice, as the voices differ in sound
    // alone.
    await film(draft, topic.scene, filmSeconds);
    for (const voice of Object.keys(spoken) as Voice[])
      addSound(
        draft,
        narration(topic, voice, i + 1, filmSeconds),
        place('films', `${topic.slug}-${voice}.mp4`),
      );
  }
}

async function filmsOfSongs(): Promise<void> {
  const draft = join(drafts, 'song.mp4');
  for (const song of songs) {
    const { score, sung, music } = play(song);
    savePicture(place('pictures', `song-${song.slug}.png`), pictureView, song.stage(10));
    saveMp3(place('songs', `${song.slug}-sung.mp3`), sung);
    saveMp3(place('songs', `${song.slug}-music.mp3`), music);
    // The film lasts as long as the score, whose seconds come from the same play as the sound.
    await film(draft, songScene(song, score), score.seconds);
    addSound(draft, sung, place('songs', `${song.slug}.mp4`));
  }
}

async function streamOfADay(): Promise<void> {
  const draft = join(drafts, 'stream.mp4');
  // Film and music get the same length, so neither runs out before the other.
  await film(draft, stream, streamSeconds);
  asStream(draft, finished(background(2, streamSeconds)), place('stream', 'index.m3u8'));
}

function pictures(): void {
  // Topics without a film are included here and drawn at second 0.
  for (const { slug, scene, stillAt = 0 } of topics)
    savePicture(place('pictures', `${slug}.png`), pictureView, scene(stillAt));
}

function people(): void {
  for (const [who, content] of Object.entries(portraits))
    saveCutOut(place('people', `${who}.png`), icon, content);
}

function menu(): void {
  for (const [slug, content] of Object.entries(categories))
    savePicture(place('menu', `${slug}.png`), icon, content);
}

function photos(): void {
  for (const [slug, content] of Object.entries(crafts)) savePhoto(place('photos', `${slug}.jpg`), content);
}

async function documents(): Promise<void> {
  writeFileSync(place('documents', 'to-the-family.docx'), letter(toTheFamily));
  for (const paper of papers) await print(paper, place('documents', `${paper.slug}.pdf`));
}

/**
 * The keys are the names for the command line, and their order is the order of a full run.
 */
const steps: Record<string, () => void | Promise<void>> = {
  index: () => writeFileSync(place('', 'index.json'), `${JSON.stringify(catalogue, null, 1)}\n`),
  pictures,
  people,
  menu,
  photos,
  documents,
  films: filmsOfTopics,
  songs: filmsOfSongs,
  stream: streamOfADay,
  letters: () => saveLetters(place('letters', '')),
};

async function make(wanted: string[]): Promise<void> {
  // Names are checked before anything runs, so a misspelt last step doesn't show up after minutes
  // of work.
  const unknown = wanted.filter((step) => !steps[step]);
  if (unknown.length)
    throw new Error(`There is no step ${unknown.join(', ')}; there are ${Object.keys(steps).join(', ')}`);
  // Without names everything is made. Otherwise the order given counts, and a name given twice
  // runs twice.
  for (const step of wanted.length ? wanted : Object.keys(steps)) await steps[step]();
}

// The drafts go whether the steps succeed or fail; finally passes a failure on, so it is still
// reported.
make(process.argv.slice(2)).finally(() => rmSync(drafts, { recursive: true }));
