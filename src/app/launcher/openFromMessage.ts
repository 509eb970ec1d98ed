import type { Id } from '../../api/records';
import type { App } from '../App';
import { forFamilies } from './manner';
import { openResource } from './openResource';
import { speaksCantonese, VOICE, type VoiceCode, voiceMenu } from './voices';

/** A message about a resource, from the message centre or the system. */
export interface ResourceMessage {
  title?: string;
  data: { res_name?: string | null; res_id: Id; course_id?: Id; res_type: string };
}

/** Opens what a message is about, in the voice for the app's language. */
export function openFromMessage(app: App, { title = '', data }: ResourceMessage): void {
  const { region, language } = app.state;
  const { res_name, res_id, course_id, res_type } = data;
  const resource = { name: res_name || title.split('：')[1], ref_id: res_id, course_id, res_type };
  const voices: VoiceCode[] = speaksCantonese(region) ? ['zh', 'cn', 'english'] : ['cn', 'english'];
  const type = forFamilies.typeOf(res_type);
  if (!type) return forFamilies.refuse(app);
  openResource(app, resource, type, VOICE[language], voiceMenu(app.state, voices));
}
