/** A film as the app knows it while it plays: it does what it is told, and shows that. */
export const someFilm = (plays = true) => {
  const film = { plays, isFull: true };
  return Object.assign(film, {
    isPlaying: () => film.plays,
    pause: () => Object.assign(film, { plays: false }),
    resume: () => Object.assign(film, { plays: true }),
    leaveFullscreen: () => Object.assign(film, { isFull: false }),
  });
};
