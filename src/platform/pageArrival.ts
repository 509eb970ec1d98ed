import { useEffect, useRef } from 'react';
import { patience } from './patience';
import type { WebPageProps } from './WebPage.types';

/** In milliseconds: of a page that is on its way something has come by then. */
const COMES = 20_000;
/** Both systems tell so much of the way before anything has come. */
const NOTHING_YET = 0.11;

/** Gives a page of the web up of which nothing comes; what moves may take its time. */
export function useArrival({ source, onError }: WebPageProps) {
  const isAwaited = 'uri' in source;
  const waiting = useRef<ReturnType<typeof patience>>(undefined);
  const giveUp = useRef(onError);
  giveUp.current = onError;
  useEffect(() => {
    if (!isAwaited) return;
    const wait = patience({ first: COMES });
    wait.signal.addEventListener('abort', () => giveUp.current?.());
    waiting.current = wait;
    return wait.end;
  }, [isAwaited]);
  return {
    follow: (progress: number) => void (progress > NOTHING_YET && waiting.current?.moved()),
    end: () => waiting.current?.end(),
  };
}
