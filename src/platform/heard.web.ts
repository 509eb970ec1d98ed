/** Always there, so that what comes into it is read aloud. */
export const said = document.body.appendChild(document.createElement('div'));
said.ariaLive = 'polite';
said.style.cssText =
  'position: fixed; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
export function announce(text: string): void {
  // A new one each time: the same words are said again.
  said.replaceChildren(text);
}
/** Older iPads don't know `checkVisibility`. */
export const isDrawn = (element: Element): boolean => element.getClientRects().length > 0;
/** The screen that came into view last, and what its tab is called. */
let shown: HTMLElement | undefined;
let place: string | undefined;
/** What the browser's tab says, and a screen reader when a screen opens: without a place its first heading. */
function tellTitle(): void {
  const headings = [...(shown?.querySelectorAll('h1') ?? [])].filter(isDrawn);
  const first = headings.find((one) => !one.closest('[role=dialog]')) ?? headings[0];
  const title = place || first?.textContent;
  const named = title ? `${title} · PlumGrove` : 'PlumGrove';
  if (document.title === named) return;
  document.title = named;
  if (title) announce(title);
}
/** Much may change at once. */
const TITLE_WAIT = 150;
let telling: ReturnType<typeof setTimeout> | undefined;
const retitle = () => {
  clearTimeout(telling);
  telling = setTimeout(tellTitle, TITLE_WAIT);
};
new MutationObserver(retitle).observe(document.body, { childList: true, characterData: true, subtree: true });
/** The one that comes into view gives the browser's tab its name. */
export function comeIntoView(screen: HTMLElement): void {
  shown = screen;
  retitle();
}
/** Screens with a tab are called as it is. */
export function tellPlace(name?: string): () => void {
  place = name;
  retitle();
  return () => void tellPlace();
}
/** It is heard by its first heading. */
export const tellScreen = (_name?: string, _of?: object) => (): void => undefined;
export const heading: object = {};
/** Browsers say no word of it, and need none. */
export const onReader =
  (_tell: (isOn: boolean) => void): (() => void) =>
  () =>
    undefined;
/** There the keys move it. */
export const stepping = (
  _step: (way: 1 | -1) => void,
  { min, max, value }: { min: number; max: number; value: number },
): object => ({ 'aria-valuemin': min, 'aria-valuemax': max, 'aria-valuenow': value });
