/*
 * Shows a series in parts, some with a film and some with cards that speak. The way to another
 * part or card is show, which stops the sound, returns to the lesson's voice and, once the state
 * is in place, prepares the clips and lets PageVoice speak. A tap on the host or a change of voice
 * goes through speakIn instead, which plays the card in view at once. Both use one ClipPlayer,
 * which Host watches too, so that its mouth moves while a clip sounds.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceItemRecord } from '../api/records';
import type { SeriesRecord } from '../api/resources';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import type { VoiceLanguage } from '../app/launcher/voices';
import { shapeIn } from '../app/layout';
import type { ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { addressOf, clipFor, fileFor, lessonLanguage, versionFor } from '../courses/voices';
import { PageVoice } from '../lessons/frame/PageVoice';
import { WordPage } from '../lessons/frame/WordPage';
import { ThinkPage } from '../lessons/quiz/ThinkPage';
import { spokenBy } from '../lessons/words';
import { ClipPlayer } from '../media/ClipPlayer';
import { PlayerStage } from '../media/screens/PlayerStage';
import { EmptyState } from '../ui/EmptyState';
import type { IconName } from '../ui/Icon';
import { RoundButton } from '../ui/RoundButton';
import { stages } from '../ui/Stage';
import type { Shape } from '../ui/shape';
import { childTouch, colors, radius, shadow, space } from '../ui/theme';
import { Host, type HostLooks } from './Host';
import { hosts } from './pictures';
import { Cards } from './quill/Cards';
import { PartsMenu } from './quill/PartsMenu';
import { itemsOf, type QuillPart } from './quill/parts';
import { type QuillText, quillTexts } from './quill/texts';
import { fileIn } from './series/files';
import { SeriesHead } from './series/SeriesHead';
import { SeriesScreen, type SeriesState } from './series/SeriesScreen';
import { seriesTexts } from './series/texts';

/**
 * Makes the route known to navigation, with the params that launched resources share.
 */
declare module '../app/navigation' {
  interface RouteParams {
    DrQuillInfo: ResourceLaunchParams;
  }
}
/** Of the doctor above a lesson. */
const HEAD: Record<Shape, number> = { phone: 72, phoneAcross: 52, tablet: 120, tabletAcross: 110 };

interface State extends SeriesState {
  part: QuillPart;
  /** The card in view, and the voice in which it is shown and heard. */
  page: number;
  voice: VoiceLanguage;
}

