import { StyleSheet, View } from 'react-native';
import { DONE, type Reply } from '../api/ask';
import type { Id, ResourceDisplayInfo } from '../api/records';
import { fetchVoicedItems } from '../api/resources';
import { chooseVoice } from '../app/launcher/chooseVoice';
import { nameOfVoice, type VoiceLanguage } from '../app/launcher/voices';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { GamePage } from '../media/viewers/GamePage';
import { Button } from '../ui/Button';
import { ExitBar } from '../ui/ExitBar';
import { NotArrived } from '../ui/list/NotArrived';
import { Spinner } from '../ui/Spinner';
import { TapSound } from '../ui/TapSound';
import { colors } from '../ui/theme';
import { type GameVoice, hasChoice, voicesOfGame } from './gameVoices';
import { gameTexts } from './texts';

interface Params {
  resourceId: Id;
  /** The voice to begin with. */
  rsLanguage: VoiceLanguage;
}
declare module '../app/navigation' {
  interface RouteParams {
    HTML5GamePlayer: Params;
  }
}
interface State {
  reply?: Reply<ResourceDisplayInfo>;
  activeLanguage: VoiceLanguage;
}

/** Plays a web game in one of its voices. */
export class HTML5GamePlayer extends Screen<Params, State> {
  state: State = { activeLanguage: this.params.rsLanguage };

  protected onOpen() {
    void this.fetch();
  }
  private fetch = async (): Promise<void> => {
    this.setState({ reply: undefined });
    const reply = await fetchVoicedItems(this.app, this.params.resourceId);
    if (!this.isClosed) this.setState({ reply });
  };

  private choose = (voices: GameVoice[]) => {
    const menu = {
      langDisplayArray: voices.map(({ voice }) => nameOfVoice(this.app.state, voice)),
      langValueArray: voices.map(({ voice }) => voice),
    };
    chooseVoice(this.app, say(this.app, gameTexts, 'selectLanguage'), menu, (activeLanguage) =>
      this.setState({ activeLanguage }),
    );
  };

  render() {
    const { reply, activeLanguage } = this.state;
    const voices = reply?.result === DONE ? voicesOfGame(reply.data, this.app.state.region) : [];
    const game = voices.find(({ voice }) => voice === activeLanguage) ?? voices[0];
    return (
      <TapSound.Provider value="tap">
        <ExitBar text={say(this.app, gameTexts, 'pressToExit')} onLeave={this.navigation.goBack}>
          {game && hasChoice(voices, this.app.state.region) && (
            <Button
              small
              inBar
              icon="language"
              title={nameOfVoice(this.app.state, game.voice)}
              onPress={() => this.choose(voices)}
            />
          )}
        </ExitBar>
        {game ? (
          <GamePage key={game.url} app={this.app} game={game} onClose={this.navigation.goBack} />
        ) : (
          <View style={styles.middle}>
            {reply ? (
              <NotArrived
                text={say(this.app, gameTexts, 'getDataFailure')}
                retry={say(this.app, gameTexts, 'retry')}
                onRetry={this.fetch}
              />
            ) : (
              <Spinner />
            )}
          </View>
        )}
      </TapSound.Provider>
    );
  }
}
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
