/*
 * Lets someone draw on white paper, a picture or the pages of a document, and makes a file of it.
 * A background is opened through the press once the board is mounted, while white paper waits for
 * the layout of the waiting view. Both ways end in `show`, which fills the sketch from the draft
 * before the sheet appears. From then on, whenever the sketch reports a change, the draft is
 * written and the board rendered anew. `finish` prints the pages through the same press and hands
 * `discard` along with the work, so that the draft can be removed later.
 */
import { Component, createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id, Language } from '../../api/records';
import type { App } from '../../app/App';
import { shapeIn } from '../../app/layout';
import { textOf } from '../../app/pack';
import { askPerson } from '../../app/talk';
import { unsignedAddress } from '../../media/download/storedFiles';
import type { Size } from '../../media/viewers/zoom';
import { sha256Hex } from '../../platform/crypto';
import { files } from '../../platform/files';
import { uniqueName } from '../../platform/uniqueName';
import { NotArrived } from '../../ui/list/NotArrived';
import { Spinner } from '../../ui/Spinner';
import { childTouch, colors, space } from '../../ui/theme';
import { pdfOf } from '../pdf';
import { PressView } from '../press/Press';
import type { Press } from '../press/Press.types';
import type { Background } from '../sources/Backgrounds';
import { type Work, workAt } from '../work';
import { Around } from './Around';
import { Choices } from './Choices';
import { joined, remarkOf } from './carried';
import { type Draft, type DraftPlace, draftOf } from './draft';
import { Hand } from './Hand';
import { PageTurner } from './PageTurner';
import { openPaper, type Paper, printSheet } from './paper';
import { COLORS, NEW_PEN, type Pen } from './pen';
import { type Pages, Sketch } from './Sketch';
import { Surface } from './Surface';
import type { DrawingSheet } from './sheet';
import { Settings, Tools } from './ToolBar';
import { type DrawingText, drawingTexts } from './texts';

interface BoardProps {
  app: App;
  /** What is drawn on; white paper without it. */
  background?: Background;
  /** For which lesson: each has white paper of its own. */
  resourceId?: Id;
  /** What has been drawn on it before. The file then takes its lines along. */
  earlier?: Pages;
  language: Language;
  /** Of what is chosen. */
  color: string;
  /** The bar above it: a hand may rest on that, too. */
  header?: ReactNode;
}
interface State {
  pen: Pen;
  /**
   * Stays 0 until the paper is open; the page turner shows only above 1.
   */
  count: number;
  /**
   * Missing until the paper is open, and again while another page is fetched. The waiting view
   * stands in its place.
   */
  sheet?: DrawingSheet;
  /** The document can't be read. */
  hasFailed: boolean;
  /** Each begins with a press of its own: that of the last may be what has failed. */
  tries: number;
}
/** What a drawing is about. The cloud may sign the address of the same picture anew each day. */
const subjectOf = ({ background, resourceId }: BoardProps) =>
  background ? { ...background, address: unsignedAddress(background.address), resourceId } : resourceId;

/** In points, as printers know them: that of ordinary paper. */
const PAPER_WIDTH = 595;

/** Draws on white paper, on a picture or on the pages of a document. */
export class Board extends Component<BoardProps, State> {
  state: State = { pen: NEW_PEN, count: 0, hasFailed: false, tries: 0 };
  private readonly press = createRef<Press>();
  /**
   * Fixed by the props of the first render: a later change of background, lesson or colour does
   * not move the draft.
   */
  private readonly draft: DraftPlace = draftOf(
    this.props.app.state.asyncStorage.id,
    subjectOf(this.props),
    this.props.color,
  );
  readonly sketch = new Sketch(1, () => this.changed());
  /**
   * The hand gets a function instead of values, so that it meets the pen and sheet of the moment.
   * The square stands in while there is no sheet.
   */
  private readonly hand = new Hand(() => ({
    sketch: this.sketch,
    pen: this.state.pen,
    sheet: this.state.sheet ?? { ratio: 1 },
  }));
  private paper?: Paper;
  private isClosed = false;
  /**
   * Taken once, before anything is drawn. isChanged compares with it, and its hash marks which
   * earlier drawing a draft was begun on.
   */
  private readonly before = remarkOf(this.props.earlier ?? {});

