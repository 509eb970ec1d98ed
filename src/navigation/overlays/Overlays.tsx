/*
 * Mounts each overlay only while the app's state, or the clock of a timed play, asks for it.
 */
import { useEffect } from 'react';
import type { App } from '../../app/App';
import { closePicker } from '../../app/picker';
import { turnOf } from '../../grownUps/time/recess';
import { Backdrop } from '../../ui/Backdrop';
import { useStore } from '../../ui/store';
import { fetchRecess, HomeShortcut, TimerBadge } from '../parts';
import { Busy } from './Busy';

/** What lies over all screens, the later over the earlier; each for as long as the app says so. */
export function Overlays({ app, hasTabBar }: { app: App; hasTabBar: boolean }) {
  const { state } = app;
  // The shortcut needs two course pages in the pile: KidHome, KidHome2, KidHome2 counts 2 and
  // shows it, a single KidHome2 doesn't.
  const coursePages = state.openRoutes.filter((route) => route === 'KidHome2').length;
  return (
    <>
      {state.currentScreen === 'KidHome2' && coursePages > 1 && <HomeShortcut app={app} />}
      {state.isRefreshing && <Busy app={app} hasTabBar={hasTabBar} />}
      <PlayClock app={app} />
      {state.displayLanguagePicker && <Backdrop onPress={() => closePicker(app)} />}
    </>
  );
}

function PlayClock({ app }: { app: App }) {
  const isTimed = useStore(turnOf(app)) !== undefined;
  // Runs when a timed turn begins, not at every tick, and fetches the dialogs that can end it
  // before they are needed.
  useEffect(() => {
    if (isTimed) fetchRecess();
  }, [isTimed]);
  return isTimed ? <TimerBadge app={app} /> : null;
}
