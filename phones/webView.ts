import type { Browser, Page } from 'playwright-core';
import type { Cloud } from '../cloud';
import type { Phone } from './Phone';
import type { View } from './view';

/** As the package lets a page speak to the app: Android demands that whatever else is handed over is a list of ports. */
const BRIDGES = {
  android: `{
    postMessage(text, ports = []) {
      if (!Array.isArray(ports)) throw new TypeError('Not a list of ports');
      ownApp(text, location.origin);
    },
  }`,
  ios: '{ postMessage: (text) => ownApp(String(text), location.href) }',
};
const ENDS = { android: 'topRenderProcessGone', ios: 'topContentProcessDidTerminate' };

interface Props {
  newSource: { html?: string; uri?: string };
  injectedJavaScript?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
}
interface Size {
  width: number;
  height: number;
}
interface WebView {
  page: Page;
  /** All of it has come, and the app knows: before that no time may pass by which it would give the page up. */
  whole: Promise<void>;
  /** The system needs its memory. */
  end(): Promise<void>;
}

/** What comes from the web comes from the phone's cloud. */
export const serveFrom = (cloud: Cloud, page: Page): Promise<unknown> =>
  page.route(/^http/, async (route) => {
    const request = route.request();
    const { status, headers, body } = await cloud.handle({
      url: request.url(),
      method: request.method(),
      headers: request.headers(),
      body: request.postData() ?? '',
    });
    await route.fulfill({
      status,
      headers: headers as Record<string, string>,
      body: Buffer.from(body as Buffer),
    });
  });

/** Shows in a real browser what one of the phone's web views holds. What comes from the web comes from the phone's cloud. */
export async function showWebView(
  browser: Browser,
  phone: Phone,
  find: () => View,
  viewport?: Size,
): Promise<WebView> {
  const { newSource, ...scripts } = find().props as unknown as Props;
  const { target } = find();
  const page = await browser.newPage({ viewport });
  await page.exposeFunction('ownApp', (text: string, url: string) => phone.hear(find(), text, url));
  await page.addInitScript(`window.ReactNativeWebView = ${BRIDGES[phone.os]};
    ${scripts.injectedJavaScriptBeforeContentLoaded ?? ''}`);
  await serveFrom(phone.cloud, page);
  let isOpen = false;
  await page.route(/^http/, (route) => {
    const request = route.request();
    const isTopFrame = request.frame() === page.mainFrame();
    // An iPhone asks for everything, Android for links only.
    const isAsked = phone.os === 'ios' || (isOpen && isTopFrame && request.method() === 'GET');
    const isRefused =
      request.isNavigationRequest() && isAsked && !phone.mayGo(find(), request.url(), isTopFrame);
    return isRefused ? route.abort('aborted') : route.fallback();
  });
  const state = { url: newSource.uri ?? 'about:blank', title: '', canGoBack: false, canGoForward: false };
  phone.views.pages.set(target, { run: (script) => page.evaluate(script), leave: () => page.close() });
  await page.goto(state.url, { waitUntil: 'domcontentloaded' });
  if (newSource.html) await page.setContent(newSource.html, { waitUntil: 'domcontentloaded' });
  isOpen = true;
  const finish = async () => {
    await page.waitForLoadState();
    if (scripts.injectedJavaScript) await page.evaluate(`(() => { ${scripts.injectedJavaScript} })()`);
    phone.views.send(find(), 'topLoadingFinish', { ...state, loading: false });
  };
  const whole = finish();
  // Some of it may never come.
  whole.catch(() => undefined);
  return {
    page,
    whole,
    async end() {
      await page.close();
      phone.views.send(find(), ENDS[phone.os], { ...state, loading: false });
    },
  };
}
