/*
 * Shows a heading and the grid of medals on a page of one colour, with the grid as wide as the
 * screen in the app's state. The callback for a chosen medal is empty, so choosing one leads
 * nowhere from here.
 */
import { StyleSheet } from 'react-native';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { HeardTitle } from '../ui/HeardTitle';
import { Ground } from '../ui/Wide';
import { MedalGrid } from './medals/MedalGrid';
import { childTexts } from './texts';

/** The medals of a child on a page of their own. */
export class ChildAchievement extends Screen {
  static navigationOptions = () => ({});
  render() {
    return (
      <Ground style={styles.page}>
        <HeardTitle text={say(this.app, childTexts, 'achievements')} />
        <MedalGrid app={this.app} width={this.app.state.screenWidth} onChoose={() => undefined} />
      </Ground>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFF9E3' } });
