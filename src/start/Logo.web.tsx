import { StyleSheet, View } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';
import { waits } from '../app/waits';
import type { LogoProps } from './Logo';

/**
 * The picture that the page has shown since before the app was there, on the same spot: see `public/index.html`. The
 * browser fades it by itself, however busy the app is with what comes behind it.
 */
export const Logo = ({ isLeaving }: LogoProps) => (
  <View style={[styles.page, styles.fading, isLeaving && styles.leaving]}>
    {/* Ahead of the white around it, so that it doesn't lie over what comes. */}
    <View style={[styles.fading, isLeaving && styles.leaving]}>
      {element('img', { className: 'logo', src: 'logo.png', alt: 'PlumGrove' })}
    </View>
  </View>
);
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  fading: { transitionProperty: 'opacity', transitionDuration: `${waits.logoLeaves}ms` } as object,
  leaving: { opacity: 0 },
});