  /** Nothing can be handed over before it is there. */
  get isReady(): boolean {
    // False again while turnTo fetches a page, since that clears the sheet.
    return this.state.sheet !== undefined;
  }
  /** Something has been drawn or taken away. */
  get isChanged(): boolean {
    return remarkOf(this.sketch.pages) !== this.before;
  }

  componentDidMount(): void {
    void this.open();
  }
  componentWillUnmount(): void {
    this.isClosed = true;
  }
  private open = async (): Promise<void> => {
    const { background } = this.props;
    // White paper has nothing to load; `measure` makes its sheet.
    if (!background) return;
    try {
      this.paper = await openPaper(this.press.current as Press, background, () => !this.isClosed);
      // Takes the page the sketch is on, not the first: after a page failed to load, a retry opens
      // that same page.
      await this.show(this.paper.count, await this.paper.sheetAt(this.sketch.page));
    } catch {
      this.fail();
    }
  };
  private fail(): void {
    if (!this.isClosed) this.setState({ hasFailed: true });
  }
  /**
   * The number of tries is the key of the PressView, so React mounts a fresh press. `open` runs as
   * the callback of setState, after that has happened, and therefore finds the new press in the
   * ref.
   */
  private retry = (): void =>
    this.setState(({ tries }) => ({ hasFailed: false, tries: tries + 1 }), this.open);
  /** White paper has the shape of the screen it was begun on. */
  private measure = async ({ width, height }: Size): Promise<void> => {
    // Once there is paper, later layouts change nothing. A height of 0 is passed over, as no ratio
    // can be had from it.
    if (this.props.background || this.paper || !height) return;
    // The ratio in the draft goes before that of the window, because its lines were drawn on paper
    // of that shape. Without one, a space of 800 by 600 gives 1.33.
    const { ratio = width / height } = (await this.draft.read()) ?? {};
    const sheet = { ratio };
    this.paper = { count: 1, sheetAt: async () => sheet };
    await this.show(1, sheet);
  };
  private async show(count: number, sheet: DrawingSheet): Promise<void> {
    const draft = await this.draft.read();
    // The board may have been unmounted while the draft was read.
    if (this.isClosed) return;
    // A retry comes through here again; lines that are already in the sketch must not be replaced
    // by those of the draft.
    if (!this.sketch.isDrawn) this.sketch.restore(this.pagesWith(draft));
    this.setState({ count, sheet });
  }
  /** What has been drawn since, perhaps on another device, stays below a draft that knows nothing of it. */
  private pagesWith(draft?: Draft): Pages {
    // A draft with the same hash was begun on top of the earlier lines and already contains them,
    // so it is used alone; joining would lay them down twice. With another hash, or without a
    // draft, the earlier pages are joined with whatever the draft has.
    const isOnTop = draft?.follows === sha256Hex(this.before);
    return draft && isOnTop ? draft.pages : joined(this.props.earlier, draft?.pages);
  }

  private changed(): void {
    const { sketch } = this;
    const follows = sha256Hex(this.before);
    // Not awaited, so that drawing goes on while the draft is stored.
    void this.draft.write({ ratio: this.state.sheet?.ratio, pages: sketch.pages, follows });
    // The sketch is not part of the state, so React has to be told to render.
    this.forceUpdate();
  }
  discard = (): Promise<void> => this.draft.remove();

  private turnTo = async (page: number): Promise<void> => {
    this.sketch.turnTo(page);
    // Takes the old page away at once, so that nobody draws on it while the sketch is already on
    // the new one.
    this.setState({ sheet: undefined });
    try {
      const sheet = await this.paper?.sheetAt(page);
      // Somebody may have turned further in the meantime. When page 3 is asked for before page 2
      // has come, the late sheet of page 2 is dropped.
      if (!this.isClosed && this.sketch.page === page) this.setState({ sheet });
    } catch {
      this.fail();
    }
  };

  /** The drawing as a picture, or as a document where it lies on one. */
  async finish(tell: (percent: number) => void = () => undefined): Promise<Work> {
    const { paper } = this;
    const press = this.press.current;
    // There is no paper before the background is open or the white sheet measured; isReady tells
    // callers when to wait.
    if (!paper || !press) throw new Error('nothing to draw on');
    const { pages } = this.sketch;
    const isPdf = this.props.background?.isPdf;
    const pictures = [];
    // Pages count from 1 and go through the one press in turn. Those without lines are printed,
    // too, with an empty list of marks. For 4 pages, `tell` hears 25, 50, 75 and 100.
    for (let page = 1; page <= paper.count; page++) {
      const type = isPdf ? 'image/jpeg' : 'image/png';
      pictures.push(await printSheet(press, await paper.sheetAt(page), pages[page] ?? [], type));
      tell(Math.round((100 * page) / paper.count));
    }
    const path = files.at('temporary', uniqueName(isPdf ? 'pdf' : 'png'));
    const remark = this.props.earlier ? remarkOf(pages) : '';
    await files.write(path, isPdf ? pdfOf(pictures, PAPER_WIDTH, remark) : [pictures[0].bytes, remark]);
    return { ...workAt(path), letGo: this.discard };
  }

