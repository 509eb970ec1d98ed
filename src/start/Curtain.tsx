import { useEffect, useState } from 'react';
import type { App } from '../app/App';
import { rulesOf } from '../app/routes';
import { waits } from '../app/waits';
import { Logo } from './Logo';
import { StartupBar } from './StartupBar';

/** The logo over everything, until the first screen stands behind it; then it gives way in one movement, for good. */
export function Curtain({ app }: { app: App }) {
  const { isLogoUp, canInitNavigator, currentScreen } = app.state;
  const isReady = canInitNavigator && !rulesOf(currentScreen).isStart;
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    setLeaving(true);
    setTimeout(() => app.setState({ isLogoUp: false }), waits.logoLeaves);
  }, [app, isReady]);
  if (!isLogoUp) return null;
  return (
    <>
      <Logo isLeaving={isLeaving} />
      {!isLeaving && <StartupBar app={app} />}
    </>
  );
}
