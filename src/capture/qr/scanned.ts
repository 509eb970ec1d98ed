import { type PrintedHosts, printedPages, readContentLink } from '../../links/contentLink';

/** What a code leads to. */
export type Scanned =
  | { kind: 'course' | 'resource'; url: string; isNew: boolean }
  | { kind: 'page'; url: string }
  | { kind: 'nothing' };

export function readScanned(text: string, hosts: PrintedHosts): Scanned {
  const url = text.replace(/ /g, '');
  if (!/^https?:\/\//i.test(url)) return { kind: 'nothing' };
  // Printed links carry marks of where they stand, and other pages may name one of ours there.
  const plain = url.replace(/[?#].*/s, '').replace(/\/+$/, '');
  const link = plain.startsWith('https://') ? readContentLink(plain, printedPages(hosts)) : undefined;
  if (!link) return { kind: 'page', url };
  return { kind: link.kind === 'course' ? 'course' : 'resource', url: plain, isNew: link.isNew };
}
