/*
 * Base for the screens of series that have their own player. On mounting it starts the usage count
 * and fetches the series; until that is there, a card on the stage shows the waiting, the failure
 * with its retry, or the empty text. Once the series is in the state, `render` hands it to the
 * subclass's `draw`, and then the sighting and the optional `begin` are started, in that order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DONE } from '../../api/ask';
import { fetchSeries, type SeriesRecord } from '../../api/resources';
import { countUsage } from '../../api/usage';
import type { ResourceLaunchParams } from '../../app/launcher/launchParams';
import { textOf } from '../../app/pack';
import { Screen } from '../../app/Screen';
import { ListState, type Progress, progressAfter } from '../../courses/ListState';
import { lessonLanguage } from '../../courses/voices';
import { noteWatched, Sighting } from '../../media/Sighting';
import { isWebAddress } from '../../platform/fileTypes';
import { Spinner } from '../../ui/Spinner';
import { Stage } from '../../ui/Stage';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { fileIn } from './files';
import { seriesTexts } from './texts';

/**
 * `series` is set only when the reply held at least one item, so its presence alone decides what
 * is drawn.
 */
export interface SeriesState {
  progress: Progress;
  series?: SeriesRecord;
}
/** A series with a player of its own: it is fetched once, and stands on a stage of its own. */
export abstract class SeriesScreen<State extends SeriesState = SeriesState> extends Screen<
  ResourceLaunchParams,
  State
> {
  /**
   * The cast covers fields that a subclass adds to the state; it has to give those their first
   * values itself, along with `progress`.
   */
  state = { progress: 'busy' } as State;
  /** It counts as watched by itself, and is timed; else its films do that. */
  protected readonly isCounted: boolean = true;
  /**
   * Created for every screen but begun only in `load`, and only if `isCounted`. The arrows read
   * the app and `showsFilm` when they are called, so a subclass's override counts.
   */
  protected readonly sighting = new Sighting(
    this.timers,
    () => noteWatched(this.app, this.params.resourceId),
    () => this.showsFilm(),
  );

  protected abstract stage(): string | number;
  protected abstract draw(series: SeriesRecord): ReactNode;
  /**
   * A subclass that plays films overrides this to tell when one is showing.
   */
  protected showsFilm(): boolean {
    return false;
  }
  /** All is there. */
  protected begin?(series: SeriesRecord): void;

  /**
   * An arrow field, so it can be passed on as a handler without losing `this`. What is no web
   * address opens nothing.
   */
  protected read = (pdfUrl: string): void => {
    if (isWebAddress(pdfUrl)) this.navigation.navigate('PDFViewer', { pdfUrl });
  };
  /** A link may lead to one of its papers. */
  protected readNamed(series: SeriesRecord): void {
    // The section in the link is lower case and that of the items upper case: "answer" looks for
    // the last item under "ANSWER". Other sections open nothing.
    const { section } = this.params;
    if (section === 'answer' || section === 'recommend') this.read(fileIn(series, section.toUpperCase()));
  }

  protected onMount(): void {
    // `countUsage` is called right here; what it returns is kept by `atClose` for the end of the
    // screen.
    if (this.isCounted) this.atClose(countUsage(this.app, this.params.resourceId));
    void this.load();
  }
  /**
   * Serves as the retry too, hence the return to "busy" first.
   */
  private load = async (): Promise<void> => {
    this.setState({ progress: 'busy' });
    const reply = await fetchSeries(this.app, this.params.resourceId, this.isCounted);
    // The screen may have been closed during the fetch; then neither the state is set nor the
    // sighting begun.
    if (this.isClosed) return;
    // A successful reply with no items leaves `series` undefined, so the card stays instead of an
    // empty stage being drawn.
    const series = reply.result === DONE && reply.data?.item?.length ? reply.data : undefined;
    // The callback runs after the new state is applied, so `begin` can rely on
    // `this.state.series`.
    this.setState({ progress: progressAfter(this.app, reply), series }, () => {
      if (!series) return;
      if (this.isCounted) this.sighting.begin();
      this.begin?.(series);
    });
  };

  render() {
    const { progress, series } = this.state;
    if (series) return <Stage picture={this.stage()}>{this.draw(series)}</Stage>;
    // The words follow the region and language that the lesson was launched with.
    const { region, rsLanguage } = this.params;
    const say = (key: keyof typeof seriesTexts) =>
      textOf(seriesTexts, lessonLanguage(region, rsLanguage), key);
    return (
      <Stage picture={this.stage()}>
        <View style={styles.state}>
          <View style={styles.card}>
            {progress === 'busy' && (
              <>
                <Spinner size={48} />
                <Txt center>{say('loading')}</Txt>
              </>
            )}
            <ListState isLesson app={this.app} progress={progress} text={say('empty')} onRetry={this.load} />
          </View>
        </View>
      </Stage>
    );
  }
}
const styles = StyleSheet.create({
  state: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.l },
  card: { padding: space.l, gap: space.m, borderRadius: radius.l, backgroundColor: colors.white },
});
