/**
 * Wraps a title, a body and optional style and script into a complete HTML document with a common
 * look. Every page also gets `tell`, by which its script or its buttons send a message to the app
 * around it.
 */
interface Page {
  title: string;
  body: string;
  /** Added to the common look. */
  style?: string;
  script?: string;
}

/** A drawing by its name: pages look the same everywhere, with or without fonts for such characters. */
export const stickerOf = (drawing: string): string => `/made/stickers/${drawing}.png`;
/**
 * Sized in `em` by the common look, so it grows with the text around it; `stickerOf` serves where
 * just the address is needed.
 */
export const sticker = (drawing: string): string =>
  `<img class="sticker" src="${stickerOf(drawing)}" alt="">`;

const look = `
  * { box-sizing: border-box; margin: 0; -webkit-tap-highlight-color: transparent; }
  body { min-height: 100vh; padding: 24px; display: grid; place-content: center; justify-items: center; gap: 20px;
    background: #f4fbf1; color: #3b2f4a; text-align: center; overflow-wrap: anywhere;
    font: 18px/1.6 ui-rounded, "Fredoka", "Hiragino Maru Gothic ProN", system-ui, "Noto Sans CJK TC", sans-serif; }
  h1 { font-size: clamp(24px, 6vw, 38px); line-height: 1.25; }
  p, ul { max-width: 34em; }
  img { display: block; max-width: 100%; border-radius: 24px; }
  .sticker { display: inline-block; height: 1.3em; width: auto; border-radius: 0; vertical-align: -.25em }
  .card { background: #fff; border-radius: 28px; padding: 24px; box-shadow: 0 6px 0 #dcefd4; }
  .row { display: flex; flex-wrap: wrap; gap: 12px; justify-content: center; }
  button, .button { min-height: 56px; padding: 10px 28px; border: 0; border-radius: 28px; cursor: pointer;
    background: #56c244; color: #fff; font: inherit; font-weight: 600; text-decoration: none; }
  button:active { transform: scale(.96); }
  .quiet { background: #e7e0ee; color: #3b2f4a; }
`;

/** Reaches the app from a web view on a phone and from a frame in a browser alike. */
const tell = `
  const tell = (message) => {
    const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };
    app.postMessage(JSON.stringify(message));
  };
`;

/**
 * The caller's style comes after the common one and can override it. The script stands at the end
 * of the body, so the elements it looks up exist already, and `tell` is defined before it.
 */
export const page = ({ title, body, style = '', script = '' }: Page): string => `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title><style>${look}${style}</style></head>
<body>${body}<script>${tell}${script}</script></body></html>`;

/**
 * Built once, while the module loads; it has to stay below `page`, `look` and `tell`, which are
 * constants and can't be used earlier.
 */
export const apology = page({
  title: 'PlumGrove',
  body: `<h1>${sticker('bear')}</h1><h1>這一頁不在這裏<br>这一页不在这里<br>This page is not here</h1>`,
});
