import { DONE } from '../api/ask';
import type { Id } from '../api/records';
import { fetchFullInfo } from '../api/resources';
import type { App } from '../app/App';
import { initOpenResource } from '../app/launcher/initOpenResource';
import { tellTrouble } from '../app/talk';
import { handleResourcePermission } from './contentLinks';

const NOT_FOR_YOU = [1402, 1403];

/** Opens the resource that a message names, with the player of its type. */
export async function translateResourceId(app: App, resourceId: Id): Promise<void> {
  const reply = await fetchFullInfo(app, resourceId);
  if (reply.result === DONE) {
    const { id, type } = reply.data;
    return initOpenResource(app, { ...reply.data, ref_id: id, res_type: type }, id);
  }
  if (NOT_FOR_YOU.includes(reply.result)) return handleResourcePermission(app, reply);
  return tellTrouble(app, reply, { retry: () => void translateResourceId(app, resourceId) });
}
