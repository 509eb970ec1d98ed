/*
 * Checks what the app sends to other services: the log calls of a visited page, the form that
 * signs in to the older web platform, and the form for the school platform. The first test records
 * addresses through a replaced fetch under a fake clock; the others sign in to a simulated cloud
 * first.
 */
import { appInCloud } from '../testing/appInCloud';
import { backendTokenLoginRequest, intranetPage } from './legacyPages';
import { countUsage } from './usage';

test('the log service hears that a page opened, stayed and closed, and nothing after that', () => {
  // Set before counting starts, so that its timers and its timestamp both follow the fake clock:
  // 1700000000120 ms is sent as 1700000000.12 seconds.
  jest.useFakeTimers({ now: 1_700_000_000_120 });
  const { app } = appInCloud();
  const addresses: string[] = [];
  globalThis.fetch = (async (url: string) => addresses.push(url)) as unknown as typeof fetch;
  const end = countUsage(app, 7);
  jest.advanceTimersByTime(25_000);
  end();
  // A timer that outlived end() would add another page_stay within this minute.
  jest.advanceTimersByTime(60_000);
  const types = addresses.map((url) => new URL(url).searchParams.get('type'));
  expect(types).toEqual(['page_view', 'page_stay', 'page_stay', 'page_exit']);
  expect(addresses[0]).toMatch(
    /page=\/resource\/7&tag=Resource&type=page_view&language=zh&timestamp=1700000000.12$/,
  );
  jest.useRealTimers();
});

test('the older web platform signs in whoever sends the right key, and leads on to the page', async () => {
  const { app, cloud, signIn } = appInCloud();
  await signIn('mei');
  const request = backendTokenLoginRequest(app, {
    lang: 'zh',
    accessToken: app.state.asyncStorage.intranet?.access_token ?? '',
    redirect: 'playground/fishgame',
  });
  // Header names ignore case in HTTP, but keys of a plain object don't, and the request goes to
  // the handler directly.
  const headers = Object.fromEntries(
    Object.entries(request.headers).map(([name, value]) => [name.toLowerCase(), value]),
  );
  const visit = (body: string) => cloud.handle({ method: 'POST', url: request.uri, headers, body });
  const { status, headers: reply } = await visit(request.body);
  expect([status, reply.location]).toEqual([
    expect.any(Number),
    expect.stringContaining('playground/fishgame'),
  ]);
  // Cuts the first character off the key; without a location the visitor isn't led on.
  expect((await visit(request.body.replace(/key=./, 'key='))).headers.location).toBeUndefined();
});

test('the fields of the school platform’s form reach it as they came', async () => {
  const { app, cloud, signIn } = appInCloud();
  await signIn('mei');
  const parms = { key: 'a%2Bb=', redirect: 'playground/fishgame' };
  // fail also plants a successful reply, here with result 1.
  cloud.fail({ path: '/user/intranet', how: { result: 1, data: { url: 'https://school/', parms } } });
  // Encoding the fields again would turn %2B into %252B and change the key.
  expect((await intranetPage(app))?.body).toBe('key=a%2Bb=&redirect=playground/fishgame');
});
