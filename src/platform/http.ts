import { patience } from './patience';

interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  body?: string;
}
/** Status 0: nothing came back. */
export interface HttpReply {
  status: number;
  text: string;
}
/** Longer nobody waits for an answer to begin. One that has begun is on its way, however slow the network. */
const BEGINS = 20_000;

/** Never fails. Headers that the platform keeps to itself are left out by it. */
export async function send({ url, ...options }: HttpRequest): Promise<HttpReply> {
  // What is posted holds the family's token, and another host isn't to have it.
  const redirect = options.method === 'POST' ? 'error' : 'follow';
  const { signal, moved, end } = patience({ first: BEGINS });
  try {
    const reply = await fetch(url, { ...options, redirect, signal });
    moved();
    return { status: reply.status, text: await reply.text() };
  } catch {
    return { status: 0, text: '' };
  } finally {
    end();
  }
}
