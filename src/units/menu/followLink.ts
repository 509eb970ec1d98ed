import { DONE, isOutage } from '../../api/ask';
import type { Region, ResourceRecord } from '../../api/records';
import { fetchResource } from '../../api/resources';
import type { App } from '../../app/App';
import { errand } from '../../app/errand';
import { chooseVoice } from '../../app/launcher/chooseVoice';
import { initOpenResource } from '../../app/launcher/initOpenResource';
import { launchParams } from '../../app/launcher/launchParams';
import { nameForReader } from '../../app/launcher/offeredVoices';
import { resourceTypeOf } from '../../app/launcher/resourceTypes';
import { scriptOf, type VoiceCode, voiceMenu } from '../../app/launcher/voices';
import { textOf } from '../../app/pack';
import { askPerson, tellTrouble } from '../../app/talk';
import { type Lesson, lessonLanguage } from '../../courses/voices';
import { readResourcePath } from '../../links/contentLink';
import { menuTexts } from './texts';

/** Words with which a link leads to something that opens from a menu. */
const WORDS = [
  'main',
  'resource',
  'wayfind',
  'learn',
  'storybook_package',
  'trekway',
  'news',
  'science',
  'storybook_video',
];

/** Follows a link from one unit to another: the family chooses the voice, then it opens above. */
export async function followLink(app: App, link: string, lesson: Lesson): Promise<void> {
  const language = lessonLanguage(lesson.region, lesson.rsLanguage);
  const { type, id } = readResourcePath(link);
  if (!WORDS.includes(type)) return void askPerson(app, menuTexts, 'notSupported', ['iGotIt'], { language });

  const reply = await errand(app, fetchResource(app, id));
  if (!reply) return;
  if (reply.result !== DONE) {
    const retry = isOutage(reply) ? () => void followLink(app, link, lesson) : undefined;
    return tellTrouble(app, reply, { retry, texts: menuTexts, language });
  }
  const target = reply.data;
  const name = nameForReader(target, app.state.region, app.state.language);
  const ref = { ref_id: target.id, res_type: target.type, name };
  const route = routeOf(target);
  if (!route) return initOpenResource(app, ref);

  const voices = voicesFor(target, lesson.region);
  if (!voices.length) return void askPerson(app, menuTexts, 'noSuitableLanguage', ['iGotIt'], { language });
  const menu = voiceMenu(app.state, voices);
  chooseVoice(app, name || textOf(menuTexts, language, 'pleaseChoose'), menu, (voice) => {
    const params = launchParams(app, ref, voice, menu);
    // Whoever is in no grade is read what the oldest are.
    const gradeType = app.state.asyncStorage.grade_type ? params.gradeType : 'k3';
    app.state.navigator?.push(route, { ...params, gradeType, sectionStr: name });
  });
}

/** Whatever has no menu of this kind opens as it does from everywhere else. */
function routeOf({ type }: ResourceRecord): 'WayfindInfo' | 'WayfindStorybook2' | undefined {
  if (type === 'storybook_package') return 'WayfindStorybook2';
  return resourceTypeOf(type)?.route === 'WayfindInfo' ? 'WayfindInfo' : undefined;
}

const VOICES: VoiceCode[] = ['zh', 'cn', 'english'];
/** Who reads simplified Chinese isn't offered Cantonese. */
const voicesFor = ({ lang }: ResourceRecord, region: Region): VoiceCode[] =>
  VOICES.filter((code) => lang?.some((version) => version.lang === code)).filter(
    (code) => code !== 'zh' || scriptOf(region) === 'zh',
  );
