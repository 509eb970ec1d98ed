import { createHmac, randomUUID } from 'node:crypto';
import { localKeys } from '../deployment/keys.local';
import type { Cloud, CloudRequest } from '.';
import type { Fields } from './http';
import { personNamed as find } from './services/account';
import { signIn } from './services/signIns';
import type { Person } from './world/types';

export const device = 'ios_test';
const { key, secret } = localKeys.international;
const names = ['x-ca-key', 'x-ca-nonce', 'x-ca-stage', 'x-ca-timestamp'];

/** A request as the app signs it. `signedAs` are the parameters in the signature, where they differ from the form. */
export function signedRequest(path: string, fields: Fields, signedAs = parametersOf(fields)): CloudRequest {
  const headers: CloudRequest['headers'] = {
    accept: 'application/json',
    'content-type': 'application/x-www-form-urlencoded;charset=utf-8',
    cbs: 'off',
    'x-ca-key': key,
    'x-ca-nonce': randomUUID(),
    'x-ca-stage': 'RELEASE',
    'x-ca-timestamp': `${Date.now()}`,
    'x-ca-signature-headers': names.join(),
  };
  const lines = ['POST', headers.accept, '', headers['content-type'], headers.cbs, ''];
  const signed = names.map((name) => `${name}:${headers[name]}`);
  const text = [...lines, ...signed, `${path}?${signedAs}`].join('\n');
  headers['x-ca-signature'] = createHmac('sha256', secret).update(text).digest('base64');
  return { method: 'POST', url: `http://cloud.test${path}`, headers, body: `${new URLSearchParams(fields)}` };
}

const parametersOf = (fields: Fields): string =>
  Object.keys(fields)
    .sort()
    .map((name) => (fields[name] ? `${name}=${fields[name]}` : name))
    .join('&');

export async function ask(cloud: Cloud, path: string, fields: Fields = {}) {
  const { body } = await cloud.handle(signedRequest(path, { device_id: device, ...fields }));
  return JSON.parse(`${body}`);
}

/** Somebody of the cloud's world, by the name that one signs in with. */
export function personNamed({ world }: Cloud, name: string): Person {
  const person = find(world, name);
  if (!person) throw new Error(`The local cloud has no account ${name}.`);
  return person;
}
/** The token of somebody who has signed in on that device. */
export const tokenFor = (cloud: Cloud, name: string, deviceId: string): string =>
  signIn(cloud.world, personNamed(cloud, name), deviceId);

export const signInAs = (cloud: Cloud, username: string) =>
  ask(cloud, '/user-service/auth/login', { username, password: 'plum1234' });
/** What somebody sends with every request after that. */
export async function memberOf(cloud: Cloud, username: string): Promise<{ access_token: string }> {
  return { access_token: (await signInAs(cloud, username)).data };
}
