import type { Id, Language, Region, ResourceDisplayInfo } from '../../api/records';
import type { App } from '../../app/App';
import type { Manner } from '../../app/launcher/manner';
import { resourceTypeOf } from '../../app/launcher/resourceTypes';
import { ownVoice, VOICE, type VoiceCode } from '../../app/launcher/voices';
import { askPerson } from '../../app/talk';
import { openOutside } from '../../grownUps/openOutside';
import { overviewTexts } from './texts';

const VOICES: VoiceCode[] = ['zh', 'cn', 'english'];
/** The voice that a region does without. */
const LEFT_OUT: Partial<Record<Region, VoiceCode>> = { tw: 'cn', cn: 'zh', my: 'zh' };

/** The languages in which a resource is written, as far as their voices speak in it. */
export function writtenVoices(
  { lang, support_vo }: ResourceDisplayInfo,
  region: Region,
  language: Language,
): VoiceCode[] {
  const here = VOICES.filter((voice) => voice !== LEFT_OUT[region]);
  const spoken = support_vo?.map((voice) => voice.toLowerCase()) ?? [];
  const heard = here.filter((voice) => spoken.includes(VOICE[voice]));
  const written = here.filter((voice) => lang?.some((one) => one.lang === voice));
  const offered = heard.length ? written.filter((voice) => heard.includes(voice)) : written;
  return offered.length ? offered : [ownVoice(region, language)];
}

/** What no teacher sets. */
const FOR_FAMILIES = ['eval', 'cantonese_opera', 'html5_game'];

/** Whatever children hand in work for opens with that work, at the class that the teacher looks for. */
export const forTeachers = (classId?: Id): Manner => ({
  typeOf: (resType) => {
    const type = FOR_FAMILIES.includes(resType?.toLowerCase() ?? '') ? undefined : resourceTypeOf(resType);
    if (!type?.takesWork) return type;
    return { route: 'StudentRecordList', voice: 'own', extras: { classId, displayNavBar: true } };
  },
  voicesOf: writtenVoices,
  opensComing: true,
  refuse: (app) => void offerWebsite(app),
});

async function offerWebsite(app: App): Promise<void> {
  const answer = await askPerson(app, overviewTexts, 'notYetSupported', ['iGotIt', 'goWeb']);
  if (answer === 'goWeb') openOutside(app, app.state.productSites[app.state.region]);
}
