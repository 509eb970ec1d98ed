import { device } from './device';
import { pageScale } from './letters';
import { KEEP_STILL } from './stillness';
import { isDocument, type WebPageProps } from './WebPage.types';

/** What a page says by itself once something of it can be seen. */
export const SHOWN = 'plumgrove:shown';

const TELL_SHOWN = `
  if (self === top) new PerformanceObserver(function (paints, own) {
    if (!paints.getEntriesByName('first-contentful-paint').length) return;
    own.disconnect();
    ReactNativeWebView.postMessage('${SHOWN}');
  }).observe({ type: 'paint', buffered: true });`;
/** For what is held for long, systems and browsers have a menu that leads to other apps. */
export const NO_MENU = `
  addEventListener('contextmenu', (event) => event.preventDefault());`;
const HOLD_NOTHING = `${NO_MENU}
  const look = document.documentElement.style;
  look.webkitTouchCallout = look.webkitUserSelect = 'none';`;
/** Of a link to a window of its own an iPhone doesn't say that it leads to another host. */
const OPEN_HERE = `
  addEventListener('click', ({ target }) => {
    const link = target.closest('a[target="_blank"]');
    if (link) link.target = '_self';
  }, true);`;
/** As Android does by itself. Larger ones would leave most pages no room. */
const LARGEST = 2;
function enlarge({ source }: WebPageProps): string {
  // In a document words would grow out of their place.
  const scale = isDocument(source) ? 1 : Math.min(pageScale(), LARGEST);
  return scale > 1
    ? `
  document.documentElement.style.webkitTextSizeAdjust = '${Math.round(scale * 100)}%';`
    : '';
}
/** Else an iPhone that is switched to silent keeps a game's sound to itself. */
const BE_HEARD = `
  if (navigator.audioSession) navigator.audioSession.type = 'playback';`;
/** On iPhones films take the whole display by themselves, unless they say otherwise. */
const PLAY_INLINE = `
  addEventListener('loadstart', ({ target }) => { target.playsInline = true; }, true);`;
const STAY_SMALL = `
  addEventListener('webkitbeginfullscreen', ({ target }) => target.webkitExitFullscreen(), true);`;
const LEAD_NOWHERE = `
  window.open = () => null;
  addEventListener('click', (event) => event.target.closest('a') && event.preventDefault(), true);`;
/** Android gives each page the camera and the microphone that the app has. An iPhone asks by itself. */
const ask = (question: string): string => `
  const devices = navigator.mediaDevices;
  if (devices) {
    const { getUserMedia } = devices;
    navigator.getUserMedia = navigator.webkitGetUserMedia = undefined;
    devices.getUserMedia = async (wish) => {
      if (confirm(${JSON.stringify(question)})) return getUserMedia.call(devices, wish);
      throw new DOMException('', 'NotAllowedError');
    };
  }`;

/** Runs in every page that isn't of the app's own making before anything else does. */
export const filmRules = ({ mayFill }: Pick<WebPageProps, 'mayFill'>): string =>
  `${KEEP_STILL}${PLAY_INLINE}${mayFill ? '' : STAY_SMALL}`;

/** The same for pages of the web, of which Android may have begun to draw one by then. Leaves it nothing of its own. */
export const startOf = (props: WebPageProps): string =>
  `(function () {
    ${filmRules(props)}
    ${props.staysInside ? OPEN_HERE : ''}${props.isClosed ? LEAD_NOWHERE : ''}
    ${props.mediaQuestion && device.os === 'android' ? ask(props.mediaQuestion) : ''}
    function begin() {${props.staysInside ? HOLD_NOTHING : ''}${props.isGame ? BE_HEARD : enlarge(props)}${TELL_SHOWN}
    }
    if (document.documentElement) begin();
    else document.addEventListener('readystatechange', begin, { once: true });
  })(); true;`;
