/*
 * Plays one lesson at a time and can go over to another without being mounted anew:
 * `componentDidUpdate` notices the new lesson in the params and resets state, sighting and usage.
 * The middle of the page holds a cover for a riddle, else the film if the chosen voice has one,
 * else a game. One `Reveal` moves what lies around it, and the end of a film opens that along with
 * the end panel. The strip and the end panel both go on through `choose`, which asks for obstacles
 * before it has the lesson played.
 */
import { createRef } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';
import { isSameId } from '../api/ids';
import type { CourseItemRecord, Id } from '../api/records';
import { countUsage } from '../api/usage';
import { errand } from '../app/errand';
import type { VoiceLanguage } from '../app/launcher/voices';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { waits } from '../app/waits';
import { ownName } from '../courses/localText';
import { voicesOf } from '../courses/voices';
import { noteWatched, Sighting } from '../media/Sighting';
import { GamePage } from '../media/viewers/GamePage';
import { FingerArea } from '../ui/FingerArea';
import { onSize } from '../ui/onSize';
import { Reveal } from '../ui/Reveal';
import { RoundButton } from '../ui/RoundButton';
import { TapSound } from '../ui/TapSound';
import { Txt } from '../ui/Txt';
import { childTouch, colors } from '../ui/theme';
import { type ChildPlayerParams, voicesIn } from './lesson/lesson';
import { EndPanel } from './player/EndPanel';
import { GameTiles } from './player/GameTiles';
import { LessonFilm } from './player/LessonFilm';
import { LessonStrip } from './player/LessonStrip';
import { PlayButton } from './player/PlayButton';
import { QuizCover } from './player/QuizCover';
import { BAR, gameMove, type StageSizes, stageOf } from './player/sizes';
import { TopBar } from './player/TopBar';
import { VoiceBadges } from './player/VoiceBadges';
import { cardPicture } from './shelf/Passage';
import { refuse } from './shelf/playable';
import { childTexts } from './texts';

declare module '../app/navigation' {
  interface RouteParams {
    ChildPlayer: ChildPlayerParams;
  }
}
/** What begins anew with every lesson. */
const newLesson = {
  /** Of the film, from 0. */
  part: 0,
  /** Of those that are played in place of a film, from 0. */
  game: 0,
  isOver: false,
  /** Its film has been seen to the end. */
  isSeen: false,
};
/**
 * The window's size is read once, when the module loads, and serves until the page's own layout
 * reports what it really has.
 */
const initialState = {
  ...newLesson,
  ...Dimensions.get('window'),
  wantsGames: false,
  /** The lesson that is on its way. */
  next: undefined as Id | undefined,
};

/** Plays a lesson to a child: its film in parts and voices, its games, or a riddle. */
export class ChildPlayer extends Screen<ChildPlayerParams, typeof initialState> {
  /**
   * `hasFilm` can be called this early because it is a method and reads the params directly.
   * `isQuiz`, `parts` and `games` are fields set further down and would still be undefined here.
   */
  state = { ...initialState, wantsGames: !this.hasFilm() };
  /**
   * The controls keep their position outside the state, so a change has to ask for a redraw,
   * though not after the screen has closed.
   */
  private readonly controls = new Reveal(() => !this.isClosed && this.forceUpdate());
  private readonly film = createRef<LessonFilm>();
  /**
   * The lesson that was last set up, held to tell by identity when the params bring another.
   */
  private shown = this.params.thisResourceData;
  private endUsage?: () => void;
  private sighting?: Sighting;

