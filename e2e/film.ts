import { setTimeout as pause } from 'node:timers/promises';
import type { AppPage } from './AppPage';

/** The film on the page, if there is one. */
export const filmOf = ({ page }: AppPage) =>
  page.evaluate(() => {
    const film = document.querySelector('video');
    return film && { currentTime: film.currentTime, isPlaying: !film.paused, address: film.src };
  });
/** Films come in real time. */
const isComing = ({ page }: AppPage) =>
  page.evaluate(() => {
    const film = document.querySelector('video');
    return film?.networkState === HTMLMediaElement.NETWORK_LOADING && film.readyState < 2;
  });
/** Waits until it can be seen to play. */
export const plays = (app: AppPage) =>
  app.until(async () => {
    // The app's time stands still meanwhile: by its clock the film would be given up.
    for (let tries = 0; tries < 400 && (await isComing(app)); tries++) await pause(50);
    const film = await filmOf(app);
    return Boolean(film?.isPlaying && film.currentTime > 0.3);
  }, 'the film');
export const skipToEnd = ({ page }: AppPage) =>
  page.evaluate(() => {
    const film = document.querySelector('video');
    if (film) film.currentTime = film.duration - 0.2;
  });
