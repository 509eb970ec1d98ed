import { StyleSheet, View } from 'react-native';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { waits } from '../app/waits';
import { openKidHome } from '../grownUps/sides';
import { findGameEngine } from '../platform/gameEngine';
import { nativeLog } from '../platform/log';
import { Button } from '../ui/Button';
import { EmptyState } from '../ui/EmptyState';
import { HeardTitle } from '../ui/HeardTitle';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { stationTexts } from './hall/texts';
import { gameTexts } from './texts';

interface State {
  isRunning: boolean;
}
/** For developers: tries the game engine, where the device has one. */
export class GodotNative extends Screen<object, State> {
  state: State = { isRunning: false };

  private readonly engine = findGameEngine();

  protected onMount() {
    this.play();
  }
  private play = (): void => {
    const { engine } = this;
    if (engine === 'unavailable' || this.state.isRunning) return;
    this.setState({ isRunning: true });
    const hear = (message: unknown) => this.app._alert('Message From Godot', JSON.stringify(message));
    this.timers.after(waits.gameListens, () => this.atClose(engine.onMessage(hear)));
  };
  private stop = (): void => void openKidHome(this.app);

  render() {
    return (
      <>
        <HeardTitle text={say(this.app, stationTexts, 'station')} />
        {this.renderGame()}
      </>
    );
  }
  private renderGame() {
    const { engine } = this;
    const { isRunning } = this.state;
    if (engine === 'unavailable')
      return (
        <View style={styles.middle}>
          <EmptyState text={say(this.app, gameTexts, 'noEngine')}>
            <Button title={say(this.app, gameTexts, 'back')} onPress={this.navigation.goBack} />
          </EmptyState>
        </View>
      );
    const sendTest = () =>
      engine.send('start_new_game').then(
        () => nativeLog('The game has got the message.'),
        () => nativeLog('The game has not got the message.'),
      );
    return (
      <View style={styles.page}>
        <View style={styles.buttons}>
          <Button title={isRunning ? 'Playing...' : 'Play'} disabled={isRunning} onPress={this.play} />
          <Button kind="danger" title="Stop" disabled={!isRunning} onPress={this.stop} />
        </View>
        <Txt bold center color={isRunning ? colors.greenDark : colors.redDark}>
          {`Status: ${isRunning ? 'Game Running' : 'Game Stopped'}`}
        </Txt>
        {isRunning && this.app.state.asyncStorage.familyToken && (
          <>
            <engine.View style={styles.game} />
            <Button kind="plain" title="Send Test Message To Godot" onPress={sendTest} />
          </>
        )}
      </View>
    );
  }
}
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  page: { flex: 1, padding: space.l, gap: space.m },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  game: { flex: 1 },
});
