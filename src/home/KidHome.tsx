import { StyleSheet, View } from 'react-native';
import type { CourseItemRecord, CourseMenuRecord } from '../api/records';
import { askToExit } from '../app/askToExit';
import { cloudDay } from '../app/dates';
import { isLow } from '../app/layout';
import { openDialog } from '../app/openDialogs';
import { type Route, rulesOf } from '../app/routes';
import { restartRouting } from '../app/routing';
import { Screen } from '../app/Screen';
import { isSignedIn } from '../app/users';
import { waits } from '../app/waits';
import { openRow } from '../courses/openRow';
import { askFirstQuestions } from '../grownUps/firstQuestions';
import { leaveChildSide } from '../grownUps/time/childSide';
import { takeWaitingLink } from '../links/contentLinks';
import { screen } from '../platform/screen';
import { later } from '../ui/later';
import { colors } from '../ui/theme';
import { Categories, CategoryRail, RAIL } from './kidhome/Categories';
import { categoryState } from './kidhome/categoryOrder';
import { HomeBanner, HomeChoices } from './kidhome/HomeBanner';
import { HomeCourses } from './kidhome/HomeCourses';
import { homeHeader } from './kidhome/HomeHeader';
import { type Home, type HomeState, noCategory } from './kidhome/homeState';
import { isInvited } from './kidhome/invitation';
import { HomeNews } from './kidhome/news/HomeNews';
import { openCourse } from './kidhome/openCourse';
import { prepareHome, takeHome } from './kidhome/preparedHome';

const Campaign = later(() => import('./kidhome/SiteInvitation').then((file) => file.SiteInvitation));

interface Params {
  /** How many notices are unread; below 0 it isn't known yet. */
  newsBadgeNum?: number;
}
declare module '../app/navigation' {
  interface RouteParams {
    KidHome: Params;
  }
}

/** The home of parent and child: the categories, and the courses of one of them. */
export class KidHome extends Screen<Params, HomeState> implements Home {
  static navigationOptions = homeHeader;
  static prepare = prepareHome;
  protected readonly subject = 'lessons';
  private readonly chain = takeHome(this.props.app);
  state: HomeState = { ...this.chain.state };
  private readonly news = new HomeNews(this);
  private hasAskedForNews = false;
  private language = this.app.state.language;

  protected onMount() {
    this.atClose(this.app.subscribe(this.followApp));
    this.enter();
    this.chain.openIn(this);
  }
  protected catchUp = (isOld: boolean) => this.chain.catchUp(isOld);
  /** The courses come anew by themselves. */
  onReturn(from: Route) {
    if (rulesOf(from).side === 'child') void this.chain.refreshTopics();
  }
  protected onClose() {
    this.chain.stop();
  }
  /** Held across, a phone has them all in view. */
  private isOpened = () => this.state.categoryMenuIsOpened && !isLow(this.app.state);
  protected onBackPress() {
    if (this.isOpened()) this.setState({ categoryMenuIsOpened: false });
    else void askToExit(this.app);
    return true;
  }

  private enter(): void {
    screen.unlock();
    if (!isSignedIn(this.app.state.asyncStorage)) return restartRouting(this.app);
    this.app.setState({ mainViewIsLoaded: true });
    leaveChildSide(this.app);
    if (!this.isOnTop()) return;
    this.askForNewsOnce();
    if (!this.app.state.isParentSeen) askFirstQuestions(this.app);
  }
  private askForNewsOnce() {
    if (this.hasAskedForNews) return;
    this.hasAskedForNews = true;
    this.timers.after(waits.homeNews, () => void this.news.fetch(false));
  }
  /** Also below other screens, so that the home has changed before it comes into view again. */
  private followApp = () => {
    const { language } = this.app.state;
    if (language === this.language) return;
    this.language = language;
    this.setState({ ...noCategory, classFilterValue: '', categoryMenuIsOpened: false }, () => {
      this.enter();
      void this.chain.start();
    });
  };

  /** The bar above asks for it. */
  showNews(): void {
    const { menuImage, isSchoolBaseCourse } = this.state;
    openDialog(this.app, 'HomeNews', { category: { menuImage, isSchoolBaseCourse } });
  }

  change = (fields: Partial<HomeState>): Promise<void> =>
    new Promise((done) => this.setState(fields as HomeState, done));
  private choose = async (fields: Partial<HomeState>): Promise<void> => {
    await this.change(fields);
    await this.chain.reload();
  };
  private chooseCategory = async (category: CourseMenuRecord): Promise<void> => {
    if (`${category.id}` === this.state.menuId) return;
    await this.choose({ ...categoryState(category), classFilterValue: '', categoryMenuIsOpened: false });
  };
  private reload = () => void this.chain.reload();
  private refresh = () => void this.chain.refresh();

  private open = (row: CourseItemRecord) => {
    const { bannerData: course, courseFilter: filter } = this.state;
    openRow(this.app, row, {
      course,
      filter,
      openCourse: ({ ref_id, name = '' }) => openCourse(this, ref_id, name),
    });
  };

  render() {
    const { menuData, menuId } = this.state;
    const banner = <HomeBanner app={this.app} home={this.state} onOpen={this.navigation.navigate} />;
    const isAcross = isLow(this.app.state);
    const categories = { app: this.app, categories: menuData, chosen: menuId, onChoose: this.chooseCategory };
    const isOpen = this.isOpened();
    return (
      <View onLayout={() => takeWaitingLink(this.app)} style={[styles.page, isAcross && styles.across]}>
        {menuData.length > 0 &&
          (isAcross ? (
            <CategoryRail {...categories} />
          ) : (
            <Categories
              {...categories}
              isOpen={isOpen}
              onToggle={() => this.setState({ categoryMenuIsOpened: !isOpen })}
            />
          ))}
        {!isOpen && (
          <View style={styles.page}>
            {isAcross && banner}
            <HomeCourses
              app={this.app}
              home={this.state}
              width={this.app.state.screenWidth - (isAcross ? RAIL : 0)}
              header={
                <>
                  {!isAcross && banner}
                  <HomeChoices app={this.app} home={this.state} onChoose={this.choose} />
                </>
              }
              onOpen={this.open}
              onReload={this.reload}
              onPull={this.refresh}
            />
          </View>
        )}
        {isInvited(this.app.state.asyncStorage, cloudDay()) && <Campaign app={this.app} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  across: { flexDirection: 'row' },
});
