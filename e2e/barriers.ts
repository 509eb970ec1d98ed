import { readFileSync } from 'node:fs';
import type axeCore from 'axe-core';
import type { Page } from 'playwright-core';

declare const axe: typeof axeCore;
const source = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** Where somebody would get stuck who sees, hears or moves less. */
export async function barriersOn(page: Page): Promise<string[]> {
  if (await page.evaluate(() => typeof axe === 'undefined')) await page.evaluate(source);
  return page.evaluate(async () => {
    const { violations } = await axe.run(document, {
      iframes: false,
      resultTypes: ['violations'],
      // Cards hold more than one text: they are called by the first, and the others follow in words.
      rules: { 'label-content-name-mismatch': { enabled: false } },
    });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ help, nodes }) =>
        nodes.map(({ html, failureSummary }) => `${help}: ${html}\n${failureSummary}`),
      );
  });
}
