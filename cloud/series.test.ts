/*
 * Drives a whole cloud through its request handler and checks what a member gets back. Every test
 * starts from a new cloud and a new sign-in, and the cloud is closed afterwards. The first group
 * goes from a course's menu to its sections and on to the files they name. The others look at the
 * drawn letters, at how made files begin, and at the traces one finished section leaves in three
 * answers.
 */
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { type Cloud, createCloud, type Resource } from '.';
import { lettersToDraw } from './making/letters';
import { ask, memberOf } from './testClient';
import { orderFor } from './workshop/orders';
import { unitAbout } from './world/series';

let cloud: Cloud;
let me: { access_token: string };
beforeEach(async () => {
  cloud = createCloud();
  me = await memberOf(cloud, 'lok');
});
afterEach(() => cloud.close());

const coursesOf = (type: string): Resource[] =>
  [...cloud.world.resources.values()].filter((one) => one.type === type);

/** What a section of a course shows. */
const section = async (name: string, { id }: Resource) =>
  (await ask(cloud, `/resource-service${name}`, { ...me, id })).data;

const addressesIn = (value: unknown): string[] =>
  typeof value === 'string'
    ? value.startsWith('http://cloud.test/')
      ? [new URL(value).pathname]
      : []
    : Object.values(value ?? {}).flatMap(addressesIn);

const get = (address: string) =>
  cloud.handle({ method: 'GET', url: `http://cloud.test${address}`, headers: {} });

/**
 * Made files are only checked for an order and media files only for being on disk, so neither is
 * fetched. Any other address is asked of the cloud itself.
 */
async function isThere(address: string): Promise<boolean> {
  // The slash stays on: "/made/things/frog.png" is looked up as "/things/frog.png".
  if (address.startsWith('/made/')) return Boolean(orderFor(address.slice('/made'.length)));
  if (address.startsWith('/media/')) return existsSync(path.join(__dirname, address));
  return (await get(address)).status === 200;
}

/** What stands behind each card of a course's menu, and behind the menu itself. */
const behind: Record<string, string[]> = {
  MAIN: ['/main/get_item'],
  VOCAB: ['/trek/get_vocab'],
  MC: ['/trek/get_mc_question', '/trek/get_mc_answer'],
  EXTEND: ['/trek/get_extend_question', '/trek/get_extend_answer'],
  STORYBOOK: ['/trek/get_storybook'],
  menu: ['/trek/get_guide', '/trek/get_resources', '/trek/get_teach_tools', '/trek/get_worksheet'],
};

test.each(['trekway', 'learn', 'news', 'science', 'storybook_video'])(
  'whatever one opens in a course of the type %s has content, and all its files are there',
  async (type) => {
    // The comparison is by identity: a course counts only if it holds the very unit object that
    // unitAbout gives for its topic.
    for (const course of coursesOf(type).filter(
      ({ unit, school, isComing }) => !school && !isComing && unit === unitAbout(unit?.topic ?? ''),
    )) {
      const { images } = await section('/main/get', course);
      // Each type of card needs an entry in `behind`; without one the name below is undefined and
      // leads to no section.
      const cards: string[] = images.map((image: { type: string }) => image.type);
      for (const name of [...cards, 'menu'].flatMap((card) => behind[card])) {
        const addresses = addressesIn(await section(name, course));
        // At least three addresses are expected. The course and the section stand on both sides so
        // that a failure tells where it happened.
        expect([course.name.english, name, addresses.length > 2]).toEqual([course.name.english, name, true]);
        for (const address of addresses) expect([address, await isThere(address)]).toEqual([address, true]);
      }
    }
  },
);

test('all letters that are drawn are in the fonts; else make them anew with "make-media.ts letters"', () => {
  const letters = readFileSync(path.join(__dirname, 'media/letters/all.txt'), 'utf8');
  // Comparing with an empty list makes a failure print the missing letters themselves.
  expect(lettersToDraw().filter((letter) => !letters.includes(letter))).toEqual([]);
});

test.each([
  ['/made/things/frog.png', 'image/png', '\x89PNG'],
  ['/made/scenes/frog/thoughts/0.png', 'image/png', '\x89PNG'],
  [`/made/voices/cantonese/${encodeURIComponent('青蛙？')}.mp3`, 'audio/mpeg', '\xff\xf3'],
  ['/made/films/frog/PN/english/english.mp4', 'video/mp4', '\0\0\0'],
  ['/made/worksheets/frog/K1/zh.pdf', 'application/pdf', '%PDF'],
])('makes %s', async (address, type, begins) => {
  const { status, headers, body } = await get(address);
  expect([status, headers['content-type']]).toEqual([200, type]);
  // In latin1 each byte becomes one character, so a beginning such as '\x89PNG' is compared byte
  // by byte; utf8 would replace the bytes it can't read.
  expect(Buffer.from(body).toString('latin1').startsWith(begins)).toBe(true);
});

test('a finished section shows on the menu of the course, in the list of courses and in the chart', async () => {
  const course = coursesOf('trekway')[0];
  // Reads the same fact from three endpoints, each with its own form: a number, the letters Y and
  // N, and a count.
  const seen = async () => {
    const menu = await section('/main/get', course);
    const { data } = await ask(cloud, '/resource-service/course_item/get_list', { ...me, course_id: '3' });
    const row = data.rows.find(({ ref_id }: { ref_id: string }) => ref_id === course.id);
    const chart = (await ask(cloud, '/resource-service/user_log/get_chart', me)).data;
    return [menu.section.VOCAB.status, row.user_log.vocab_status, row.is_seen, chart[0].count];
  };
  // The state before the log is checked too, so the change below can only come from that one call.
  expect(await seen()).toEqual([0, 'N', 'N', 0]);
  const log = { id: course.id, location: 'zoa_app', type: 'vocab', value: '1' };
  await ask(cloud, '/resource-service/main/set_log', { ...me, ...log });
  expect(await seen()).toEqual([1, 'Y', 'Y', 1]);
});
