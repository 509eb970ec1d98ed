import { hmacSha256Base64, uuid } from '../platform/crypto';
import { type HttpReply, send } from '../platform/http';
import { nativeLog } from '../platform/log';
import { renewal } from '../platform/renewal';
import { clock } from './clock';

type Field = string | number | boolean | null | undefined;
export type Fields = Record<string, Field | Field[]>;
type Headers = Record<string, string | number>;
interface Address {
  path: string;
  query: Record<string, string>;
}
interface PostOptions {
  data?: Fields;
  headers?: Record<string, string>;
  /** Further headers to send and to sign. */
  signHeaders?: Record<string, string>;
  /** Asked when the gateway refuses: true when the clock has been wrong until now, so that another try makes sense. */
  setClock?: () => Promise<boolean>;
}

export const FORM = 'application/x-www-form-urlencoded;charset=utf-8';
const FAILED_REPLY = '{"result":-1}';
const WRONG_CLOCK_REPLY = '{"result":-1001}';
const USER_AGENT = 'PlumGroveClient/1.0';
const isForm = (headers: Headers): boolean =>
  String(headers['content-type'] ?? '').startsWith('application/x-www-form-urlencoded');

/** One signed call to the cloud's gateway, made with the key pair of a region. */
export class Client {
  constructor(
    readonly appKey: string,
    readonly appSecret: string,
    readonly stage = 'RELEASE',
  ) {}

  /** Always ends with the reply's text; whatever went wrong on the way reads as result -1. */
  async post(url: string, options: PostOptions = {}): Promise<string> {
    let reply = await this.send(url, options);
    if (isRefused(reply) && (await options.setClock?.())) reply = await this.send(url, options);
    if (isAccepted(reply)) return reply.text;
    return isRefused(reply) && clock.isWrong() ? WRONG_CLOCK_REPLY : FAILED_REPLY;
  }

  private async send(url: string, options: PostOptions): Promise<HttpReply> {
    const given = lowerCased(options.headers);
    const headers: Headers = this.buildHeaders(
      { 'content-type': 'application/json', ...given },
      lowerCased(options.signHeaders),
    );
    const body = isForm(headers) ? encodeForm(options.data ?? {}) : JSON.stringify(options.data ?? {});
    if (!isForm(headers)) headers['content-md5'] = await this.md5(body);
    this.signRequest('POST', parseAddress(url), headers, lowerCased(options.signHeaders), options.data);
    headers['user-agent'] = USER_AGENT;
    const reply = await send({ method: 'POST', url, headers: asText(headers), body });
    nativeLog(`${url} ${reply.status} ${resultIn(reply.text)}`);
    return reply;
  }

  private signRequest(
    method: string,
    address: Address,
    headers: Headers,
    signHeaders: Record<string, string>,
    form?: Fields,
  ) {
    const names = this.getSignHeaderKeys(headers, signHeaders);
    headers['x-ca-signature-headers'] = names.join(',');
    const signed = this.getSignedHeadersString(names, headers);
    headers['x-ca-signature'] = this.sign(this.buildStringToSign(method, headers, signed, address, form));
  }

  buildHeaders(headers: Headers = {}, signHeaders: Record<string, string> = {}): Headers {
    return {
      'x-ca-timestamp': clock.now(),
      'x-ca-key': this.appKey,
      'x-ca-nonce': uuid(),
      'x-ca-stage': this.stage,
      accept: 'application/json',
      ...headers,
      ...signHeaders,
    };
  }

  getSignHeaderKeys = (headers: Headers, signHeaders: Record<string, string> = {}): string[] =>
    Object.keys(headers)
      .filter((name) => name.startsWith('x-ca-') || name in signHeaders)
      .sort();

  getSignedHeadersString = (names: string[], headers: Headers): string =>
    names.map((name) => `${name}:${headers[name]}`).join('\n');

  /** The path with all parameters by name, unencoded; empty ones, and the number 0, as their bare name. */
  buildUrl(address: Address, form?: Fields): string {
    const fields: Fields = { ...address.query, ...form };
    const parameters = Object.keys(fields)
      .sort()
      .map((name) => (fields[name] ? `${name}=${fields[name]}` : name));
    return parameters.length > 0 ? `${address.path}?${parameters.join('&')}` : address.path;
  }

  buildStringToSign(
    method: string,
    headers: Headers,
    signedHeaders: string,
    address: Address,
    form?: Fields,
  ): string {
    const lines = ['accept', 'content-md5', 'content-type', 'cbs', 'date'].map((name) => headers[name] ?? '');
    const parameters = this.buildUrl(address, isForm(headers) ? form : undefined);
    return [method.toUpperCase(), ...lines, ...(signedHeaders ? [signedHeaders] : []), parameters].join('\n');
  }

  sign = (text: string): string => hmacSha256Base64(this.appSecret, text);
  /** Fetched when it is needed: forms do without it. */
  md5 = async (text: string): Promise<string> =>
    (await renewal.fetchPart(() => import('../platform/md5'))).md5Base64(text);
}

/** Services refuse inside their replies. */
const resultIn = (text: string): string => /"result":\s*"?(-?\d+)/.exec(text)?.[1] ?? 'without a result';
const isAccepted = ({ status }: HttpReply): boolean => status >= 200 && status < 300;
/** A connection that broke off and sent once more by itself has been heard the first time: that is no refusal. */
const isRefused = ({ status, text }: HttpReply): boolean =>
  status >= 400 && status < 500 && !text.includes('Nonce Used');
const lowerCased = <T>(record: Record<string, T> = {}): Record<string, T> =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name.toLowerCase(), value]));
const asText = (headers: Headers): Record<string, string> =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]));

function parseAddress(url: string): Address {
  const [, path = '/', query = ''] = /^[a-z]+:\/\/[^/?#]+([^?#]*)\??([^#]*)/i.exec(url) ?? [];
  return { path: path || '/', query: Object.fromEntries(new URLSearchParams(query)) };
}

const fieldText = (value: Field): string =>
  typeof value === 'string'
    ? value
    : typeof value === 'number' || typeof value === 'boolean'
      ? String(value)
      : '';

/** One pair a field, a list one pair an element. */
export const encodeForm = (fields: Fields): string =>
  Object.entries(fields)
    .flatMap(([name, value]) =>
      (Array.isArray(value) ? value : [value]).map((one) => [name, fieldText(one)] as const),
    )
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
