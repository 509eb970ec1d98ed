import { View, type ViewProps } from 'react-native';
import { useGround, useReach } from './window';

/** A ground that goes on to both sides of the window; what lies on it keeps clear of an island and of the system's buttons. */
export const Wide = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, useReach()]} />;

/** The ground of a whole screen: it goes on to the upper and the lower edge, too. */
export const Ground = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, useGround()]} />;
