/*
 * Turns a series record into an opera lesson: begin reads it with operaOf, keeps the result in
 * state and lets show pick the first view. From then on view and clip together decide what
 * drawView puts up, a page in a GamePage or a film in a PlayerStage. The show method sets the two
 * as a pair, while the ClipBar changes the clip alone. The menu, its curtain and the link lists
 * lie around that view, and an open list pauses the film.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SeriesRecord } from '../api/resources';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import { shapeIn } from '../app/layout';
import type { ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { waits } from '../app/waits';
import { PlayerStage } from '../media/screens/PlayerStage';
import { GamePage } from '../media/viewers/GamePage';
import { EmptyState } from '../ui/EmptyState';
import { pictures } from '../ui/pictures';
import { stages } from '../ui/Stage';
import type { Shape } from '../ui/shape';
import { colors, radius, shadow, space } from '../ui/theme';
import { Host } from './Host';
import { ClipBar } from './opera/ClipBar';
import { firstClip } from './opera/clips';
import { LinkList, listIcons } from './opera/LinkList';
import { type ListName, type Opera, type OperaPage as OperaView, operaOf } from './opera/operaOf';
import { type Act, HANDLE, Programme, StageCurtain } from './opera/Programme';
import { type OperaText, operaTexts } from './opera/texts';
import { hosts } from './pictures';
import { SeriesHead } from './series/SeriesHead';
import { SeriesScreen, type SeriesState } from './series/SeriesScreen';
import { seriesTexts } from './series/texts';

/**
 * Merged into the app's own list of routes, so that navigation checks the params given for this
 * screen's name.
 */
declare module '../app/navigation' {
  interface RouteParams {
    CantoneseOperaInfo: ResourceLaunchParams;
  }
}
/**
 * The opera is unset until begin has run, and draw shows nothing until then. A clip is a key into
 * opera[view], with '' standing for no film; list names the open link list, undefined when none is
 * open.
 */
interface State extends SeriesState {
  opera?: Opera;
  view: OperaView;
  clip: string;
  isMenuOpen: boolean;
  list?: ListName;
}
const HEAD: Record<Shape, number> = { phone: 72, phoneAcross: 44, tablet: 110, tabletAcross: 100 };