  private say = (key: DrawingText): string => textOf(drawingTexts, this.props.language, key);
  private ask = async (question: 'sureUndo' | 'sureEmpty', does: () => void): Promise<void> => {
    const manner = { language: this.props.language };
    const answer = await askPerson(this.props.app, drawingTexts, question, ['yes', 'no'], manner);
    // Any answer but yes leaves the drawing as it is.
    if (answer === 'yes') does();
  };
  private change = (pen: Pen): void => this.setState({ pen });

  render() {
    const { app, background, color, header } = this.props;
    const { pen, count } = this.state;
    const { sketch, say } = this;
    const isAcross = shapeIn(app.state).endsWith('Across');
    const bar = [styles.bar, isAcross && styles.column];
    const common = { pen, color, say, onChange: this.change };
    return (
      <Around hand={this.hand} above={header} style={[styles.board, isAcross && styles.row]}>
        <View style={bar}>
          <Tools {...common} />
        </View>
        <View style={[styles.table, isAcross && styles.row]}>
          {this.paperOrWait()}
          {count > 1 && (
            <PageTurner page={sketch.page} onTurn={this.turnTo} {...{ count, isAcross, color, say }} />
          )}
        </View>
        <View style={[styles.settings, isAcross && styles.row]}>
          <View style={bar}>
            <Settings
              {...common}
              onUndo={() => this.ask('sureUndo', () => sketch.undo())}
              onEmpty={() => this.ask('sureEmpty', () => sketch.empty())}
            />
          </View>
          {pen.primaryAction !== 'scrollable' && this.choices(isAcross)}
        </View>
        <PressView key={this.state.tries} ref={this.press} withPdf={background?.isPdf} />
      </Around>
    );
  }

  /**
   * Beside the paper the choices stand three to a row. Below it they wrap on screens higher than
   * LOW: in a single row if the screen is wider than all colours together, otherwise six to a row.
   * On lower screens they are one strip to scroll, which leaves more height to the paper.
   */
  private choices(isAcross: boolean) {
    const choices = <Choices pen={this.state.pen} say={this.say} onChange={this.change} />;
    if (isAcross) return <View style={[styles.choices, styles.narrow]}>{choices}</View>;
    const { screenWidth, screenHeight } = this.props.app.state;
    const isWide = screenWidth > COLORS.length * childTouch;
    if (screenHeight > LOW) return <View style={[styles.choices, isWide && styles.wide]}>{choices}</View>;
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        {choices}
      </ScrollView>
    );
  }

  private paperOrWait() {
    const { sheet, hasFailed } = this.state;
    // A sheet goes before a failure. The waiting view is also what gets measured, so white paper
    // depends on its being rendered first.
    if (sheet) return <Surface sketch={this.sketch} sheet={sheet} hand={this.hand} />;
    return (
      <View style={styles.wait} onLayout={({ nativeEvent }) => this.measure(nativeEvent.layout)}>
        {hasFailed ? (
          <NotArrived text={this.say('noPaper')} retry={this.say('retry')} onRetry={this.retry} />
        ) : (
          <Spinner />
        )}
      </View>
    );
  }
}
/** There the colours lie in a row that can be pushed along. */
const LOW = 720;

const styles = StyleSheet.create({
  board: { flex: 1, backgroundColor: colors.ground },
  row: { flexDirection: 'row' },
  bar: { flexDirection: 'row', justifyContent: 'center', gap: space.xs, backgroundColor: colors.white },
  column: { flexDirection: 'column' },
  table: { flex: 1, padding: space.s, gap: space.s },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  settings: { backgroundColor: colors.white },
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    justifyContent: 'center',
    width: 6 * childTouch,
  },
  wide: { width: COLORS.length * childTouch },
  narrow: { width: 3 * childTouch },
  strip: { flexGrow: 0 },
});
