import type { App } from './App';
import type { NavigationHandle } from './navigation';

/** The screen in view; where it holds a flow of its own, the step. */
export const screenInView = ({ state: { navigator } }: App): NavigationHandle | undefined =>
  navigator?.step ?? navigator;
