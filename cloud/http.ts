export type Fields = Record<string, string>;

/** Header names are in lower case, in requests and replies. */
export interface CloudRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string | Uint8Array;
}
export interface CloudReply {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

/** A file of this cloud, by its place below the address. */
export type Path = string;

/** A request inside one part of the cloud: `path` is what follows the part's own name. */
export interface Visit extends CloudRequest {
  path: string;
  query: URLSearchParams;
  fields: Fields;
  /** The full address of something on this cloud, as whoever asks can reach it. */
  link: (path: Path) => string;
}

export function reply(status: number, type: string, body: string | Uint8Array, headers = {}): CloudReply {
  return { status, headers: { 'content-type': type, 'content-length': `${sizeOf(body)}`, ...headers }, body };
}

export const json = (value: unknown, status = 200): CloudReply =>
  reply(status, 'application/json;charset=utf-8', JSON.stringify(value));

export const html = (page: string, status = 200): CloudReply =>
  reply(status, 'text/html;charset=utf-8', page);

export const plain = (text: string, status = 200): CloudReply =>
  reply(status, 'text/plain;charset=utf-8', text);

const sizeOf = (body: string | Uint8Array): number => Buffer.byteLength(body);

export const textOf = (body: CloudRequest['body']): string => Buffer.from(body ?? '').toString('utf8');

export const isForm = (headers: CloudRequest['headers']): boolean =>
  (headers['content-type'] ?? '').startsWith('application/x-www-form-urlencoded');

/** The fields of the address and, over them, those of a form. */
export function fieldsOf(request: CloudRequest, query: URLSearchParams): Fields {
  const form = isForm(request.headers) ? new URLSearchParams(textOf(request.body)) : [];
  return Object.fromEntries([...query, ...form]);
}
