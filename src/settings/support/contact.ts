/*
 * Writes the support mail from the app's state, opens it or the phone's dialler, and deals with
 * what comes back. The mail's body is put together as label and value pairs first and turned into
 * words last. Where mailing or calling fails, both paths end in copying the contact.
 */
import { isSameId } from '../../api/ids';
import type { App } from '../../app/App';
import { goOut } from '../../app/door';
import { askPerson, say } from '../../app/talk';
import { isSignedIn } from '../../app/users';
import { gradeName } from '../../courses/grades';
import { openOutside } from '../../grownUps/openOutside';
import { copyText } from '../../platform/clipboard';
import { device } from '../../platform/device';
import { showToast } from '../../ui/toast';
import { supportTexts } from './texts';

/**
 * The label is the part of a text's key after `mailBody.`; without a value the label's text stands
 * alone.
 */
type Line = [label: string, value?: unknown];
type Answer = 'copyAddress' | 'iGotIt';

/** Account and device, so that the helpers needn't ask. */
export function supportMailBody(app: App): string {
  const { region, version, deviceId, notificationToken, asyncStorage: user } = app.state;
  const lines: Line[] = [
    ['mainBody1'],
    ...(isSignedIn(user) ? accountLines(app) : []),
    ['region', user.region ?? region.toUpperCase()],
    ['version', version],
    ['deviceModel', modelOf()],
    ['deviceId', deviceId],
    ['apnToken', notificationToken],
    ['system', `${device.os} ${device.systemVersion}`],
  ];
  // Null and undefined leave the place after the label empty, while a 0 would still be printed.
  return lines
    .map(([label, value]) => `${say(app, supportTexts, `mailBody.${label}`)}${value ?? ''}\n`)
    .join('');
}

function accountLines({ state }: App): Line[] {
  const { asyncStorage: user, language } = state;
  // The owner is the member whose own id equals the `owner` id of the same entry. If there is
  // none, the three lines about the family keep their labels and stay empty.
  const owner = user.family?.find(({ permit_user, owner }) => isSameId(permit_user, owner));
  const school = user.intranet?.school?.[`name_${language}`];
  const account = user.intranet?.acc_passport;
  // These lines are left out altogether unless both the school's name and the account are known.
  const atSchool = (...lines: Line[]) => (school && account ? lines : []);
  // A PARENT with intranet data is named TEACHER/STAFF in the mail.
  const isStaff = user.type === 'PARENT' && user.intranet;
  return [
    ['mainBody2'],
    ['familyId', owner?.family_id],
    ['emailTel', owner?.permit_user_email || owner?.permit_user_tel],
    ['ownerId', owner?.owner],
    ['id', user.id],
    ...atSchool(['accPassport', account]),
    ['type', isStaff ? 'TEACHER/STAFF' : user.type],
    ...atSchool(['schoolName', school], ['gradeType', gradeName(state.region, user.grade_type)]),
    ['fullName', user.full_name],
  ];
}

const modelOf = (): string => {
  const kind = device.os === 'android' ? `(${device.isTablet ? 'Tablet' : 'Handset'})` : '';
  return `${device.brand} ${device.model}${kind}`;
};

/** Opens a mail to the people who help, and says what became of it. A code in front of its subject sorts it there. */
export async function writeSupportMail(app: App, code?: string): Promise<void> {
  const names = { os: device.os === 'ios' ? 'iOS' : 'Android' };
  const title = say(app, supportTexts, 'mailTitle', names);
  const to = app.state.supportEmail[app.state.region];
  const subject = code ? `[${code}] ${title}` : title;
  const mail = { to, subject, body: supportMailBody(app) };
  const result = await goOut(app, ({ composeMail }) => composeMail(mail));
  // Without a result there is nothing to report, so no question follows.
  if (!result) return;
  const answers: Answer[] = result === 'error' ? ['copyAddress', 'iGotIt'] : ['iGotIt'];
  const answer = await askPerson(app, supportTexts, `mailResponse.${result}`, answers, { names });
  if (answer === 'copyAddress') await copyContact(app, to);
}

/** A tablet that can't call hands over the number. */
export async function callHotline(app: App): Promise<void> {
  const number = app.state.hotline[app.state.region];
  // Only digits and the plus sign stay: "+1 (23) 45" is dialled as "tel:+12345".
  const hasOpened = await openOutside(app, `tel:${number.replace(/[^+\d]/g, '')}`);
  // Compared with false itself, so that no other empty answer copies the number.
  if (hasOpened === false) await copyContact(app, number);
}

/** For whoever calls or writes elsewhere. What the device doesn't copy can at least be read. */
export async function copyContact(app: App, contact: string): Promise<void> {
  showToast((await copyText(contact)) ? say(app, supportTexts, 'copied') : contact);
}
