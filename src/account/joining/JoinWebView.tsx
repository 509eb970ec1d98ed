import { StyleSheet, View } from 'react-native';
import { Screen, type ScreenProps } from '../../app/Screen';
import { PageArea } from '../../media/viewers/PageArea';
import { device } from '../../platform/device';
import { isWebAddress } from '../../platform/fileTypes';
import { colors } from '../../ui/theme';

interface Params {
  url: string;
  title: string;
}
declare module '../../app/navigation' {
  interface RouteParams {
    RegWebView: Params;
    BindWebView: Params;
  }
}

/** A page of the makers' own sites, beside a registration that stays as it was left. */
export class BindWebView extends Screen<Params> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.title });

  render() {
    const { url } = this.params;
    return (
      <View style={styles.window}>
        {isWebAddress(url) && <PageArea app={this.app} uri={url} style={styles.page} />}
      </View>
    );
  }
}
export class RegWebView extends BindWebView {
  /** Only the button on screen leads back. */
  protected onBackPress = () => true;
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  // The sites' own head and foot stay out of sight.
  page: {
    position: 'absolute',
    top: device.os === 'ios' ? -190 : -200,
    bottom: -60,
    left: 0,
    right: 0,
  },
});
