/*
 * Shows the story of one grade as a film, with one page for each voice of the region. The fetch
 * brings the stories of all grades and keeps them in a field, while the pages themselves are only
 * voices. Drawing a page looks up the story by the grade in the params and then the file by the
 * voice, so another grade needs new params and a redraw. Subclasses say where the stories come
 * from and how the player behaves.
 */
import type { Reply } from '../../api/ask';
import type { SpokenRecord, StorybookPackage, WithBooks } from '../../api/series';
import { nameOfVoice, type VoiceLanguage } from '../../app/launcher/voices';
import { textOf } from '../../app/pack';
import { openPicker } from '../../app/picker';
import type { HeaderContext } from '../../app/Screen';
import { GRADES, type Grade, gradeName, gradeOf } from '../../courses/grades';
import { lessonLanguage, versionFor, voicesOf } from '../../courses/voices';
import { HeaderChoice } from '../../lessons/frame/HeaderChoice';
import type { PageTab } from '../../lessons/frame/PageTabs';
import type { SectionFrameProps } from '../../lessons/frame/SectionFrame';
import { type LessonParams, newSection, SectionScreen } from '../../lessons/frame/SectionScreen';
import type { VideoPlayerProps } from '../../media/EmbeddedVideoPlayer';
import { openDocument } from '../../media/openDocument';
import { PlayerStage } from '../../media/screens/PlayerStage';
import { EmptyState } from '../../ui/EmptyState';
import { colors } from '../../ui/theme';
import { bookTexts } from './texts';

export interface StoryParams extends LessonParams {
  /** The title above it. */
  sectionStr?: string;
}

/** The story of a grade, told as a film in each voice, with the book to read beside it. */
export abstract class StoryScreen extends SectionScreen<StoryParams, VoiceLanguage> {
  static navigationOptions = ({ navigation, screen }: HeaderContext<StoryScreen>) => {
    const { sectionStr = '', gradeType, userAccType } = navigation.params;
    // Case doesn't matter: "Student" is a pupil as well, and gets no choice of grade. A missing
    // account type counts as no pupil.
    const isPupil = userAccType?.toLowerCase() === 'student';
    return {
      title: sectionStr,
      right: !isPupil && screen && (
        <HeaderChoice label={screen.nameOf(gradeOf(gradeType))} onPress={screen.askGrade} />
      ),
    };
  };
  state = newSection<VoiceLanguage>();
  private stories: StorybookPackage = {};

  protected abstract fetchStories(): Promise<Reply<WithBooks | undefined>>;
  /** How the film plays. */
  protected abstract readonly player: Partial<VideoPlayerProps>;
  private nameOf = (grade: Grade): string => gradeName(this.params.region, grade);

  /** One page for each voice. */
  protected async fetchPages(): Promise<Reply<VoiceLanguage[]>> {
    const { result, data } = await this.fetchStories();
    const stories = data?.resource?.package;
    // Set before the voices are returned, because the pages drawn from them read it.
    this.stories = stories ?? {};
    // Without a package there are no pages at all. A grade missing from a package still has its
    // pages, and each of them says that it has no content.
    return { result, data: stories ? voicesOf(this.params.region) : [] };
  }
  /**
   * A voice that the region lacks gives -1, which becomes page 0.
   */
  protected firstPage = (voices: VoiceLanguage[]): number =>
    Math.max(0, voices.indexOf(this.params.rsLanguage));
  protected showsFilm(): boolean {
    return true;
  }

  private get story() {
    return this.stories[gradeOf(this.params.gradeType)];
  }
  private fileIn(voice: VoiceLanguage, records: SpokenRecord[] | null | undefined): string | undefined {
    const [first] = records ?? [];
    // Only the first record counts. If it has no version in the voice, or one with an empty file,
    // its own file is taken: with versions in Cantonese and Putonghua alone, English gets the
    // record's own.
    return versionFor(first?.lang, this.params.region, voice, 'vo_lang')?.file || first?.file || undefined;
  }
  askGrade = (): void => {
    const say = (key: keyof typeof bookTexts) =>
      textOf(bookTexts, lessonLanguage(this.params.region, this.params.rsLanguage), key);
    openPicker(this.app, {
      title: say('chooseGrade'),
      confirm: say('confirm'),
      cancel: say('cancel'),
      labels: GRADES.map((grade) => this.nameOf(grade)),
      selected: GRADES.indexOf(gradeOf(this.params.gradeType)),
      // The labels were made from GRADES in the same order, so place 2 means GRADES[2].
      onChoose: (place) => this.navigation.setParams({ gradeType: GRADES[place] }),
    });
  };

  protected tabOf = (voice: VoiceLanguage): PageTab => ({
    icon: 'soundOn',
    label: nameOfVoice(this.app.state, voice),
  });
  protected frame(): Partial<SectionFrameProps> {
    return {
      isSingle: true,
      emptyText: textOf(bookTexts, this.language, 'noContent'),
      ground: this.story?.video?.length ? colors.black : colors.ground,
    };
  }
  protected drawPage(voice: VoiceLanguage) {
    const film = this.fileIn(voice, this.story?.video);
    // A grade with a book but no film ends here too, since the book is opened from the player.
    if (!film) return <EmptyState text={textOf(bookTexts, this.language, 'noContent')} />;
    const book = this.fileIn(voice, this.story?.document);
    const pdfCallback = book ? () => void openDocument(this.app, book, { isBook: true }) : undefined;
    // The fields after the spread win over those of the subclass. A viewing counts once the film
    // has loaded, not when the page opens.
    return (
      <PlayerStage
        key={voice}
        app={this.app}
        navigation={this.navigation}
        video={film}
        player={{ ...this.player, hasOnEnd: false, onLoad: this.sighting.filmCame, pdfCallback }}
      />
    );
  }
}
