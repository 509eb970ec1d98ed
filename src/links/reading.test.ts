import { deployment } from '@deployment';
import { readContentLink, readResourcePath } from './contentLink';
import { readMeetingLink, subjectOf } from './messages/about';

test.each([
  [{ course_id: '12', meeting_id: '9', user_id: '5' }, 'course'],
  [{ res_id: '34', user_id: '5' }, 'resource'],
  [{ course_id: '12', res_id: '34', user_id: '5' }, 'courseresource'],
  [{ meeting_id: '9', user_id: '5' }, 'meeting'],
  [{ course_id: '12' }, undefined],
  [{ user_id: '5', message_id: '7' }, undefined],
])('a push message %j leads to %s', (data, subject) => expect(subjectOf(data)).toBe(subject));

test('a link to a live lesson may come without encoding; half a link is none', () => {
  const link = 'zoakids://meeting?region=hk&meeting_id=9&user_id=5&title=100% fun&body=a%3Fb%26c';
  expect(readMeetingLink(`${link}&x=&x=&message_id=77`)).toMatchObject({
    title: '100% fun',
    body: 'a?b&c',
    data: { meeting_id: '9', user_id: '5', message_id: '77' },
  });
  expect(readMeetingLink('zoakids://meeting?region=hk&meeting_id=9')).toBeUndefined();
  expect(readMeetingLink('zoakids://meeting')).toBeUndefined();
});

const { live, taiwan } = deployment.webHosts;
const old = deployment.legacyWebHosts.hk;
test.each([
  ['zoakids://course?code=abc&x=1', { kind: 'course', code: 'abc', isNew: true }],
  [`https://${live}/hk/en/course/Plum7`, { kind: 'course', code: 'Plum7', isNew: true }],
  [`https://${live}/course/Plum7?ref=code9`, { kind: 'course', code: 'code9', isNew: true }],
  [`https://${taiwan}/en/resource/trekway/12`, { kind: 'resource', code: '12', isNew: true }],
  [`https://${old}/resource/main/12/?lan=zh`, { kind: 'oldresource', code: '12', isNew: true }],
  [`https://${old}/resource/film/12/?lan=english`, { kind: 'oldresource', code: '12', isNew: false }],
  [`https://${taiwan}/mo/course/x`, undefined],
  ['https://elsewhere.test/course/abc', undefined],
])('content link %s', (url, expected) => {
  expect(readContentLink(url, deployment)).toEqual(expected);
});

test.each([
  ['x/TREKWAY/12', { type: 'TREKWAY', id: '12', isKnownType: true }],
  ['x/resource/ 12#?a=1', { type: 'resource', id: '12', isKnownType: true }],
  ['x/resource/12/answer', { type: 'resource', id: '12', section: 'answer', isKnownType: true }],
  ['x/poster/12', { type: 'poster', id: '12', isKnownType: false }],
  ['x/resource/12/', { type: 'resource', id: '12', section: '', isKnownType: true }],
])('resource path %s', (path, expected) => {
  expect(readResourcePath(path)).toEqual(expected);
});
