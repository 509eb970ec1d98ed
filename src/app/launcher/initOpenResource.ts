import type { App } from '../App';
import { errand } from '../errand';
import { askVoices } from './askVoices';
import { chooseVoice } from './chooseVoice';
import type { ResourceRef } from './launchParams';
import { forFamilies } from './manner';
import { isOpening, openResource } from './openResource';
import type { Opening } from './resourceTypes';
import {
  nameOfVoice,
  ownVoice,
  VOICE,
  type VoiceCode,
  type VoiceLanguage,
  type VoiceMenu,
  voiceMenu,
} from './voices';

/** What each app was asked to open last; whatever comes back for an earlier tap is dropped. */
const latest = new WeakMap<App, ResourceRef>();

/** Opens a resource in the screen for its type, in the voice that the user chooses where there are several. */
export async function initOpenResource(app: App, row: ResourceRef, manner = forFamilies): Promise<void> {
  if (isOpening(app)) return;
  // A copy of its own, so that two taps on one row differ.
  const resource = { ...row };
  latest.set(app, resource);
  const { region, language } = app.state;
  const type = manner.typeOf(resource.res_type);
  const needsNobody = type?.isSilent || (type?.playsOffline && !app.state.isNetworkConnected);
  const offer = needsNobody
    ? { voices: [ownVoice(region, language)] }
    : await errand(app, askVoices(app, resource.ref_id, manner));
  if (latest.get(app) !== resource || !offer) return;
  if (!type) return manner.refuse(app);
  const title = offer.title || resource.name;
  const open = (...spoken: [VoiceLanguage, VoiceMenu]) =>
    openResource(app, { ...resource, name: title }, type, ...spoken);
  if (offer.voices.length === 1) return open(...onlyVoice(app, type, offer.voices[0]));
  const menu = voiceMenu(app.state, offer.voices);
  chooseVoice(app, title ?? '', menu, (voice) => open(voice, menu));
}

/** The voice where there is nothing to choose, and the menu that the screen may offer. */
function onlyVoice({ state }: App, { voice }: Opening, offered: VoiceCode): [VoiceLanguage, VoiceMenu] {
  const menu = voiceMenu(state, [offered]);
  if (!voice) return [VOICE[offered], menu];
  if (voice === 'own') return [VOICE[state.language], menu];
  const langDisplayArray = [nameOfVoice(state, VOICE[voice])];
  return [VOICE[voice], { langDisplayArray, langValueArray: [VOICE[voice].toUpperCase()] }];
}
