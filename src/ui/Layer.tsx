import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { pressBack } from '../platform/back';
import { KeyboardRoom } from '../platform/KeyboardRoom';
import { BackPress } from './BackPress';
import { Cover } from './Cover';
import { FirstMoment, useGoing } from './FirstMoment';
import { InView } from './names';
import { OverAll } from './OverAll';
import { openWindows, useAddedTo } from './openWindows';
import { createStore, useStore } from './store';
import { veil as usualVeil } from './theme';
import { useSafety } from './window';

export interface LayerProps {
  /** What a screen reader calls it; by itself its first heading. */
  name?: string;
  visible?: boolean;
  /** Laid over what lies behind, in place of the usual veil. */
  veil?: string;
  /** The system's back button; by itself it does nothing. `pressBack` leaves it to the screen below. */
  onBack?: () => void;
  children: ReactNode;
}
/** One that opens later may lie over the others. So those of the screens give way to one that nobody may get past. */
const screenWindows = createStore(true);
export const allowScreenWindows = screenWindows.set;
/** How high windows lie: those of a screen lowest, then what belongs to the whole app, and over it all what is asked. */
export const Floor = createContext(0);

/** A window over everything, upright and across. It can't be closed from outside. */
export function Layer({ name, visible = true, veil = usualVeil, onBack, children }: LayerProps) {
  const floor = useContext(Floor);
  const isAllowed = useStore(screenWindows);
  // Over another screen, which a link may have opened, it has no place.
  const isInView = useContext(InView);
  const isShown = visible && (floor > 0 || (isAllowed && isInView));
  useGoing(isShown);
  useAddedTo(openWindows, isShown);
  return (
    <>
      {isShown && <BackPress does={() => onBack !== pressBack && void onBack?.()} />}
      <OverAll isShown={isShown} floor={floor} onEscape={onBack}>
        <Cover isWindow name={name} isOn={isShown} style={{ flex: 1, backgroundColor: veil }}>
          <InSafety>{children}</InSafety>
          <FirstMoment />
        </Cover>
      </OverAll>
    </>
  );
}

/** In there a window has more room than the screen that it belongs to. */
const InSafety = ({ children }: Pick<LayerProps, 'children'>) => (
  <KeyboardRoom style={[styles.fill, useSafety()]}>{children}</KeyboardRoom>
);

const styles = StyleSheet.create({ fill: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
