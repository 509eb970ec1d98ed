import { StyleSheet, View } from 'react-native';
import { Screen, type ScreenProps } from '../app/Screen';
import { PlayerStage } from '../media/screens/PlayerStage';
import { playerBar } from '../media/screens/playerBar';
import { colors } from '../ui/theme';
import { FilmStrip } from './successive/FilmStrip';

interface Params {
  /** Addresses or local paths; they play in this order. */
  videos: string[];
  resourceName: string;
}
declare module '../app/navigation' {
  interface RouteParams {
    SuccessivePlayer: Params;
  }
}
interface State {
  activeIndex: number;
  /** Each film that is chosen begins anew, also the one that plays. */
  round: number;
}

/** Films one after the other. */
export class SuccessivePlayer extends Screen<Params, State> {
  static navigationOptions = (props: ScreenProps) => playerBar(props.navigation.params.resourceName, props);
  state: State = { activeIndex: 0, round: 0 };

  private choose = (activeIndex: number): void =>
    this.setState(({ round }) => ({ activeIndex, round: round + 1 }));
  private goOn = (rewind: () => void): void => {
    const { videos } = this.params;
    const next = this.state.activeIndex + 1;
    if (next === videos.length) rewind();
    // The player takes another film as it is; the same one has to begin anew.
    else if (videos[next] === videos[next - 1]) this.choose(next);
    else this.setState({ activeIndex: next });
  };

  render() {
    const { videos } = this.params;
    const { activeIndex, round } = this.state;
    const isUpright = this.app.state.orientation === 'portrait';
    return (
      <View style={styles.page}>
        <PlayerStage
          key={round}
          app={this.app}
          navigation={this.navigation}
          video={videos[activeIndex]}
          player={{ isInline: true, hasOnEnd: true, onEnd: this.goOn }}
        />
        {isUpright && videos.length > 1 && (
          <FilmStrip count={videos.length} active={activeIndex} onChoose={this.choose} />
        )}
      </View>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.black } });
