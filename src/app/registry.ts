// biome-ignore-all lint/suspicious/noExplicitAny: screens open and call each other by name
import type { Component } from 'react';
import type { FamilyMemberRecord } from '../api/records';
import type { FlowRoute, Route } from './routes';

/** How a screen moves on, and where it stands. One belongs to each opened screen. */
export interface NavigationHandle {
  readonly name: string;
  /** The parameters the screen was opened with, as they stand now. */
  readonly params: Record<string, any>;
  /** Opens the route, or goes back to it where it is already open. */
  navigate(route: Route | FlowRoute, params?: object): void;
  /** Always opens the route anew. */
  push(route: Route | FlowRoute, params?: object): void;
  goBack(): void;
  setParams(params: object): void;
  isOnTop(): boolean;
}

export interface NavigatorState {
  /** The item of the menus that shows as the current one. */
  activeFuncName: string;
  /** The drawer led to the screen on top. */
  fromDrawer: boolean;
}
/** What the navigator does for whoever asks. */
export interface NavigatorServices {
  setState: Component<unknown, NavigatorState>['setState'];
  /** Has a screen's file and first data fetched, so that it opens with them. */
  prepare(route: Route): void;
  /** Makes another member of the family the one who is signed in. */
  _swap(member: Pick<FamilyMemberRecord, 'permit_user'>): void;
  /** Opens the cards of the family's members: the children's, the grown-ups', or by "" all. */
  _displayUserModal(mode: MemberMode): void;
}
export type MemberMode = '' | 'student' | 'parents';

/** The menu beside the app. */
export interface DrawerHandle {
  open(): void;
  close(): void;
}

/**
 * Open screens by name, for the calls that screens make into each other. A screen that has never opened is missing,
 * one that has closed may still be there: whoever calls says `references.KidHome?.…`.
 */
export interface ScreenRegistry {
  Navigator?: NavigatorServices;
  KidHome2: any[];
  ChildHome2: any[];
  StudentRecord2: any[];
  ChildHome: any;
  [name: string]: any;
}
