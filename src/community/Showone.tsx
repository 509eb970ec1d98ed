/*
 * Shows one work with its reactions and prize and, where it allows them, its comments. The route
 * brings the work as it was when opened, but each drawing looks it up by id in the shared `works`
 * store, so a change made there shows here too. The comments report through `follow` whether
 * somebody is writing; together with the orientation and height of the screen this decides how
 * much room the work keeps.
 */
import { StyleSheet, View } from 'react-native';
import { isSameId } from '../api/ids';
import type { HighlightRecord } from '../api/showcase';
import { isLow } from '../app/layout';
import { Screen, type ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { medalWord } from '../courses/cardWords';
import { pressBack } from '../platform/back';
import { BackButton } from '../ui/Header';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { PrizeMedal, Reward } from './showcase/Prize';
import { Counts, ReactionButton, ReactionChoice } from './showcase/Reactions';
import { showcaseTexts } from './showcase/texts';
import { WorkComments } from './showcase/WorkComments';
import { WorkFile } from './showcase/WorkFile';
import { works } from './showcase/works';

interface Params {
  work: HighlightRecord;
  /** Opened to say something. */
  isWriting: boolean;
}
/**
 * Merges this screen's params into the shared route types, so a call that opens 'Showone' can be
 * checked against them. Nothing of it remains at run time.
 */
declare module '../app/navigation' {
  interface RouteParams {
    Showone: Params;
  }
}
interface State {
  /**
   * Says whether writing is going on now, while the param of the same name only says whether to
   * begin with it.
   */
  isWriting: boolean;
}

/** In points: a lower screen has no room for the work beside what is written to it and the keyboard. */
const TALL = 1000;

/** A work of the wall, and what everybody says to it. */
export class Showone extends Screen<Params, State> {
  static navigationOptions = ({ app, navigation }: ScreenProps) => ({
    title: navigation.params.work.name,
    // As the system's own button: it closes what somebody writes first.
    left: <BackButton text={say(app, showcaseTexts, 'back')} onPress={pressBack} />,
  });
  state: State = { isWriting: false };

  protected onMount() {
    this.atClose(works.subscribe(() => this.forceUpdate()));
  }
  private follow = (isWriting: boolean) => this.setState({ isWriting });

  render() {
    const { app } = this;
    const { work: opened, isWriting } = this.params;
    // The store may have been emptied or refilled without this work; then the opened copy is
    // shown.
    const work = works.get().find(({ ur_id }) => isSameId(ur_id, opened.ur_id)) ?? opened;
    const isAcross = app.state.orientation === 'landscape';
    // In landscape the comments stand beside the work, so it needn't give way.
    const makesRoom = this.state.isWriting && !isAcross;
    const inBar = isLow(app.state);
    // While somebody writes on an upright screen 900 points high, the work is hidden. At 1100 it
    // stays, but its flex falls from 1.3 to 0.6 against 1 for the comments, so its share goes from
    // about 57% to 37.5%.
    const isTall = app.state.safeScreenHeight >= TALL;
    return (
      <View style={[styles.page, isAcross && styles.across]}>
        <View
          style={[
            styles.wide,
            makesRoom && (isTall ? styles.lower : styles.away),
            app.insets.left > 0 && styles.card,
          ]}
        >
          <View style={styles.media}>
            <WorkFile app={app} navigation={this.navigation} work={work} />
            <ReactionChoice app={app} work={work} />
          </View>
          <Reward work={work} />
          <View style={styles.about}>
            <PrizeMedal work={work} size={48} label={medalWord(work, app.state.language)} />
            <View style={styles.half}>
              <Txt bold inBar={inBar} lines={2}>
                {work.course_name}
              </Txt>
              <Counts app={app} work={work} inBar={inBar} />
            </View>
            <ReactionButton app={app} work={work} inBar={inBar} />
          </View>
        </View>
        {work.is_comment === 'Y' && (
          <View style={styles.half}>
            <WorkComments
              app={app}
              workId={work.ur_id}
              beginsWriting={isWriting}
              onWriting={this.follow}
              isOnTop={this.isOnTop}
            />
          </View>
        )}
      </View>
    );
  }
}

/**
 * `lower` has to follow `wide` in the style array, since the later flex wins. `away` hides the
 * work but leaves it mounted.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  across: { flexDirection: 'row' },
  half: { flex: 1 },
  wide: { flex: 1.3 },
  lower: { flex: 0.6 },
  away: { display: 'none' },
  // Beside an island it can't go on to the edge.
  card: { margin: space.m, borderRadius: radius.l, overflow: 'hidden' },
  media: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  about: {
    padding: space.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    backgroundColor: colors.white,
  },
});
