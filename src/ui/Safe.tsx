import { View, type ViewProps } from 'react-native';
import { useSafety } from './window';

interface Props extends ViewProps {
  /** Fills the window; elsewhere what lies around it has made room already. */
  isAlone: boolean;
}
/** What is read and tapped over a picture that fills the window. */
export function Safe({ isAlone, style, ...rest }: Props) {
  const safety = useSafety();
  return <View {...rest} style={[style, isAlone && safety]} />;
}
