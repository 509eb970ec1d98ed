import { View, type ViewProps } from 'react-native';
import { useReach } from './window';

/** A ground that goes on to both sides of the window; what lies on it keeps clear of an island and of the system's buttons. */
export const Wide = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, useReach()]} />;
