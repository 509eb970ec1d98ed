/*
 * Builds the body of a support mail from label and value pairs, in the order in which they are
 * listed. Each pair ends up as one line.
 */
import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { device } from '../../platform/device';
import { texts } from './contactTexts';

type Line = [label: string, value?: unknown];

/** Account and device, so that the helpers needn't ask. */
export function supportMailBody({ state }: App): string {
  const { asyncStorage: user, language, version, deviceId, notificationToken } = state;
  // The owner is the member whose permit_user equals its own owner field. Both are compared as
  // strings, so 12 and '12' match.
  const owner = user.family?.find(({ permit_user, owner }) => String(permit_user) === String(owner));
  const school = user.intranet?.school?.[`name_${language}`];
  const account = user.intranet?.acc_passport;
  // Without both a school name and an account, the spread list is empty and these lines are left
  // out altogether.
  const atSchool = (...lines: Line[]) => (school && account ? lines : []);
  const isStaff = user.type === 'PARENT' && user.intranet;

  const lines: Line[] = [
    ['mainBody1'],
    ['mainBody2'],
    ['familyId', owner?.family_id],
    ['emailTel', owner?.permit_user_email || owner?.permit_user_tel],
    ['ownerId', owner?.owner],
    ['id', user.id],
    ...atSchool(['accPassport', account]),
    ['type', isStaff ? 'TEACHER/STAFF' : user.type],
    ...atSchool(['schoolName', school], ['gradeType', user.grade_type]),
    ['fullName', user.full_name],
    ['region', user.region],
    ['version', version],
    ['deviceModel', modelOf(state.isTablet)],
    ['deviceId', deviceId],
    ['apnToken', notificationToken],
    ['system', `${device.os} ${device.systemVersion}`],
  ];
  // Only null and undefined turn into an empty value; a 0 or false is still written out.
  return lines
    .map(([label, value]) => `${textOf(texts, language, `mailBody.${label}`)}${value ?? ''}\n`)
    .join('');
}

const modelOf = (isTablet: boolean): string => {
  // On Android the kind follows the model without a space, as in 'Model(Tablet)'; elsewhere
  // nothing is added.
  const kind = device.os === 'android' ? `(${isTablet ? 'Tablet' : 'Handset'})` : '';
  return `${device.brand} ${device.model}${kind}`;
};
