import type { Renewal } from './renewal.types';

const scriptsOf = (page: Document): string[] =>
  [...page.querySelectorAll('script[src]')].map((script) => script.getAttribute('src') ?? '');
const running = scriptsOf(document);

/** Whether the host has another release than the one that runs. */
async function hasNewRelease(): Promise<boolean> {
  const reply = await fetch(`${process.env.EXPO_BASE_URL ?? ''}/`, { cache: 'no-store' });
  const scripts = scriptsOf(new DOMParser().parseFromString(await reply.text(), 'text/html'));
  return reply.ok && scripts.some((script) => !running.includes(script)) && isFirstTime(scripts.join());
}

const LOADED = 'plumgroveRelease';
/** An old page may come back from some store on the way: each release is loaded once. */
function isFirstTime(release: string): boolean {
  if (sessionStorage.getItem(LOADED) === release) return false;
  sessionStorage.setItem(LOADED, release);
  return true;
}
const isWriting = (): boolean =>
  [...document.querySelectorAll<HTMLInputElement>('input, textarea')].some(({ value }) => value);

/** The page goes meanwhile, unless somebody keeps it. */
const GOES = 5000;

export const renewal: Renewal = {
  hasStore: false,
  fetchPart: (load, isAsked) =>
    load().catch(async (error) => {
      await renewal.renew(isAsked);
      throw error;
    }),
  async renew(isAsked = false) {
    if (isWriting() && !isAsked) return;
    if (!(await hasNewRelease().catch(() => false))) return;
    location.reload();
    await new Promise((gone) => setTimeout(gone, GOES));
  },
};
