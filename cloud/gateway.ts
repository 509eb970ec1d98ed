/*
 * Decides whether a signed request is let in: undefined lets it pass, a reply refuses it. faultOf
 * checks headers, key, time and signature without keeping anything; after that the nonce must be
 * new, and the nonces seen are the state of each gateway. For the signature, the text that should
 * have been signed is rebuilt from the visit, in several versions where a field is ambiguous, and
 * one match is enough.
 */
import { createHash, createHmac } from 'node:crypto';
import { localKeys } from '../deployment/keys.local';
import { type CloudReply, type Fields, isForm, json, textOf, type Visit } from './http';

const keyPairs = [localKeys.international, localKeys.mainland];
const alwaysSigned = ['x-ca-key', 'x-ca-nonce', 'x-ca-stage', 'x-ca-timestamp'];
const oldestRequest = 15 * 60 * 1000;
/**
 * Each such field doubles the texts to sign, so 8 give up to 256. With a ninth there are none, and
 * the request ends as Invalid Signature.
 */
const mostDoubtfulFields = 8;

/** Lets a request through once, when it is fresh and signed with a known key; else says why not. */
export function createGateway(now: () => number): (visit: Visit) => CloudReply | undefined {
  const nonces = new Map<string, number>();

  function isRepeated(nonce: string): boolean {
    for (const [old, time] of nonces) {
      // A request stamped 15 minutes ahead stays fresh for 30 minutes after it arrives, so its
      // nonce is kept that long. The map is in order of arrival, so the first young entry ends the
      // clearing.
      if (now() - time <= 2 * oldestRequest) break;
      nonces.delete(old);
    }
    // set returns the map, which is truthy: a new nonce is stored and gives false.
    return nonces.has(nonce) || !nonces.set(nonce, now());
  }

  return (visit) => {
    // The nonce comes last, so a request refused for another fault doesn't use it up.
    const fault =
      faultOf(visit, now()) ?? (isRepeated(visit.headers['x-ca-nonce']) ? 'Nonce Used' : undefined);
    return fault ? refuse(fault) : undefined;
  };
}

function refuse(reason: string): CloudReply {
  const refusal = json({ message: reason }, reason.startsWith('Missing') ? 400 : 403);
  return { ...refusal, headers: { ...refusal.headers, 'x-ca-error-message': reason } };
}

function faultOf(visit: Visit, now: number): string | undefined {
  const { headers } = visit;
  const missing = [...alwaysSigned, 'x-ca-signature-headers', 'x-ca-signature'].find(
    (name) => !headers[name],
  );
  if (missing) return `Missing ${missing}`;
  const pair = keyPairs.find(({ key }) => key === headers['x-ca-key']);
  if (!pair) return 'Invalid AppKey';
  // The negated comparison also refuses NaN, which a time that is no number becomes.
  if (!(Math.abs(now - Number(headers['x-ca-timestamp'])) <= oldestRequest)) return 'Invalid Timestamp';
  const signed = headers['x-ca-signature-headers'].split(',');
  const unsigned = alwaysSigned.find((name) => !signed.includes(name));
  if (unsigned) return `Unsigned ${unsigned}`;
  // The fields of a form are part of the signed text; any other body is covered through its hash,
  // as content-md5 is signed too.
  if (!isForm(headers) && headers['content-md5'] !== md5(visit)) return 'Invalid Content-MD5';
  return signatures(visit, signed, pair.secret).includes(headers['x-ca-signature'])
    ? undefined
    : 'Invalid Signature';
}

const md5 = ({ body }: Visit): string => createHash('md5').update(textOf(body)).digest('base64');

function signatures(visit: Visit, signed: string[], secret: string): string[] {
  const { headers, method, url } = visit;
  // These go in without their names, and an absent one leaves an empty line so that the others
  // keep their places.
  const lines = ['accept', 'content-md5', 'content-type', 'cbs', 'date'].map((name) => headers[name] ?? '');
  const named = signed.map((name) => `${name}:${headers[name] ?? ''}`);
  const head = [method, ...lines, ...named, new URL(url).pathname].join('\n');
  return parameterTexts(visit.fields).map((parameters) =>
    createHmac('sha256', secret)
      .update(parameters ? `${head}?${parameters}` : head)
      .digest('base64'),
  );
}

/**
 * Empty values are signed by their name alone, and so are the number 0 and `false`, which look like the texts
 * "0" and "false" once they have arrived: such fields may have been signed either way.
 */
function parameterTexts(fields: Fields): string[] {
  const isDoubtful = (value: string) => value === '0' || value === 'false';
  if (Object.values(fields).filter(isDoubtful).length > mostDoubtfulFields) return [];
  const names = Object.keys(fields).sort();
  const ways = names.map((name) => {
    const value = fields[name];
    if (value === '') return [name];
    return isDoubtful(value) ? [name, `${name}=${value}`] : [`${name}=${value}`];
  });
  // Joins every way of one field with every way of the next: email '' and offset '0' give
  // "email&offset" and "email&offset=0". Without fields the seed leaves one empty text, and the
  // head is signed alone.
  return ways
    .reduce<string[][]>((texts, way) => texts.flatMap((text) => way.map((one) => [...text, one])), [[]])
    .map((text) => text.join('&'));
}
