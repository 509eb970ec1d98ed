/*
 * Loads the items of one resource and shows a tile for each that has a known section. The section
 * also decides where a tap leads: to a page outside, to the song player or to the film player. As
 * long as there are no items, `ListState` stands in their place, tells how the loading went and
 * can start it again.
 */
import { StyleSheet, View } from 'react-native';
import type { ResourceItemRecord } from '../api/records';
import { fetchResourceItems } from '../api/resources';
import { countUsage } from '../api/usage';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { ListState, type Progress, progressAfter } from '../courses/ListState';
import { openOutside } from '../grownUps/openOutside';
import { Spinner } from '../ui/Spinner';
import { colors, space } from '../ui/theme';
import { NestlingTile } from './books/NestlingTile';
import { bookTexts } from './books/texts';
import { addressFor, type NestlingSection, nestlingKinds, sectionOf, songIn } from './books/tileOf';

declare module '../app/navigation' {
  interface RouteParams {
    NestlingPlayer: ResourceLaunchParams;
  }
}
interface State {
  progress: Progress;
  items: ResourceItemRecord[];
}

/** A series of picture books: its films, its songs, a book to turn and a game. */
export class NestlingPlayer extends Screen<ResourceLaunchParams, State> {
  static navigationOptions = () => ({ title: 'Nestling繪本' });
  state: State = { progress: 'busy', items: [] };

  protected onMount(): void {
    // `countUsage` is called at once; what it returns is kept by `atClose` for the end of the
    // screen.
    this.atClose(countUsage(this.app, this.params.resourceId));
    void this.load();
  }
  /**
   * An arrow function, because `ListState` gets it as `onRetry` and calls it without the instance.
   */
  private load = async (): Promise<void> => {
    // For a retry: the first load finds the state busy already, but a later one has to bring the
    // spinner back.
    this.setState({ progress: 'busy' });
    const reply = await fetchResourceItems(this.app, this.params.resourceId);
    // The screen may have been left while the request was under way; then the reply is dropped.
    if (!this.isClosed) this.setState({ progress: progressAfter(this.app, reply), items: reply.data });
  };

  private open(item: ResourceItemRecord, section: NestlingSection): void {
    const address = addressFor(item, this.params);
    if (nestlingKinds[section].isPage) return void openOutside(this.app, address);
    // A copy, so the params of this screen stay as they are. `fullscreen` comes last and overrides
    // a value that was handed on.
    const params = { ...this.params, fullscreen: false };
    // Songs go as `myData`, made by `songIn`. Any other section that is no page is a single film,
    // passed as a list of one.
    if (section === 'MULTI')
      this.navigation.navigate('KTVPlayer', { ...params, myData: songIn(item, this.params) });
    else this.navigation.navigate('AVPlayer', { ...params, videos: [address] });
  }

  render() {
    const { progress, items } = this.state;
    const word = (key: keyof typeof bookTexts) => say(this.app, bookTexts, key);
    // Also true after a reply without items; `progress` tells such a case from one that is still
    // loading.
    if (!items.length)
      return (
        <View style={[styles.page, styles.empty]}>
          {progress === 'busy' && <Spinner size={48} />}
          <ListState
            isLesson
            app={this.app}
            progress={progress}
            text={word('noContent')}
            onRetry={this.load}
          />
        </View>
      );
    // Held across, the tiles stand in two rows. Five items give 90 / ceil(5 / 2) = 30% each: three
    // fill 90%, a fourth would need 120% and wraps, and `flex` spreads what is left. Upright they
    // share the height in one column.
    const isAcross = this.app.state.orientation === 'landscape';
    return (
      <View style={[styles.page, isAcross && styles.across]}>
        {items.map((item, place) => {
          // An item without a section keeps its empty cell, so the others don't change their size
          // or place.
          const section = sectionOf(item);
          return (
            <View
              key={`tile-${place.toString()}`}
              style={[
                styles.cell,
                isAcross && { height: '50%', flexBasis: `${90 / Math.ceil(items.length / 2)}%` },
              ]}
            >
              {section && (
                <NestlingTile
                  section={section}
                  address={addressFor(item, this.params)}
                  label={word(section)}
                  onPress={() => this.open(item, section)}
                />
              )}
            </View>
          );
        })}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: space.s, backgroundColor: colors.ground },
  across: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flex: 1, padding: space.xs },
  empty: { alignItems: 'center', justifyContent: 'center' },
});
