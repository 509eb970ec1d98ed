import { createContext } from 'react';
import { device } from './device';

/** True around what may neither sound nor move by itself: below another screen, at rest, and where somebody records. */
export const Stillness = createContext(false);

const [STILL, GOES_ON] = ['plumgrove:still', 'plumgrove:goes on'];
/** What a page understands that has `KEEP_STILL`. */
export const stillWord = (isStill: boolean): string => (isStill ? STILL : GOES_ON);

/**
 * What a page does with the frames in it, of which it can't still the films itself. On iPhones all of them have the same
 * script, and hear the word, too; elsewhere only pages of the app do, and a frame that may play a film comes anew.
 */
const STILL_FRAMES =
  device.os === 'ios'
    ? `for (let place = 0; place < frames.length; place++) frames[place].postMessage(word, '*');`
    : `
    for (const frame of away) frame.contentWindow.location.replace(frame.src);
    const films = all('iframe:is([allow*="autoplay"], [allow*="fullscreen"], [allowfullscreen]):not([srcdoc])');
    away = isTold ? films.filter((frame) => !frame.contentDocument) : [];
    for (const frame of away) frame.contentWindow.location.replace('about:blank');`;

/**
 * Runs in a page before anything else. While it is told to be still, or nobody has the app before them, its films, sounds
 * and music wait, also those that begin meanwhile, and none of them lies over the app.
 */
export const KEEP_STILL = `(() => {
  const playing = new Set();
  const waiting = new Set();
  let isTold = false;
  let away = [];
  const all = (what) => [...document.querySelectorAll(what)];
  const hold = (one) => {
    // A grown-up may watch in a corner of the display what goes on in the app.
    if (!isTold && one.webkitPresentationMode === 'picture-in-picture') return;
    waiting.add(one);
    if (one.pause) one.pause();
    else one.suspend();
  };
  const follow = (one, isOn) => {
    if (!isOn) playing.delete(one);
    else if (isTold || document.hidden) hold(one);
    else playing.add(one);
  };
  const heed = () => {
    if (isTold || document.hidden) return playing.forEach(hold);
    for (const one of waiting) if (one.play) one.play().catch(() => {}); else one.resume();
    waiting.clear();
  };
  const comeBack = () => {
    for (const film of all('video')) if (film.webkitSetPresentationMode) film.webkitSetPresentationMode('inline');
    if (document.fullscreenElement) document.exitFullscreen();
  };

  const hear = ({ target, type }) => follow(target, type === 'play');
  for (const type of ['play', 'pause']) addEventListener(type, hear, true);
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function () {
    // Sounds are seldom a part of what is shown.
    for (const type of ['play', 'pause']) this.addEventListener(type, hear);
    return play.call(this);
  };
  for (const name of ['AudioContext', 'webkitAudioContext'])
    if (window[name])
      window[name] = class extends window[name] {
        constructor(...how) {
          super(...how);
          this.addEventListener('statechange', () => follow(this, this.state === 'running'));
        }
      };

  document.addEventListener('visibilitychange', heed);
  addEventListener('message', (event) => {
    const word = event.data;
    if (word !== '${STILL}' && word !== '${GOES_ON}') return;
    event.stopImmediatePropagation();
    if (isTold === (word === '${STILL}')) return;
    isTold = !isTold;
    if (isTold) comeBack();
    heed();
    ${STILL_FRAMES}
  });
})();`;
