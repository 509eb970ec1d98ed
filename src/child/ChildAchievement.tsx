import { StyleSheet } from 'react-native';
import { Screen } from '../app/Screen';
import { Ground } from '../ui/Wide';
import { MedalGrid } from './medals/MedalGrid';

/** The medals of a child on a page of their own. */
export class ChildAchievement extends Screen {
  static navigationOptions = () => ({});
  render() {
    return (
      <Ground style={styles.page}>
        <MedalGrid app={this.app} width={this.app.state.screenWidth} onChoose={() => undefined} />
      </Ground>
    );
  }
}
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFF9E3' } });
