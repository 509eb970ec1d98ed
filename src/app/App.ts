import type { Picker } from '../ui/wheelPicker';
import { alert } from './alert';
import { clearCache } from './cache';
import { developerHandle } from './developers';
import { displayParentalGate } from './gate';
import { type Insets, measureLayout } from './layout';
import * as contentLinks from './links/contentLinks';
import { handleUrlScheme } from './links/messageLinks';
import { localAuthentication } from './ownerCheck';
import { checkMultiplePermissions } from './permissions';
import { closePicker, openPicker } from './picker';
import { stopTimer } from './playTime';
import type { Route } from './routes';
import { restartRouting } from './routing';
import { serviceOf } from './services';
import { checkUseGodot, logout } from './session';
import { type AppState, initialState } from './state';
import type { AppTexts } from './texts';
import { appTexts } from './texts';

type Listener = () => void;

/** The menu beside the app. */
export interface DrawerHandle {
  open(): void;
  close(): void;
}

/**
 * The one thing that every screen knows: what the app holds, and what many ask of it. Each service lives in a module of
 * its own; what only few need is imported from there.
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
    // While the spinner covers everything, nothing below it needs drawing.
    if (!(wasBusy && this.state.isRefreshing)) for (const tell of [...this.listeners]) tell();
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
  insets: Insets = { top: 0, bottom: 0 };
  /** Has a screen's file and first data fetched, so that it opens with them. The navigator sets it. */
  prepare: (route: Route) => void = () => undefined;

  // words and choices
  _alert = serviceOf(this, alert);
  openPicker = serviceOf(this, openPicker);
  closePicker = serviceOf(this, closePicker);

  // who is signed in, and where that leads
  _logout = serviceOf(this, logout);
  _checkUseGodot = serviceOf(this, checkUseGodot);
  restartRouting = serviceOf(this, restartRouting);

  // what a child may not do alone
  _displayParentalGate = serviceOf(this, displayParentalGate);
  _stopTimer = serviceOf(this, stopTimer);

  // messages and links
  _handleUrlScheme = serviceOf(this, handleUrlScheme);
  _handleCourseCode = serviceOf(this, contentLinks.handleCourseCode);
  _handleResourceCode = serviceOf(this, contentLinks.handleResourceCode);
  _takeUniveralLinkAction = serviceOf(this, contentLinks.takeUniveralLinkAction);
  _presentCourse = serviceOf(this, contentLinks.presentCourse);
  _presentContent = serviceOf(this, contentLinks.presentContent);

  // the device
  _checkMultiplePermissions = serviceOf(this, checkMultiplePermissions);
  _localAuthentication = serviceOf(this, localAuthentication);
  _clearCache = clearCache;
  measureLayout = serviceOf(this, measureLayout);
  /** The size counts anew, as it is or as a player that fills the screen says. */
  remeasure = (size = { width: this.state.rootViewWidth, height: this.state.rootViewHeight }): void =>
    this.measureLayout(size, true);

  lendToDevelopers = serviceOf(this, developerHandle);
}
