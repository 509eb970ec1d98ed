import { setTimeout as pause } from 'node:timers/promises';
import { stripVTControlCharacters } from 'node:util';

export const isUp = (address) =>
  fetch(`${address}/status`).then(
    (reply) => reply.ok,
    () => false,
  );

/** Waits for a development server, then has it build the page. Answers with the reason when that fails. */
export async function buildPage(address) {
  for (let tries = 0; !(await isUp(address)); tries++) {
    if (tries > 300) return 'The development server does not answer.';
    await pause(200);
  }
  const document = await (await fetch(address)).text();
  const bundle = /<script src="([^"]+)"/.exec(document)?.[1].replaceAll('&amp;', '&');
  const reply = await fetch(address + bundle);
  return reply.ok ? undefined : stripVTControlCharacters((await reply.json()).message);
}
