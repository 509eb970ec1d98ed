/*
 * Shows a web game on a black page that fills the screen, below a bar that leads out. The bar's
 * onLeave and the game's onClose are the same goBack, so leaving by hand and a game that closes
 * itself end on the same screen.
 */
import { StyleSheet, View } from 'react-native';
import type { GameViewParams } from '../app/gamePage';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { GamePage } from '../media/viewers/GamePage';
import { ExitBar } from '../ui/ExitBar';
import { TapSound } from '../ui/TapSound';
import { colors } from '../ui/theme';
import { childTexts } from './texts';

declare module '../app/navigation' {
  interface RouteParams {
    ChildWebView: GameViewParams;
  }
}
/** A web game, and above it the way back. */
export class ChildWebView extends Screen<GameViewParams> {
  render() {
    // goBack is handed on as a bare function, so it must work without its navigation object as
    // this.
    const { app, params, navigation } = this;
    return (
      <TapSound.Provider value="pop">
        <View style={styles.page}>
          <ExitBar text={say(app, childTexts, 'leaveGame')} onLeave={navigation.goBack} />
          <GamePage app={app} game={params} onClose={navigation.goBack} />
        </View>
      </TapSound.Provider>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.black } });
