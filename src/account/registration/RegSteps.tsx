/*
 * Hands the steps to a route stack and listens to which one is on top, so that the bar below can
 * keep pace.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../app/Screen';
import { RouteStack, type RouteTable } from '../../stack/RouteStack';
import type { OpenScreen } from '../../stack/ScreenStack';
import type { JoinFlow } from '../joining/JoinStep';
import { RegProgress } from './RegProgress';

interface RegStepsProps {
  /** In their order. */
  steps: RouteTable;
  initial: string;
  given: ScreenProps & { flow: JoinFlow };
}
/** The steps of a registration, and below them how far a new family is. */
export function RegSteps({ steps, initial, given }: RegStepsProps) {
  // The bar gets the place of this name among the keys of `steps`: Reg3 has index 2, so it shows
  // 3. Reordering the table moves the bar.
  const [step, setStep] = useState(initial);
  const follow = useCallback(
    (_: unknown, open: readonly OpenScreen[]) => setStep(open[open.length - 1].name),
    [],
  );
  return (
    <View style={{ flex: 1 }}>
      <RouteStack routes={steps} initial={initial} context={given} onChange={follow} />
      {given.flow.isNewFamily && <RegProgress app={given.app} at={Object.keys(steps).indexOf(step) + 1} />}
    </View>
  );
}
