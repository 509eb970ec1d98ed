import type { AlertButton } from '../ui/systemAlert';
import { showAlert } from '../ui/systemAlert';
import type { Picker } from '../ui/wheelPicker';
import { noInsets } from '../ui/window';
import type { Route } from './routes';
import { type AppState, initialState } from './state';
import { type AppTexts, appTexts } from './texts';
import { WAYS_OUT } from './texts/common';

type Listener = () => void;

/** The menu beside the app. */
export interface DrawerHandle {
  open(): void;
  close(): void;
}

/**
 * The one thing that every screen knows: what the app holds. What it can do stands in modules of their own, as functions
 * that take it.
 */
export class App {
  state: AppState = initialState();
  private listeners = new Set<Listener>();
  /** Set by the root view: draws the new state, then runs the step. */
  whenDrawn: (done?: Listener) => void = (done) => done && queueMicrotask(done);

  /** Changes what the app holds and draws it; `done` runs when that has happened. */
  setState(fields: Partial<AppState>, done?: Listener): void {
    const wasBusy = this.state.isRefreshing;
    this.put(fields);
    // While the spinner covers everything, nothing below it needs drawing. Dialogs lie above.
    const isCovered = wasBusy && this.state.isRefreshing && !fields.dialogs;
    if (!isCovered) for (const tell of [...this.listeners]) tell();
    this.whenDrawn(done);
  }
  /** Notes something without drawing anything anew. */
  put(fields: Partial<AppState>): void {
    Object.assign(this.state, fields);
  }
  subscribe(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  readonly _langPack: AppTexts = appTexts;
  /** The picker on screen, if any. */
  _mainPicker: Picker | undefined;
  _drawer: DrawerHandle | undefined;
  /** What screens keep clear of; `edges` is the system's part of it. */
  insets = noInsets;
  edges = noInsets;
  /** Has a screen's file and first data fetched, so that it opens with them; resolves when they are there. The navigator sets it. */
  prepare: (route: Route) => Promise<void> = () => Promise.resolve();

  /** Stays until one of its buttons is pressed, or until that has come about which leaves nothing to answer. */
  _alert(title: string, message?: string, buttons?: AlertButton[], until?: Promise<unknown>): void {
    const isWayOut = ({ text }: AlertButton) => buttons?.length === 1 || WAYS_OUT.includes(text);
    showAlert(
      title,
      message,
      buttons?.map((button) => ({ ...button, isWayOut: isWayOut(button) })),
      until,
    );
  }
}
