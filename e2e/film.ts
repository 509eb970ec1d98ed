import type { AppPage } from './AppPage';

/** The film on the page, if there is one. */
export const filmOf = ({ page }: AppPage) =>
  page.evaluate(() => {
    const film = document.querySelector('video');
    return film && { currentTime: film.currentTime, isPlaying: !film.paused, address: film.src };
  });
/** Waits until it can be seen to play. */
export const plays = (app: AppPage) =>
  app.until(async () => {
    const film = await filmOf(app);
    return Boolean(film?.isPlaying && film.currentTime > 0.3);
  }, 'the film');
export const skipToEnd = ({ page }: AppPage) =>
  page.evaluate(() => {
    const film = document.querySelector('video');
    if (film) film.currentTime = film.duration - 0.2;
  });