  protected onMount() {
    this.beginLesson();
    // Wrapped in a function so that closing ends the count that is open then, not the one known at
    // mount.
    this.atClose(() => this.endUsage?.());
    // Riddles and games wait for a tap, so what lies around them is open from the start.
    if (this.isQuiz() || !this.hasFilm()) this.controls.move(true);
  }
  protected onOpen() {
    this.startUsage();
  }
  componentDidUpdate() {
    const { thisResourceData } = this.params;
    // Also ends the round that the `setState` below sets off. For that `shown` has to be renewed
    // before the state is.
    if (thisResourceData === this.shown) return;
    this.shown = thisResourceData;
    this.beginLesson();
    this.setState({ ...newLesson, next: undefined, wantsGames: !this.hasFilm() });
    this.endUsage?.();
    // Cleared, so that closing the screen during the wait below doesn't end the same count twice.
    this.endUsage = undefined;
    this.timers.after(waits.lessonBegins, this.startUsage);
  }
  private beginLesson() {
    // Taken from the params now, so that a late note is still written for the lesson that was
    // begun, even if another has followed.
    const { thisResourceData: lesson, fromView } = this.params;
    this.sighting?.stop();
    this.sighting = new Sighting(
      this.timers,
      () => {
        noteWatched(this.app, lesson.ref_id);
        fromView.onSeen(lesson);
      },
      this.playsFilm,
    );
    // All else waits until the child begins with it.
    if (this.playsFilm()) this.sighting.begin();
    void this.lookAhead();
  }
  /** By the end of the film it is known where it goes on. */
  private async lookAhead(): Promise<void> {
    // Asks forwards first, then backwards. The answers aren't kept here; the redraw below makes
    // `wayTo` and the strip ask the lookout anew. With the controls hidden there is nothing to
    // redraw, as a film's end opens them anyway.
    for (const step of [1, -1] as const) await this.params.fromView.lookout.firstOf(this.beside(step));
    if (!this.isClosed && this.controls.isShown) this.forceUpdate();
  }
  private startUsage = () => {
    // Ends any count still open, so that no two run side by side if this is called again.
    this.endUsage?.();
    this.endUsage = countUsage(this.app, this.params.thisResourceData.ref_id);
  };

  private isQuiz = () => this.params.resourceType === 'mc';
  private parts = () => this.params.videos[this.params.defaultLanguage];
  private games = () => this.params.games[this.params.defaultLanguage];
  private hasFilm() {
    const { videos, defaultLanguage } = this.params;
    return videos[defaultLanguage].length > 0;
  }

  /**
   * A riddle may have a film in its params and still doesn't play it, so `hasFilm` alone isn't
   * enough to start the sighting.
   */
  private playsFilm = (): boolean => this.hasFilm() && !this.isQuiz();

  private toggle = () => this.controls.move(!this.controls.isOpen);
  private choose = async (row: CourseItemRecord): Promise<void> => {
    // Only 'withGrownUp' is refused here; with any other obstacle the row still goes to `play`.
    // This comes before the check for the same lesson, so the refusal is given in either case.
    const obstacle = this.params.fromView.lookout.obstacleTo(row);
    if (obstacle === 'withGrownUp') return refuse(this.app, row, obstacle);
    if (isSameId(row.ref_id, this.params.thisResourceData.ref_id)) return;
    this.film.current?.pause();
    // Marks the chosen lesson in the strip at once, while it is still being fetched.
    this.setState({ next: row.ref_id, isOver: false });
    await this.params.fromView.play(row);
    // Where it doesn't come, the one before stays.
    if (!this.isClosed) this.setState({ next: undefined });
  };
  /** The lessons on that side, the nearest first. */
  private beside(step: -1 | 1): CourseItemRecord[] {
    const { otherResourceData: rows, thisResourceData } = this.params;
    // With rows [frog, whale, bus, cat] and bus playing, the place is 2: forwards gives [cat],
    // backwards [whale, frog]. `slice` makes a copy, so `reverse` leaves the params as they are.
    const place = rows.findIndex(({ ref_id }) => isSameId(ref_id, thisResourceData.ref_id));
    return step === 1 ? rows.slice(place + 1) : rows.slice(0, place).reverse();
  }
  /** Past all that a child can't play alone; none where nothing else is left. */
  private wayTo(step: -1 | 1): (() => void) | undefined {
    const { lookout } = this.params.fromView;
    // Two steps: `canPlay` answers at once, so that `render` knows whether to offer the button,
    // while `firstOf` may take its time after the tap. If that finds none, nothing happens.
    const rows = this.beside(step).filter(lookout.canPlay);
    const go = async () => {
      const row = await errand(this.app, lookout.firstOf(rows));
      if (row) await this.choose(row);
    };
    return rows.length ? () => void go() : undefined;
  }
  private speak = (defaultLanguage: VoiceLanguage) => {
    // Another voice may have fewer parts or games, so both places start from 0. The voice is part
    // of the film's key, so a new film is mounted for it.
    this.setState({ part: 0, game: 0 });
    this.navigation.setParams({ defaultLanguage });
  };
  private openGame = (place: number) => {
    // The film stays mounted under the game's screen and would otherwise play on there.
    this.film.current?.pause();
    this.setState({ isOver: false });
    this.navigation.navigate('ChildWebView', { url: this.games()[place] });
  };
  private openQuiz = () => {
    const { region, language } = this.app.state;
    // Follows the language of the app, not the voice of the lesson: 'english' stays, and for all
    // others the first voice of the region is taken.
    const rsLanguage = language === 'english' ? 'english' : voicesOf(region)[0];
    const resourceId = this.params.thisResourceData.ref_id;
    this.sighting?.begin();
    this.navigation.navigate('ChildWonderNook', { resourceId, region, rsLanguage });
  };

