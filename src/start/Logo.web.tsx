import { StyleSheet, View } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';

/** The picture that the page has shown since before the app was there, on the same spot: see `public/index.html`. */
export const Logo = () => (
  <View style={styles.page}>{element('img', { className: 'logo', src: 'logo.png', alt: 'PlumGrove' })}</View>
);
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF' },
});
