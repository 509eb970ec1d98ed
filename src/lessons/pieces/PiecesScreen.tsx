/*
 * Runs a lesson made of films and other pieces on top of the section screen that it extends. The
 * pieces are fetched and put in order, and the page in view is either a film in a player or an
 * ItemPage. Moves by button and at the end of a film ask neighbour, which in auto mode steps from
 * film to film and otherwise takes the pieces in turn. The end of a film can also start a game:
 * isWaiting then holds the film in view paused until the child returns, and a new round mounts a
 * fresh player.
 */
import type { ReactNode } from 'react';
import type { Reply } from '../../api/ask';
import type { ResourceItemRecord } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { type Pack, textOf } from '../../app/pack';
import type { Route } from '../../app/routes';
import { leaveFullscreen } from '../../app/runningMedia';
import { askInWords } from '../../app/talk';
import { fileFor } from '../../courses/voices';
import type { VideoPlayerProps } from '../../media/EmbeddedVideoPlayer';
import { PlayerStage } from '../../media/screens/PlayerStage';
import { colors } from '../../ui/theme';
import { showToast } from '../../ui/toast';
import type { PageTab } from '../frame/PageTabs';
import type { SectionFrameProps } from '../frame/SectionFrame';
import { type LessonParams, newSection, SectionScreen, type SectionState } from '../frame/SectionScreen';
import { asInRegion, isAutoPlay, modeTitle } from '../playMode';
import { spokenBy } from '../words';
import { ItemPage } from './ItemPage';
import { firstFilm, isAutoAtStart, isFilm, itemsInOrder, neighbourOf } from './order';
import { tabOf } from './tabOf';
import { type PieceText, pieceTexts } from './texts';

interface State extends SectionState<ResourceItemRecord> {
  /** In which the page in view speaks. */
  voice: VoiceLanguage;
  /** The film waits until the game is over. */
  isWaiting: boolean;
  /** Counts up when the film begins anew. */
  round: number;
}

/**
 * A lesson in pieces: films that follow each other, or stop for words, questions, pictures and games between them.
 * A screen says where its pieces come from, and in what it differs.
 */
export abstract class PiecesScreen<Params extends LessonParams> extends SectionScreen<
  Params,
  ResourceItemRecord,
  State
