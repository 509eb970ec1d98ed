/*
 * Records voices, lists and plays them, and hands the chosen one over as the work of this tool. A
 * recording that is stopped becomes a kept record, goes to the front of the list and is selected;
 * done() hands over the selected one. The button, the background, the microphone and the closing
 * of the screen can all stop a recording, so stop() takes the shared recording field away first,
 * and whoever comes later gets the same result. As a history it only lists, plays, shares and
 * removes.
 */
import { AppState, StyleSheet, View } from 'react-native';
import { shapeIn } from '../app/layout';
import { registerRecording } from '../app/runningMedia';
import type { HeaderContext } from '../app/Screen';
import { askPerson, say } from '../app/talk';
import { files } from '../platform/files';
import { recordVoice } from '../platform/microphone';
import type { VoiceRecording } from '../platform/microphone.types';
import { isUnencrypted } from '../platform/page';
import { DOUBLE_TAP } from '../ui/goingOn';
import { DoneButton } from '../ui/Header';
import { EmptyList } from '../ui/list/EmptyList';
import { createStore } from '../ui/store';
import { colors } from '../ui/theme';
import { shareCopy } from './shareCopy';
import { Tool, type ToolParams } from './Tool';
import { RecordButton } from './voice/RecordButton';
import { type VoiceText, voiceTexts } from './voice/texts';
import { VoiceControls } from './voice/VoiceControls';
import { VoiceHistory } from './voice/VoiceHistory';
import { VoicePlayer } from './voice/VoicePlayer';
import {
  isMadeFor,
  keepVoice,
  keptVoices,
  newVoicePath,
  removeVoice,
  type VoiceOwner,
  type VoiceRecord,
  voicesOfFamily,
} from './voice/voiceRecords';
import { type Work, workAt } from './work';

/** Without a course and a resource it shows all recordings of the device, and makes none. */
interface Params extends ToolParams<Work>, VoiceOwner {
  /** What is chosen goes off at once. */
  isSentAtOnce?: boolean;
}
declare module '../app/navigation' {
  interface RouteParams {
    VoiceRecorder: Params;
  }
}
interface State {
  records: VoiceRecord[];
  selected?: VoiceRecord;
  isRecording: boolean;
  seconds: number;
}

export class VoiceRecorder extends Tool<Work, Params, State> {
  state: State = { records: [], isRecording: false, seconds: 0 };
  private readonly player = new VoicePlayer(this.app);
  /**
   * Changes often, so it goes to the button through a store and doesn't redraw the whole screen.
   */
  private readonly level = createStore(0);
  /**
   * A promise, because a stop may come before the microphone has begun. It is set only while a
   * recording may still be stopped.
   */
  private recording?: Promise<VoiceRecording>;
  /** The last one, once it has been stopped. */
  private kept: Promise<VoiceRecord | undefined> = Promise.resolve(undefined);
  /**
   * Takes back what registerRecording() announced.
   */
  private endRecording?: () => void;
  private clock?: ReturnType<typeof setInterval>;
  private isFinishing = false;
  private tappedAt = 0;

  /**
   * Both must be empty: with only one of them given, the screen still records.
   */
  get isHistory(): boolean {
    return this.params.courseId === '' && this.params.resourceId === '';
  }

  protected onMount(): void {
    void this.load();
    // A call or another app takes the microphone away: what has been said until then is kept.
    const { remove } = AppState.addEventListener('change', (now) => {
      if (now !== 'background') return;
      void this.stop();
      this.player.pause();
    });
    this.atClose(remove);
  }
  /**
   * The stop isn't waited for: keep() goes on after the closing, saves the record and leaves the
   * state alone.
   */
  protected onClose(): void {
    void this.stop();
    this.player.close();
  }

  private load = async (): Promise<void> => {
    // Records that can't be read count as none, so the screen still opens.
    const records = await (this.isHistory ? voicesOfFamily(this.app) : keptVoices(this.params)).catch(
      () => [],
    );
    if (this.isClosed) return;
    this.setState({ records });
    // A history selects its first record; otherwise it is the first one made for this very task,
    // if there is one.
    this.select(this.isHistory ? records[0] : records.find((one) => isMadeFor(one, this.params)));
  };
  private select(selected?: VoiceRecord): void {
    this.setState({ selected });
    if (selected) this.player.load(selected.path, selected.durationInSec);
    else this.player.pause();
  }