  render() {
    const { app, controls } = this;
    const { defaultLanguage, thisResourceData, otherResourceData, fromView } = this.params;
    const { width, height, next, isOver, isSeen, wantsGames } = this.state;
    const games = this.games();
    const hasFilm = this.hasFilm();
    // Beside a film one game is enough for tiles. Without a film a game already stands in the
    // middle, so tiles need at least two: a single game gives tiles in the first case and none in
    // the second.
    const showsGames = !this.isQuiz() && wantsGames && games.length > (hasFilm ? 0 : 1);
    const stage = stageOf(width, height, showsGames);
    return (
      <TapSound.Provider value="pop">
        <View onLayout={onSize(({ width, height }) => this.setState({ width, height }))} style={styles.page}>
          {this.isQuiz() ? (
            <>
              <FingerArea onPress={this.toggle} style={StyleSheet.absoluteFill} />
              <View pointerEvents="box-none" style={[styles.cover, controls.isOpen && stage.room]}>
                <QuizCover
                  picture={thisResourceData.file}
                  label={say(app, childTexts, 'start')}
                  onPlay={this.openQuiz}
                />
              </View>
            </>
          ) : hasFilm ? (
            <LessonFilm
              key={`${thisResourceData.ref_id} ${defaultLanguage}`}
              ref={this.film}
              {...{ app, controls, stage }}
              // Phones begin with a new film before the state follows.
              isSeen={isSeen && thisResourceData === this.shown}
              navigation={this.navigation}
              parts={this.parts()}
              picture={cardPicture(thisResourceData)}
              onTap={this.toggle}
              onLoad={() => this.sighting?.filmCame()}
              onPart={(part) => this.setState({ part })}
              onOver={() => {
                // Replaying or closing the panel takes back `isOver` only; `isSeen` stays until
                // the next lesson. `wantsGames` brings the tiles out as soon as the film is over.
                this.setState({ isOver: true, isSeen: true, wantsGames: true });
                controls.move(true);
              }}
            />
          ) : (
            this.renderGame(stage)
          )}
          {(controls.isShown || !hasFilm) && this.renderBar()}
          {controls.isShown && showsGames && (
            <GameTiles
              {...{ app, games, stage, controls }}
              playing={hasFilm ? undefined : this.state.game}
              onChoose={hasFilm ? this.openGame : (game) => this.setState({ game })}
            />
          )}
          {controls.isShown && (
            <LessonStrip
              app={app}
              rows={otherResourceData}
              marked={next ?? thisResourceData.ref_id}
              obstacleTo={fromView.lookout.obstacleTo}
              tile={stage.tile}
              controls={controls}
              onChoose={this.choose}
            />
          )}
          {isOver && (
            <EndPanel
              app={app}
              onPrevious={this.wayTo(-1)}
              onReplay={() => this.setState({ isOver: false }, this.film.current?.play)}
              onGame={games.length ? () => this.openGame(0) : undefined}
              onNext={this.wayTo(1)}
              onClose={() => this.setState({ isOver: false })}
            />
          )}
        </View>
      </TapSound.Provider>
    );
  }
  private renderBar() {
    const { app, params } = this;
    const { part, wantsGames } = this.state;
    // A riddle's bar has just the title and the way out: no count of parts, no games, no voices.
    const isPlain = this.isQuiz();
    const voices = voicesIn(params, app.state.region);
    // Of the chosen voice, so the count can change with it. Part 1 of 3 is shown as 2/3, since
    // parts count from 0; a single part shows no count.
    const count = this.parts().length;
    const hasFilm = this.hasFilm();
    // Where a game takes the place of the film, the others come and go with all that lies around it.
    const showGames = hasFilm ? () => this.setState({ wantsGames: !wantsGames }) : this.toggle;
    // Read from whatever `showGames` changes, so the colour of the button always matches what a
    // tap on it will do.
    const isShowingGames = hasFilm ? wantsGames : this.controls.isOpen;
    return (
      <View style={styles.bar}>
        <TopBar
          title={ownName(params.thisResourceData, app.state.language)}
          leave={say(app, childTexts, 'pressToExit')}
          onLeave={this.navigation.goBack}
        >
          {!isPlain && count > 1 && <Txt bold color={colors.white}>{`${part + 1}/${count}`}</Txt>}
          {!isPlain && this.games().length > 0 && (
            <RoundButton
              icon="game"
              label={say(app, childTexts, 'game')}
              size={childTouch}
              color={isShowingGames ? colors.orange : colors.white}
              onPress={showGames}
            />
          )}
          {!isPlain && voices.length > 1 && (
            <VoiceBadges app={app} voices={voices} chosen={params.defaultLanguage} onChoose={this.speak} />
          )}
        </TopBar>
      </View>
    );
  }
  /** A lesson without a film is a game by itself. It waits small above the other lessons until a tap begins it. */
  private renderGame(stage: StageSizes) {
    // The address is also the key of the page, so another tile mounts a new game instead of
    // leaving the old one running.
    const url = this.games()[this.state.game];
    return (
      <>
        <Animated.View style={[styles.game, gameMove(this.controls, stage)]}>
          <GamePage key={url} app={this.app} game={{ url }} onClose={this.navigation.goBack} />
        </Animated.View>
        {this.controls.isOpen && (
          <FingerArea onPress={this.beginGame} style={[styles.start, stage.room]}>
            <PlayButton label={say(this.app, childTexts, 'start')} onPress={this.beginGame} />
          </FingerArea>
        )}
      </>
    );
  }
  /**
   * Can be reached only while the controls are open, so the toggle closes them and leaves the game
   * the room. The sighting begins here because merely opening the lesson doesn't count.
   */
  private beginGame = () => {
    this.sighting?.begin();
    this.toggle();
  };
}
/**
 * For `cover` the right and bottom edges are dropped, so that width and height give its size;
 * `stage.room` comes later in the style list and wins where both set a value. `game` and `start`
 * keep `BAR` free at the top, since without a film the bar is always drawn.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  cover: { ...StyleSheet.absoluteFill, right: undefined, bottom: undefined, width: '100%', height: '100%' },
  bar: { position: 'absolute', left: 0, right: 0, top: 0 },
  game: { flex: 1, marginTop: BAR },
  start: { position: 'absolute', paddingTop: BAR, alignItems: 'center', justifyContent: 'center' },
});
