import { messaging } from './messaging';

const mockRequest = { identifier: '7' };
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => ({ notification: { request: mockRequest } }),
}));

test.each([
  [
    'an Apple device',
    { content: { title: 'Hi', data: null }, trigger: { payload: { aps: { badge: 1 }, res_id: '42' } } },
  ],
  ['an Android device', { content: { title: 'Hi', data: { res_id: '42' } }, trigger: { remoteMessage: {} } }],
])('a message tells on %s where it leads', async (_device, request) => {
  Object.assign(mockRequest, request);
  expect(await messaging.atLaunch()).toMatchObject({ id: '7', title: 'Hi', data: { res_id: '42' } });
});
