import { isFrom, isPageAddress } from './WebPage.types';

const page = { uri: 'https://Games.test/fish?x=1' };
const inline = { html: '<p>' };

test.each([
  [page, 'https://games.test/other', true],
  [page, 'http://games.test/fish', false],
  [page, 'https://games.test.evil.test/', false],
  [page, 'https://games.test@evil.test/', false],
  [page, 'null', false],
  [inline, 'about:blank', true],
  [inline, 'https://games.test/', false],
])('what %p hears from %s counts: %s', (source, from, counts) => expect(isFrom(source, from)).toBe(counts));

test.each([
  ['https://games.test', true],
  ['about:blank', true],
  ['zoafamily://open', false],
  ['intent://scan', false],
  ['file:///data/app', false],
  ['javascript:alert(1)', false],
])('a page may lead on to %s: %s', (url, may) => expect(isPageAddress(url)).toBe(may));
