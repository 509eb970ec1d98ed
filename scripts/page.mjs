import { setTimeout as pause } from 'node:timers/promises';
import { stripVTControlCharacters } from 'node:util';

export const isUp = (address) =>
  fetch(`${address}/status`).then(
    (reply) => reply.ok,
    () => false,
  );
const hasBegun = async (address) => {
  for (let tries = 0; tries < 300; tries++) {
    if (await isUp(address)) return true;
    await pause(200);
  }
  return false;
};

/** Has a development server build something. Answers with its code, or with the reason when that fails. */
export async function build(address, place) {
  if (!(await hasBegun(address))) return { fault: 'The development server does not answer.' };
  const reply = await fetch(address + place);
  return reply.ok
    ? { code: await reply.text() }
    : { fault: stripVTControlCharacters((await reply.json()).message) };
}

/** Waits for a development server, then has it build the page. Answers with the reason when that fails. */
export async function buildPage(address) {
  const page = await build(address, '/');
  const bundle = /<script src="([^"]+)"/.exec(page.code)?.[1].replaceAll('&amp;', '&');
  return page.fault ?? (await build(address, bundle)).fault;
}
