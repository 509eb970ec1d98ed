import type { Deployment } from '../../../../deployment/types';

type Hosts = Pick<Deployment, 'webHosts' | 'legacyWebHosts'>;
/** What of the app a link in a notice leads to; "outside" for every other page. */
export type NewsTarget = 'course' | 'resource' | 'oldResource' | 'award' | 'outside';

/** Only host and path say whose page it is: other pages may name ours in their parameters. */
export function newsTarget(url: string, { webHosts, legacyWebHosts }: Hosts): NewsTarget {
  const [, host = '', path = ''] = /^https?:\/\/([^/?#]*)([^?#]*)/i.exec(url) ?? [];
  const isOf = (hosts: object) => Object.values(hosts).includes(host.toLowerCase());
  const names = (...words: string[]) => words.some((word) => path.includes(word));
  if (isOf(webHosts)) {
    if (names('course')) return 'course';
    if (names('resource')) return 'resource';
    if (names('capsule', 'fishgame')) return 'award';
  }
  return isOf(legacyWebHosts) && names('resource') ? 'oldResource' : 'outside';
}
