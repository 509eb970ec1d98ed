import { isSameId } from '../../api/ids';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { openFromMessage } from '../../app/launcher/openFromMessage';
import { memberName } from '../../app/members/members';
import { clearDialogs } from '../../app/openDialogs';
import { askInWords, say } from '../../app/talk';
import { refreshLiveLessons, setMessageRead } from '../../app/unread';
import { goOnAtHome } from '../../grownUps/sides';
import { changeTo } from '../../outbox/otherMember';
import type { PushMessage } from '../../platform/push.types';
import { newTranslateResourceId } from '../contentLinks';
import { passUserGate } from '../userGate';
import { type MessageSubject, subjectOf } from './about';

interface Said {
  title: string;
  body: string;
}
/** A message whose alert is a bare text still gets a title, and one without words a neutral line. */
const wordsOf = (app: App, { title, body }: PushMessage): Said => ({
  title: title ?? say(app, app._langPack, 'pushNotification'),
  body: body ?? say(app, app._langPack, 'emptyNotification'),
});

/** A notice is read; for anything else there is a way to what it is about. True when somebody has taken it. */
export async function showMessage(app: App, message: PushMessage, counter = ''): Promise<boolean> {
  const { data } = message;
  const { family = [], id } = app.state.asyncStorage;
  const member = family.find(({ permit_user }) => isSameId(permit_user, data.user_id));
  // It may have come for those who had the device before, while nobody was signed in.
  if (data.user_id && !member && !isSameId(data.user_id, id)) return false;
  const said = wordsOf(app, message);
  const subject = subjectOf(data);
  if (!subject) {
    await askInWords(app, app._langPack, said.title, said.body + counter, ['iGotIt']);
    void setMessageRead(app, data.message_id ?? '');
    return false;
  }
  if (!member) return false;
  if (subject === 'meeting') void refreshLiveLessons(app);
  if (!isSameId(member.permit_user, id)) return offerSwap(app, said, member);

  const isWanted = !said.title || !said.body || (await isToOpen(app, said, subject, member));
  void setMessageRead(app, data.message_id ?? '');
  if (isWanted) passUserGate(app, false, () => follow(app, () => ways[subject](app, message)));
  return isWanted;
}

/** What lies over the app would cover where it leads. */
function follow(app: App, goOn: () => void): void {
  clearDialogs(app);
  goOnAtHome(app, goOn);
}

async function isToOpen(
  app: App,
  { title, body }: Said,
  subject: MessageSubject,
  member: FamilyMemberRecord,
): Promise<boolean> {
  const text = `${body}\n(${say(app, app._langPack, 'targetReceiver')}${memberName(app, member)})`;
  return (await askInWords(app, app._langPack, title, text, [`openStuff.${subject}`, 'cancel'])) !== 'cancel';
}

/** Whoever the message is for finds it in the message centre. */
async function offerSwap(app: App, { title, body }: Said, member: FamilyMemberRecord): Promise<boolean> {
  const names = { name: memberName(app, member) };
  const text = `${body}\n\n${say(app, app._langPack, 'swapAccountRequired', names)}`;
  if ((await askInWords(app, app._langPack, title, text, ['yes', 'no'])) === 'no') return false;
  void changeTo(app, member);
  return true;
}

export const ways: Record<MessageSubject, (app: App, message: PushMessage) => void> = {
  course: ({ state }, { data: { course_id = '', course_name = '' } }) =>
    state.navigator?.push('KidHome2', { courseId: course_id, courseName: course_name }),
  resource: (app, { data: { res_id = '' } }) => void newTranslateResourceId(app, res_id, true),
  courseresource: (app, { title, data: { course_id, res_id = '', res_type = '', res_name } }) =>
    openFromMessage(app, { title, data: { course_id, res_id, res_type, res_name } }),
  meeting: ({ state }) => state.navigator?.navigate('ZoomList'),
};
