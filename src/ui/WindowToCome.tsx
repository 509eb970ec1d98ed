import { useEffect, useState } from 'react';
import { CornerCross } from './CloseButton';
import { waitWord } from './closeWord';
import { Layer } from './Layer';
import { Spinner } from './Spinner';
import { useStore } from './store';
import { colors, space, veil } from './theme';

/** Sooner nobody has seen that it is late. */
const IS_LATE = 300;

/**
 * Stands at once in the place of a window that is still on its way: nobody gets at what lies behind it, and what may be
 * closed can be closed already.
 */
export function WindowToCome({ onClose }: { onClose?: () => void }) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), IS_LATE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Layer name={useStore(waitWord)} veil={isLate ? veil : 'transparent'} onBack={onClose}>
      {isLate && <Spinner color={colors.white} />}
      {isLate && onClose && <CornerCross onPress={onClose} top={space.xxl} right={space.l} />}
    </Layer>
  );
}
