import { DONE, NO_ANSWER, type Reply, UNSURE } from '../api/ask';
import { signal } from '../testing/signal';
import { goOn } from '../ui/goingOn';
import { App } from './App';
import { act, underWay, wish } from './change';
import { createDeeds } from './deeds';
import { endErrands, errand } from './errand';
import { openDialog } from './openDialogs';

const done: Reply = { result: DONE, data: undefined };
const lost: Reply = { result: NO_ANSWER, data: undefined };
const soon = () => new Promise((next) => setTimeout(next));

test('however often somebody taps, the cloud does it once, and a lost answer has nothing sent again', async () => {
  const app = new App();
  const { given, give } = signal();
  const send = jest.fn(() => given.then(() => lost));
  const post = (isThere?: () => Promise<Reply | boolean>) => act(app, { what: 'comment', send, isThere });
  const first = post(async () => true);
  const second = post();
  give();
  expect(await Promise.all([first, second])).toEqual([done, undefined]);
  expect(send).toHaveBeenCalledTimes(1);
  expect(await post(async () => false)).toEqual(lost);
  expect(await post()).toEqual({ ...lost, result: UNSURE });
  const found = { result: DONE, data: 'comment 12' };
  expect(await post(async () => found)).toBe(found);
  expect([send.mock.calls.length, app.state.isRefreshing]).toEqual([4, false]);
});

test('what the cloud refuses because it is done already counts as done, where that can happen', async () => {
  const refused: Reply = { result: 0, data: undefined };
  const remove = (isGone: boolean, looksWhenRefused?: boolean) =>
    act(new App(), {
      what: 'a message',
      send: async () => refused,
      isThere: async () => isGone,
      looksWhenRefused,
    });
  expect([await remove(true, true), await remove(false, true), await remove(true)]).toEqual([
    done,
    refused,
    refused,
  ]);
});

test('wishes go in their order, and only the last of those that wait', async () => {
  const app = new App();
  const { given, give } = signal();
  const sent: number[] = [];
  const choose = (minutes: number) =>
    wish(app, {
      what: 'limit',
      send: () => {
        sent.push(minutes);
        return given.then(() => done);
      },
    });
  const replies = [choose(20), choose(30), choose(45)];
  await soon();
  expect(sent).toEqual([20]);
  give();
  expect(await Promise.all(replies)).toEqual([undefined, undefined, done]);
  expect(sent).toEqual([20, 45]);
});

test('an answer that nobody can read holds up no later wish', async () => {
  const app = new App();
  const choose = (isThere?: () => Promise<boolean>) =>
    wish(app, { what: 'limit', send: async () => (isThere ? lost : done), isThere });
  await expect(choose(() => Promise.reject(new TypeError('no family')))).rejects.toThrow();
  expect(await choose()).toEqual(done);
});

test('what somebody has wished for is neither sent nor answered in the name of the next', async () => {
  const app = new App();
  const { given, give } = signal();
  const send = jest.fn(() => given.then(() => done));
  app.put({ asyncStorage: { familyToken: 'mum' } });
  const replies = [wish(app, { what: 'limit', send }), wish(app, { what: 'limit', send })];
  const code = act(app, { what: 'code', send });
  await soon();
  app.put({ asyncStorage: { familyToken: 'dad' } });
  give();
  expect(await Promise.all([...replies, code])).toEqual([undefined, undefined, undefined]);
  expect(send).toHaveBeenCalledTimes(2);
});

test('a wish is under way no longer once it is done, whoever has signed in and wished for the same since', async () => {
  const app = new App();
  const { given, give } = signal();
  const choose = () => wish(app, { what: 'limit', aim: 20, send: () => given.then(() => done) });
  const replies = ['mum', 'dad'].map((familyToken) => {
    app.put({ asyncStorage: { familyToken } });
    return choose();
  });
  give();
  await Promise.all(replies);
  app.put({ asyncStorage: { familyToken: 'mum' } });
  expect(underWay(app, 'limit')).toBeUndefined();
});

test('the next person waits for nothing that the last one has begun', async () => {
  const app = new App();
  const { given, give } = signal();
  const post = (send: () => Promise<Reply>) => act(app, { what: 'comment', send });
  app.put({ asyncStorage: { familyToken: 'mum' } });
  const mums = post(() => given.then(() => done));
  app.put({ asyncStorage: { familyToken: 'dad' } });
  expect(await post(async () => done)).toEqual(done);
  give();
  await mums;
});

const moveTo = (app: App, name: string) => {
  app.put({ navigator: { name } as never });
  endErrands(app);
};
test.each<[string, (app: App) => void]>([
  ['another screen', (app) => moveTo(app, 'Setting')],
  ['a dialog', (app) => openDialog(app, 'MemberCards', { mode: '' })],
  ['whatever else is tapped', () => goOn()],
])('an errand ends with %s, and so does its busy sign', async (_what, leave) => {
  const app = new App();
  const { given, give } = signal();
  const lesson = given.then(() => 'the frog');
  const found = errand(app, lesson);
  expect(app.state.isRefreshing).toBe(true);
  leave(app);
  expect([await found, app.state.isRefreshing]).toEqual([undefined, false]);
  const next = errand(app, lesson);
  give();
  expect([await next, app.state.isRefreshing]).toEqual(['the frog', false]);
});

test('what opens by itself ends no errand', async () => {
  const app = new App();
  const { given, give } = signal();
  const lesson = errand(
    app,
    given.then(() => 'the frog'),
  );
  openDialog(app, 'UpdatePrompt', { latestVersion: '4', isForceUpdate: false });
  give();
  expect(await lesson).toBe('the frog');
});

test('an answer that was asked for before two things were done takes neither back', async () => {
  const messages = createDeeds<string[]>();
  const { given, give } = signal();
  const asked = messages.onto(given.then(() => ({ result: DONE, data: ['old', 'older', 'new'] })));
  for (const gone of ['old', 'older']) messages.add((all) => all.filter((one) => one !== gone));
  give();
  expect((await asked).data).toEqual(['new']);
  // Who asks later hears what the cloud has by then.
  expect((await messages.onto(Promise.resolve({ result: DONE, data: ['old'] }))).data).toEqual(['old']);
});

test('the busy sign covers only the screen where something was asked for', async () => {
  const app = new App();
  const { given, give } = signal();
  const seen = () => app.state.isRefreshing;
  const wall = { name: 'Showone' } as never;
  app.put({ navigator: wall });
  const posted = act(app, { what: 'comment', send: () => given.then(() => done) });
  expect(seen()).toBe(true);
  moveTo(app, 'Showcase');
  expect(seen()).toBe(false);
  app.put({ navigator: wall });
  endErrands(app);
  expect(seen()).toBe(true);
  give();
  expect([await posted, seen()]).toEqual([done, false]);
});
