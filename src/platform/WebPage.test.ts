/*
 * Checks which addresses a page may hear from, lead to and begin with, and then what the drawn
 * `WebPage` answers when its view asks whether it may load something. The later tests call the
 * props of the `WebView` as the system would. A detour shows itself in two things together: the
 * page is refused the step, and the view's `source` names the new address instead.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { PixelRatio } from 'react-native';
import { startOf } from './pageStart';
import { WebPage } from './WebPage';
import { isFrom, isStart, mayOpen } from './WebPage.types';

/**
 * The capital letter is there on purpose: hosts are the same however they are written, so this has
 * to match `games.test` below.
 */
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

test('large letters enlarge what a page says, but not what a document has laid out for its place', () => {
  const letters = jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.5);
  expect(startOf({ source: page })).toContain('150%');
  expect(startOf({ source: paper })).not.toContain('150%');
  // Without this the tests that follow would still run with the enlarged letters.
  letters.mockRestore();
});

test('an iPhone may load a page anew whenever it has let it go, whatever holds for its links', () => {
  render(createElement(WebPage, { source: page, onNavigate: () => false }));
  const { onShouldStartLoadWithRequest: ask } = screen.UNSAFE_getByType('WebView' as never).props;
  // `onNavigate` refuses everything here, so true can only come from the start of the page being
  // let through before anyone is asked.
  expect(ask({ url: 'https://games.test/fish?x=1', isTopFrame: true, navigationType: 'other' })).toBe(true);
});

describe('in the page of a child', () => {
  // Looked up at each call, since a detour draws the view again with other props.
  const view = () => screen.UNSAFE_getByType('WebView' as never).props;
  const come = (url: string) => act(() => view().onLoad({ nativeEvent: { url } }));
  /** Whether the page itself may go there, and what the app has the view open. */
  function lead(url: string, navigationType = 'click') {
    let isLet: unknown;
    // `act` has the new state drawn before the source is read in the line after it.
    act(() => {
      isLet = view().onShouldStartLoadWithRequest({ url, isTopFrame: true, navigationType });
    });
    return [isLet, view().source.uri];
  }
  const films = 'https://films.test/';

  test('a link to another host opens there, and in no other app', () => {
    const drawn = render(createElement(WebPage, { source: page, staysInside: true }));
    come(page.uri);
    expect(lead('https://games.test/next')).toEqual([true, page.uri]);
    expect(lead(films)).toEqual([false, films]);
    // The screen around it is drawn anew as soon as the page moves.
    drawn.rerender(createElement(WebPage, { source: { ...page }, staysInside: true }));
    // The new `source` object names the same address, and the detour is bound to the address, not
    // to the object. Otherwise drawing anew would throw the reader back to the first page.
    expect(view().source.uri).toBe(films);
    const first = view().source;
    come(page.uri);
    lead(films);
    // The view loads only what differs.
    expect(view().source).not.toEqual(first);
  });

  test('so does what a script leads to, also after two taps, and after “Back”', () => {
    // Nothing has arrived yet, so this counts as the first page being sent on and not as a link.
    render(createElement(WebPage, { source: page, staysInside: true }));
    // The app's own page may be sent on.
    expect(lead('https://new-games.test/fish', 'other')).toEqual([true, page.uri]);
    come(page.uri);
    for (const way of ['there', 'back and there again']) {
      // Four times the same address, before it has arrived: the script's step is refused and
      // becomes a detour; the view then asks for that detour itself and is let through; the third
      // is a second tap and makes another detour, which the fourth lets through.
      expect([way, ...lead(films, 'other')]).toEqual([way, false, films]);
      expect(lead(films, 'other')).toEqual([true, films]);
      expect(lead(films, 'other')).toEqual([false, films]);
      expect(lead(films, 'other')).toEqual([true, films]);
      come(films);
      // Going back leads to the start of the page, which is let through at once. The source stays
      // at the films, so the second round shows that the same detour works again from there.
      expect(lead(page.uri, 'backforward')).toEqual([true, films]);
      come(page.uri);
    }
    // A form goes through in the page itself, even to another host, because a detour would open
    // the address without what the form sends.
    expect(lead(films, 'formsubmit')).toEqual([true, films]);
  });
});

test('only where the whole page goes is asked about, not what its frames show', () => {
  const onNavigate = jest.fn(() => false);
  render(createElement(WebPage, { source: page, onNavigate }));
  const { onShouldStartLoadWithRequest: ask } = screen.UNSAFE_getByType('WebView' as never).props;
  // The same refusing `onNavigate` serves both calls: the frame is let through without it being
  // called, the whole page is held back by it.
  expect(ask({ url: 'https://films.test/', isTopFrame: false })).toBe(true);
  expect(onNavigate).not.toHaveBeenCalled();
  expect(ask({ url: 'https://films.test/', isTopFrame: true })).toBe(false);
});
