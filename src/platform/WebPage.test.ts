import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { WebPage } from './WebPage';
import { isFrom, mayOpen } from './WebPage.types';

const page = { uri: 'https://Games.test/fish?x=1' };
const inline = { html: '<p>' };
const paper = { uri: 'file:///data/sheet.docx' };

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
  [page, 'https://other.test', true],
  [page, 'about:blank', true],
  [page, 'zoafamily://open', false],
  [page, 'intent://scan', false],
  [page, 'file:///data/app', false],
  [page, 'javascript:alert(1)', false],
  [inline, 'about:blank', true],
  [inline, 'https://games.test', false],
  [paper, 'file:///data/sheet.docx', true],
  [paper, 'https://games.test', false],
])('%p may lead on to %s: %s', (source, url, may) => expect(mayOpen(source, url)).toBe(may));

test('only where the whole page goes is asked about, not what its frames show', () => {
  const onNavigate = jest.fn(() => false);
  render(createElement(WebPage, { source: page, onNavigate }));
  const { onShouldStartLoadWithRequest: ask } = screen.UNSAFE_getByType('WebView' as never).props;
  expect(ask({ url: 'https://films.test/', isTopFrame: false })).toBe(true);
  expect(onNavigate).not.toHaveBeenCalled();
  expect(ask({ url: 'https://films.test/', isTopFrame: true })).toBe(false);
});
