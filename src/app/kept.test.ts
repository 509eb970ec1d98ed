/*
 * Checks a kept list against the device's storage: a change shows at once, is merged into whatever
 * stands there when it is written, and text that holds no list counts as empty.
 */
import { storage } from '../platform/storage';
import { createKept } from './kept';

const KEY = 'a list';
const open = () => createKept<string[]>(KEY, []);
const add = (one: string) => (list: string[]) => [...list, one];
const stored = async () => JSON.parse((await storage.getItem(KEY)) ?? '[]');
beforeEach(() => storage.removeItem(KEY));

test('what another window has written meanwhile stays, and shows here', async () => {
  const list = open();
  const writing = list.change(add('mine'));
  expect(list.get()).toEqual(['mine']);
  await writing;
  // Written past the list, which hasn't called read and so doesn't watch the key: "theirs" reaches
  // it when the next change rereads storage.
  await storage.setItem(KEY, '["mine","theirs"]');
  await Promise.all([list.change(add('one')), list.change(add('two'))]);
  expect([await stored(), list.get()]).toEqual(Array(2).fill(['mine', 'theirs', 'one', 'two']));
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
