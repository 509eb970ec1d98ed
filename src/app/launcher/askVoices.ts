import { ask, DONE, identity, OFFLINE } from '../../api/ask';
import type { Id } from '../../api/records';
import { askUser } from '../../home/alerts';
import type { App } from '../App';
import { defaultVoices, offeredVoices, type ResourceDisplayInfo, titleOf } from './offeredVoices';
import type { VoiceCode } from './voices';

export interface VoiceOffer {
  voices: VoiceCode[];
  title?: string;
}
/** The story is known, but not out yet. */
const COMING = 2;

/** Which voices tell a resource. None when it isn't out yet, or when the user gives up waiting for a network. */
export async function askVoices(app: App, id: Id): Promise<VoiceOffer | undefined> {
  const { region, language } = app.state;
  const fields = { ...identity(app), id };
  const reply = await ask<ResourceDisplayInfo>(app, 'resource', '/main/get_full_display_info', fields);
  if (reply.result === OFFLINE)
    return (await askUser(app, 'noConnection', ['retry', 'cancel'])) === 'retry'
      ? askVoices(app, id)
      : undefined;
  if (reply.result === COMING) {
    await askUser(app, 'comingSoon');
    return undefined;
  }
  if (reply.result !== DONE || !reply.data) return { voices: defaultVoices(region) };
  return { voices: offeredVoices(reply.data, region), title: titleOf(reply.data, region, language) };
}
