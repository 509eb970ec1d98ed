import type { WebPageProps } from './WebPage.types';

/** What a page says by itself once something of it can be seen. */
export const SHOWN = 'plumgrove:shown';

const TELL_SHOWN = `
  new PerformanceObserver(function (paints, own) {
    if (!paints.getEntriesByName('first-contentful-paint').length) return;
    own.disconnect();
    ReactNativeWebView.postMessage('${SHOWN}');
  }).observe({ type: 'paint', buffered: true });`;
/** Held for long, a link would offer to share it with other apps. */
const HOLD_NOTHING = `
  var look = document.documentElement.style;
  look.webkitTouchCallout = look.webkitUserSelect = 'none';`;
/** Else an iPhone that is switched to silent keeps a game's sound to itself. */
const BE_HEARD = `
  if (navigator.audioSession) navigator.audioSession.type = 'playback';`;

/** Runs in each page of the web before anything of it is there, and leaves it nothing of its own. */
export const startOf = ({ staysInside, isHeard }: Pick<WebPageProps, 'staysInside' | 'isHeard'>): string =>
  `(function () {
    function begin() {${staysInside ? HOLD_NOTHING : ''}${isHeard ? BE_HEARD : ''}${TELL_SHOWN}
    }
    if (document.documentElement) begin();
    else document.addEventListener('readystatechange', begin, { once: true });
  })(); true;`;
