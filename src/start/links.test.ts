import { takeLaunchLink } from '../links/incoming';
import { appInCloud } from '../testing/appInCloud';

const handover = 'zoakids://callfromzoafamily?token=abc&region=hk&lang=zh&name=Mei&userId=other';
afterEach(() => jest.useRealTimers());

test.each([
  ['the home of whoever is signed in', 'mum@plumgrove.test', { mainViewIsLoaded: true }],
  ['the sign-in where nobody is', undefined, {}],
])('a link that starts the app waits for %s, however long that takes', async (_, name, home) => {
  const { app, alerts, signIn } = appInCloud();
  app.put({ isLogoUp: true });
  if (name) await signIn(name);
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  takeLaunchLink(app, `"${handover}"`);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(alerts).toEqual([]);
  app.setState({ isLogoUp: false, ...home });
  await jest.advanceTimersByTimeAsync(1000);
  expect(alerts).toHaveLength(1);
});
