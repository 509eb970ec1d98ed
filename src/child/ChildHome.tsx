/*
 * Shows a child that is alone with the app the categories of its menu and the courses of the one
 * chosen. `enter` comes first: it turns back where nobody is signed in, else it locks the screen,
 * wakes the shelf and loads the menu, whose first category is then chosen. Each choice goes
 * through `choose`, which keeps state, drift and shelf in step. A later refresh of the menu is put
 * into effect only while the shelf is at rest. All drawers share one field of the state, so no two
 * are open at once.
 */
import { createRef } from 'react';
import { DONE, isOutage, type Reply } from '../api/ask';
import { fetchChildMenu } from '../api/childMode';
import { isSameId } from '../api/ids';
import type { CourseCompletionRecord, CourseItemRecord, CourseMenuRecord } from '../api/records';
import { topDialog } from '../app/openDialogs';
import { type Route, rulesOf } from '../app/routes';
import { restartRouting } from '../app/routing';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { isSignedIn } from '../app/users';
import { waits } from '../app/waits';
import { whatCame } from '../app/whatCame';
import { enterChildSide, leaveChildSide } from '../grownUps/time/childSide';
import { showCountdown } from '../grownUps/time/playTime';
import { takeWaitingLink } from '../links/contentLinks';
import { screen } from '../platform/screen';
import type { CellListHandle } from '../ui/list/CellList';
import { childTouch } from '../ui/theme';
import { showToast } from '../ui/toast';
import { Activities, type WebGame } from './home/Activities';
import { ChildHomeFoot } from './home/ChildHomeFoot';
import { Greeting } from './home/Greeting';
import { Hello } from './home/Hello';
import { type DrawerName, HomeButton, nameOf } from './home/HomeButton';
import { ParentMenu } from './home/ParentMenu';
import { SideDrawer } from './home/SideDrawer';
import { Drift } from './land/Drift';
import { MedalGrid } from './medals/MedalGrid';
import type { StripCourse } from './shelf/CourseStrip';
import { Shelf, type ShelfPlace } from './shelf/Shelf';
import { ShelfPage } from './shelf/ShelfPage';
import { childTexts } from './texts';

interface Category extends StripCourse {
  /** "ZOA" for what every family has; all else is the school's. */
  type: string;
}
/**
 * The casts widen the literals so that `typeof initialState` can serve as the state's type;
 * without them `chosen` and `drawer` could hold nothing but undefined. No drawer name means that
 * all drawers are closed.
 */
const initialState = {
  categories: [] as Category[],
  chosen: undefined as Category | undefined,
  drawer: undefined as DrawerName | undefined,
  /** How often the child has been greeted. */
  greeting: 0,
};

/** What the school gives comes first, then what everybody has. */
function arranged(rows: CourseMenuRecord[]): Category[] {
  // Only an exact 'ZOA' makes a row common, so one without a type counts as the school's. The
  // status is asked of common rows alone. From a valid 'ZOA' row A, a school row B and a 'ZOA' row
  // C with another status come B, then A. Within each group the order of the reply stays.
  const isCommon = ({ menu_type }: CourseMenuRecord) => menu_type === 'ZOA';
  const common = rows.filter((row) => isCommon(row) && row.status === 'VALID');
  return [...rows.filter((row) => !isCommon(row)), ...common].map(({ id, name, file, menu_type = '' }) => ({
    id,
    name,
    picture: file,
    type: menu_type,
  }));
}

/** The home of a child that is alone with the app. */
export class ChildHome extends Screen<object, typeof initialState> implements ShelfPlace {
  state = initialState;
  readonly formats = ['mov', 'mp4', 'm3u8'];
  readonly triesUnknown = true;
  protected readonly subject = 'lessons';
  /**
   * Fields are set from top to bottom: `formats` and `triesUnknown` are already there when the
   * shelf gets this screen, while `openFolder`, further down, is not yet.
   */
  private readonly shelf = new Shelf(this);
  protected catchUp = async (isOld: boolean): Promise<Reply | undefined> => {
    const [cards, topics] = await Promise.all([
      this.shelf.catchUp(),
      isOld ? this.refreshTopics() : undefined,
    ]);
    // After a refresh that went well, or that had nothing to do, `refreshTopics` gives undefined,
    // and the shelf's own reply counts. Only a reply that it hands back takes precedence.
    return topics ?? cards;
  };
  private readonly drift = new Drift(this.timers);
  private readonly strip = createRef<CellListHandle>();
  /**
   * The language for which the menu was last loaded. `followLanguage` compares with it, so that
   * other changes of the app's state don't load the menu again.
   */
  private language = this.app.state.language;

