import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from './Icon';
import { darkOf, paleOf } from './theme';

interface Props {
  icon: IconName;
  color: string;
  size?: number;
}
/** An icon on its colour, by which a thing is found again among others. */
export const IconTile = ({ icon, color, size = 44 }: Props) => (
  <View
    style={[
      styles.tile,
      { width: size, height: size, borderRadius: size * 0.36, backgroundColor: paleOf(color) },
    ]}
  >
    <Icon name={icon} size={Math.round(size * 0.58)} color={darkOf(color)} />
  </View>
);

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
