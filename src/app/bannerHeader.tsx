import { StyleSheet } from 'react-native';
import { Picture } from '../ui/Picture';
import type { HeaderOptions, ScreenProps } from './Screen';

/** The bar above the steps of a flow shows the product's name. */
export const bannerHeader = ({ app }: ScreenProps): HeaderOptions => ({
  title: <Picture source={app.state.appBanner.long} fit="contain" label="PlumGrove" style={styles.banner} />,
});
const styles = StyleSheet.create({ banner: { width: 162.5, height: 44 } });
