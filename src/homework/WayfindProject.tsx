/*
 * Fetches a resource and shows its files as cards, under the teacher's note if there is one. A
 * successful load writes the read log, fills the state and then decides whether a lone file should
 * open in place of the list. Opening goes through one method, whether a card was pressed or load
 * chose the file. A failed load leaves the bare stage behind a message that offers to retry or
 * leave.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { DONE } from '../api/ask';
import type { ResourceFullInfo } from '../api/records';
import { fetchFullInfo } from '../api/resources';
import { countUsage } from '../api/usage';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import { Screen, type ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { taskWords } from '../courses/files/taskWords';
import { ListState } from '../courses/ListState';
import { plainText } from '../courses/plainText';
import { courseTexts } from '../courses/texts';
import { lessonLanguage } from '../courses/voices';
import { setReadLog } from '../outbox/readLogs';
import { Stage, stages } from '../ui/Stage';
import { space } from '../ui/theme';
import { FileCards } from './task/FileCards';
import { TeachersNote } from './task/TeachersNote';
import { filesOf, openTaskFile, type TaskFile } from './task/taskFiles';
import { tellNoTask } from './task/tellNoTask';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindProject: ResourceLaunchParams;
  }
}
interface State {
  /**
   * Missing until a load succeeds; only the stage picture shows so long.
   */
  project?: ResourceFullInfo;
}

/** The files of a resource. A single one, of which there is nothing to say, opens at once. */
export class WayfindProject extends Screen<ResourceLaunchParams, State> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.resourceTitle });
  state: State = {};

  protected onMount(): void {
    this.atClose(countUsage(this.app, this.params.resourceId));
    void this.load();
  }
  /**
   * Also the retry of the failure message and of the empty list, so a later success may still open
   * a lone file by itself.
   */
  private load = async (): Promise<void> => {
    const { resourceId, courseId } = this.params;
    const reply = await this.whileBusy(fetchFullInfo(this.app, resourceId, courseId ?? ''));
    if (this.isClosed) return;
    if (reply.result !== DONE)
      return tellNoTask(this.app, reply, { ...this.params, retry: this.load, leave: this.navigation.goBack });
    // What didn't come nobody has seen.
    void setReadLog(this.app, { id: resourceId, type: 'movie' });
    // Comes before the decision below, so the list is ready whenever the screen stays.
    this.setState({ project: reply.data });
    const [file] = filesOf(reply.data.item, this.params);
    // Counts the items as they came, not the usable files: a good file beside one with an empty
    // address makes two items, and the list stays although it holds one card. The screen must be
    // on top too, or goBack would close whatever the child has opened meanwhile.
    if (file && reply.data.item?.length === 1 && !reply.data.teaching_point && this.isOnTop()) {
      // Leaves first, so that going back from the file doesn't lead to a list of one.
      this.navigation.goBack();
      // Hands over the reply's data itself, since the state set just above may not be readable
      // yet.
      this.open(file, reply.data);
    }
  };
  /**
   * A missing is_download allows the download; only 'N' forbids it.
   */
  private open = (file: TaskFile, project = this.state.project): void =>
    openTaskFile(this.app, { ...this.params, picture: project?.file }, file, project?.is_download !== 'N');

  render() {
    const { project } = this.state;
    if (!project) return <Stage picture={stages.desk} />;
    const files = filesOf(project.item, this.params);
    // teaching_point decides whether a note appears, but its text is taken from these words and
    // stripped of markup: '<p>Hop!</p>' shows as 'Hop!'.
    const words = taskWords(project, lessonLanguage(this.params.region, this.params.rsLanguage));
    return (
      <Stage picture={stages.desk}>
        <ScrollView contentContainerStyle={styles.page}>
          {project.teaching_point ? <TeachersNote text={plainText(words.guidelines).trim()} /> : null}
          {files.length ? (
            <FileCards {...this.params} files={files} onOpen={(file) => this.open(file)} />
          ) : (
            <View style={styles.empty}>
              <ListState
                app={this.app}
                progress="done"
                text={say(this.app, courseTexts, 'emptySection')}
                onRetry={this.load}
              />
            </View>
          )}
        </ScrollView>
      </Stage>
    );
  }
}
/**
 * flexGrow lets a short page fill the whole height, without which the empty notice could not stand
 * in the middle; a longer page still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.l, padding: space.l },
  empty: { flex: 1, justifyContent: 'center' },
});