  protected onMount() {
    this.atClose(this.app.subscribe(this.followLanguage));
    void this.app.prepare('ChildPlayer');
    this.enter();
  }
  /**
   * Coming back from another screen of the child's side only wakes the shelf. From anywhere else
   * the whole entry runs again, with the check of the sign-in, the lock, the load and the
   * greeting.
   */
  onReturn(from: Route) {
    if (from === 'ChildPlayer') this.shelf.welcomeBack();
    else if (rulesOf(from).side === 'child') this.shelf.wake();
    else this.enter();
  }
  protected onClose() {
    // Undoes what `enter` has set up: the child side is left and the screen may turn again.
    this.shelf.close();
    leaveChildSide(this.app);
    screen.unlock();
  }
  /** Nothing lies below, and a child doesn't close the app by mistake. */
  protected onBackPress = () => true;

  /** From now on a child is alone with the app. */
  private enter = (): void => {
    // Must stay first: without a sign-in nothing below may run, neither the lock of the screen nor
    // the request for the menu.
    if (!isSignedIn(this.app.state.asyncStorage)) return restartRouting(this.app);
    screen.lock('landscape');
    this.app.setState({ mainViewIsLoaded: true });
    enterChildSide(this.app);
    this.shelf.wake();
    void this.load();
    this.timers.after(waits.childGreeting, this.greet);
  };
  /** Whoever has something to say to a grown-up first is let finish. */
  private greet = (): void => {
    // While a dialog is open this puts itself off by the same wait, again and again, until none
    // is.
    if (topDialog(this.app)) return void this.timers.after(waits.childGreeting, this.greet);
    // The number is the key of `Hello`, so each step up mounts a new one that starts from its
    // beginning. At 0 none is drawn.
    this.setState({ greeting: this.state.greeting + 1 });
    showCountdown(this.app);
  };
  private greetAgain = (): void => {
    showToast(say(this.app, childTexts, 'autoHidden'));
    this.greet();
  };
  private followLanguage = () => {
    const { language } = this.app.state;
    if (language === this.language) return;
    // Noted before the load, so that further changes of the state during the request don't start a
    // second one for the same language.
    this.language = language;
    void this.load();
  };
  private load = async (): Promise<void> => {
    this.shelf.stayEmpty('busy', this.load);
    const reply = await this.latest(this.whileBusy(fetchChildMenu(this.app)));
    if (!reply) return;
    const menu = whatCame(this.app, reply);
    // Where no menu came, the categories at hand stay, so a failed reload doesn't empty the strip.
    const categories = menu ? arranged(menu.rows) : this.state.categories;
    this.setState({ categories });
    // A reload leads back to the first category, whichever was chosen before. With no category at
    // all the shelf stays empty: 'done' if a menu came without usable rows, 'failed' if none came.
    if (categories.length) this.choose(categories[0]);
    else this.shelf.stayEmpty(menu ? 'done' : 'failed', this.load);
  };

  /** The school has given the child another class, or a topic more. */
  private async refreshTopics(): Promise<Reply | undefined> {
    if (!this.shelf.isAtRest) return undefined;
    const reply = await this.latest(fetchChildMenu(this.app));
    // Asked a second time, because the shelf may have left its rest while the request was on its
    // way. The new rows are then dropped and the home stays as it is.
    if (!reply || isOutage(reply) || !this.shelf.isAtRest) return reply;
    const categories = arranged(reply.data.rows);
    if (reply.result !== DONE || !categories.length) return undefined;
    const { chosen, categories: before } = this.state;
    // Compares by id, since every reply brings new objects. With 7 chosen, [5, 7] before and [5,
    // 8] now, 7 has gone and 5 is chosen. If 7 is in both, only the strip changes and the shelf is
    // left alone.
    const isIn = (all: Category[]) => all.some(({ id }) => isSameId(id, chosen?.id));
    this.setState({ categories });
    // What a medal has led to may never have stood there.
    if (!chosen || (isIn(before) && !isIn(categories))) this.choose(categories[0]);
    return undefined;
  }

