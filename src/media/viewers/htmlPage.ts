import { pageScale } from '../../platform/letters';
import { growthOf } from '../../ui/letters';
import { size } from '../../ui/theme';

const STYLE = `
  * { box-sizing: border-box; max-width: 100%; }
  body { margin: 0; }
  main { padding: 12px; zoom: ${Math.min(pageScale(), growthOf(size.body))}; }
  main, main * { font: 13pt/1.7 system-ui, -apple-system, Roboto, Arial, sans-serif; color: #2b2b33; overflow-wrap: anywhere; }
  h1, h2, h3, h4, h5 { font-size: 15pt; font-weight: bolder; }
  b, strong { font-weight: bold; }
  ul { list-style: circle; }
  table { width: 100%; border-collapse: collapse; }
  img { height: auto; vertical-align: middle; }
  video, audio, iframe { display: block; width: 100%; aspect-ratio: 4 / 3; }
  a, a * { color: #2b6db4; text-decoration: underline; }`;

/** Pictures as wide as the page. */
export const WIDE_PICTURES = 'img { display: block; width: 100%; }';

/** A piece of text with marks as a page of its own. It can't say that it goes elsewhere by itself. */
export const htmlPage = (content: string, style = ''): string => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${STYLE}${style}</style>
<main>${content.replace(/<meta\b/gi, '<wbr')}</main>`;

/** The page tells the app which link was tapped and stays where it is. */
export const tellLinks = `
  document.addEventListener('click', function (event) {
    var link = event.target.closest('a[href]');
    if (!link) return;
    event.preventDefault();
    (window.ReactNativeWebView || parent).postMessage(link.href, '*');
  });
  true;`;
