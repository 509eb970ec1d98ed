/*
 * Streams a download to the caller's `keep` while it is still arriving. The first response settles
 * the headers and the expected size, and its body serves the first run of `goOn`; a later run asks
 * only for what is missing. `kept` outlives the runs, so the stream gets each byte once and in
 * order. Failures on the way come out as false.
 */
import type { Transfer } from './files.types';
import { isWebPage } from './fileTypes';
import { patience } from './patience';
import { persist } from './persist';

const lengthOf = ({ headers }: Response): number => Number(headers.get('content-length') ?? 0);

/**
 * Hands on all that an address holds, as it comes. It fails when less came than was announced, or a page in place of the
 * file, and tells whether it was kept.
 */
export async function receive(
  url: string,
  { onProgress, signal: stop }: Transfer,
  keep: (content: Response, size: number) => Promise<unknown>,
): Promise<boolean> {
  const { signal, moved, end, giveUp } = patience({ stop });
  const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>();
  const sink = writable.getWriter();
  // Where it isn't kept, nothing more has to come.
  sink.closed.catch(giveUp);
  const refuse = (why: string): never => {
    giveUp();
    throw new Error(why);
  };
  try {
    const first = await fetch(url, { signal });
    if (!first.ok) return false;
    const { headers } = first;
    const total = lengthOf(first);
    let next: Response | undefined = first;
    let kept = 0;
    const goOn = async (tell: (loaded: number) => void) => {
      const reply = next ?? (await fetch(url, { signal, headers: kept ? { range: `bytes=${kept}-` } : {} }));
      next = undefined;
      if (!reply.ok || !reply.body) throw new Error('no answer');
      let loaded = reply.status === 206 ? kept : 0;
      // A partial reply announces only the rest: with 400 bytes kept, 600 more must make up the
      // 1000 of the first response.
      if (loaded + lengthOf(reply) !== total) refuse('another file');
      tell(loaded);
      for (const reader = reply.body.getReader(); ; ) {
        const { value } = await reader.read();
        if (!value) break;
        if (!kept && isWebPage(value)) refuse('a page');
        // A server may ignore the range and start over. With 500 kept, a first chunk of 300 then
        // adds nothing and a second one only its last 100.
        const fresh = value.subarray(Math.max(0, kept - loaded));
        loaded += value.byteLength;
        moved();
        tell(loaded);
        onProgress?.(loaded, total);
        if (fresh.length) await sink.write(fresh);
        kept = Math.max(kept, loaded);
      }
      if (!loaded || loaded < total) throw new Error('broken off');
    };
    const coming = persist(goOn, signal).then(
      () => sink.close(),
      (error) => sink.abort(error),
    );
    // Both must run at once, since writes to the stream wait until `keep` reads from it.
    await Promise.all([keep(new Response(readable, { headers }), total || Infinity), coming]);
    return true;
  } catch {
    return false;
  } finally {
    end();
  }
}
