/** Longer nobody waits to hear whether a file has changed. */
const ANSWERS = 5000;

interface Seen {
  /** In bytes; not a number where the host doesn't say. */
  size: number;
  /** In milliseconds; not a number where the host doesn't say. */
  changedAt: number;
}
/** What a host says of a file before it sends it; nothing where it doesn't answer soon. A signature holds for this way only. */
export async function lookAt(url: string): Promise<Seen | undefined> {
  const looking = new AbortController();
  const limit = setTimeout(() => looking.abort(), ANSWERS);
  try {
    // Packed it would have another size.
    const headers = { 'accept-encoding': 'identity' };
    const reply = await fetch(url, { headers, cache: 'no-cache', signal: looking.signal });
    const say = (name: string) => reply.headers.get(name) ?? '';
    const size = Number.parseInt(say('content-length'), 10);
    return reply.ok ? { size, changedAt: Date.parse(say('last-modified')) } : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(limit);
    looking.abort();
  }
}
