export interface HttpRequest {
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

/** Never fails. Headers that the platform keeps to itself are left out by it. */
export async function send({ url, ...options }: HttpRequest): Promise<HttpReply> {
  try {
    const reply = await fetch(url, options);
    return { status: reply.status, text: await reply.text() };
  } catch {
    return { status: 0, text: '' };
  }
}
