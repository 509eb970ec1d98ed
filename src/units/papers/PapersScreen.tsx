/*
 * Fetches the papers of a unit, shows those that suit whoever is signed in, and opens the one that
 * is tapped. Subclasses supply the request, the labels, the picture and the choice of words, and
 * may narrow the list; loading, language and layout are settled here. Mounting starts the request,
 * its reply goes into the state, and each drawing filters what the state holds.
 */
import { type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import type { Reply } from '../../api/ask';
import type { PaperRecord } from '../../api/series';
import { textOf } from '../../app/pack';
import { Screen, type ScreenProps } from '../../app/Screen';
import { ListState, type Progress, progressAfter } from '../../courses/ListState';
import { fileFor, lessonLanguage } from '../../courses/voices';
import type { SectionParams } from '../../lessons/frame/SectionScreen';
import { openDocument } from '../../media/openDocument';
import { FriendsWord } from '../../ui/FriendsWord';
import { Spinner } from '../../ui/Spinner';
import { colors, space } from '../../ui/theme';
import { PaperCard } from './PaperCard';
import { paperTexts } from './texts';

interface State<Paper> {
  progress: Progress;
  papers: Paper[];
}
/** Papers of a unit, for grown-ups: a tap opens one in the language of the lesson. */
export abstract class PapersScreen<Paper extends PaperRecord> extends Screen<SectionParams, State<Paper>> {
  static navigationOptions = ({ navigation }: ScreenProps) => ({ title: navigation.params.sectionStr });
  state: State<Paper> = { progress: 'busy', papers: [] };

  /** Says what they are for. */
  protected abstract readonly friend: ImageRequireSource;
  protected abstract readonly purpose: 'forGuide' | 'forWorksheets';
  protected abstract fetchPapers(): Promise<Reply<Paper[]>>;
  protected abstract labelOf(paper: Paper): string;
  /** Whether whoever is signed in gets it. */
  protected isFor(_paper: Paper): boolean {
    // Lets every paper through unless a subclass overrides it. The filter runs at each drawing, so
    // the state also keeps the papers that are held back.
    return true;
  }

  protected onMount(): void {
    void this.load();
  }
  /**
   * An arrow property, so that it keeps its `this` when ListState gets it as onRetry.
   */
  private load = async (): Promise<void> => {
    // Earlier papers stay in the state until the new reply replaces them, so the spinner shows
    // only where none is on the page.
    this.setState({ progress: 'busy' });
    const reply = await this.fetchPapers();
    // The screen may have been closed during the request, and then the reply is dropped. Progress
    // and papers change together, so no drawing sees one without the other.
    if (!this.isClosed) this.setState({ progress: progressAfter(this.app, reply), papers: reply.data });
  };

  render() {
    const { progress, papers } = this.state;
    const { region, rsLanguage } = this.params;
    const say = (key: keyof typeof paperTexts) => textOf(paperTexts, lessonLanguage(region, rsLanguage), key);
    const shown = papers.filter((paper) => this.isFor(paper));
    // Counts what the filter has left, not what came: a reply whose papers are all for others ends
    // here too.
    if (!shown.length)
      return (
        <View style={styles.state}>
          {progress === 'busy' && <Spinner size={48} />}
          <ListState
            isLesson
            app={this.app}
            progress={progress}
            text={say('noContent')}
            onRetry={this.load}
          />
        </View>
      );
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.middle}>
        <FriendsWord friend={this.friend} text={say(this.purpose)} />
        <View style={styles.papers}>
          {shown.map((paper, place) => (
            <PaperCard
              // Papers have no name of their own.
              key={`paper-${place.toString()}`}
              type={paper.type ?? ''}
              label={this.labelOf(paper)}
              onPress={() => void openDocument(this.app, fileFor(paper, region, rsLanguage, 'lang') ?? '')}
            />
          ))}
        </View>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  middle: { flexGrow: 1, justifyContent: 'center' },
  papers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.l,
    paddingHorizontal: space.l,
    paddingBottom: space.l,
  },
  state: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ground },
});
