import type { Page } from 'playwright-core';

/** What on the page doesn't fit: cut words, texts over each other, buttons beyond the edge or too small for a finger. */
export async function misfitsOn(page: Page, finger = 44): Promise<string[]> {
  // Some compilers call this for every function that has a name.
  await page.evaluate('globalThis.__name ??= (named) => named');
  return page.evaluate(search, finger);
}

/** Runs in the page, so everything that it needs is in it. */
function search(finger: number): string[] {
  type Box = Pick<DOMRect, 'left' | 'top' | 'right' | 'bottom'>;
  interface Line {
    box: Box;
    text: string;
    element: Element;
  }
  /** Browsers round to half points, and shadows reach out by as much. */
  const SLACK = 1.5;
  const BUTTONS = ['button', 'a[href]', 'input', 'textarea'].concat(
    ['button', 'tab', 'switch', 'checkbox', 'radio', 'menuitem'].map((role) => `[role=${role}]`),
  );
  const WINDOW = { left: 0, top: 0, right: innerWidth, bottom: innerHeight };
  const found = new Set<string>();
  const say = (what: string, text: string | null) => found.add(`${what}: ${text?.trim().slice(0, 60)}`);

  const styles = new Map<Element, CSSStyleDeclaration>();
  function styleOf(element: Element): CSSStyleDeclaration {
    const style = styles.get(element) ?? getComputedStyle(element);
    styles.set(element, style);
    return style;
  }
  const isSeen = (element: Element): boolean =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest('[inert]');

  const shared = (one: Box, other: Box): Box => ({
    left: Math.max(one.left, other.left),
    top: Math.max(one.top, other.top),
    right: Math.min(one.right, other.right),
    bottom: Math.min(one.bottom, other.bottom),
  });
  const boxOf = (element: Element): Box => {
    const { left, top, right, bottom } = element.getBoundingClientRect();
    return { left, top, right, bottom };
  };
  const isEmpty = ({ left, top, right, bottom }: Box): boolean =>
    right - left <= SLACK || bottom - top <= SLACK;
  const isWithin = (inner: Box, outer: Box): boolean =>
    inner.left >= outer.left - SLACK &&
    inner.right <= outer.right + SLACK &&
    inner.top >= outer.top - SLACK &&
    inner.bottom <= outer.bottom + SLACK;

  /** What is in view of a box, and whether something cuts it off; what one can scroll to isn't. */
  function viewOf(box: Box, element: Element | null): { seen?: Box; isCut?: boolean } {
    let seen = box;
    for (let around = element; around && around !== document.body; around = around.parentElement) {
      const { overflowX, overflowY } = styleOf(around);
      if (overflowX === 'visible' && overflowY === 'visible') continue;
      const edge = boxOf(around);
      const inside = shared(seen, edge);
      if (isEmpty(inside)) return {};
      if (/auto|scroll/.test(overflowX) && around.scrollWidth > around.clientWidth)
        seen = { ...seen, left: inside.left, right: inside.right };
      if (/auto|scroll/.test(overflowY) && around.scrollHeight > around.clientHeight)
        seen = { ...seen, top: inside.top, bottom: inside.bottom };
      if (!isWithin(seen, edge)) return { seen: inside, isCut: true };
    }
    const inside = shared(seen, WINDOW);
    return isEmpty(inside) ? {} : { seen: inside, isCut: !isWithin(seen, WINDOW) };
  }

  /** What has slid away comes back, and what lies in a list can be scrolled to. */
  function isOutOfReach(element: Element): boolean {
    for (
      let around: Element | null = element;
      around && around !== document.body;
      around = around.parentElement
    ) {
      const { overflowX, overflowY, transform } = styleOf(around);
      const [, , , , x = 0, y = 0] = transform.match(/-?[\d.]+/g)?.map(Number) ?? [];
      if (x || y || /auto|scroll/.test(overflowX + overflowY)) return false;
    }
    return isEmpty(shared(boxOf(element), WINDOW));
  }

  /** Long texts may end early, in their second line at the soonest; what names a button or a page never. */
  function isShortened(element: HTMLElement, rects: DOMRect[]): boolean {
    const lines = Number(styleOf(element).webkitLineClamp);
    if (lines > 1) {
      const named = element.closest(`${BUTTONS},[role=heading]`);
      return element.scrollHeight > element.clientHeight + 2 && named?.textContent === element.textContent;
    }
    // What is left of a line stands beside the whole of it.
    return rects.some(({ left, top }, at) =>
      rects.slice(0, at).some((one) => one.left === left && one.top === top),
    );
  }

  function linesOf(node: Node): Line[] {
    const element = node.parentElement;
    const text = node.textContent ?? '';
    if (!text.trim() || !element || !isSeen(element)) return [];
    const size = Number.parseFloat(styleOf(element).fontSize);
    const range = document.createRange();
    range.selectNodeContents(node);
    const rects = [...range.getClientRects()];
    const isShort = isShortened(element, rects);
    if (isShort) say('shortened', text);
    if (rects.length > 1)
      for (const { 0: word, index } of text.matchAll(/[\p{Script=Latin}\d]{2,}/gu)) {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        const tops = [...range.getClientRects()].map(({ top }) => top);
        if (Math.max(...tops) > Math.min(...tops) + size / 2) say('broken', `${word} in ${text}`);
      }
    return rects.flatMap(({ left, right, top, bottom }) => {
      // Fonts ask for more room than their letters fill, and a blank at the end of a line may reach out.
      const spare = Math.max(0, (bottom - top - size * 0.9) / 2);
      const { seen, isCut } = viewOf(
        { left, right: right - size / 3, top: top + spare, bottom: bottom - spare },
        element,
      );
      if (isCut && !isShort && !isCovered(element, seen as Box)) say('cut', text);
      return seen ? [{ box: seen, text, element }] : [];
    });
  }

  const pileAt = ({ left, right, top, bottom }: Box): Element[] =>
    document.elementsFromPoint((left + right) / 2, (top + bottom) / 2);
  /** A veil or a menu lies over what has to wait. */
  function isCovered(element: Element, seen: Box): boolean {
    const [top] = pileAt(seen);
    return Boolean(top) && !top.contains(element) && !element.contains(top);
  }
  /** Of two that lie over each other, one may hide the other on purpose. */
  function isHidden(one: Element, other: Element, both: Box): boolean {
    const pile = pileAt(both);
    const [upper, lower] = [pile.indexOf(one), pile.indexOf(other)].sort((a, b) => a - b);
    const isSolid = (element: Element) => /^rgb\(|, 0\.9\d*\)$/.test(styleOf(element).backgroundColor);
    return upper < 0 || pile.slice(upper, lower).some(isSolid);
  }

  // What can't be touched is in no pile else.
  const touchable = document.createElement('style');
  touchable.textContent = '* { pointer-events: auto !important }';
  document.head.append(touchable);

  const lines: Line[] = [];
  const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (nodes.nextNode()) lines.push(...linesOf(nodes.currentNode));

  lines.forEach((one, at) => {
    for (const other of lines.slice(at + 1)) {
      const both = shared(one.box, other.box);
      if (one.element !== other.element && !isEmpty(both) && !isHidden(one.element, other.element, both))
        say('over each other', `${one.text.slice(0, 30)} | ${other.text}`);
    }
  });

  for (const button of document.querySelectorAll<HTMLElement>(BUTTONS.join())) {
    // What shows nothing, such as the room beside a menu, may end anywhere.
    const isEmptyOne = !button.childElementCount && !button.textContent && !button.matches('input,textarea');
    if (isEmptyOne || !isSeen(button)) continue;
    const name = button.getAttribute('aria-label') ?? button.textContent;
    if (isOutOfReach(button)) say('out of reach', name);
    const { seen, isCut } = viewOf(boxOf(button), button.parentElement);
    if (!seen || isEmpty(seen) || isCovered(button, seen)) continue;
    if (isCut) say('beyond the edge', name);
    const { offsetWidth, offsetHeight } = button;
    if (styleOf(button).display !== 'inline' && Math.min(offsetWidth, offsetHeight) < finger)
      say(`small, ${offsetWidth}×${offsetHeight}`, name);
  }
  touchable.remove();
  return [...found];
}
