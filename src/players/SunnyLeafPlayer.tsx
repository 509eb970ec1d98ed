/*
 * Shows one picture book as film tiles, with its answers and suggestions as papers to read.
 * SeriesScreen supplies the state with the series and the reading of papers; this class fills in
 * how the screen begins, what lies behind it and what is drawn. A tapped tile leads to
 * AVPlayerWithDownload with that one film. The colour of the cover is worked out apart from the
 * drawing and comes in through the state, so the tiles are drawn without waiting for it.
 */
import { StyleSheet, View } from 'react-native';
import type { SeriesRecord } from '../api/resources';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import type { ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { pictureColor } from '../platform/pictureColor';
import { grown } from '../ui/letters';
import { Txt } from '../ui/Txt';
import { colors, radius, size, space } from '../ui/theme';
import { Host } from './Host';
import { FilmTiles } from './leaf/FilmTiles';
import { filmsOf, hillsideFor, type LeafFilm } from './leaf/leafBook';
import { leafTexts } from './leaf/texts';
import { hosts } from './pictures';
import { fileIn } from './series/files';
import { Papers } from './series/Papers';
import { SeriesScreen, type SeriesState } from './series/SeriesScreen';

declare module '../app/navigation' {
  interface RouteParams {
    SunnyLeafPlayer: ResourceLaunchParams;
  }
}
interface State extends SeriesState {
  /** What the cover looks like from far away. */
  color?: string;
}

/** Up to this height the papers stand beside the name, so that the films are seen whole. */
const LOW = 290;
/** So wide is a name of two lines. */
const TITLE = 110;

/** A picture book of the series as films, with papers to go on with. */
export class SunnyLeafPlayer extends SeriesScreen<State> {
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, leafTexts, 'series') });
  protected readonly isCounted = false;

  protected begin(series: SeriesRecord): void {
    // The colour comes later, perhaps after the screen has gone, hence the look at isClosed before
    // the state is set. Without a cover none is asked for, and draw keeps to white.
    if (series.file)
      void pictureColor(series.file).then((color) => this.isClosed || this.setState({ color }));
    // Opens the paper that the launch parameters name, such as section 'recommend', also for a
    // pupil, who has no button for it.
    this.readNamed(series);
  }
  /**
   * The launch parameters are spread first, so that videos and isDownload given here win over any
   * of the same name.
   */
  private play = ({ address }: LeafFilm): void =>
    this.navigation.navigate('AVPlayerWithDownload', {
      ...this.params,
      videos: [address],
      isDownload: false,
    });

  /**
   * Held across, the book's own BACKGROUND is taken if it has one. Upright, before the series is
   * there, or without such a file, the title decides: 'Sunny Leaf 3' gives the third hillside, a
   * title without a known number the first.
   */
  protected stage(): string | number {
    const { series } = this.state;
    const isAcross = this.app.state.orientation === 'landscape';
    return (isAcross && series && fileIn(series, 'BACKGROUND')) || hillsideFor(this.params.resourceTitle);
  }
  protected draw(series: SeriesRecord) {
    const isPupil = this.app.state.asyncStorage.type === 'STUDENT';
    const recommend = isPupil ? '' : fileIn(series, 'RECOMMEND');
    // The height must be more than LOW: at 290 the papers are small and go into the head, at 291
    // they stand below the films.
    const hasRoom = this.app.state.safeScreenHeight > LOW;
    // Made once and placed in just one of two spots below, as hasRoom decides.
    const papers = (
      <Papers
        small={!hasRoom}
        papers={[
          { icon: 'check', title: say(this.app, leafTexts, 'answer'), file: fileIn(series, 'ANSWER') },
          {
            icon: 'extend',
            color: colors.orange,
            title: say(this.app, leafTexts, 'recommend'),
            file: recommend,
          },
        ]}
        onRead={this.read}
        style={styles.papers}
      />
    );
    return (
      <View style={styles.page}>
        <View style={styles.head}>
          <Host looks={hosts.leaflet} label={say(this.app, leafTexts, 'series')} />
          <Txt
            bold
            kind="large"
            lines={3}
            color={colors.white}
            style={[styles.title, { minWidth: grown(TITLE, size.large) }]}
          >
            {this.params.resourceTitle}
          </Txt>
          {!hasRoom && papers}
        </View>
        <FilmTiles
          films={filmsOf(series, this.params)}
          cover={series.file}
          color={this.state.color ?? colors.white}
          onPlay={this.play}
        />
        {hasRoom && papers}
      </View>
    );
  }
}

/**
 * The name and the papers may both shrink, since they share the one row of the head when there is
 * little height. The name stops at the minWidth that draw gives it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: space.l, gap: space.m },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.m },
  title: {
    flexShrink: 1,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.l,
    backgroundColor: colors.greenDark,
  },
  papers: { flexShrink: 1, justifyContent: 'space-between' },
});
