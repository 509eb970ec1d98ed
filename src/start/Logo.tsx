import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { type Shape, shapeOf } from '../ui/shape';
import { colors } from '../ui/theme';

/** The window's width through this is the logo's side. */
const PART: Record<Shape, number> = { phone: 4, phoneAcross: 8, tablet: 6, tabletAcross: 8 };

/** What the way in looks like. */
export function Logo() {
  const { width, height } = useWindowDimensions();
  const side = width / PART[shapeOf(width, height)];
  return (
    <View style={styles.page}>
      <Picture source={pictures.logo} fit="contain" label="PlumGrove" style={{ width: side, height: side }} />
    </View>
  );
}
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
