/*
 * Finds a Chromium or Chrome for the scripts and, on Linux as root with apt-get, first installs
 * what is missing. ensureChromium keeps the one promise of lookOrInstall, which searches, installs
 * if it may, and searches again.
 */
import { exec } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';
import { stop } from './packages.mjs';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome.exe',
  'msedge.exe',
];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

/**
 * The output of an installation can be far longer than exec allows by default, which would end the
 * command. The variable keeps apt from asking questions that nobody would answer.
 */
const command = (line) =>
  promisify(exec)(line, { maxBuffer: 1e8, env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
/**
 * True only if the command succeeds and prints something: fc-list also succeeds when it finds no
 * font, but then prints nothing.
 */
const answers = (line) =>
  command(line).then(
    ({ stdout }) => stdout !== '',
    () => false,
  );

/**
 * Holds the promise, not its result, so that a second caller during the installation waits for the
 * same one.
 */
let asked;
/**
 * Where Chromium is. On a machine that it may change, it installs the browser and a font for Chinese: once, whoever asks
 * meanwhile.
 */
export const ensureChromium = () => {
  asked ??= lookOrInstall();
  return asked;
};

async function lookOrInstall() {
  const missing = [];
  if (!findChromium()) missing.push('chromium');
  if (process.platform === 'linux' && !(await answers('fc-list :lang=zh')))
    missing.push('fontconfig', 'fonts-noto-cjk');
  // Windows has no getuid, which then gives undefined and not 0. Where installing isn't possible,
  // a missing font alone stops nothing.
  if (missing.length && process.getuid?.() === 0 && (await answers('command -v apt-get'))) {
    console.log(`Installing ${missing.join(', ')}…`);
    await command(
      `apt-get update && apt-get install --yes --no-install-recommends ${missing.join(' ')}`,
    ).catch(({ stdout, stderr }) =>
      stop(`${stdout}${stderr}\nThe system's packages could not be installed.`),
    );
  }
  return (
    findChromium() ??
    stop('No Chromium or Chrome was found. Install one, or set CHROMIUM to the path of its program.')
  );
}

function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  // CHROMIUM goes first, then the path, name by name through all folders, then the usual places. A
  // CHROMIUM that names no existing file is passed over.
  return [process.env.CHROMIUM, ...onPath, ...USUAL_PLACES].find((path) => path && existsSync(path));
}
