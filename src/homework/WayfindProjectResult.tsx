/*
 * Shows a handed-in work beside or above the teacher's marks for it. The record comes with the
 * route params, so the screen can draw at once; catchUp later asks for a newer one through the
 * function passed along with it. The work itself waits until its place has been measured, and each
 * part of the marks appears only if the teacher gave it, apart from the line with the marking
 * time.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { DONE, type Reply } from '../api/ask';
import type { SubmissionRecord, TeacherCommentRecord } from '../api/submissions';
import { shapeIn } from '../app/layout';
import { textOf } from '../app/pack';
import { Screen, type ScreenProps } from '../app/Screen';
import { FileTile } from '../courses/files/FileTile';
import { fileKind } from '../courses/files/fileKinds';
import { VoiceMessage } from '../courses/files/VoiceMessage';
import { type Lesson, lessonLanguage } from '../courses/voices';
import { isWebAddress } from '../platform/fileTypes';
import { Icon } from '../ui/Icon';
import { onSize } from '../ui/onSize';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { TitledCard } from '../ui/TitledCard';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { HandedIn } from './task/HandedIn';
import { openTaskFile } from './task/taskFiles';
import { type HomeworkText, homeworkTexts } from './task/texts';

interface Params extends Lesson {
  /**
   * Only the starting point: the state takes it over, and catchUp may replace it there.
   */
  userRecordData: SubmissionRecord;
  /** Asks for it as it is by now. */
  fetchOwn: () => Promise<Reply<SubmissionRecord>>;
  /**
   * Serves as the title of this screen and is also passed to HandedIn.
   */
  navBarTitle: string;
}
declare module '../app/navigation' {
  interface RouteParams {
    WayfindProjectResult: Params;
  }
}
interface State {
  /**
   * The record on display. Its marks are read afresh at each render, so setting it is enough to
   * update every part.
   */
  own: SubmissionRecord;
  /**
   * Width and height of the place for the work; a width of 0 means not measured yet.
   */
  width: number;
  height: number;
}

/** A marked work: what the child has made, and all that the teacher gives and says for it. */
export class WayfindProjectResult extends Screen<Params, State> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.navBarTitle });
  /**
   * Reads this.params while the object is being built, so the base class must have them ready by
   * then.
   */
  state: State = { own: this.params.userRecordData, width: 0, height: 0 };

  /** The teacher may have more to say. */
  protected catchUp = async () => {
    // May come back without a reply, hence the optional access below.
    const reply = await this.latest(this.params.fetchOwn());
    // Only a successful reply with at least one comment replaces the record. A failure, or a
    // record without comments, can't wipe away marks that are already on display.
    if (reply?.result === DONE && reply.data.comment?.length) this.setState({ own: reply.data });
    return reply;
  };

  /**
   * An arrow property, since renderWords takes it off the object and calls it by itself.
   */
  private say = (key: HomeworkText): string =>
    textOf(homeworkTexts, lessonLanguage(this.params.region, this.params.rsLanguage), key);

  render() {
    const { app, navigation } = this;
    const { own, width, height } = this.state;
    const { file, comment = [] } = own;
    // Only the first comment counts. With a missing or empty list the marks are an empty object,
    // so reward, words and showcase fall away without further tests.
    const [marks = {}] = comment;
    const shape = shapeIn(app.state);
    // Turns the shares round: across, the work gets 1.3 of 2.3 parts, about 57 % of the width;
    // upright it gets 1 of 2.3, about 43 % of the height, and the words have the rest.
    const isAcross = shape.endsWith('Across');
    // HandedIn needs its size in numbers, so it is drawn only after onLayout has set a width above
    // 0. The first pass therefore shows just the black ground.
    return (
      <View style={[styles.screen, isAcross && styles.across]}>
        <View style={{ flex: isAcross ? 1.3 : 1 }}>
          <View
            style={styles.work}
            onLayout={onSize((size) => this.setState({ width: size.width, height: size.height }))}
          >
            {width > 0 && (
              <HandedIn
                {...{ app, navigation, width, height }}
                address={file}
                marks={marks}
                onward={this.params.navBarTitle}
              />
            )}
          </View>
          {marks.reward ? (
            <View style={styles.reward}>
              <Icon name="gift" size={28} color={colors.white} />
              <Txt bold kind="large" color={colors.white} style={styles.text}>
                {marks.reward}
              </Txt>
            </View>
          ) : null}
        </View>
        <View style={{ flex: isAcross ? 1 : 1.3 }}>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.words}>
            {this.renderWords(marks)}
          </ScrollView>
          {marks.highlight === 'Y' && (
            <View style={styles.showcase}>
              <Picture
                source={pictures.dogHappy}
                fit="contain"
                style={shape === 'phoneAcross' ? styles.small : styles.friend}
              />
              <Txt bold kind="large" color={colors.white} style={styles.fill}>
                {this.say('isHighlight')}
              </Txt>
            </View>
          )}
        </View>
      </View>
    );
  }

  /**
   * Each card depends on its own field, so an empty text counts as not given. The time line has no
   * such test and stands there even without a time.
   */
  private renderWords({ last_update_time, comment, comment_voice, comment_file }: TeacherCommentRecord) {
    const { app, navigation, say } = this;
    // Needed only to name the file's tile; where no kind is found the name stays empty. Whether
    // the tile appears at all is up to isWebAddress: an address it turns down gets no card, even
    // if its kind is known.
    const kind = comment_file ? fileKind(comment_file) : undefined;
    return (
      <>
        <Txt kind="small" center color={colors.inkSoft}>
          {say('markingTime')} {last_update_time}
        </Txt>
        {comment ? (
          <TitledCard title={say('markingComment')}>
            <Txt kind="large">{comment}</Txt>
          </TitledCard>
        ) : null}
        {comment_voice ? (
          <TitledCard title={say('markingCommentVoice')}>
            <VoiceMessage {...{ app, navigation }} address={comment_voice} />
          </TitledCard>
        ) : null}
        {isWebAddress(comment_file) ? (
          <TitledCard title={say('markingCommentFile')}>
            <FileTile
              address={comment_file}
              name={kind ? say(kind) : ''}
              onPress={() => openTaskFile(app, this.params, { address: comment_file })}
            />
          </TitledCard>
        ) : null}
      </>
    );
  }
}

/**
 * The work's place cuts off whatever reaches past its edges. In the reward's row flexShrink lets a
 * long text wrap beside the icon instead of pushing out of the row, while fill gives the
 * showcase's words all the width the picture leaves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ground },
  across: { flexDirection: 'row' },
  fill: { flex: 1 },
  text: { flexShrink: 1 },
  work: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.s,
    backgroundColor: colors.blueDark,
  },
  words: { padding: space.m, gap: space.m },
  showcase: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    backgroundColor: colors.greenDark,
  },
  friend: { width: 60, height: 60 },
  small: { width: 40, height: 40 },
});
