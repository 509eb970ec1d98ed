import { deployment } from '@deployment';
import { contentPages, readContentLink, readResourcePath } from './contentLink';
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
const course = (code: string) => ({ kind: 'course', code, isNew: true });
const resource = (code: string) => ({ kind: 'resource', code, isNew: true });
test.each([
  ['zoakids://course?code=abc&x=1', course('abc')],
  ['zoakids://resource?id=12&utm_source=mail#top', resource('12')],
  [`https://${live}/hk/en/course/Plum7`, course('Plum7')],
  [`https://${live}/hk/course/120?utm_source=mail&utm_medium=a/b`, course('120')],
  [`https://${live}/course/120/?lan=zh#lessons`, course('120')],
  [`https://${live}/course/120?from=https://${live}/resource/7`, course('120')],
  [`https://${live}/course/?utm_source=mail`, course('')],
  [`梅子園：https://${live}/course/120，歡迎！`, course('120')],
  [`Look (https://${live}/resource/1202/answer) here`, resource('1202/answer')],
  [`https://${live}/hk/resource/1202/recommend/?from=chat`, resource('1202/recommend')],
  [`https://${taiwan}/en/resource/trekway/12`, resource('12')],
  [`https://${live}/resource/songs`, resource('songs')],
  [`https://${old}/resource/main/12/?lan=zh`, { kind: 'oldresource', code: '12', isNew: true }],
  [`https://${old}/resource/film/12/?lan=english`, { kind: 'oldresource', code: '12', isNew: false }],
  [`https://${taiwan}/mo/course/x`, undefined],
  ['https://elsewhere.test/course/abc', undefined],
])('content link %s', (url, expected) => {
  expect(readContentLink(url, contentPages(deployment))).toEqual(expected);
});

test.each([
  ['x/TREKWAY/12', { type: 'TREKWAY', id: '12', isKnownType: true }],
  ['x/resource/ 12#?a=1', { type: 'resource', id: '12', isKnownType: true }],
  ['x/resource/12/answer', { type: 'resource', id: '12', section: 'answer', isKnownType: true }],
  ['x/poster/12', { type: 'poster', id: '12', isKnownType: false }],
  ['x/resource/12/?from=a/b', { type: 'resource', id: '12', isKnownType: true }],
])('resource path %s', (path, expected) => {
  expect(readResourcePath(path)).toEqual(expected);
});
