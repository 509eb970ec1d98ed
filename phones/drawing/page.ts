import type { Os } from '../../e2e/devices';
import type { Held } from '../held';
import { fontFaces } from '../letters';
import type { Seen } from '../Views';
import type { Props, View } from '../view';
import { bordersOf, colour, lettersOf, looksOf, paddingOf, points, usualLetters, written } from './looks';
import { systemOf } from './system';
import { vectorOf } from './vectors';

const escaped = (text: unknown): string =>
  String(text ?? '').replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const runOf = ({ kind, props, children }: View): string => {
  const inside = escaped(props.text) + children.map(runOf).join('');
  return kind === 'RCTRawText' ? inside : `<span style="${written(lettersOf(props))}">${inside}</span>`;
};
function textOf({ props, children }: View, style: string): string {
  const { numberOfLines, textAlign, textBreakStrategy } = props;
  const lines = written({
    'text-align': (textAlign ?? 'left') as string,
    'text-wrap': textBreakStrategy === 'balanced' ? 'balance' : undefined,
    ...(numberOfLines ? { '-webkit-line-clamp': Number(numberOfLines), overflow: 'hidden' } : {}),
  });
  const letters = written(lettersOf(props));
  const inside = escaped(props.text) + children.map(runOf).join('');
  return `<div style="${style};padding:${paddingOf(props)}"><div class="text" style="${usualLetters};${letters};${lines}">${inside}</div></div>`;
}

function fieldOf({ kind, props }: View, style: string): string {
  const { text, placeholder, placeholderTextColor, textAlign, textAlignVertical, multiline } = props;
  const isLong = Boolean(multiline) || kind.includes('Multiline');
  const isAtTop = isLong && (kind.startsWith('RCT') || textAlignVertical === 'top');
  const letters = written({
    ...lettersOf(props),
    'text-align': (textAlign ?? 'left') as string,
    ...(!text && { color: placeholderTextColor == null ? '#c4c4c6' : colour(placeholderTextColor) }),
    'white-space': isLong ? 'pre-wrap' : 'pre',
  });
  const frame = `display:flex;align-items:${isAtTop ? 'flex-start' : 'center'};overflow:hidden;padding:${paddingOf(props)}`;
  return `<div style="${style};${frame}"><div class="field" style="${usualLetters};${letters}">${escaped(text || placeholder)}</div></div>`;
}

/** Pages reach what lies on the phone only by an address of the web. */
export const DISK = 'http://disk.phone';
const addressFor = (uri: string): string => escaped(uri.replace(/^file:\/\//, DISK));

const FITS: Record<string, string> = { stretch: 'fill', center: 'scale-down', repeat: 'none' };
const addressOf = (sources: unknown): string | undefined =>
  (([] as unknown[]).concat(sources ?? []) as { uri?: string }[]).find(({ uri }) => uri)?.uri;
function pictureOf({ props }: View, style: string): string {
  const { source, src, placeholder, contentFit, resizeMode, blurRadius } = props;
  const fit = String(contentFit ?? resizeMode ?? 'cover');
  const [address, instead] = [addressOf(source ?? src), addressOf(placeholder)];
  const looks = written({
    'object-fit': FITS[fit] ?? fit,
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
  });
  if (!address && !instead) return `<div style="${style}"></div>`;
  const other = instead
    ? ` onerror="this.onerror=null;this.src='${escaped(instead)}'"`
    : ' onerror="this.remove()"';
  return `<img src="${addressFor(address ?? instead ?? '')}"${other} style="${style};${looks}">`;
}

function switchOf({ props }: View, style: string): string {
  const isOn = Boolean(props.value ?? props.on);
  const ground = isOn ? (props.onTintColor ?? props.trackColorForTrue ?? '#34c759') : '#e9e9eb';
  return `<div style="${style};border-radius:16px;background:${colour(ground)}"><div style="top:2px;left:${isOn ? 22 : 2}px;width:27px;height:27px;border-radius:14px;background:white"></div></div>`;
}
const wheelOf = ({ props }: View, style: string): string =>
  `<div style="${style};border:3px dotted ${colour(props.color ?? '#999999')};border-radius:50%"></div>`;
/** What the camera sees, and what nobody knows. */
const blindOf = ({ kind }: View, style: string): string =>
  `<div class="blind" style="${style}">${kind.replace(/^ViewManagerAdapter_|^RNC/, '')}</div>`;

/** What views show that the app doesn't draw itself. */
interface Contents {
  /** A picture of the page in a web view. */
  pageIn(view: View): string | undefined;
  filmIn(view: View): { uri: string; currentTime: number } | undefined;
}
function contentOf(view: View, style: string, { pageIn, filmIn }: Contents): string {
  const [page, film] = [pageIn(view), filmIn(view)];
  if (page) return `<img src="data:image/png;base64,${page}" style="${style}">`;
  if (film)
    return `<video muted preload="auto" src="${addressFor(film.uri)}#t=${film.currentTime}" style="${style}"></video>`;
  return `<div style="${style}"></div>`;
}

const KINDS: [RegExp, (view: View, style: string, contents: Contents) => string][] = [
  [/^RCT(Selectable)?Text$/, textOf],
  [/TextInput/, fieldOf],
  [/^RNSVGSvg/, vectorOf],
  [/Image/, pictureOf],
  [/Switch$/, switchOf],
  [/^(ActivityIndicatorView|AndroidProgressBar)$/, wheelOf],
  [/Camera/, blindOf],
  [/WebView|VideoView/, contentOf],
];

function draw({ view, frame, scroll, inside }: Seen, contents: Contents, around: Props = {}): string {
  const [top = 0, , , left = 0] = bordersOf(around);
  const style = written({
    left: points(frame.left - left),
    top: points(frame.top - top),
    width: points(frame.width),
    height: points(frame.height),
    ...looksOf(view.props),
  });
  const [, own] = KINDS.find(([kind]) => kind.test(view.kind)) ?? [];
  if (own) return own(view, style, contents);
  const content = inside.map((child) => draw(child, contents, view.props)).join('');
  if (!scroll.x && !scroll.y) return `<div style="${style}">${content}</div>`;
  return `<div style="${style}"><div style="left:${-scroll.x}px;top:${-scroll.y}px;width:100%;height:100%">${content}</div></div>`;
}

/** What a phone shows, as a page that a browser draws. */
export function pageOf(views: Seen[], window: Held, os: Os, contents: Contents): string {
  const { width, height } = window;
  return `<!doctype html><meta charset="utf-8"><style>${fontFaces()}
    body { margin: 0; width: ${width}px; height: ${height}px; position: relative; overflow: hidden; background: white }
    div, img, svg, video { position: absolute; box-sizing: border-box; flex-shrink: 0 }
    .text, .field { position: static; font-kerning: none; white-space: pre-wrap; overflow-wrap: anywhere; width: calc(100% + .34px) }
    .text { display: -webkit-box; -webkit-box-orient: vertical }
    .blind { background: #234; color: white; font: 12px monospace; text-align: center; padding-top: 8px }
    .system { color: #808080; font: 600 15px/16px sans-serif }
    .buttons { display: flex; justify-content: space-evenly; align-items: center }
    .buttons svg { position: static; width: 20px }
  </style>${views.map((view) => draw(view, contents)).join('')}${systemOf(os, window)}`;
}
