import type { Browser } from 'playwright-core';
import { createElement, type ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { View as Box, StyleSheet, Text, TextInput } from 'react-native-web';
import type { Held } from './held';
import { type Frame, isLayout, nativeStyle } from './layOut';
import { fontFaces } from './letters';
import type { Seen } from './Views';
import { isDisplayed, isDrawing, isField, isPicture, isText, type Props, type View } from './view';

const isOfLetters = (name: string): boolean => /^(font|lineHeight|letterSpacing)/.test(name);
const styleOf = (props: Props): Props =>
  Object.fromEntries(
    Object.entries(props).filter(
      ([name, value]) => value !== null && value !== undefined && (isLayout(name) || isOfLetters(name)),
    ),
  );

/** What stands in a text: words, and texts that look otherwise. */
const wordsIn = ({ props, children }: View): (string | ReactElement)[] => [
  String(props.text ?? ''),
  ...children.map((part) =>
    part.kind === 'RCTRawText'
      ? String(part.props.text)
      : createElement(Text, { key: part.tag, style: styleOf(part.props) }, ...wordsIn(part)),
  ),
];

/** A view as the library draws it that has the same app run in a browser. */
function elementOf(view: View, window: Held): ReactElement {
  const { kind, tag, props, children } = view;
  const common = { key: tag, id: String(tag) };
  const style = { ...styleOf(props), ...nativeStyle(view, window) };
  if (isText(view)) {
    const numberOfLines = Number(props.numberOfLines) || undefined;
    // Only phones cut off what reaches out of a text, and break a word that is too long for its place.
    const letters = { fontFamily: 'Fredoka', minWidth: 0, ...style, overflow: undefined };
    return createElement(Text, { ...common, numberOfLines, style: letters }, ...wordsIn(view));
  }
  if (isField(view)) return createElement(TextInput, { ...common, multiline: /Multi/.test(kind), style });
  if (isDrawing(view)) return createElement(Box, { ...common, style: { ...style, flex: undefined } });
  // There, a picture without a size of its own fills its place.
  const whole = isPicture(view) && !props.aspectRatio ? { width: '100%', height: '100%' } : {};
  return createElement(
    Box,
    { ...common, style: { ...whole, ...style } },
    ...children.filter(isDisplayed).map((one) => elementOf(one, window)),
  );
}

/** Letters stand as far apart as `letters.ts` has them. */
const emptyPage = () => `<!doctype html><style>${fontFaces()}
  body { margin: 0 }
  * { scrollbar-width: none; font-kerning: none !important; font-variant-ligatures: none !important }
</style><style id="styles"></style><div id="window" style="position:fixed;inset:0;display:flex;flex-direction:column"></div>`;

export type Frames = ReadonlyMap<number, Frame>;
/** Lays out by the rules of browsers what a phone shows. */
export type BrowserLayout = (shown: Seen[], window: Held) => Promise<Frames>;

export async function browserLayout(browser: Browser): Promise<BrowserLayout> {
  const page = await browser.newPage();
  await page.setContent(emptyPage());
  return async (shown, window) => {
    await page.setViewportSize({ width: window.width, height: window.height });
    const html = shown.map(({ view }) => renderToStaticMarkup(elementOf(view, window))).join('');
    const frames = await page.evaluate(place, [StyleSheet.getSheet().textContent, html]);
    return new Map(frames);
  };
}

/** Runs in the page. */
async function place([css, html]: string[]): Promise<[tag: number, Frame][]> {
  const [styles, room] = ['styles', 'window'].map((id) => document.getElementById(id) as HTMLElement);
  if (styles.textContent !== css) styles.textContent = css;
  room.innerHTML = html;
  // Fonts are fetched once something is written in them.
  room.getBoundingClientRect();
  await document.fonts.ready;
  return [...room.querySelectorAll('[id]')].map((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const around = element.parentElement as HTMLElement;
    const edge = around.getBoundingClientRect();
    return [
      Number(element.id),
      { left: left - edge.left + around.scrollLeft, top: top - edge.top + around.scrollTop, width, height },
    ];
  });
}
