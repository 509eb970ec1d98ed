import { View } from 'react-native';
import type { App } from '../app/App';
import { turnOf } from '../grownUps/time/recess';
import { useStore } from '../ui/store';

const WIDTH = 136;

/** How much of the lower left corner the clock of the time to play takes, while there is one. */
export const useClockRoom = (app: App): number => (useStore(turnOf(app)) ? WIDTH : 0);
export function ClockRoom({ app }: { app: App }) {
  const width = useClockRoom(app);
  return width ? <View style={{ width }} /> : null;
}
