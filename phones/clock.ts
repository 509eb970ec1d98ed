import { ModernFakeTimers } from '@jest/fake-timers';

type Config = ConstructorParameters<typeof ModernFakeTimers>[0]['config'];

const own = new ModernFakeTimers({ global: globalThis, config: { fakeTimers: {} } as Config });

const ends: (() => void)[] = [];

/** What phones, and the cloud beside them, take for the time. */
export const clock = {
  /** From here on it passes only as whoever holds the phones lets it. */
  hold: (): void => own.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }),
  release: (): void => {
    for (const end of ends.splice(0)) end();
    own.useRealTimers();
  },
  /** What else goes on by itself ends when nobody holds the time any more. */
  onRelease: (end: () => void): void => void ends.push(end),
  /** Lets so many milliseconds pass, with all that falls due in them. */
  pass: (ms: number): Promise<void> => own.advanceTimersByTimeAsync(ms),
  /** Somebody sets it, or nobody has looked at it for long. */
  set: (time: number): void => own.setSystemTime(time),
};
