/*
 * Writes settings to a temporary file, has a Node process of its own load them through the
 * deployment script, and compares what that prints: the log host, or the message of the fault. The
 * calls share one file, each overwriting the last, which works because writing and running are
 * both synchronous.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { deployment } from './local';
import type { Deployment } from './types';

const folder = mkdtempSync(path.join(tmpdir(), 'plumgrove-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** The local settings with other hosts and keys, in a file outside the project. */
const OURS = JSON.stringify(deployment)
  .replace(/localhost|plumgrove\.test|test\.plumgrove/g, 'grove.example')
  .replaceAll('http://', 'https://')
  .replace(/[\da-z]{32,}/g, 'ours$&');

/** What a build says before it begins, or the settings that it takes along. */
function build(change?: (ours: Deployment) => void): string {
  // Parsed anew for each call, so no change reaches the next build. It also parts the regions,
  // which share one object in the local settings: a change to hk's user leaves the other four
  // alone.
  const ours = JSON.parse(OURS);
  change?.(ours);
  // JSON leaves out what is undefined, so a setting set to undefined is missing from the file
  // altogether.
  return read(written(`export const deployment = ${JSON.stringify(ours)};`));
}
function written(text: string): string {
  const file = path.join(folder, 'ours.ts');
  writeFileSync(file, text);
  return file;
}
function read(file: string): string {
  const script =
    "try { console.log(require(require('./scripts/deployment').deploymentModule()).deployment.logHost) } catch (fault) { console.log(fault.message) }";
  const env = { ...process.env, PLUMGROVE_DEPLOYMENT: file };
  // The script catches the fault and prints it, so the process ends normally and execFileSync
  // returns the message instead of throwing. Its require starts from the working directory, hence
  // the project's root.
  return execFileSync(process.execPath, ['-e', script], { cwd: path.join(__dirname, '..'), env }).toString();
}

test('a build takes settings from outside the project, and does without some', () => {
  const without = (ours: Deployment) => Object.assign(ours, { accountRemoval: undefined });
  for (const change of [undefined, without]) expect(build(change)).toBe('grove.example:4810/log\n');
});

test('a build without settings, or with faulty ones, says what to mend', () => {
  expect(read('')).toContain('PLUMGROVE_DEPLOYMENT=');
  expect(read('nowhere.ts')).toContain('nowhere.ts');
  // The text is 27 characters long, so the message has to point at its very end.
  expect(read(written('export const deployment = {'))).toContain('ours.ts:1:27');
  const said = build((ours) => {
    Object.assign(ours, { hotlin: ours.hotline, hotline: undefined });
    ours.baseUrl.hk.user = 'https://user.grove.example';
    ours.appSecret.my = deployment.appSecret.my;
    ours.productSites.cn = 'cn.grove.example';
    ours.resourceLinkPrefixes.push('www.grove.example');
    ours.awardHost += '/';
    ours.stores.android = 'http://grove.example/app';
    ours.supportEmail.tw = deployment.supportEmail.tw;
    ours.basePath = 'kids';
  });
  // Keeps the first word of lines indented by exactly two spaces; other lines become an empty list
  // and vanish.
  const named = said.split('\n').flatMap((line) => /^ {2}(\S+) /.exec(line)?.[1] ?? []);
  // Unknown names come first, then the rest in the order of the local settings, not of the changes
  // above; the pattern of basePath is checked last.
  expect(named).toEqual([
    'hotlin',
    'baseUrl.hk.user',
    'appSecret.my',
    'productSites.cn',
    'resourceLinkPrefixes',
    'awardHost',
    'stores.android',
    'hotline',
    'supportEmail.tw',
    'basePath',
  ]);
});
