import type { Deployment } from '../../../deployment/types';
import { readContentLink } from '../../links/contentLink';

/** What a code leads to. */
export type Scanned =
  | { kind: 'course' | 'resource'; url: string; isNew: boolean }
  | { kind: 'page'; url: string }
  | { kind: 'nothing' };

export function readScanned(text: string, hosts: Pick<Deployment, 'webHosts' | 'legacyWebHosts'>): Scanned {
  const url = text.replace(/ /g, '');
  if (!/^https?:\/\//i.test(url)) return { kind: 'nothing' };
  const link = url.startsWith('https://') ? readContentLink(url, hosts) : undefined;
  if (!link) return { kind: 'page', url };
  const kind = link.kind === 'course' ? 'course' : 'resource';
  // Printed links carry marks of where they stand.
  return { kind, url: url.replace(/[?#].*/s, '').replace(/\/+$/, ''), isNew: link.isNew };
}
