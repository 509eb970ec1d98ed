import type { StyleProp, ViewStyle } from 'react-native';

export type PageSource =
  | { uri: string }
  | { html: string }
  | { uri: string; method: 'POST'; headers: Record<string, string>; body: string };

export interface WebPageProps {
  source: PageSource;
  style?: StyleProp<ViewStyle>;
  /** A text that the page itself sent; texts of other pages never arrive. */
  onMessage?: (text: string) => void;
  /** Asked before the page goes elsewhere; false keeps it where it is. Browsers don't ask. */
  onNavigate?: (url: string) => boolean;
  onLoad?: () => void;
  /** Something of a page of the web can be seen; the rest may still be on its way for long. */
  onShow?: () => void;
  /**
   * No page came, or only word that there is none; it may still be followed by `onLoad`. One of which nothing has come for
   * long counts as well, but never one that still moves.
   */
  onError?: () => void;
  /** The page has led to another, or back to one. */
  onMove?: (history: PageHistory) => void;
  /** Runs in the page once it has loaded; browsers allow it for inline pages only. */
  injectedScript?: string;
  /**
   * For inline pages that others have written and that are as high as their text: nothing in them runs, is sent or leads
   * elsewhere. `injectedScript` does, before anything else is there.
   */
  isText?: boolean;
  /** Where no grown-up is known to be there: nothing in the page opens another window, nor what else a system offers for a link. */
  staysInside?: boolean;
  /** The site that the page learns it is shown by; some hosts of films ask. Browsers tell the app's own. */
  shownBy?: string;
  /** A film in the page may take the whole screen, also what lies over the app. Browsers always let it. */
  mayFill?: boolean;
  /** Films and sounds in the page wait for a tap. */
  mediaOnTap?: boolean;
  /** Its sounds can be heard on an iPhone that is switched to silent, too, and its letters are as large as it drew them. */
  isGame?: boolean;
  /** Neither links nor windows lead out of the page, however busy the app is. */
  isClosed?: boolean;
  /** What a page that wants to film or to listen asks first, where the system doesn't. */
  mediaQuestion?: string;
}
/** What a screen may ask of the page it shows. */
export interface WebPageHandle {
  /** The page receives it as a "message" event. */
  send(text: string): void;
  reload(): void;
  goBack(): void;
  goForward(): void;
}
/** Where a page lies among those that it has led to. */
export interface PageHistory {
  canGoBack: boolean;
  canGoForward: boolean;
  /** Browsers keep it to themselves. */
  title?: string;
}

/** Pages of the app's own making have no origin. */
const NO_ORIGIN = 'null';
const originAt = (url: string): string => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase() ?? NO_ORIGIN;
export const originOf = (source: PageSource): string => ('uri' in source ? originAt(source.uri) : NO_ORIGIN);
/** A file of the device, laid out for paper or a slide. */
export const isDocument = (source: PageSource): boolean => 'uri' in source && /^file:/i.test(source.uri);

/** Messages count only from the page that was meant, not from one that it has led to. */
export const isFrom = (source: PageSource, url: string): boolean => originAt(url) === originOf(source);

/** Systems write an address their own way: the host small, a slash after it, some signs as codes. */
const lettersOf = (url: string): string => url.replace(/%[\da-f]{2}|[^\w]/gi, '').toLowerCase();
/** It is what the page began with: an iPhone may have to make it anew at any time, and asks about that, too. */
export const isStart = (source: PageSource, url: string): boolean =>
  'uri' in source && isFrom(source, url) && lettersOf(source.uri) === lettersOf(url);

/** Whoever wants a sign-in first, or takes an app for a machine, says so on a page of their own. */
export const hasPage = (status: number): boolean => status < 400 || status === 401 || status === 403;

/**
 * Pages lead on to other pages, never into another app or a file of the device; the app's own stay where they are, and so
 * do its documents, which an iPhone turns into pages under a name of their own.
 */
export function mayOpen(source: PageSource, url: string): boolean {
  if (!('uri' in source)) return /^about:/i.test(url);
  return (/^file:/i.test(source.uri) ? /^(file|x-apple-ql[\w-]*):/i : /^(https?|about):/i).test(url);
}
