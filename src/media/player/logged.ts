import type { FilmEvents } from '../../platform/film.types';
import { nativeLog } from '../../platform/log';

/** Each event leaves a line in the device's log before it is acted on. They tell times only, no addresses. */
export const logged = (events: FilmEvents, lines: Partial<Record<keyof FilmEvents, string>>): FilmEvents => ({
  ...events,
  ...Object.fromEntries(
    Object.entries(lines).map(([name, line]) => [
      name,
      (event?: object) => {
        nativeLog(`${line}${event ? JSON.stringify(event) : ''}`);
        events[name as keyof FilmEvents]?.(event as never);
      },
    ]),
  ),
});
