import { newSecret, scriptTag, textPage } from './textPage';

/**
 * Pages without an origin can't be told apart by it. So the app's own says when it goes, by a word that no other page
 * knows: what stands there afterwards is a stranger.
 */
export function inlinePage(html: string, script = '', isText = false) {
  const farewell = newSecret();
  const scripts = [`addEventListener('pagehide', () => parent.postMessage('${farewell}', '*'))`, script];
  const page = isText
    ? inOurLanguage(textPage(html, ...scripts))
    : html + scripts.map((own) => scriptTag(own)).join('');
  return { farewell, html: page };
}
/** Where commas stand, and how some characters are drawn, depends on it. */
const inOurLanguage = (page: string): string =>
  page.replace('<!doctype html>', `$&<html lang="${document.documentElement.lang}">`);

let strict: boolean | undefined;
/** Whether the host's policy stops scripts that stand within a page. It would hold for a page of the app's own, too. */
export function isStrict(): boolean {
  if (strict === undefined) {
    const probe = document.createElement('script');
    probe.text = 'document.currentScript.remove()';
    document.head.append(probe);
    strict = probe.isConnected;
    probe.remove();
  }
  return strict;
}
/** There it is written into a file that the host serves without its policy. */
export const WRITTEN_PAGE = `${process.env.EXPO_BASE_URL ?? ''}/page.html`;
