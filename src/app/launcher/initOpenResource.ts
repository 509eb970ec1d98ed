import type { Id } from '../../api/records';
import type { App } from '../App';
import { whileBusy } from '../busy';
import { textOf } from '../pack';
import { askVoices } from './askVoices';
import { chooseVoice } from './chooseVoice';
import type { ResourceRef } from './launchParams';
import { isOpening, openResource, refuseType } from './openResource';
import { type ResourceType, resourceTypeOf } from './resourceTypes';
import {
  ownVoice,
  VOICE,
  type VoiceCode,
  type VoiceLanguage,
  type VoiceMenu,
  voiceMenu,
  voiceNames,
} from './voices';

/** What each app was asked to open last; whatever comes back for an earlier tap is dropped. */
const latest = new WeakMap<App, ResourceRef>();

/** Opens a resource in the screen for its type, in the voice that the user chooses where there are several. */
export async function initOpenResource(app: App, row: ResourceRef, refId: Id = row.ref_id): Promise<void> {
  if (isOpening(app)) return;
  // A copy of its own, so that two taps on one row differ.
  const resource = { ...row };
  latest.set(app, resource);
  const { region, language } = app.state;
  const type = resourceTypeOf(resource.res_type);
  const needsNobody = type?.isSilent || (type?.playsOffline && !app.state.isNetworkConnected);
  const offer = needsNobody
    ? { voices: [ownVoice(region, language)] }
    : await whileBusy(app, askVoices(app, refId));
  if (latest.get(app) !== resource || !offer) return;
  if (type) choose(app, resource, type, offer.voices, offer.title ?? resource.name);
  else refuseType(app);
}

function choose(app: App, resource: ResourceRef, type: ResourceType, voices: VoiceCode[], title = ''): void {
  if (voices.length === 1) {
    openResource(app, resource, ...onlyVoice(app, type, voices[0]));
    return;
  }
  const menu = voiceMenu(app.state.region, voices);
  chooseVoice(app, title, menu, (voice) => openResource(app, resource, voice, menu));
}

/** The voice where there is nothing to choose, and the menu that the screen may offer. */
function onlyVoice({ state }: App, { voice }: ResourceType, offered: VoiceCode): [VoiceLanguage, VoiceMenu] {
  const menu = voiceMenu(state.region, [offered]);
  if (!voice) return [VOICE[offered], menu];
  if (voice === 'own') return [VOICE[ownVoice(state.region, state.language)], menu];
  const langDisplayArray = [textOf(voiceNames, state.language, voice)];
  return [VOICE[voice], { langDisplayArray, langValueArray: [VOICE[voice].toUpperCase()] }];
}
