import { useContext, useRef } from 'react';
import { afterTap } from '../../platform/afterTap';
import { OuterScreen } from '../../stack/ScreenHost';
import { useIsHere } from '../../ui/useIsHere';

/** What follows the end of an edit waits for the tap that ended it, which may have led away from the field. */
export function useEditEnd(then?: () => void): () => void {
  const screen = useContext(OuterScreen);
  const isHere = useIsHere();
  const latest = useRef(then);
  latest.current = then;
  return () => afterTap(() => isHere() && screen?.isOnTop() !== false && latest.current?.());
}
