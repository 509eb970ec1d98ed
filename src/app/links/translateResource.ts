/*
 * Fetches a resource by its id and hands it to the kid home to open, or tells the user why that
 * failed.
 */
import { ask, DONE, identity, NO_ANSWER, OFFLINE } from '../../api/ask';
import type { Id, ResourceFullInfo } from '../../api/records';
import type { App } from '../App';
import { textOf } from '../pack';
import { handleResourcePermission } from './contentLinks';

/** Opens the resource that a message names, with the player of its type. */
export async function translateResourceId(app: App, resourceId: Id): Promise<void> {
  const say = (key: 'message' | 'iGotIt' | 'retry' | 'noConnection' | 'timeout' | 'getDataFailure') =>
    textOf(app._langPack, app.state.language, key);
  const reply = await ask<ResourceFullInfo>(app, 'resource', '/main/get_full_info', {
    ...identity(app),
    id: resourceId,
    checksum: '',
  });
  if (reply.result === DONE) {
    const { id, type } = reply.data;
    return app.state.references.KidHome?._initOpenResource({ ...reply.data, ref_id: id, res_type: type }, id);
  }
  if (reply.result === 1402 || reply.result === 1403) return handleResourcePermission(app, reply);
  // Only an outage adds the retry button, which runs the whole function again with the same id.
  // OFFLINE says `noConnection`, NO_ANSWER says `timeout`, and any other result left here says
  // `getDataFailure` with `iGotIt` alone.
  const isOutage = reply.result === OFFLINE || reply.result === NO_ANSWER;
  const text = reply.result === OFFLINE ? 'noConnection' : isOutage ? 'timeout' : 'getDataFailure';
  const again = { text: say('retry'), onPress: () => void translateResourceId(app, resourceId) };
  app._alert(say('message'), say(text), [{ text: say('iGotIt') }, ...(isOutage ? [again] : [])]);
}
