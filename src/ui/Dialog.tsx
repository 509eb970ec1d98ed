import { StyleSheet } from 'react-native';
import { DialogFrame, type DialogFrameProps } from './DialogFrame';
import { FingerArea } from './FingerArea';
import { Layer } from './Layer';

interface Props extends DialogFrameProps {
  /** For one without a cross: what the system's back button does. */
  onBack?: () => void;
}
/** Something is said or asked over everything else. */
export const Dialog = ({ onBack, ...frame }: Props) => (
  <Layer onBack={frame.onClose ?? onBack}>
    {frame.isForChild && <FingerArea onPress={frame.onClose} style={StyleSheet.absoluteFill} />}
    <DialogFrame {...frame} />
  </Layer>
);