/** A lesson of the doctor: a film, cards that read themselves aloud, a song, and words to learn. */
export class DrQuillInfo extends SeriesScreen<State> {
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, quillTexts, 'series') });
  /**
   * Starts in the lesson's own voice, the same one that show returns to for each new card.
   */
  state: State = { progress: 'busy', part: 'main', page: 0, voice: this.params.voLanguage };
  private readonly clips = new ClipPlayer(this.app);
  /**
   * Has to stand below clips: fields are set in the order they are written, and this one takes the
   * player as an argument.
   */
  private readonly pageVoice = new PageVoice(this.clips, this.timers, this.isOnTop);

  protected onMount(): void {
    super.onMount();
    this.atClose(() => this.clips.close());
    // Runs on each change of the app's state and silences the clips as soon as another screen lies
    // on top. What subscribe returns goes to atClose, so that the listening ends with the screen.
    this.atClose(this.app.subscribe(() => this.isOnTop() || this.clips.stop()));
  }
  protected begin(series: SeriesRecord): void {
    this.readNamed(series);
  }

  /**
   * Needs both a part that plays a film and an item to play; an empty 'main' shows the EmptyState
   * and so doesn't count.
   */
  protected showsFilm(): boolean {
    const { series, part } = this.state;
    return (part === 'main' || part === 'ktv') && Boolean(series && itemsOf(series, part).length);
  }
  private say = (key: QuillText): string => say(this.app, quillTexts, key);
  /**
   * Empty before the series has come and in the parts with a film. Callers lean on that: nothing
   * is prepared or spoken there, and the host has no speech to repeat.
   */
  private get cards(): ResourceItemRecord[] {
    const { series, part } = this.state;
    return series && (part === 'multi' || part === 'vocab') ? itemsOf(series, part) : [];
  }
  /** Another card begins in the voice of the lesson. */
  private show(place: Partial<Pick<State, 'part' | 'page'>>): void {
    // The old card falls silent before the new one is drawn; otherwise its clip would run on under
    // the next picture.
    this.clips.stop();
    const { voLanguage } = this.params;
    // The rest waits for the new state, because cards and spoken read part, page and voice from
    // it. Run straight after setState, they could still see the card that was just left.
    this.setState({ ...place, voice: voLanguage } as State, () => {
      // Only now: before, the film in view needs the network.
      void this.clips.prepare(this.cards.map(({ sound }) => clipFor(sound, voLanguage)));
      // Hands over a function rather than the clips, so the card and voice are looked up when it
      // is called.
      this.pageVoice.speak(() => this.spoken());
    });
  }
  /**
   * Gives undefined when there is no card at this page, as in the parts with a film.
   */
  private spoken = () => {
    const card = this.cards[this.state.page];
    return card && spokenBy(card.sound, this.state.voice);
  };
  private speakIn = (voice: VoiceLanguage): void => {
    // Drops speech that is still waiting from show, so that the card isn't read a second time on
    // top of this one.
    this.pageVoice.hush();
    // Plays after the voice has been set, since spoken picks the clips by it. Without a card the
    // list is empty.
    this.setState({ voice }, () => this.clips.playFirst(this.spoken() ?? []));
  };

  protected stage(): string | number {
    const { series } = this.state;
    // A series may bring its own background; the study is used when it has none or has not arrived
    // yet.
    return (series && fileIn(series, 'BACKGROUND')) || stages.study;
  }
  /**
   * The viewer is keyed by part, so changing parts builds it anew and no film or card position is
   * carried over. Choosing the part already in view does nothing; another one starts at page 0.
   */
  protected draw(series: SeriesRecord) {
    const shape = shapeIn(this.app.state);
    const { part } = this.state;
    return (
      <View style={[styles.page, shape.endsWith('Across') && styles.across]}>
        <View style={styles.lesson}>
          {this.drawHead(series)}
          <View key={part} style={styles.viewer}>
            {this.drawPart(series)}
          </View>
        </View>
        <PartsMenu
          part={part}
          say={this.say}
          onChoose={(one) => one !== part && this.show({ part: one, page: 0 })}
        />
      </View>
    );
  }
  /**
   * The series can bring its own figure as items of section 'ICON', the first for listening and
   * the second for speaking. Exactly two are needed: with one or three of them the owl appears
   * instead.
   */
  private host(series: SeriesRecord, size?: number): ReactNode {
    const icons = (series.item ?? [])
      .filter(({ section }) => section === 'ICON')
      .map(({ file }) => file ?? '');
    const [listens, speaks] = icons;
    const looks: HostLooks = icons.length === 2 ? { listens, speaks } : hosts.owl;
    // Without cards there is nothing to repeat. Host then gets no onPress and answers a tap with a
    // jump.
    const speak = this.cards.length ? () => this.speakIn(this.state.voice) : undefined;
    return <Host looks={looks} clips={this.clips} size={size} label={this.say('sayAgain')} onPress={speak} />;
  }
  private drawHead(series: SeriesRecord) {
    // Returns a list of one button or none, so that a missing paper simply vanishes when the lists
    // are spread into ways.
    const paper = (icon: IconName, name: QuillText, code: string) => {
      const file = fileIn(series, code);
      return file
        ? [{ icon, color: colors.plum, title: this.say(name), onPress: () => this.read(file) }]
        : [];
    };
    return (
      <SeriesHead
        leader={this.state.part === 'multi' ? undefined : (size) => this.host(series, size)}
        sizes={HEAD}
        title={this.params.resourceTitle}
        ways={[...paper('extend', 'answer', 'ANSWER'), ...paper('check', 'handbook', 'RECOMMEND')]}
      />
    );
  }

  private drawPart(series: SeriesRecord): ReactNode {
    const { part, page } = this.state;
    // Reads the items afresh for each drawing; an empty part ends here, so items[0] below exists.
    const items = itemsOf(series, part);
    if (!items.length) return <EmptyState text={say(this.app, seriesTexts, 'empty')} />;
    // Both kinds of film play just the first item, in the version that fits the lesson's region
    // and language.
    if (part === 'main' || part === 'ktv') {
      const { region, rsLanguage } = this.params;
      return (
        <PlayerStage
          app={this.app}
          navigation={this.navigation}
          video={fileFor(items[0], region, rsLanguage, 'vo_lang')}
          player={{ isInline: true, isCourseware: true, onLoad: this.sighting.filmCame }}
        />
      );
    }
    // Turning goes through show, so each new card stops the last one and speaks for itself. The
    // place given to draw can differ from page, which is why the item is looked up by place.
    return (
      <Cards
        count={items.length}
        page={page}
        onTurn={(next) => this.show({ page: next })}
        draw={(place) =>
          part === 'multi' ? this.drawText(series, items[place]) : this.drawWord(items[place])
        }
        say={this.say}
      />
    );
  }
  private drawText(series: SeriesRecord, card: ResourceItemRecord) {
    const { voice } = this.state;
    const language = lessonLanguage(this.params.region, voice);
    // The text is the last one in the language of the current voice, then the card's own text,
    // then ''. The steps use ??, so an empty text that was found stays empty and doesn't fall
    // through to the next.
    return (
      <ThinkPage
        text={card.lang?.findLast(({ lang }) => lang === language)?.text ?? card.text ?? ''}
        picture={card.file ?? undefined}
        color={colors.plum}
        turn={0}
        speaker={this.host(series)}
        onSpeak={() => this.speakIn(voice)}
      />
    );
  }
  private drawWord(word: ResourceItemRecord) {
    const { region } = this.params;
    const { voice } = this.state;
    // The version follows the voice in use rather than the lesson's; a word without a fitting one
    // gives {} and so no file.
    const { video_file: file, streaming_url } = versionFor(word.lang, region, voice, 'vo_lang') ?? {};
    // With the English voice there are no strokes even if a film exists; otherwise a missing
    // address leaves out the pencil button.
    const strokes = voice === 'english' ? undefined : addressOf({ file, streaming_url });
    return (
      <View style={styles.lesson}>
        <WordPage
          word={word}
          region={region}
          language={this.app.state.language}
          voice={voice}
          onVoice={this.speakIn}
          onPicture={(imageUrl) =>
            this.navigation.push('ImageViewerWithDownload', { ...this.params, imageUrl, isDownload: false })
          }
        />
        {strokes && (
          <RoundButton
            icon="pencil"
            label={this.say('strokes')}
            size={childTouch}
            color={colors.white}
            fill={colors.plum}
            onPress={() => this.navigation.push('AVPlayer', { ...this.params, videos: [strokes] })}
            style={styles.strokes}
          />
        )}
      </View>
    );
  }
}

/**
 * The lesson style serves the column as well as a single word, whose strokes button lies over the
 * corner of the WordPage and takes no room from it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: space.m, gap: space.m },
  across: { flexDirection: 'row', alignItems: 'center' },
  lesson: { flex: 1, alignSelf: 'stretch', gap: space.m },
  viewer: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  strokes: { position: 'absolute', top: space.s, left: space.s, ...shadow.soft },
});