/** A lesson in Cantonese opera: a page to read, and dances to learn step by step. */
export class CantoneseOperaInfo extends SeriesScreen<State> {
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, operaTexts, 'series') });
  state: State = { progress: 'busy', view: 'iSpring', clip: '', isMenuOpen: true };

  /**
   * The opera is handed to show directly, because setState may not have taken effect yet and
   * this.state.opera could still be undefined. The timer sets the menu to closed rather than
   * toggling it, so a menu that was closed by hand in the meantime stays closed.
   */
  protected begin = (series: SeriesRecord): void => {
    const opera = operaOf(series);
    this.setState({ opera });
    this.show(opera.first, opera);
    // Everybody has seen what there is.
    this.timers.after(waits.programmeCloses, () => this.setState({ isMenuOpen: false }));
  };
  /**
   * Follows from the clip alone: show clears it for 'iSpring', so a page to read doesn't count as
   * a film.
   */
  protected showsFilm(): boolean {
    return Boolean(this.state.clip);
  }
  /**
   * View and clip change in one setState, so that a clip code of one act is not looked up in
   * another. 'iSpring' has no clips and gets ''; an act starts at its first clip.
   */
  private show(view: OperaView, opera = this.state.opera): void {
    const clip = view === 'iSpring' ? '' : firstClip(opera?.[view] ?? {});
    this.setState({ view, clip });
  }
  /**
   * Works from the state at the time of the update, so two quick taps cancel out instead of both
   * reading the same old value.
   */
  private toggle = (): void => this.setState(({ isMenuOpen }) => ({ isMenuOpen: !isMenuOpen }));
  private openList = (list: ListName): void => this.setState({ list });
  private say = (key: OperaText): string => say(this.app, operaTexts, key);
  /**
   * Pupils get less: no ClipBar, no downloads, and parentGuide in place of ebook as the page to
   * read.
   */
  private get isPupil(): boolean {
    return this.app.state.asyncStorage.type === 'STUDENT';
  }

  protected stage = (): number => stages.theatre as number;
  /**
   * The curtain has two places. Across, it is drawn inside the lesson column and leaves the
   * Programme beside it uncovered; upright, it is a child of the whole page, drawn before the
   * Programme so that the Programme comes out on top.
   */
  protected draw() {
    const { opera, isMenuOpen, list, view, clip } = this.state;
    if (!opera) return null;
    const shape = shapeIn(this.app.state);
    const isAcross = shape.endsWith('Across');
    // With numberOfVideos at 1 there is no Programme, no curtain, no ClipBar and no room kept for
    // the handle; from 2 on all of these can appear.
    const hasMenu = opera.numberOfVideos > 1;
    return (
      <View style={[styles.page, isAcross && styles.across]}>
        <View style={[styles.lesson, hasMenu && !isAcross && styles.aboveHandle]}>
          {this.drawHead(opera)}
          <View style={styles.viewer}>{this.drawView(opera)}</View>
          {hasMenu && view !== 'iSpring' && !this.isPupil && (
            <ClipBar
              say={this.say}
              clips={opera[view]}
              current={clip}
              onChoose={(code) => this.setState({ clip: code })}
            />
          )}
          {isAcross && hasMenu && isMenuOpen && this.drawCurtain()}
        </View>
        {!isAcross && hasMenu && isMenuOpen && this.drawCurtain()}
        {hasMenu && (
          <Programme
            acts={this.acts(opera)}
            current={view}
            isOpen={isMenuOpen}
            label={this.say('programme')}
            onToggle={this.toggle}
          />
        )}
        {list && (
          <LinkList
            app={this.app}
            name={list}
            list={opera.lists[list]}
            onClose={() => this.setState({ list: undefined })}
          />
        )}
      </View>
    );
  }
  /**
   * Drawn while the menu is open, so a press on it closes the menu.
   */
  private drawCurtain = (): ReactNode => <StageCurtain label={this.say('begin')} onPress={this.toggle} />;
  /**
   * Builds the entries of the menu. The three views are offered whether or not they have content,
   * since drawView has an EmptyState for a missing address.
   */
  private acts({ photos, lists }: Opera): Act[] {
    const act = (view: OperaView): Act => ({
      view,
      picture: photos[view],
      label: this.say(view),
      // Choosing an act also flips the menu, which closes it when the choice is made from the open
      // menu.
      onPress: () => {
        this.show(view);
        this.toggle();
      },
    });
    // Has no view of its own, so it can't be the current act: it opens a list over whatever is
    // showing.
    const games: Act = {
      picture: pictures.extras.game as number,
      label: this.say('game'),
      onPress: () => {
        this.openList('game');
        this.toggle();
      },
    };
    // The entry for games is spread in from an array of one or none, so an opera without games
    // gets three entries instead of four.
    return [act('iSpring'), act('main'), act('extend'), ...(lists.game.length ? [games] : [])];
  }
  private drawHead({ lists }: Opera) {
    // Names that are offered still drop out below when their list is empty, so a button doesn't
    // lead to an empty list.
    const offered: ListName[] = this.isPupil ? ['song'] : ['download', 'song'];
    return (
      <SeriesHead
        leader={(size) => <Host looks={hosts.singer} size={size} label={this.say('series')} />}
        sizes={HEAD}
        title={this.params.resourceTitle}
        titleStyle={styles.title}
        ways={offered
          .filter((name) => lists[name].length)
          .map((name) => ({
            icon: listIcons[name],
            title: this.say(name),
            onPress: () => this.openList(name),
          }))}
      />
    );
  }
  private drawView(opera: Opera): ReactNode {
    const { view, clip, list } = this.state;
    // An empty or unknown clip code finds no address here and ends in the EmptyState, just like a
    // missing page.
    const address = view === 'iSpring' ? this.pageOf(opera) : opera[view][clip];
    if (!address) return <EmptyState text={say(this.app, seriesTexts, 'empty')} />;
    // The page's own address is let through before staysHere is asked; otherwise a page on the
    // information host would be sent to the other screen as soon as it loads. Closing the page
    // moves on to 'main'.
    if (view === 'iSpring')
      return (
        <GamePage
          app={this.app}
          game={{ url: address }}
          onNavigate={(url) => url === address || this.staysHere(url)}
          onClose={() => this.show('main')}
        />
      );
    // The film is paused for as long as a link list is open, and goes on when onClose sets list
    // back to undefined.
    return (
      <PlayerStage
        app={this.app}
        navigation={this.navigation}
        video={address}
        player={{ isInline: true, isCourseware: true, paused: Boolean(list), onLoad: this.sighting.filmCame }}
      />
    );
  }
  private pageOf = ({ ebook, parentGuide }: Opera) => (this.isPupil ? parentGuide : ebook);
  /** What the product itself has to say opens above the lesson. */
  private staysHere(url: string): boolean {
    // Both parts come from app state, so the test follows the host that the app is using at that
    // moment.
    const { http, informationHost } = this.app.state;
    const isOurs = url.includes(http + informationHost);
    if (isOurs) this.navigation.navigate('WayfindWebView', { url, fullscreen: false });
    // The answer goes back through onNavigate: false for an address just opened in
    // 'WayfindWebView', so that it isn't shown in both places, and true for the others.
    return !isOurs;
  }
}

/**
 * A paddingBottom wins over the general padding, so aboveHandle lifts the end of the lesson by
 * HANDLE on top of the usual space.m. The hidden overflow in viewer is what cuts the page or film
 * to the round corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  across: { flexDirection: 'row' },
  lesson: { flex: 1, gap: space.m, padding: space.m },
  aboveHandle: { paddingBottom: HANDLE + space.m },
  title: {
    color: colors.white,
    paddingVertical: space.xs,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: '#0f5f4a',
  },
  viewer: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow.soft,
  },
});
