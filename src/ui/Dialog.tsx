import { StyleSheet } from 'react-native';
import { DialogFrame, type DialogFrameProps } from './DialogFrame';
import { Layer } from './Layer';
import { Touchable } from './Touchable';

interface Props extends DialogFrameProps {
  /** For one without a cross: what the system's back button does. */
  onBack?: () => void;
}
/** Something is said or asked over everything else. */
export const Dialog = ({ onBack, ...frame }: Props) => (
  <Layer onBack={frame.onClose ?? onBack}>
    {frame.isForChild && (
      <Touchable accessible={false} onPress={frame.onClose} style={StyleSheet.absoluteFill} />
    )}
    <DialogFrame {...frame} />
  </Layer>
);