  private choose(chosen: Category) {
    this.setState({ chosen });
    this.drift.goHome();
    this.shelf.show(chosen.id);
  }
  private chooseCategory = (category: Category) => {
    // A tap on the category already shown, or while the shelf is playing something, does nothing.
    if (!isSameId(category.id, this.state.chosen?.id) && this.shelf.playing === undefined)
      this.choose(category);
  };
  private chooseMedal = ({ course_id, course_name, course_type }: CourseCompletionRecord) => {
    const { categories } = this.state;
    const place = categories.findIndex(({ id }) => isSameId(id, course_id));
    this.close();
    this.shelf.wake();
    // A medal's course may be missing from the menu: `place` is then -1, `categories[-1]` is
    // undefined, and a category is made up from the medal itself. With ids 3, 5, 9 a medal for 5
    // gives place 1, and the strip moves there; one for 4 has no place to reveal.
    this.choose(categories[place] ?? { id: course_id, name: course_name, type: course_type });
    if (place >= 0) this.strip.current?.reveal(place);
  };
  openFolder = (parentData: CourseItemRecord, resourceData: CourseItemRecord[]) => {
    // The folder gets the name and type of the category along, since it has no other way to this
    // screen's state. No trail is given: this is where one starts.
    const { name = '', type = '' } = this.state.chosen ?? {};
    this.navigation.push('ChildHome2', { parentData, resourceData, menuName: name, menuType: type });
  };
  private openActivity = (type: WebGame) => {
    this.close();
    this.navigation.navigate('ChildWebView', { type });
  };
  private open = (drawer: DrawerName) => this.setState({ drawer });
  private close = () => this.setState({ drawer: undefined });

  render() {
    const { app, shelf, drift, strip } = this;
    // Before anything is chosen the type is undefined and so differs from 'ZOA', which leaves
    // `hasDates` true.
    const { categories, chosen, drawer, greeting } = this.state;
    const sheet = (name: DrawerName) => ({
      name: nameOf(app, name),
      isOpen: drawer === name,
      onClose: this.close,
    });
    return (
      <ShelfPage
        {...{ app, shelf, drift, strip, chosen }}
        courses={categories}
        onChoose={this.chooseCategory}
        category={chosen?.name}
        hasDates={chosen?.type !== 'ZOA'}
        onLayout={() => takeWaitingLink(app)}
        lead={childTouch}
        top={(courses, width) => (
          <Greeting app={app} width={width} onGreet={this.greetAgain}>
            {courses}
          </Greeting>
        )}
        foot={(height) => (
          <ChildHomeFoot
            {...{ app, height }}
            onTouch={shelf.pointFrom}
            left={<HomeButton app={app} opens="parents" onPress={this.open} />}
            right={this.renderTreasures()}
          />
        )}
      >
        {greeting > 0 && (
          <Hello key={greeting} app={app} width={app.state.screenWidth} height={app.state.screenHeight} />
        )}
        <SideDrawer side="left" share={1 / 3} {...sheet('parents')}>
          {() => <ParentMenu app={app} onClose={this.close} />}
        </SideDrawer>
        <SideDrawer side="right" share={2 / 3} color="#FFF9E3" {...sheet('medals')}>
          {(width) => <MedalGrid {...{ app, width }} onChoose={this.chooseMedal} />}
        </SideDrawer>
        <SideDrawer side="right" share={1 / 3} {...sheet('activities')}>
          {(width) => <Activities {...{ app, width }} onOpen={this.openActivity} />}
        </SideDrawer>
      </ShelfPage>
    );
  }
  /** Only for those who may open courses. */
  private renderTreasures() {
    const { asyncStorage, region } = this.app.state;
    // A missing list of roles counts like one without the role: neither button appears.
    if (!asyncStorage.role_group_list?.includes('USER_RESOURCE')) return null;
    // The region decides on the activities only; medals are offered in all regions.
    const hasActivities = ['hk', 'mo', 'tw'].includes(region);
    return (
      <>
        {hasActivities && <HomeButton app={this.app} opens="activities" onPress={this.open} />}
        <HomeButton app={this.app} opens="medals" onPress={this.open} />
      </>
    );
  }
}
