import type { Browser, Page } from 'playwright-core';
import type { Phone } from './Phone';
import type { View } from './view';

/** As the package lets a page speak to the app: Android demands that whatever else is handed over is a list of ports. */
const BRIDGES = {
  android: `{
    postMessage(text, ports = []) {
      if (!Array.isArray(ports)) throw new TypeError('Not a list of ports');
      hear(text);
    },
  }`,
  ios: '{ postMessage: (text) => hear(String(text)) }',
};
interface Props {
  newSource: { html: string };
  injectedJavaScript?: string;
}

/** Shows in a real browser what one of the phone's web views holds. */
export async function showWebView(browser: Browser, phone: Phone, find: () => View): Promise<Page> {
  const { newSource, injectedJavaScript } = find().props as unknown as Props;
  const page = await browser.newPage();
  await page.exposeFunction('hear', (text: string) => phone.hear(find(), text));
  await page.addInitScript(`window.ReactNativeWebView = ${BRIDGES[phone.os]}`);
  await page.goto('about:blank');
  await page.setContent(newSource.html);
  if (injectedJavaScript) await page.evaluate(`(() => { ${injectedJavaScript} })()`);
  return page;
}
