/*
 * Checks that the 6 agreements in 3 languages give 18 different pages and that other names give
 * none.
 */
import { agreementPage } from './agreements';

const all = [
  'termsconditions',
  'ht_termsconditions',
  'message',
  'privacy',
  'disclaimer',
  'attentions',
].flatMap((agreement) =>
  ['zh', 'cn', 'english'].map((language) => `plumgrove_${agreement}_${language}.html`),
);

test('every agreement can be read in every language, and no other', () => {
  const pages = all.map(agreementPage);
  expect(pages).not.toContain(undefined);
  expect(new Set(pages).size).toBe(all.length);
  // The first name fits the pattern, but toString is merely inherited by the table of agreements.
  for (const name of ['plumgrove_toString_zh.html', 'plumgrove_privacy_de.html', ''])
    expect(agreementPage(name)).toBeUndefined();
});