  private start = async (): Promise<void> => {
    this.player.pause();
    this.setState({ isRecording: true, seconds: 0 });
    // Behind a rest, too, which a child may sleep through.
    this.endRecording = registerRecording(this.app, () => void this.stop());
    const recording = recordVoice(newVoicePath(), {
      onLevel: this.level.set,
      onKept: (soFar) => void keepVoice(soFar, this.params),
      onTaken: () => void this.stop(),
    });
    // Set before the wait below, so that a stop in the meantime finds something to stop.
    this.recording = recording;
    // A microphone that doesn't begin gives false here instead of throwing, and is explained by
    // fail().
    const hasBegun = await recording.then(
      () => true,
      () => false,
    );
    // Some microphones take their time: it may have been stopped before it began.
    if (this.recording !== recording) return;
    // The clock starts only now, so the seconds leave out the time the microphone needed.
    if (hasBegun) this.clock = this.timers.every(1000, this.count);
    else this.fail();
  };
  private count = (): void => this.setState(({ seconds }) => ({ seconds: seconds + 1 }));
  /** Also when the screen closes: then it is in the history the next time. */
  private stop = (): Promise<VoiceRecord | undefined> => {
    const { recording } = this;
    // Cleared before anything is awaited: a second stop finds no recording and returns the promise
    // of the first, instead of keeping the same voice twice.
    this.recording = undefined;
    if (recording) this.kept = this.keep(recording);
    return this.kept;
  };
  private keep = async (recording: Promise<VoiceRecording>): Promise<VoiceRecord | undefined> => {
    this.timers.stop(this.clock);
    this.endRecording?.();
    try {
      // Waits twice: for the recording to have begun, then for it to end.
      const recorded = await (await recording).stop();
      const record = recorded && (await keepVoice(recorded, this.params));
      // By now the record is saved; a closed screen only skips showing it.
      if (this.isClosed) return undefined;
      this.setState({ isRecording: false });
      // Nothing was recorded, so the earlier choice stands, and done() hands that over.
      if (!record) return this.state.selected;
      this.setState(({ records }) => ({ records: [record, ...records] }));
      this.select(record);
      return record;
    } catch {
      // The caller gets nothing, so handOver() leaves the screen open under the message.
      this.fail();
      return undefined;
    }
  };
  private fail(): void {
    this.recording = undefined;
    this.endRecording?.();
    if (this.isClosed) return;
    this.setState({ isRecording: false });
    void this.tellWhy();
  }
  /**
   * The first cause that fits is told: a page without encryption, then a full device, then the
   * general message. If the room can't be checked, it counts as not full.
   */
  private async tellWhy(): Promise<void> {
    const isFull = await files.isFull().catch(() => false);
    await this.ask(isUnencrypted ? 'notSecure' : isFull ? 'noRoom' : 'noRecording');
  }

  /** The second of a double tap would undo the first. */
  private tap = (): void => {
    const now = Date.now();
    // Without Math.abs, a device clock set back by an hour would give a negative difference, and
    // the button would be dead for that hour.
    if (Math.abs(now - this.tappedAt) < DOUBLE_TAP) return;
    this.tappedAt = now;
    void (this.state.isRecording ? this.stop() : this.start());
  };

  private ask = (message: VoiceText, answers?: VoiceText[]) =>
    askPerson(this.app, voiceTexts, message, answers);

  private play = async (record: VoiceRecord): Promise<void> => {
    // Whoever wants to hear something has said all; a device doesn't play and record at once.
    if (this.state.isRecording) await this.stop();
    // The record that is already selected isn't loaded into the player again.
    if (record !== this.state.selected) this.select(record);
    this.player.play();
  };
  private remove = async (record: VoiceRecord): Promise<void> => {
    if ((await this.ask('doYouConfirmRemove', ['yes', 'no'])) !== 'yes') return;
    await removeVoice(record);
    // Reads the list anew, which also replaces a selection that may just have been removed.
    await this.load();
  };
  private share = ({ path }: VoiceRecord): void =>
    shareCopy(this.app, path, `voice_${Date.now()}_forSharing.mp3`);

  done = async (): Promise<void> => {
    // The header button can be tapped again while a recording is being kept or a question is open;
    // that must not hand over twice.
    if (this.isFinishing) return;
    this.isFinishing = true;
    // Whoever is done has said all: what is just being recorded is meant.
    if (this.state.isRecording) await this.handOver(await this.stop());
    else if (this.state.selected) await this.handOver(this.state.selected);
    else void this.ask('pleaseSelectFile');
    this.isFinishing = false;
  };
  private async handOver(selected?: VoiceRecord): Promise<void> {
    if (!selected) return;
    // Any answer but yes leaves the screen open with its selection. Without isSentAtOnce nothing
    // is asked.
    if (this.params.isSentAtOnce && (await this.ask('doYouConfirmUpload', ['yes', 'no'])) !== 'yes') return;
    // The name is made from the time of handing over; the kept file stays where it is named in the
    // record.
    this.finish(workAt(selected.path, `voice_${Date.now()}_self.mp4`));
  }

  /**
   * A history has nothing to hand over, so it gets no done button. Until the screen exists, the
   * ordinary title stands.
   */
  static navigationOptions = ({ app, screen }: HeaderContext<VoiceRecorder>) => ({
    title: say(app, voiceTexts, screen?.isHistory ? 'history' : 'title'),
    right: screen && !screen.isHistory && (
      <DoneButton text={say(app, voiceTexts, 'done')} onPress={screen.done} />
    ),
  });

  render() {
    const { app, isHistory, player } = this;
    const { records, selected, isRecording, seconds } = this.state;
    // Only a history may be replaced by the empty notice; elsewhere the button has to stay for the
    // first recording.
    if (isHistory && !records.length) return <EmptyList text={say(app, voiceTexts, 'noRecord')} />;
    const isAcross = shapeIn(app.state).endsWith('Across');
    return (
      <View style={[styles.ground, isAcross && styles.row]}>
        <View style={[styles.stage, { flexGrow: isHistory ? 1 : 2 }]}>
          {!isHistory && (
            <RecordButton
              app={app}
              isRecording={isRecording}
              seconds={seconds}
              level={this.level}
              onPress={this.tap}
            />
          )}
          {selected && !isRecording && <VoiceControls app={app} player={player} />}
        </View>
        {records.length > 0 && (
          <VoiceHistory
            app={app}
            records={records}
            selected={selected}
            withTitles={isHistory || this.params.answeredWork !== undefined}
            onPlay={this.play}
            onRemove={this.remove}
            onShare={this.share}
            style={{ flexGrow: isHistory ? 2 : isAcross ? 1.4 : 1 }}
          />
        )}
      </View>
    );
  }
}

/**
 * The stage starts from no size of its own, so its share comes from the flexGrow given in render()
 * and not from what it holds.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  stage: { flexBasis: 0, flexShrink: 1, alignItems: 'center', justifyContent: 'space-evenly' },
});
