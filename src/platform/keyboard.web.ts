const view = window.visualViewport;
/** What browsers lay over the page besides is lower. */
const LEAST = 120;

/** Where the part of the page that the keyboard leaves begins and ends; nothing while it is closed. */
export function keyboardGap(): { top: number; bottom: number } | undefined {
  // A page that somebody has enlarged shows less of itself, too.
  if (!view || view.scale > 1.01) return undefined;
  const { offsetTop: top, height } = view;
  return document.documentElement.clientHeight - height < LEAST ? undefined : { top, bottom: top + height };
}

/** Runs whenever the keyboard opens, closes or changes its height, and when the browser moves the page above it. */
export function onKeyboardMove(follow: () => void): () => void {
  const endings = ['resize', 'scroll'].map((event) => {
    view?.addEventListener(event, follow);
    return () => view?.removeEventListener(event, follow);
  });
  return () => {
    for (const end of endings) end();
  };
}

/** Tells whenever the keyboard opens or closes. */
export const onKeyboard = (tell: (isOpen: boolean) => void): (() => void) =>
  onKeyboardMove(() => tell(Boolean(keyboardGap())));

/** A browser leaves the field by itself. */
export const onPutAway = (_tell: () => void) => (): void => undefined;
