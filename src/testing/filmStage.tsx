import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { App } from '../app/App';
import type { NavigationHandle } from '../app/navigation';
import type { Film, FilmEvents, FilmState } from '../platform/film.types';

/** Tests put this in the place of `platform/film`: films that do nothing by themselves and remember what they are told. */
class StillFilm implements Film {
  static readonly opened: StillFilm[] = [];
  sources: string[] = [];
  state: FilmState = { paused: true, volume: 1 };
  currentTime = 0;
  isClosed = false;

  constructor(readonly events: Required<FilmEvents>) {
    StillFilm.opened.push(this);
  }
  load(source: string): void {
    this.sources.push(source);
    this.currentTime = 0;
  }
  set(state: FilmState): void {
    this.state = state;
  }
  seek(seconds: number): void {
    this.currentTime = seconds;
  }
  close(): void {
    this.isClosed = true;
  }
}
export const openFilm = (events: FilmEvents): Film => new StillFilm(events as Required<FilmEvents>);
export const FilmView = () => null;
/** All that have been opened, the last one last. */
export const films = StillFilm.opened;

/** The clock of the tests is a fake one. */
export const pass = (ms: number): void => act(() => void jest.advanceTimersByTime(ms));

/** Shows a player on a screen, with its properties. */
export function playIn<Props extends object>(Player: ComponentType<Props>, its: Partial<Props>) {
  StillFilm.opened.length = 0;
  const app = new App();
  app.setState({ language: 'english', currentScreen: 'AVPlayer' });
  const isOnTop = jest.fn(() => true);
  const navigation = {
    name: 'AVPlayer',
    params: {},
    isOnTop,
    goBack: jest.fn(),
  } as unknown as NavigationHandle;
  const props = { app, navigation, width: 320, height: 180, video: 'a.mp4', ...its } as unknown as Props;
  const { rerender, unmount } = render(<Player {...props} />);
  const change = (next: Partial<Props>) => rerender(<Player {...props} {...next} />);
  const film = () => StillFilm.opened[0] as StillFilm;
  /** The film has come and stands at that second of a minute. */
  const runTo = (currentTime: number) =>
    act(() => {
      const { events } = film();
      film().currentTime = currentTime;
      events.onBuffer({ isBuffering: false });
      events.onLoad({ duration: 60 });
      events.onProgress({ currentTime, playableDuration: 60, seekableDuration: 60 });
    });
  const set = (state: Partial<App['state']>) => act(() => app.setState(state));
  return { app, navigation, isOnTop, films: StillFilm.opened, film, runTo, set, change, unmount, screen };
}
