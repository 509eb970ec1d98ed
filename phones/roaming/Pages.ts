import type { Phone } from '../Phone';
import type { View } from '../view';

const COMES = 900;

interface Word {
  id?: number;
  order?: 'open' | 'page' | 'print';
  size?: number;
  start?: number;
}
const addressOf = ({ props }: View): string | undefined =>
  (props.newSource as { uri?: string } | undefined)?.uri;

/**
 * In place of a browser: each page comes, unless it is of the web and there is no network. The app's own pages answer
 * what it asks of them: how long a document is, and for pictures, each of its own.
 */
export class Pages {
  private readonly shown = new WeakSet<object>();

  constructor(
    private readonly phone: Phone,
    private readonly isOnline: () => boolean,
    private readonly newWork: () => string,
  ) {}

  private get all(): View[] {
    return [...this.phone.views.all()].filter(({ kind }) => kind === 'RNCWebView');
  }
  get isShown(): boolean {
    return this.phone.views.inPlace.some(({ view }) => view.kind === 'RNCWebView');
  }
  find = (address: RegExp): View | undefined => this.all.find((view) => address.test(addressOf(view) ?? ''));

  /** Looks for new ones. */
  follow(): void {
    for (const view of this.all) {
      if (this.shown.has(view.target)) continue;
      this.shown.add(view.target);
      const address = addressOf(view);
      if (!address) this.phone.views.pages.set(view.target, { run: this.obey(view), leave: () => undefined });
      setTimeout(() => this.come(view, address), COMES);
    }
  }
  private isThere = ({ target }: View): boolean => this.all.some((view) => view.target === target);
  private come(view: View, address = 'about:blank'): void {
    if (!this.isThere(view)) return;
    const state = { url: address, title: 'A page', canGoBack: false, canGoForward: false, loading: false };
    if (this.isOnline() || !address.startsWith('http'))
      this.phone.views.send(view, 'topLoadingFinish', state);
    else this.phone.views.send(view, 'topLoadingError', { ...state, code: -1009, description: 'Offline' });
  }

  private obey = (view: View) => (script: string) => {
    const [, said] = /data: ("(?:[^"\\]|\\.)*")/.exec(script) ?? [];
    if (!said) return;
    const answer = this.answerTo(JSON.parse(JSON.parse(said)));
    const give = () => this.isThere(view) && this.phone.hear(view, JSON.stringify(answer), 'about:blank');
    if (answer) setTimeout(give, COMES);
  };
  private answerTo({ id, order, size, start }: Word): object | undefined {
    if (!order) return size ? { page: start, numberOfPages: 3 } : undefined;
    const picture = `data:image/jpeg;base64,${Buffer.from(this.newWork()).toString('base64')}`;
    const done = { open: 3, page: { picture, width: 300, height: 400 }, print: picture }[order];
    return { id, done };
  }
}