> {
  state: State = { ...newSection(), voice: this.params.rsLanguage, isWaiting: false, round: 0 };
  /**
   * A screen with words of its own can replace the pack: say, the tabs and the tips read from it.
   */
  protected readonly texts: Pack<PieceText> = pieceTexts;

  protected abstract fetchItems(): Promise<Reply<ResourceItemRecord[]>>;

  /**
   * Only the data is replaced, so a failed reply keeps its result and load can tell.
   */
  protected fetchPages = async () => {
    const reply = await this.fetchItems();
    return { ...reply, data: itemsInOrder(this.params.resourceType, reply.data) };
  };
  protected firstPage = (items: ResourceItemRecord[]): number => (this.isAuto ? firstFilm(items) : 0);
  protected begin(items: ResourceItemRecord[]): void {
    // The mode asked for gives way to what the pieces allow: two films and nothing else turn it on
    // unasked, while a single film between words turns it off.
    this.setAuto(isAutoAtStart(items, this.isAuto));
    super.begin(items);
  }
  onReturn(from: Route): void {
    if (from === 'WayfindWebView' && this.state.isWaiting) this.resume();
  }

  protected showsFilm(): boolean {
    const { pages, active } = this.state;
    return isFilm(pages[active]);
  }
  /** Whether film follows film, and what lies between them is left out. */
  protected get isAuto(): boolean {
    return isAutoPlay(this.params);
  }
  protected setAuto(isOn: boolean): void {
    // The mode has no field in the state: it goes into the screen's params as a button title, and
    // isAuto asks the params.
    this.navigation.setParams({ rightButtonTitle: modeTitle(this.params, isOn) });
  }
  protected say = (key: PieceText): string =>
    asInRegion(this.params.region, textOf(this.texts, this.language, key));

  protected show(page: number): void {
    // A voice chosen on one word doesn't carry over to the next page.
    this.setState({ voice: this.params.rsLanguage });
    this.turnTo(page);
  }
  private choose = (page: number): void => {
    // In auto mode a piece that isn't a film can't be opened from its tab: a message says so, and
    // the page stays.
    const isLeftOut = this.isAuto && !isFilm(this.state.pages[page]);
    if (isLeftOut)
      void askInWords(
        this.app,
        this.texts,
        this.say('tips'),
        this.say('autoPlayIsOnMsg'),
        ['iGotIt'],
        this.language,
      );
    else if (page !== this.state.active) {
      // Another player than the one that somebody may have paused.
      this.setState(({ round }) => ({ round: round + 1 }));
      this.show(page);
    }
  };
  private neighbour = (step: 1 | -1): number | undefined =>
    neighbourOf(this.state.pages, this.state.active, step, this.isAuto);
  protected go = (step: 1 | -1): void => {
    const page = this.neighbour(step);
    if (page !== undefined) this.show(page);
  };

  /** None after the last piece. */
  protected wayOn = (): (() => void) | undefined =>
    this.neighbour(1) === undefined ? undefined : () => this.go(1);

  /** A film is over: on to the next piece, with the game of an experiment before that. */
  private onEnd: VideoPlayerProps['onEnd'] = (rewind) => {
    // With film, word, film outside auto mode, the end of the first shows the word at 1. The end
    // of the last finds no next piece: it rewinds, turns auto mode off and goes back to 0.
    const { pages, active } = this.state;
    const next = this.neighbour(1);
    // False, undefined or the address of the game: only a film of section MAIN is followed by one.
    const game = pages[active].section === 'MAIN' && this.gameAfterFilm();
    // All has been seen: it begins anew when somebody wants that.
    if (next === undefined) rewind();
    if (next === undefined && pages.length > 1) this.setAuto(false);
    if (game) this.openGame(game);
    this.show(next ?? 0);
  };
  private gameAfterFilm(): string | undefined {
    const { scienceSpecialGame: game, region, rsLanguage } = this.params;
    return game ? fileFor(game, region, rsLanguage, 'vo_lang') : undefined;
  }
  private openGame(url: string): void {
    leaveFullscreen(this.app);
    // Set before onEnd turns the page, so that a film coming next is held paused.
    this.setState({ isWaiting: true });
    // Runs when the message has gone. If another screen lies on top by then, the game is dropped
    // and the wait ends here, since there will be no return from the game to end it.
    const open = () => {
      if (this.isOnTop()) this.navigation.navigate('WayfindWebView', { url, fullscreen: false });
      else this.setState({ isWaiting: false });
    };
    const isMore = this.state.pages.length > 1;
    showToast(this.say(isMore ? 'willOpenGame' : 'willOpenGame2'), { place: 'center', onHidden: open });
  }
  private resume(): void {
    // Under another screen no film begins.
    const play = () =>
      this.setState(({ round }) => ({ isWaiting: false, round: this.isOnTop() ? round + 1 : round }));
    if (this.state.pages.length > 1) showToast(this.say('willPlayNext'), { place: 'center', onHidden: play });
    else play();
  }

  protected tabOf = (item: ResourceItemRecord): PageTab => ({
    ...tabOf(item, this.params.region, this.language, this.texts),
    isOff: this.isAuto && !isFilm(item),
  });
  /**
   * Other types say nothing, and their empty list also keeps the friend off their pages.
   */
  protected clipsOf = ({ item_type, sound }: ResourceItemRecord) =>
    ['vocab', 'multi'].includes(item_type) ? spokenBy(sound, this.params.rsLanguage) : [];
  /** Whether a question leads to the exploration for the whole family. */
  protected isExplored({ is_explore }: ResourceItemRecord): boolean {
    return is_explore === 'Y';
  }
  /** Somebody who stands by a page that speaks. */
  protected friend?(): ReactNode;
  protected frame(): Partial<SectionFrameProps> {
    // SectionScreen spreads these props last, so the emptyText here replaces its own. Without
    // pages isDark is undefined and the ground stays light.
    const { pages, active } = this.state;
    const isDark = pages[active] && isFilm(pages[active]);
    return {
      isSingle: true,
      onChoose: this.choose,
      emptyText: this.say('noContent'),
      color: 'rgb(37,76,142)',
      ground: isDark ? colors.black : colors.ground,
    };
  }
  protected drawPage(item: ResourceItemRecord): ReactNode {
    const { region, rsLanguage } = this.params;
    const { voice, isWaiting, round } = this.state;
    if (!isFilm(item))
      return (
        <ItemPage
          app={this.app}
          navigation={this.navigation}
          item={item}
          lesson={this.params}
          voice={voice}
          say={this.say}
          onSpeak={this.speakIn}
          onShare={this.isExplored(item) ? this.explore : undefined}
          friend={this.clipsOf(item).length > 0 && this.friend?.()}
          onNext={this.wayOn()}
        />
      );
    return (
      <PlayerStage
        key={round}
        app={this.app}
        navigation={this.navigation}
        video={fileFor(item, region, rsLanguage, 'vo_lang')}
        player={{
          isCourseware: true,
          hasOnEnd: true,
          onLoad: this.sighting.filmCame,
          onEnd: this.onEnd,
          paused: isWaiting,
          hasPrevious: this.neighbour(-1) !== undefined,
          // The flags hasPrevious and hasNext ask the same neighbour as go does, so they agree
          // with where it will lead.
          goPrevious: () => this.go(-1),
          hasNext: this.neighbour(1) !== undefined,
          goNext: () => this.go(1),
        }}
      />
    );
  }
  protected speakIn = (voice: VoiceLanguage): void => {
    const { pages, active } = this.state;
    this.setState({ voice });
    // Takes the voice from the argument, since setState need not have changed the state yet.
    this.clips.playFirst(spokenBy(pages[active].sound, voice));
  };
}
