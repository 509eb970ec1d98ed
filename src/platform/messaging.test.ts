/*
 * Checks how messages of the system are read, both the one that launched the app and those in the
 * tray. The mocked module hands out one request and one tray, which the tests fill before they
 * call.
 */
import { messaging } from './messaging';

const mockRequest = { identifier: '7' };
const mockTray: object[] = [];
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => ({ notification: { request: mockRequest } }),
  clearLastNotificationResponse: () => {},
  getPresentedNotificationsAsync: async () => mockTray,
}));

// The same field comes from the trigger's payload on Apple devices, where the content's data may
// be null, and from the content's data on Android.
test.each([
  [
    'an Apple device',
    { content: { title: 'Hi', data: null }, trigger: { payload: { aps: { badge: 1 }, res_id: '42' } } },
  ],
  ['an Android device', { content: { title: 'Hi', data: { res_id: '42' } }, trigger: { remoteMessage: {} } }],
])('a message tells on %s where it leads', async (_device, request) => {
  // Keeps the identifier "7" and replaces content and trigger.
  Object.assign(mockRequest, request);
  expect(await messaging.atLaunch()).toMatchObject({ id: '7', title: 'Hi', data: { res_id: '42' } });
});

test('in Android’s tray a message has its words alone, and one with the same name is another', async () => {
  const identifier = 'expo-notifications://foreign_notifications?tag=news&id=0';
  const content = { title: 'Hi', body: 'Plums!', data: { 'android.title': 'Hi' } };
  const folded = { title: null, body: null, data: {} };
  // Two messages share an identifier and differ only by date, which must give them different ids.
  // The third has no words, so it is left out.
  mockTray.push(...[1, 2].map((date) => ({ date, request: { identifier, content, trigger: null } })), {
    date: 3,
    request: { identifier: 'a heap', content: folded, trigger: null },
  });
  const [first, second, ...more] = await messaging.delivered();
  expect(first).toMatchObject({ title: 'Hi', body: 'Plums!', data: {}, isPartial: true, inTray: identifier });
  expect([first.id === second.id, more]).toEqual([false, []]);
});
