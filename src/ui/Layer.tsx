import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { pressBack } from '../platform/back';
import { BackPress } from './BackPress';

export interface LayerProps {
  visible?: boolean;
  /** Colour laid over what lies behind. */
  veil?: string;
  /** The system's back button; by itself it does nothing. `pressBack` leaves it to the screen below. */
  onBack?: () => void;
  children: ReactNode;
}
/** A window over everything, upright and across. It can't be closed from outside. */
export const Layer = ({ visible = true, veil = 'transparent', onBack, children }: LayerProps) => (
  <>
    {/* Devices tell the window itself; in a browser the press would go to the screen below. */}
    {visible && <BackPress does={() => onBack !== pressBack && void onBack?.()} />}
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => onBack?.()}
    >
      <View style={[styles.fill, { backgroundColor: veil }]}>{children}</View>
    </Modal>
  </>
);

const styles = StyleSheet.create({ fill: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
