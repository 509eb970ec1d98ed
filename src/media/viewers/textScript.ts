/**
 * What the page of a text does by itself. It tells how high it is and where the frames of other hosts have their place,
 * also once its pictures have come; which link is tapped; and it stays where it is. Phones take one argument.
 */
export const TEXT_SCRIPT = `
  const tell = (what) => {
    const text = JSON.stringify(what);
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  const all = (what) => [...document.querySelectorAll(what)];

  /** In the page's own measure: some browsers count in that of the enlarged letters. */
  const boxOf = (element) => {
    const main = document.querySelector('main').getBoundingClientRect();
    const scale = document.body.getBoundingClientRect().width / main.width;
    const { left, top, width, height } = element.getBoundingClientRect();
    return { left: left * scale, top: top * scale, width: width * scale, height: height * scale };
  };
  const lookAgain = () =>
    tell({
      height: Math.ceil(document.body.getBoundingClientRect().height),
      frames: all('iframe').map((frame) => ({
        url: frame.getAttribute('src'),
        borderRadius: parseFloat(getComputedStyle(frame).borderRadius),
        ...boxOf(frame),
      })),
    });

  const placeFor = (name) =>
    document.getElementById(name) || document.getElementsByName(name)[0] || document.body;
  addEventListener('click', (event) => {
    const link = event.target.closest('a, area');
    if (!link) return;
    event.preventDefault();
    const url = link.getAttribute('href') || '';
    tell(url[0] === '#' ? { place: boxOf(placeFor(decodeURIComponent(url.slice(1)))).top } : { url });
  });

  // What didn't come without a network comes with it.
  addEventListener('online', () => {
    for (const picture of all('img')) if (picture.complete && !picture.naturalWidth) picture.src = picture.src;
    for (const film of all('video, audio')) if (film.error) film.load();
  });

  addEventListener('DOMContentLoaded', () => new ResizeObserver(lookAgain).observe(document.body));`;

/** On Android the first film of a page plays in the app's own player. */
export const LEND_FILM = `
  addEventListener('DOMContentLoaded', () => {
    const film = document.querySelector('video');
    if (film) film.addEventListener('play', () => {
      film.pause();
      tell({ video: film.currentSrc });
    });
  });`;
