/*
 * Shows the magazine covers as tiles and opens the articles of the one tapped. begin puts
 * everything back to the start, both on mounting and after a change of language: it unlocks the
 * screen, leaves the child's side, asks for a grown-up if none has been seen, empties the list and
 * sets a timer for load. load and catchUp fill the list from the same request, but a failure in
 * catchUp leaves the covers standing.
 */
import { StyleSheet, View } from 'react-native';
import { fetchArticleMenus } from '../api/articles';
import { DONE } from '../api/ask';
import type { ArticleMenuRecord } from '../api/records';
import { askToExit } from '../app/askToExit';
import { drawerScreenHeader } from '../app/drawerHeader';
import { MembersButton } from '../app/members/MembersButton';
import { openDialog } from '../app/openDialogs';
import { Screen, type ScreenContext } from '../app/Screen';
import { waits } from '../app/waits';
import { whatCame } from '../app/whatCame';
import type { Progress } from '../courses/ListState';
import { leaveChildSide } from '../grownUps/time/childSide';
import { takeWaitingLink } from '../links/contentLinks';
import { screen } from '../platform/screen';
import { colors } from '../ui/theme';
import { CoverTile, coverGrid } from './articles/CoverTile';
import { coversOf } from './articles/covers';
import { magazineHomeTexts } from './articles/homeTexts';
import { MagazineList } from './articles/MagazineList';

const initialState = { dataSource: [] as ArticleMenuRecord[], progress: 'busy' as Progress };

/** The home of parents without courses: a table with magazines. */
export class ParentsHome extends Screen<object, typeof initialState> {
  static navigationOptions = ({ app }: ScreenContext) => ({
    ...drawerScreenHeader({ app }),
    right: <MembersButton app={app} />,
  });
  state = initialState;
  private language = this.app.state.language;

  protected onMount() {
    this.atClose(this.app.subscribe(this.followLanguage));
    this.begin();
  }
  /** For families with courses it lies over the home of those. */
  protected onBackPress() {
    if (this.navigation.isLowest) void askToExit(this.app);
    else this.navigation.goBack();
    // Either way the press has been dealt with here, so nothing further should handle it.
    return true;
  }

  /** A grown-up shows to be one, while the covers are on their way. */
  private begin() {
    const { app } = this;
    screen.unlock();
    app.setState({ mainViewIsLoaded: true });
    leaveChildSide(app);
    if (!app.state.isParentSeen) openDialog(app, 'ParentUnlocker', { blockReturn: true });
    // Back to busy with no covers, so that those of the former language are gone before the new
    // ones arrive.
    this.setState(initialState);
    this.timers.after(waits.firstRequest, this.load);
  }
  /** Another language is another magazine. It is chosen on a screen above this one. */
  private followLanguage = () => {
    const { language } = this.app.state;
    // While another screen lies above, the old language stays stored, so the difference is still
    // there to be found at a later change of the app's state.
    if (language === this.language || !this.isOnTop()) return;
    // Stored before begin, because begin changes the app's state itself; were the old value still
    // here, this listener could start over again and again.
    this.language = language;
    this.begin();
  };

  private load = async (): Promise<void> => {
    const reply = await this.latest(this.whileBusy(fetchArticleMenus(this.app, { isHome: true })));
    if (!reply) return;
    const menus = whatCame(this.app, reply);
    if (menus) this.setState({ dataSource: coversOf(menus), progress: 'done' });
    else this.setState({ progress: 'failed' });
  };

  protected catchUp = async () => {
    const reply = await this.latest(fetchArticleMenus(this.app, { isHome: true }));
    if (reply?.result === DONE) this.setState({ dataSource: coversOf(reply.data), progress: 'done' });
    return reply;
  };

  /**
   * The next screen learns of the cover just what is passed here, some of it under other names: id
   * becomes menuId, platforms becomes platform and name becomes title.
   */
  private open = ({ id, alias, platforms, region, name, banner, description }: ArticleMenuRecord) =>
    this.navigation.navigate('ParentsHome2', {
      menuId: id,
      alias,
      platform: platforms,
      region,
      title: name,
      banner,
      description,
    });

  private draw = (menu: ArticleMenuRecord) => <CoverTile menu={menu} onPress={() => this.open(menu)} />;

  render() {
    const { app } = this;
    const { dataSource, progress } = this.state;
    return (
      <View style={styles.page} onLayout={() => takeWaitingLink(app)}>
        <MagazineList
          app={app}
          grid={coverGrid(app.state)}
          rows={dataSource}
          draw={this.draw}
          progress={progress}
          texts={magazineHomeTexts}
          onReload={this.load}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.ground } });
