import { waits } from '../app/waits';
import { setStatusBar } from '../platform/statusBar';

/** Other windows leave the system's bar with light letters: it is put right when they have gone. */
export const darkenStatusBar = () => setTimeout(setStatusBar, waits.statusBar);
