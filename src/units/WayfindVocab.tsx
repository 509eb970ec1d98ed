/*
 * Shows the words of one resource, a page for each, with a picture, its sound and a choice of
 * voices. The fetched words are put in order once, and tabs, clips and pages are then made from
 * the same records. A voice chosen by hand lives in a single state field shared by all pages, so
 * it counts for the page in view alone and is cleared whenever a page begins to speak.
 */
import type { Reply } from '../api/ask';
import { fetchWords, type WordRecord } from '../api/series';
import type { VoiceLanguage } from '../app/launcher/voices';
import { textOf } from '../app/pack';
import type { PageTab } from '../lessons/frame/PageTabs';
import type { SectionFrameProps } from '../lessons/frame/SectionFrame';
import {
  newSection,
  type SectionParams,
  SectionScreen,
  type SectionState,
} from '../lessons/frame/SectionScreen';
import { WordPage } from '../lessons/frame/WordPage';
import { spokenBy, wordFor } from '../lessons/words';
import type { Clip } from '../media/ClipPlayer';
import { exerciseTexts } from './exercise/texts';
import { looks } from './menu/looks';

interface State extends SectionState<WordRecord> {
  /** Another voice than that of the lesson says the word in view. */
  voice?: VoiceLanguage;
}

/** The words of a unit: pictures to tap and to hear, in every voice that there is. */
export class WayfindVocab extends SectionScreen<SectionParams, WordRecord, State> {
  state: State = newSection<WordRecord>();
  protected readonly logType = 'vocab';

  protected async fetchPages(): Promise<Reply<WordRecord[]>> {
    const reply = await fetchWords(this.app, this.params.resourceId);
    // Compared as numbers, "9" comes before "10"; as text it would come after. The spread makes a
    // copy, so the list in the reply keeps its order.
    const data = [...reply.data].sort((one, other) => Number(one.sort) - Number(other.sort));
    return { ...reply, data };
  }
  /**
   * Pages count from 0 and labels from 1: page 0 is called "Vocabulary(1)" in English.
   */
  protected tabOf = (word: WordRecord, page: number): PageTab => ({
    icon: 'vocabulary',
    picture: wordFor(word, this.params.region, this.params.rsLanguage).picture,
    label: textOf(exerciseTexts, this.language, 'vocab', { number: page + 1 }),
  });
  protected clipsOf = ({ sound }: WordRecord): Clip[] => spokenBy(sound, this.params.rsLanguage);
  /**
   * Unlike clipsOf, this takes the files of every voice; a word without sound gives an empty list.
   */
  protected clipsWithin = ({ sound }: WordRecord): Clip[] => (sound ?? []).map(({ file }) => file);
  protected frame(): Partial<SectionFrameProps> {
    return {
      emptyText: textOf(exerciseTexts, this.language, 'noContent'),
      color: '#b35900',
      ground: looks.VOCAB.ground,
    };
  }
  /** Each page begins in the voice of the lesson. */
  protected speak(): void {
    this.setState({ voice: undefined });
    super.speak();
  }

  protected drawPage(word: WordRecord, _page: number, isInView: boolean) {
    const { region, rsLanguage } = this.params;
    return (
      <WordPage
        word={word}
        region={region}
        language={this.app.state.language}
        voice={(isInView && this.state.voice) || rsLanguage}
        onVoice={(voice) => {
          // The new voice is passed on directly, because this.state may still hold the old one
          // right after setState.
          this.hush();
          this.setState({ voice });
          this.clips.playFirst(spokenBy(word.sound, voice));
        }}
        onPicture={(imageUrl) =>
          this.navigation.push('ImageViewerWithDownload', {
            ...this.params,
            imageUrl,
            isDownload: false,
            fullscreen: false,
          })
        }
      />
    );
  }
}
