import { pageScale } from '../../platform/letters';
import { growthOf } from '../../ui/letters';
import { colors, size } from '../../ui/theme';
import { UNSEEN } from './unseen';

/**
 * How every text looks, whatever its editors have chosen or pasted: ground and colour go together, and so do the size of
 * letters and the height of lines. Where things stand, and which words are bold, is theirs.
 */
const STYLE = `
  html, body { margin: 0; }
  body { display: flow-root; }
  main { --letters: 13pt; --line: 1.7; --head-letters: 15pt; --head-line: 1.7; --head-color: ${colors.ink};
    overflow-x: auto; overflow-y: hidden; zoom: ${Math.min(pageScale(), growthOf(size.body))}; }
  main, main * { box-sizing: border-box; max-width: 100%; min-width: 0 !important; position: static !important;
    height: auto !important; min-height: 0 !important; max-height: none !important;
    color: ${colors.ink} !important; -webkit-text-fill-color: currentColor !important; background: none !important;
    font-family: system-ui, -apple-system, Roboto, Arial, sans-serif !important; font-size: var(--letters) !important;
    line-height: var(--line) !important; letter-spacing: normal !important; word-spacing: normal !important;
    text-indent: 0 !important; text-shadow: none !important; white-space: normal !important; overflow-wrap: anywhere; }
  main :is(h1, h2, h3, h4, h5), main :is(h1, h2, h3, h4, h5) * { color: var(--head-color) !important;
    font-size: var(--head-letters) !important; line-height: var(--head-line) !important; }
  main :is(div, section, article, figure, p) { margin-left: 0 !important; margin-right: 0 !important;
    padding-left: 0 !important; padding-right: 0 !important; }
  main a, main a * { color: ${colors.blueDark} !important; text-decoration: underline; }
  main pre { white-space: pre-wrap !important; }
  ul { list-style: circle; }
  img { vertical-align: middle; }
  a, img { -webkit-touch-callout: none; }
  video, iframe { display: block; width: 100%; border: 0; background: #000 !important; }
  video { aspect-ratio: 4 / 3; }
  iframe { aspect-ratio: 16 / 10; }
  iframe:not([src*="//"]) { display: none; }
  audio { display: block; width: 100%; }
  .wide { overflow-x: auto; }
  table { width: 100%; border: 0 !important; border-collapse: collapse; }
  main table * { overflow-wrap: break-word; }
  main :is(td, th) { min-width: 3em !important; padding: 8px 8px 8px 0; text-align: left; vertical-align: top;
    border: solid ${colors.line} !important; border-width: 1px 0 0 !important; }
  td p, th p { margin: 0; }`;

/** What would mean something else here, or more, than where it was written; first what could put the others together. */
const REPLACED: [mark: RegExp, by: string][] = [
  [UNSEEN, ''],
  [/!\s*important/gi, ''],
  // It would lead elsewhere by itself.
  [/<meta\b/gi, '<wbr'],
  // Frames are shown over their place, where they reach nothing of the page.
  [/<iframe\b/gi, '<iframe srcdoc=""'],
  // What is wider than the page can be pushed.
  [/<table\b/gi, '<div class="wide">$&'],
  [/<\/table\s*>/gi, '$&</div>'],
];

/** A piece of text with marks as a page of its own. */
export const htmlPage = (content: string, look = ''): string => `
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${STYLE}${look}</style>
<main>${REPLACED.reduce((text, [mark, by]) => text.replace(mark, by), content)}</main>`;
