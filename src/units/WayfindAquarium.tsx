/*
 * Shows a fish game with round buttons over its lower left corner, or a text where `isTabvane`
 * says that it can't be played. Whether it fills the screen is kept in the navigation params;
 * `fill` changes them and the system's bars together.
 */
import { StyleSheet, View } from 'react-native';
import { bannerHeader } from '../app/bannerHeader';
import { pack } from '../app/pack';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { GamePage } from '../media/viewers/GamePage';
import { viewerTexts } from '../media/viewers/texts';
import { screen } from '../platform/screen';
import { isTabvane } from '../platform/tabvane';
import { EmptyState } from '../ui/EmptyState';
import { RoundButton } from '../ui/RoundButton';
import { childTouch, colors, space } from '../ui/theme';

const texts = pack({
  notSupport: [
    'Tabvane不支援開啟這內容。',
    'Tabvane不支援开启这内容。',
    'Tabvane does not support opening this content.',
  ],
  turn: ['轉動畫面', '转动画面', 'Turn the picture'],
});
/**
 * Asked once, when the module loads.
 */
const canPlay = !isTabvane();

/** The aquarium of Coral Caper, to look after fish. */
export class WayfindAquarium extends Screen<{ fullscreen?: boolean }> {
  static navigationOptions = bannerHeader;

  protected onMount(): void {
    // Immersive mode belongs to the whole app, not to this screen: without this it would go on
    // after leaving.
    this.atClose(() => screen.setImmersive(false));
  }
  /**
   * Both steps belong together, for the icon and the next tap go by the param and not by the
   * system.
   */
  private fill = (fullscreen: boolean): void => {
    screen.setImmersive(fullscreen);
    this.navigation.setParams({ fullscreen });
  };

  render() {
    // A missing param counts as false. Upright at first, the comparison below is false === false,
    // so the turn button shows; across it is false === true, and only the full screen button is
    // left.
    const { fullscreen = false } = this.params;
    // Held upright the game wants more room, and held across it has it.
    const canTurn = fullscreen === (this.app.state.orientation === 'landscape');
    // Shared by both buttons: the second replaces the icon and the label but does the same when
    // pressed.
    const button = {
      label: say(this.app, viewerTexts, 'fullscreen'),
      size: childTouch,
      color: colors.white,
      fill: 'rgba(0,0,0,0.55)',
      onPress: () => this.fill(!fullscreen),
    };
    return (
      <View style={styles.page}>
        {canPlay ? (
          <GamePage app={this.app} game={{ type: 'fishgame' }} onClose={this.navigation.goBack} />
        ) : (
          <EmptyState text={say(this.app, texts, 'notSupport')} />
        )}
        <View style={styles.buttons}>
          <RoundButton {...button} icon={fullscreen ? 'exitFullscreen' : 'enterFullscreen'} />
          {canTurn && <RoundButton {...button} icon="rotate" label={say(this.app, texts, 'turn')} />}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.ground },
  buttons: { position: 'absolute', bottom: space.l, left: space.l, flexDirection: 'row', gap: space.m },
});
