/*
 * Checks how replies are read: what is dropped, what counts as missing and what counts as no
 * answer. The first test needs a whole app with a cloud, since it is about a change of account
 * while a request is under way.
 */
import { refreshMessageBadge } from '../app/unread';
import { familyInCloud } from '../testing/appInCloud';
import { signal } from '../testing/signal';
import { readReply } from './ask';

test('an answer for whoever is no longer signed in is nobody else’s', async () => {
  const { app, cloud, signIn } = await familyInCloud();
  const count = () => refreshMessageBadge(app).then(() => app.state.messageBadge);
  expect(await count()).toBeGreaterThan(0);
  app.put({ messageBadge: 0 });
  const { given, give } = signal();
  cloud.fail({ path: '/device/get_list', how: 'late', until: given });
  const asked = count();
  // `lok` brings another token before the answer arrives, so `ask` gives `ASKED_BEFORE` and the
  // badge stays 0.
  await signIn('lok');
  give();
  expect(await asked).toBe(0);
});

test('gaps where a record has been deleted are dropped from every list', () => {
  const text =
    '{"result":"1","data":{"total":2,"item":[null,{"id":7,"lang":[null,{"lang":"zh"}],"file":null}]}}';
  // `file` keeps its null, because only entries of arrays are dropped.
  expect(readReply(text)).toEqual({
    result: 1,
    data: { total: 2, item: [{ id: 7, lang: [{ lang: 'zh' }], file: null }] },
  });
});

test('data that is null counts as missing, so that defaults take its place', () => {
  expect(readReply('{"result":1,"data":null}').data).toBeUndefined();
});

test.each(['', '<html>', 'null', '{"data":[]}', '{"result":"x"}'])('%j counts as no answer', (text) => {
  expect(readReply(text).result).toBe(-1);
});
