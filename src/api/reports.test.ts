import { appInCloud } from '../testing/appInCloud';
import { backendTokenLoginRequest } from './legacyPages';
import { ReadLogOnce } from './readLog';
import { UsageBeacon } from './usageBeacon';

const entry = { id: 7, type: 'mc', value: '0' } as const;

describe('progress that is told once', () => {
  const sent = (cloud: ReturnType<typeof appInCloud>['cloud']) =>
    cloud.seen.filter(({ path }) => path === '/main/set_log');

  test('while it is under way, and when it has arrived, nothing more is sent', async () => {
    const { app, cloud } = appInCloud();
    cloud.fail({ path: '/main/set_log', how: { result: 1 } });
    const log = new ReadLogOnce(app, jest.fn());
    await Promise.all([log.send(entry), log.send(entry)]);
    await log.send(entry);
    expect([log.readLogUpdated, sent(cloud).length, sent(cloud)[0]?.fields.value]).toEqual([true, 1, '0']);
  });

  test('a lost entry can be sent again, a refused one by the next occasion', async () => {
    const { app, cloud } = appInCloud();
    const onTimeout = jest.fn();
    const log = new ReadLogOnce(app, onTimeout);
    cloud.fail({ path: '/main/set_log', how: 'minus', times: 1 });
    await log.send(entry);
    expect(onTimeout).toHaveBeenCalledTimes(1);
    cloud.fail({ path: '/main/set_log', how: { result: 9 }, times: 1 });
    await log.send(entry);
    cloud.fail({ path: '/main/set_log', how: { result: 1 }, times: 1 });
    await log.send(entry);
    expect([log.readLogUpdated, sent(cloud).length, onTimeout.mock.calls.length]).toEqual([true, 3, 1]);
  });
});

test('the beacon tells that a page opened, stayed and closed, and nothing after that', () => {
  jest.useFakeTimers({ now: 1_700_000_000_120 });
  const { app } = appInCloud();
  const addresses: string[] = [];
  globalThis.fetch = (async (url: string) => addresses.push(url)) as unknown as typeof fetch;
  const beacon = new UsageBeacon(app, 7);
  beacon.start();
  jest.advanceTimersByTime(25_000);
  beacon.stop();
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
  const headers = Object.fromEntries(
    Object.entries(request.headers).map(([name, value]) => [name.toLowerCase(), value]),
  );
  const visit = (body: string) => cloud.handle({ method: 'POST', url: request.uri, headers, body });
  const { status, headers: reply } = await visit(request.body);
  expect([status, reply.location]).toEqual([
    expect.any(Number),
    expect.stringContaining('playground/fishgame'),
  ]);
  expect((await visit(request.body.replace(/key=./, 'key='))).headers.location).toBeUndefined();
});
