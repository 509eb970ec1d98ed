/*
 * Takes pictures of the app as the command line wishes, in a browser or as phones show it. Without
 * a wish it prints the usage before any browser starts; otherwise the browser is closed even after
 * a failure.
 */
import { mkdirSync } from 'node:fs';
import { launch } from '../e2e/chromium';
import { ensureChromium } from './chromium.mjs';
import { lookInBrowser } from './looking/inBrowser';
import { lookOnPhones } from './looking/onPhones';
import { USAGE, wishIn } from './looking/wishIn';

async function look(): Promise<void> {
  const wish = wishIn(process.argv.slice(2));
  if (!wish) return console.log(USAGE);
  const browser = await launch(await ensureChromium());
  mkdirSync(wish.folder, { recursive: true });
  const lookThere = wish.isOnPhone ? lookOnPhones : lookInBrowser;
  await lookThere(browser, wish).finally(() => browser.close());
}

look().catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
