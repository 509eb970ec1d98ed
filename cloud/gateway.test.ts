/*
 * Sends requests to a whole cloud without a port: correctly signed ones get 200, spoiled ones are
 * refused with the reason in x-ca-error-message. Spoiling happens after signing, so the signature
 * still belongs to the request as it was before. A cloud remembers the nonces it has let in, so
 * each case makes its own cloud, while the last test sends the same request twice to one.
 */
import { type CloudRequest, createCloud } from '.';
import { signedRequest } from './testClient';

const path = '/user-service/user/send_reset';
const fields = { input: 'a&b=c %+ 梅', email: '', offset: '0' };
const request = () => signedRequest(path, fields);
const withHeader = (name: string, value: string): CloudRequest => {
  const signed = request();
  return { ...signed, headers: { ...signed.headers, [name]: value } };
};
/**
 * Counted from when the table is built. 16 lies a minute beyond the gateway's 15, so the time to
 * come is still refused when its case runs some seconds later.
 */
const minutes = (count: number) => `${Date.now() + count * 60_000}`;

test.each([
  ['the number 0', 'email&input=a&b=c %+ 梅&offset'],
  ['the text "0"', 'email&input=a&b=c %+ 梅&offset=0'],
])('lets a signed request in, with %s among its fields', async (_value, signedAs) => {
  expect(await createCloud().handle(signedRequest(path, fields, signedAs))).toMatchObject({ status: 200 });
});

// The rows follow the order of the gateway's checks. An empty signature counts as missing, 'now'
// turns into NaN, and the JSON type is stopped at content-md5, before its signature is compared.
test.each<[string, string, CloudRequest]>([
  ['an unknown key', 'Invalid AppKey', withHeader('x-ca-key', '1')],
  ['the other key', 'Invalid Signature', withHeader('x-ca-key', '202701019')],
  ['no signature', 'Missing x-ca-signature', withHeader('x-ca-signature', '')],
  ['an old time', 'Invalid Timestamp', withHeader('x-ca-timestamp', minutes(-16))],
  ['a time to come', 'Invalid Timestamp', withHeader('x-ca-timestamp', minutes(16))],
  ['no time', 'Invalid Timestamp', withHeader('x-ca-timestamp', 'now')],
  ['an unsigned nonce', 'Unsigned x-ca-nonce', withHeader('x-ca-signature-headers', 'x-ca-key')],
  ['another nonce', 'Invalid Signature', withHeader('x-ca-nonce', 'other')],
  ['another cbs', 'Invalid Signature', withHeader('cbs', 'on')],
  ['another path', 'Invalid Signature', { ...request(), url: 'http://cloud.test/user-service/user/get' }],
  ['another field', 'Invalid Signature', { ...request(), body: 'input=someone' }],
  ['a further field', 'Invalid Signature', { ...request(), body: `${request().body}&more=1` }],
  ['a body that is no form', 'Invalid Content-MD5', withHeader('content-type', 'application/json')],
])('refuses %s', async (_fault, message, refused) => {
  const { status, headers } = await createCloud().handle(refused);
  expect([status >= 400 && status < 500, headers['x-ca-error-message']]).toEqual([true, message]);
});

test('takes a request once', async () => {
  const cloud = createCloud();
  const once = request();
  expect(await cloud.handle(once)).toMatchObject({ status: 200 });
  expect(await cloud.handle(once)).toMatchObject({ headers: { 'x-ca-error-message': 'Nonce Used' } });
});
