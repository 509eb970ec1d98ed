import { act, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { WebPage } from './WebPage';
import { isFrom, isStart, mayOpen } from './WebPage.types';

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

test.each([
  [page, 'https://games.test/fish?x=1', true],
  [{ uri: 'https://Games.test' }, 'https://games.test/', true],
  [{ uri: 'https://games.test/a fish?[1]' }, 'https://games.test/a%20fish?%5B1%5D', true],
  [page, 'https://games.test/fish?x=2', false],
  [page, 'https://games.test.evil/fish?x=1', false],
])('%p begins with %s: %s', (source, url, does) => expect(isStart(source, url)).toBe(does));

test('an iPhone may load a page anew whenever it has let it go, whatever holds for its links', () => {
  render(createElement(WebPage, { source: page, onNavigate: () => false }));
  const { onShouldStartLoadWithRequest: ask } = screen.UNSAFE_getByType('WebView' as never).props;
  expect(ask({ url: 'https://games.test/fish?x=1', isTopFrame: true, navigationType: 'other' })).toBe(true);
});

test('a link to another host opens in the page of a child, and in no other app', () => {
  const drawn = render(createElement(WebPage, { source: page, staysInside: true }));
  const view = () => screen.UNSAFE_getByType('WebView' as never).props;
  const tap = (url: string) => {
    let isLet: unknown;
    act(() => {
      isLet = view().onShouldStartLoadWithRequest({ url, isTopFrame: true, navigationType: 'click' });
    });
    return [isLet, view().source.uri];
  };
  expect(tap('https://games.test/next')).toEqual([true, page.uri]);
  expect(tap('https://films.test/')).toEqual([false, 'https://films.test/']);
  // The screen around it is drawn anew as soon as the page moves.
  drawn.rerender(createElement(WebPage, { source: { ...page }, staysInside: true }));
  expect(view().source.uri).toBe('https://films.test/');
  const first = view().source;
  act(() => view().onNavigationStateChange({ url: page.uri, loading: true }));
  tap('https://films.test/');
  // The view loads only what differs.
  expect(view().source).not.toEqual(first);
});

test('only where the whole page goes is asked about, not what its frames show', () => {
  const onNavigate = jest.fn(() => false);
  render(createElement(WebPage, { source: page, onNavigate }));
  const { onShouldStartLoadWithRequest: ask } = screen.UNSAFE_getByType('WebView' as never).props;
  expect(ask({ url: 'https://films.test/', isTopFrame: false })).toBe(true);
  expect(onNavigate).not.toHaveBeenCalled();
  expect(ask({ url: 'https://films.test/', isTopFrame: true })).toBe(false);
});
