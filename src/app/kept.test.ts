import { storage } from '../platform/storage';
import { createKept } from './kept';

const KEY = 'a list';
const open = () => createKept<string[]>(KEY, []);
const add = (one: string) => (list: string[]) => [...list, one];
const stored = async () => JSON.parse((await storage.getItem(KEY)) ?? '[]');
beforeEach(() => storage.removeItem(KEY));
afterEach(() => jest.restoreAllMocks());

test('what another window has written meanwhile stays, and shows here', async () => {
  const list = open();
  await list.change(add('mine'));
  await storage.setItem(KEY, '["mine","theirs"]');
  await Promise.all([list.change(add('one')), list.change(add('two'))]);
  expect([await stored(), list.get()]).toEqual(Array(2).fill(['mine', 'theirs', 'one', 'two']));
});

test('a change shows at once, and one that a full device refuses is kept with the next', async () => {
  const list = open();
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('The device is full.'));
  const writing = list.change(add('first'));
  expect(list.get()).toEqual(['first']);
  await writing;
  expect(await list.read()).toEqual(['first']);
  await list.change(add('second'));
  expect(await stored()).toEqual(['first', 'second']);
});

test.each(['', 'no list', 'null'])(
  '%j in its place reads as empty, and can be written over',
  async (text) => {
    await storage.setItem(KEY, text);
    const list = open();
    expect(await list.read()).toEqual([]);
    await list.change(add('new'));
    expect(await stored()).toEqual(['new']);
  },
);
