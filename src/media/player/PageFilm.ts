import { createRef } from 'react';
import type { Film, FilmEvents, FilmState } from '../../platform/film.types';
import type { WebPageHandle } from '../../platform/WebPage.types';

/** A sound that plays in a web page; whoever owns it draws the page and hands on what that says. */
export class PageFilm implements Film {
  readonly page = createRef<WebPageHandle>();
  currentTime = 0;
  private duration = 0;
  private state: FilmState = { paused: true, volume: 1 };
  /** The page's next word of a pause is the answer to the app's own. */
  private isAnswering = false;

  constructor(private readonly events: FilmEvents) {}

  /** The page loads by itself, and never says that it waits. */
  load(): void {
    this.currentTime = 0;
    this.duration = 0;
    this.events.onBuffer?.({ isBuffering: false });
  }
  set(state: FilmState): void {
    const { paused } = this.state;
    this.state = state;
    if (state.paused === paused) return;
    this.isAnswering ||= state.paused;
    this.play();
  }
  seek(seconds: number): void {
    this.currentTime = seconds;
    this.send(`progress:${Math.trunc(seconds)}`);
  }
  close(): void {
    this.send('paused:yes');
  }
  /** Also called once the page is there: what was said before, nobody heard. */
  play = (): void => this.send(`paused:${this.state.paused ? 'yes' : 'no'}`);

  take = (message: string): void => {
    const [type, value = ''] = message.split(':');
    const seconds = Number.parseInt(value, 10);
    if (type === 'onplay') this.events.onLoadStart?.();
    if (type === 'onpause' && !this.isAnswering) this.events.onHeld?.();
    if (type === 'onplay' || type === 'onpause') this.isAnswering = false;
    if (type === 'onended' && this.currentTime && this.duration) this.events.onEnd?.();
    if (type === 'oncanplay' && seconds !== this.duration) this.measured(seconds || 0);
    if (type === 'onprogress' && !Number.isNaN(seconds)) this.moved(seconds);
  };

  private measured(duration: number): void {
    this.duration = duration;
    this.events.onLoad?.({ duration });
  }
  private moved(currentTime: number): void {
    this.currentTime = currentTime;
    const { duration } = this;
    this.events.onProgress?.({ currentTime, playableDuration: duration, seekableDuration: duration });
  }
  private send(text: string): void {
    this.page.current?.send(text);
  }
}
