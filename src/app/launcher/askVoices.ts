import { DONE, OFFLINE } from '../../api/ask';
import type { Id } from '../../api/records';
import { COMING, fetchDisplayInfo } from '../../api/resources';
import type { App } from '../App';
import { askPerson } from '../talk';
import type { Manner } from './manner';
import { nameForReader } from './offeredVoices';
import { launcherTexts } from './texts';
import { ownVoice, type VoiceCode } from './voices';

interface VoiceOffer {
  voices: VoiceCode[];
  title?: string;
}

/** Which voices tell a resource. None when it isn't out yet, or when the user gives up waiting for a network. */
export async function askVoices(app: App, id: Id, manner: Manner): Promise<VoiceOffer | undefined> {
  const { region, language } = app.state;
  const reply = await fetchDisplayInfo(app, id);
  if (reply.result === OFFLINE) {
    const answer = await askPerson(app, launcherTexts, 'noConnection', ['retry', 'cancel']);
    return answer === 'retry' ? askVoices(app, id, manner) : undefined;
  }
  if (reply.result === COMING && !manner.opensComing) {
    await askPerson(app, launcherTexts, 'comingSoon');
    return undefined;
  }
  // Nobody knows which there are: the family's own is the best guess.
  if (reply.result !== DONE || !reply.data) return { voices: [ownVoice(region, language)] };
  return {
    voices: manner.voicesOf(reply.data, region, language),
    title: nameForReader(reply.data, region, language),
  };
}
