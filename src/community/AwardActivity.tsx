/*
 * Shows a poster card for each game offered in the user's region and plays the tapped one in a
 * layer above them. One piece of state drives this: a tap sets `playing`, the next render adds the
 * layer, and the back action, the exit bar and the game's own closing all go through `close`,
 * which clears it. The cards are sized at each render from the screen, its orientation and how
 * many of them there are.
 */
import { StyleSheet, View } from 'react-native';
import { drawerScreenHeader } from '../app/drawerHeader';
import { pack } from '../app/pack';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { areaTexts } from '../app/texts/areas';
import { GamePage } from '../media/viewers/GamePage';
import { ExitBar } from '../ui/ExitBar';
import { Layer } from '../ui/Layer';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { Tap } from '../ui/Tap';
import { TapSound } from '../ui/TapSound';
import { colors, radius, shadow, space } from '../ui/theme';
import { Wide } from '../ui/Wide';

const texts = pack({
  coralcaper: areaTexts.coralcaper,
  awardactivity: areaTexts.awardactivity,
  leave: ['離開', '离开', 'Leave'],
});
type Activity = 'coralcaper' | 'awardactivity';

const FRAMES: Record<Activity, string> = { coralcaper: colors.blueDark, awardactivity: colors.orange };
const POSTER = 16 / 9;

interface State {
  playing?: Activity;
}

/** Games in which a child can win something, each with its poster. */
export class AwardActivity extends Screen<object, State> {
  static navigationOptions = drawerScreenHeader;
  state: State = {};

  private close = () => this.setState({ playing: undefined });

  render() {
    const { region, language, screenWidth, safeScreenHeight, orientation } = this.app.state;
    const activities: Activity[] =
      region === 'hk' || region === 'mo' ? ['coralcaper', 'awardactivity'] : ['coralcaper'];
    const [across, down] = orientation === 'landscape' ? [activities.length, 1] : [1, activities.length];
    // The card has to fit both ways, so the smaller width wins; the second one is the free height
    // turned into a width. With space.l as 20, two cards across on 1000 by 600 points may be 470
    // or about 996 wide, so they become 470 wide and about 264 high.
    const width = Math.min(
      (screenWidth - space.l) / across - space.l,
      ((safeScreenHeight - space.l) / down - space.l) * POSTER,
    );
    return (
      <TapSound.Provider value="tap">
        <Wide style={styles.page}>
          {activities.map((activity) => (
            <Tap
              key={activity}
              label={say(this.app, texts, activity)}
              onPress={() => this.setState({ playing: activity })}
              style={[styles.card, { width, height: width / POSTER, backgroundColor: FRAMES[activity] }]}
            >
              <Picture source={pictures.awards[activity][language]} style={styles.poster} />
            </Tap>
          ))}
        </Wide>
        {this.renderGame()}
      </TapSound.Provider>
    );
  }
  private renderGame() {
    const { playing } = this.state;
    // While the screen isn't on top the game isn't rendered, though `playing` keeps its value; a
    // later render on top mounts the game afresh.
    if (!playing || !this.isOnTop()) return null;
    return (
      <Layer name={say(this.app, texts, playing)} veil={colors.black} onBack={this.close}>
        <View style={styles.game}>
          <ExitBar text={say(this.app, texts, 'leave')} onLeave={this.close} />
          <GamePage app={this.app} game={{ type: playing }} onClose={this.close} />
        </View>
      </Layer>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    gap: space.l,
    backgroundColor: colors.orangePale,
  },
  game: { flex: 1, alignSelf: 'stretch' },
  card: { padding: 10, borderRadius: radius.l + 10, ...shadow.lifted },
  poster: { flex: 1, borderRadius: radius.l },
});
