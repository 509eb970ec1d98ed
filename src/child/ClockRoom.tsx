import { View } from 'react-native';
import type { App } from '../app/App';
import { turnOf } from '../app/recess';
import { useStore } from '../ui/store';

const WIDTH = 148;

/** Leaves the lower left corner to the clock of the time to play, while there is one. */
export const ClockRoom = ({ app }: { app: App }) =>
  useStore(turnOf(app)) ? <View style={{ width: WIDTH }} /> : null;
