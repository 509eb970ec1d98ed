import type { Language, MeetingRecord, Region, SchoolName, SessionRecord } from '../../api/records';
import type { App } from '../../app/App';
import { scriptOf } from '../../app/launcher/voices';
import { askPerson } from '../../app/talk';
import { callOtherApp, openOtherApp } from '../../grownUps/openOutside';
import { device } from '../../platform/device';
import { lessonTexts } from './texts';

type Place = { region: Region; language: Language };

const nameIn = (name: SchoolName | null | undefined, language: Language): string =>
  name?.[`name_${language}`] ?? '';

/** As the school writes it: the Chinese name with the English one behind. */
function schoolNameOf(user: SchoolName | null | undefined, { region, language }: Place): string {
  const own = nameIn(user, scriptOf(region));
  const english = nameIn(user, 'english');
  return own && english && own !== english ? `${own}(${english})` : nameIn(user, language) || own || english;
}

/** By what name the teacher sees somebody in the meeting; pupils come with their class. */
export function displayName({ type, first_name = '', intranet }: SessionRecord, place: Place): string {
  const name = schoolNameOf(intranet?.user, place) || first_name;
  if (type !== 'STUDENT') return name;
  const grade = nameIn(intranet?.grade, place.language);
  const className = nameIn(intranet?.class, place.language);
  const group = className.includes(grade) ? className : [grade, className].filter(Boolean).join('-');
  return group ? `(${group}) ${name}` : name;
}

/** Opens the meeting app on a lesson; whoever doesn't have the app is shown where to get it. */
export async function joinMeeting(app: App, { meeting_id, pwd }: MeetingRecord): Promise<void> {
  const { meetingHost, meetingStores, asyncStorage } = app.state;
  const query = [
    ['confno', meeting_id],
    ['pwd', pwd],
    ['uname', displayName(asyncStorage, app.state)],
  ].map(([field, value]) => `${field}=${encodeURIComponent(value)}`);
  const isOpen = await callOtherApp(app, `zoomus://${meetingHost}/join?${query.join('&')}`);
  const isMissing = isOpen === 'unknown' ? await isToInstall(app) : isOpen === false;
  if (isMissing) await openOtherApp(app, meetingStores[device.os]);
}
/** A browser doesn't tell whether the meeting app has opened: whoever joins sees it. */
const isToInstall = async (app: App): Promise<boolean> =>
  (await askPerson(app, lessonTexts, 'isMeetingOpen', ['getMeetingApp', 'iGotIt'])) === 'getMeetingApp';
