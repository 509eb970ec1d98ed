/*
 * Checks the client's signature against the gateway of the test cloud, and what `post` gives back
 * when something goes wrong. The first tests send real signed requests and then spoil one part at
 * a time: a key, the path, a field or a header. The others put their own `fetch` in place, or look
 * at the text to sign directly.
 */
import { createCloud } from '../../cloud';
import { localKeys } from '../../deployment/keys.local';
import { connect } from '../testing/appInCloud';
import { Client, FORM } from './client';

const { key, secret } = localKeys.international;
const url = 'http://cloud.test/user-service/user/send_reset';
/**
 * Holds what is easily encoded in two different ways: `&`, `=`, `%`, `+`, blanks, Chinese,
 * brackets in a name, and zero as a number and as text.
 */
const data = {
  input: 'mei & 梅 = 100% +1',
  email: '',
  offset: 0,
  limit: 50,
  'meta[name]': 'a.png',
  zero: '0',
  gone: undefined,
};
const headers = { 'Content-Type': FORM, cbs: 'off' };
const REFUSED = '{"result":-1}';

// A new cloud for each test, since several tests below replace `globalThis.fetch`.
beforeEach(() => connect(createCloud()));

test('the gateway takes what the client signs, whatever the values hold', async () => {
  const client = new Client(key, secret);
  expect(await client.post(url, { data, headers })).not.toBe(REFUSED);
  expect(await client.post(url, { data, headers: { ...headers, cbs: 'on' } })).not.toBe(REFUSED);
});

// The secret has to contain a 5, or the replacement changes nothing and the request is accepted.
test.each([
  ['key', new Client(`${key}1`, secret)],
  ['secret', new Client(key, secret.replace('5', '6'))],
])('another %s is refused', async (_part, client) => {
  expect(await client.post(url, { data, headers })).toBe(REFUSED);
});

test.each([
  ['path', (sent: RequestInit, to: string) => [`${to}s`, sent]],
  [
    'field',
    (sent: RequestInit, to: string) => [to, { ...sent, body: String(sent.body).replace('mei', 'mea') }],
  ],
  ['cbs', (sent: RequestInit, to: string) => [to, { ...sent, headers: { ...sent.headers, cbs: 'on' } }]],
])('a %s that changes on the way is refused', async (_part, change) => {
  const deliver = globalThis.fetch;
  // The change happens after the client has signed, so the signature still belongs to the original
  // request.
  globalThis.fetch = ((to: string, sent: RequestInit) =>
    deliver(...(change(sent, to) as [string, RequestInit]))) as typeof fetch;
  expect(await new Client(key, secret).post(url, { data, headers })).toBe(REFUSED);
});

test('a gateway that sends a request on to another host is not followed', async () => {
  const other = jest.fn(() => ({ status: 200, text: async () => '{"result":1}' }));
  globalThis.fetch = (async (_url: string, { redirect }: RequestInit) => {
    // Does what `fetch` does with a redirect: it fails if the client asked for `error`, and
    // otherwise reaches the other host, whose good answer would give the client away.
    if (redirect === 'error') throw new TypeError('redirected');
    return other();
  }) as unknown as typeof fetch;
  expect(await new Client(key, secret).post(url, { data, headers })).toBe(REFUSED);
  expect(other).not.toHaveBeenCalled();
});

test('the text to sign has a line for each part, and empty fields by their bare names', () => {
  const client = new Client('1', 'secret');
  const text = client.buildStringToSign(
    'post',
    { accept: 'application/json', 'content-type': FORM, cbs: 'off' },
    'x-ca-key:1',
    { path: '/course_item/get_list', query: {} },
    { lang: 'zh', limit: 50, offset: 0, checksum: '', Zoo: '0', 'meta[name]': 'x', meta_a: 1 },
  );
  // Names are sorted by character code: `Zoo` comes before the small letters, and `[` before `_`.
  // The number 0 leaves a bare `offset`, while the text `'0'` stays as `Zoo=0`. Parts without a
  // value keep their empty line.
  expect(text.split('\n')).toEqual([
    'POST',
    'application/json',
    '',
    FORM,
    'off',
    '',
    'x-ca-key:1',
    '/course_item/get_list?Zoo=0&checksum&lang=zh&limit=50&meta[name]=x&meta_a=1&offset',
  ]);
});

// The status decides first: a 500 is refused although its body says 1, while a 204 passes on its
// empty text. A page comes back unread, for `readReply` deals with it.
test.each([
  ['a refusal', async () => ({ status: 500, text: async () => '{"result":1}' }), REFUSED],
  ['a broken connection', () => Promise.reject(new Error('gone')), REFUSED],
  ['an empty answer', async () => ({ status: 204, text: async () => '' }), ''],
  ['a page', async () => ({ status: 200, text: async () => '<html>' }), '<html>'],
])('%s never throws', async (_case, answer, expected) => {
  globalThis.fetch = answer as unknown as typeof fetch;
  expect(await new Client(key, secret).post(url, { data, headers })).toBe(expected);
});
