/*
 * Sends a visit to the handler named by the first word of its address. The three services share
 * one wrapper, `signed`, which asks the gateway first, then looks the path up in a merged table of
 * endpoints and turns the answer into JSON. The other parts get the visit as it came and make
 * their own reply.
 */
import { mediaFile } from './files';
import { createGateway } from './gateway';
import { type CloudReply, json, plain, type Visit } from './http';
import { pages } from './pages';
import { account } from './services/account';
import { articles } from './services/articles';
import { coins } from './services/coins';
import { courses } from './services/courses';
import { diary } from './services/diary';
import { joining } from './services/joining';
import { legacy } from './services/legacy';
import { marking } from './services/marking';
import { messages } from './services/messages';
import { papers } from './services/papers';
import { progress } from './services/progress';
import { resources } from './services/resources';
import { school } from './services/school';
import { series } from './services/series';
import type { Endpoints, Means } from './services/service';
import { submissions } from './services/submissions';
import { profileUpload, workUploads } from './services/uploads';
import { noteUsage } from './services/usage';
import { wall } from './services/wall';

export type Part = (visit: Visit) => CloudReply | Promise<CloudReply>;

export const notFound = (): CloudReply => plain('Not found', 404);

/** What lies below the first word of an address. */
export function createParts(means: Means): Record<string, Part> {
  // Created once, so the signed services share this one gateway rather than having one each.
  const refusal = createGateway(means.now);
  const signed =
    (endpoints: Endpoints): Part =>
    (visit) => {
      const endpoint = endpoints[visit.path];
      // A refusal comes before the lookup, so only a visit that passed the gateway learns that a
      // path is unknown. In the merged object the means win over fields of the visit with the same
      // name.
      return refusal(visit) ?? (endpoint ? json(endpoint({ ...visit, ...means })) : notFound());
    };

  // Where two spread tables hold the same path, the later one answers.
  return {
    'user-service': signed({ ...account, ...joining, ...coins, ...messages, ...profileUpload }),
    'resource-service': signed({
      ...courses,
      ...diary,
      ...marking,
      ...papers,
      ...progress,
      ...resources,
      ...school,
      ...series,
      ...submissions,
      ...wall,
      ...workUploads,
    }),
    'article-service': signed(articles),
    legacy: (visit) => legacy(visit, means),
    pages: (visit) => pages(visit, means),
    log: (visit) => noteUsage(visit, means),
    media: mediaFile,
  };
}
