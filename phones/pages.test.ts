import { setTimeout as pause } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { launch } from '../e2e/chromium';
import { answerSum } from './answerSum';
import { Phone } from './Phone';
import type { View } from './view';
import { showWebView } from './webView';

/** A second of silence, as a sound that plays. */
const SOUND = Buffer.concat([
  Buffer.from(
    'RIFF\x64\x1f\0\0WAVEfmt \x10\0\0\0\x01\0\x01\0\x40\x1f\0\0\x40\x1f\0\0\x01\0\x08\0data\x40\x1f\0\0',
    'latin1',
  ),
  Buffer.alloc(8000, 128),
]).toString('base64');

let browser: Browser;
beforeAll(async () => {
  browser = await launch();
});
afterAll(() => browser.close());

/** A document of several pages lies on the phone. */
async function putDocument(phone: Phone): Promise<string> {
  const url = 'http://cloud/media/documents/count-and-trace.pdf';
  const { body } = await phone.cloud.handle({ url, method: 'GET', headers: {}, body: '' });
  const path = 'file:///documents/a.pdf';
  phone.disk.put(path, body as Uint8Array);
  return path;
}

describe.each(['android', 'ios'] as const)('on %s', (os) => {
  async function open(as = 'mei', first = 'Our lessons', letters = 1) {
    const phone = new Phone({ os, as, letters, language: 'english', hasGrownUp: true });
    await phone.see(first);
    const find = () => [...phone.views.all()].find(({ kind }) => kind === 'RNCWebView') as View;
    /** Time passes for the phone as for the page. */
    const until = async (holds: () => unknown) => {
      for (let tries = 0; !(await holds()); tries++) {
        if (tries > 900) throw new Error(`In vain. ${phone.complaints}`);
        await phone.pass(100);
        await pause(100);
      }
    };
    const show = async () => {
      await until(find);
      return showWebView(browser, phone, find);
    };
    return { phone, until, show };
  }

  test('the station’s page hears the app’s answer where web views post it', async () => {
    const { phone, until, show } = await open();
    phone.app.open('GodotWebView');
    const { page } = await show();
    const button = page.locator('#askAuthenToken');
    await until(() => button.count());
    await button.dispatchEvent('click');
    await until(() => page.getByText(/^Mei · HK · english/).count());
  });

  test('the station is still there after a lesson, and silent meanwhile', async () => {
    const { phone, until, show } = await open();
    phone.app.open('GodotWebView');
    const { page } = await show();
    await page.evaluate("document.getElementById('bridge-connected').click()");
    await page.evaluate((bytes) => {
      const music = Object.assign(new Audio(`data:audio/wav;base64,${bytes}`), { loop: true });
      Object.assign(window, { music });
      return music.play();
    }, SOUND);
    const isSilent = () => page.evaluate('music.paused');
    expect(await isSilent()).toBe(false);
    for (const screen of ['WayfindInfo', 'WayfindGuide'] as const) {
      phone.app.open(screen);
      await phone.pass(1000);
    }
    expect(phone.app.state.currentScreen).toBe('WayfindGuide');
    await until(isSilent);
    for (let depth = 2; depth > 0; depth--) {
      phone.app.state.navigator?.goBack();
      await phone.pass(1000);
    }
    await until(async () => !(await isSilent()));
    await page.evaluate("document.getElementById('askAuthenToken').click()");
    await until(() => page.getByText(/^Mei · HK · english/).count());
  });

  test('the station that the system has ended comes back by itself', async () => {
    const { phone, until, show } = await open();
    phone.app.open('GodotWebView');
    const { page, whole, end } = await show();
    await whole;
    await page.evaluate("document.getElementById('bridge-connected').click()");
    await phone.pass(20_000);
    await end();
    await phone.pass(500);
    const isClosed = () => [...phone.views.all()].some(({ props }) => /isn’t open yet/.test(`${props.text}`));
    expect(isClosed()).toBe(false);
    const next = await show();
    await next.whole;
    await next.page.evaluate("document.getElementById('bridge-connected').click()");
    await phone.pass(20_000);
    expect(isClosed()).toBe(false);
    await next.page.evaluate("document.getElementById('askAuthenToken').click()");
    await until(() => next.page.getByText(/^Mei · HK · english/).count());
  });

  test('an agreement can be accepted once it can be read, while its pictures are still on their way', async () => {
    const { phone, until, show } = await open('dad@plumgrove.test', 'I have read and accept');
    phone.cloud.fail({ path: '/made/stickers/', how: 'late', until: new Promise(() => {}) });
    await show();
    const hasNext = () =>
      phone.views.inPlace.some(({ view }) => /ht_terms/.test(JSON.stringify(view.props.newSource)));
    await until(async () => {
      await phone.tap('I have read and accept');
      return hasNext();
    });
  });

  test('an agreement is written as large as all else', async () => {
    const { show } = await open('dad@plumgrove.test', 'I have read and accept', 1.5);
    const { page } = await show();
    const own = await page.evaluate(() =>
      document.documentElement.style.getPropertyValue('-webkit-text-size-adjust'),
    );
    // Android does it by itself.
    expect(own).toBe(os === 'ios' ? '150%' : '');
  });

  test('a link in a document that a child has found opens once a grown-up has let it', async () => {
    const { phone, until, show } = await open();
    const pdfUrl = await putDocument(phone);
    phone.app.put({ isParent: false });
    phone.app.open('PDFViewer', { pdfUrl });
    const { page } = await show();
    await until(() => page.locator('canvas').count());
    await page.evaluate(`ReactNativeWebView.postMessage('{"link":"https://school.test/plums"}')`);
    await phone.tap('Yes');
    await answerSum(phone);
    if (os === 'ios') await phone.opened('page');
    else await until(() => phone.links.includes('https://school.test/plums'));
  });

  test('a drawing on a document goes on when the system has ended the page that reads it', async () => {
    const { phone, until, show } = await open();
    phone.app.open('DragAndDrop', { background: { address: await putDocument(phone), isPdf: true } });
    const pictures = () =>
      [...phone.views.all()].flatMap(({ props }) =>
        (Array.isArray(props.source) ? props.source : []).filter(({ uri }) => /^data:/.test(uri)),
      );
    const reader = await show();
    await until(() => pictures().length);
    await reader.end();
    await phone.tap('Next page');
    expect(pictures()).toEqual([]);
    await show();
    await until(() => pictures().length);
  });
});
