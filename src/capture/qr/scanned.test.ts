/*
 * Runs scanned texts through readScanned and compares the whole result: its kind, the tidied
 * address and whether the link is new. Hosts come from the deployment's settings, so the table
 * names none of its own.
 */
import { deployment } from '@deployment';
import { readScanned, type Scanned } from './scanned';

const live = `https://${deployment.webHosts.live}`;
const old = `https://${deployment.legacyWebHosts.hk}`;
/**
 * Each list of printed hosts gives its first entry.
 */
const [mainland, printed] = [deployment.printedHosts.mainland, deployment.printedHosts.legacy].map(
  ([host]) => `https://${host}`,
);

// Known links lose query, hash and stray spaces. On the older hosts "main" counts as new and
// "video" doesn't. A known address inside another's query, or one with http, is just a page; text
// that merely contains an address is nothing.
test.each<[string, Scanned]>([
  [`${live}/hk/resource/45?from=print`, { kind: 'resource', url: `${live}/hk/resource/45`, isNew: true }],
  [`${live}/resource/45/answer#`, { kind: 'resource', url: `${live}/resource/45/answer`, isNew: true }],
  [`${live} /course/ab12/?a=1 `, { kind: 'course', url: `${live}/course/ab12`, isNew: true }],
  [`${old}/resource/main/678`, { kind: 'resource', url: `${old}/resource/main/678`, isNew: true }],
  [`${old}/resource/video/678`, { kind: 'resource', url: `${old}/resource/video/678`, isNew: false }],
  [`${mainland}/en/course/ab12`, { kind: 'course', url: `${mainland}/en/course/ab12`, isNew: true }],
  [`${printed}/resource/video/678`, { kind: 'resource', url: `${printed}/resource/video/678`, isNew: false }],
  [`https://host/?next=${live}/course/5`, { kind: 'page', url: `https://host/?next=${live}/course/5` }],
  [
    `http://${deployment.webHosts.live}/course/5`,
    { kind: 'page', url: `http://${deployment.webHosts.live}/course/5` },
  ],
  ['https://somewhere.test/', { kind: 'page', url: 'https://somewhere.test/' }],
  ['tel:5555 see http://x', { kind: 'nothing' }],
  ['javascript:alert(1)//https://x', { kind: 'nothing' }],
  ['plum', { kind: 'nothing' }],
])('a code with %s', (text, scanned) => expect(readScanned(text, deployment)).toEqual(scanned));
