import { Component, createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Language } from '../../api/records';
import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { askPerson } from '../../app/talk';
import type { Size } from '../../media/viewers/zoom';
import { files } from '../../platform/files';
import { RoundButton } from '../../ui/RoundButton';
import { Spinner } from '../../ui/Spinner';
import { shapeOf } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, space } from '../../ui/theme';
import { pdfOf } from '../pdf';
import { type Press, PressView } from '../press/Press';
import type { Background } from '../sources/sources';
import { type Work, workAt } from '../work';
import { Choices } from './Choices';
import { type DraftPlace, draftOf } from './draft';
import { Hand } from './Hand';
import { openPaper, type Paper, printSheet } from './paper';
import { COLORS, chooseTool, hasInside, NEW_PEN, type Pen, type SettingMode, type Tool } from './pen';
import { Sketch } from './Sketch';
import { Surface } from './Surface';
import type { Sheet } from './sheet';
import { ToolButton } from './ToolButton';
import { type DrawingText, drawingTexts } from './texts';

export interface BoardProps {
  app: App;
  /** What is drawn on; white paper without it. */
  background?: Background;
  language: Language;
  /** Of what is chosen. */
  color: string;
}
interface State {
  pen: Pen;
  count: number;
  sheet?: Sheet;
  /** The document can't be read. */
  hasFailed: boolean;
}
const TOOLS: { tool: Tool; icon: 'crayon' | 'line' | 'rectangle' | 'ellipse' | 'zoomPan' }[] = [
  { tool: 'polyline', icon: 'crayon' },
  { tool: 'line', icon: 'line' },
  { tool: 'rectangle', icon: 'rectangle' },
  { tool: 'ellipse', icon: 'ellipse' },
  { tool: 'scrollable', icon: 'zoomPan' },
];
/** In points, as printers know them: that of ordinary paper. */
const PAPER_WIDTH = 595;

/** Draws on white paper, on a picture or on the pages of a document. */
export class Board extends Component<BoardProps, State> {
  state: State = { pen: NEW_PEN, count: 0, hasFailed: false };
  private readonly press = createRef<Press>();
  private readonly draft: DraftPlace = draftOf(
    this.props.app.state.asyncStorage.id,
    this.props.background,
    this.props.color,
  );
  readonly sketch = new Sketch(1, () => this.changed());
  private readonly hand = new Hand(() => ({
    sketch: this.sketch,
    pen: this.state.pen,
    sheet: this.state.sheet ?? { ratio: 1 },
  }));
  private paper?: Paper;
  private isClosed = false;

  /** Nothing can be handed over before it is there. */
  get isReady(): boolean {
    return this.state.sheet !== undefined;
  }

  componentDidMount(): void {
    if (this.props.background) void this.open(this.props.background);
  }
  componentWillUnmount(): void {
    this.isClosed = true;
  }
  private async open(background: Background): Promise<void> {
    try {
      this.paper = await openPaper(this.press.current as Press, background);
      await this.show(this.paper.count, await this.paper.sheetAt(1));
    } catch {
      if (!this.isClosed) this.setState({ hasFailed: true });
    }
  }
  /** White paper has the shape of the screen it was begun on. */
  private measure = async ({ width, height }: Size): Promise<void> => {
    if (this.props.background || this.paper || !height) return;
    const { ratio = width / height } = (await this.draft.read()) ?? {};
    const sheet = { ratio };
    this.paper = { count: 1, sheetAt: async () => sheet };
    await this.show(1, sheet);
  };
  private async show(count: number, sheet: Sheet): Promise<void> {
    const draft = await this.draft.read();
    if (this.isClosed) return;
    if (draft) this.sketch.restore(draft.pages);
    this.setState({ count, sheet });
  }

  private changed(): void {
    const { sketch } = this;
    void this.draft.write({ ratio: this.state.sheet?.ratio, pages: sketch.pages });
    this.forceUpdate();
  }
  discard = (): Promise<void> => this.draft.remove();

  private turnTo = async (page: number): Promise<void> => {
    this.sketch.turnTo(page);
    this.setState({ sheet: undefined });
    const sheet = await this.paper?.sheetAt(page);
    if (!this.isClosed && this.sketch.page === page) this.setState({ sheet });
  };

  /** The drawing as a picture, or as a document where it lies on one. */
  async finish(tell: (percent: number) => void = () => undefined): Promise<Work> {
    const { paper } = this;
    const press = this.press.current;
    if (!paper || !press) throw new Error('nothing to draw on');
    const { pages } = this.sketch;
    const isPdf = this.props.background?.isPdf;
    const pictures = [];
    for (let page = 1; page <= paper.count; page++) {
      const type = isPdf ? 'image/jpeg' : 'image/png';
      pictures.push(await printSheet(press, await paper.sheetAt(page), pages[page] ?? [], type));
      tell(Math.round((100 * page) / paper.count));
    }
    const path = files.at('temporary', `${Date.now()}.${isPdf ? 'pdf' : 'png'}`);
    await files.write(path, isPdf ? pdfOf(pictures, PAPER_WIDTH) : [pictures[0].bytes]);
    return workAt(path);
  }

  private say = (key: DrawingText): string => textOf(drawingTexts, this.props.language, key);
  private ask = async (question: 'sureUndo' | 'sureEmpty', does: () => void): Promise<void> => {
    const manner = { title: 'confirmation', language: this.props.language } as const;
    const answer = await askPerson(this.props.app, drawingTexts, question, ['yes', 'no'], manner);
    if (answer === 'yes') does();
  };
  private change = (pen: Pen): void => this.setState({ pen });

  render() {
    const { app, background } = this.props;
    const { screenWidth, screenHeight } = app.state;
    const isAcross = shapeOf(screenWidth, screenHeight).endsWith('Across');
    return (
      <View style={[styles.board, isAcross && styles.row]}>
        <View style={[styles.bar, isAcross && styles.column]}>{this.tools()}</View>
        <View style={[styles.table, isAcross && styles.row]}>
          {this.paperOrWait()}
          {this.state.count > 1 && this.pager(isAcross)}
        </View>
        <View style={[styles.settings, isAcross && styles.row]}>
          <View style={[styles.bar, isAcross && styles.column]}>{this.settings()}</View>
          {this.state.pen.primaryAction !== 'scrollable' && this.choices(isAcross)}
        </View>
        <PressView ref={this.press} withPdf={background?.isPdf} />
      </View>
    );
  }

  private tools() {
    const { pen } = this.state;
    return TOOLS.map(({ tool, icon }) => (
      <ToolButton
        key={tool}
        icon={icon}
        label={this.say(tool)}
        color={this.props.color}
        isChosen={pen.primaryAction === tool}
        onPress={() => this.change(chooseTool(pen, tool))}
      />
    ));
  }
  private settings() {
    const { sketch } = this;
    const { pen } = this.state;
    const { color } = this.props;
    const mode = (settingMode: SettingMode, icon: 'palette' | 'fill' | 'lineWidth') => (
      <ToolButton
        icon={icon}
        label={this.say(settingMode)}
        color={color}
        isChosen={pen.settingMode === settingMode}
        onPress={() => this.change({ ...pen, settingMode })}
      />
    );
    return (
      <>
        <ToolButton
          icon="undo"
          label={this.say('undo')}
          color={color}
          onPress={() => this.ask('sureUndo', () => sketch.undo())}
        />
        {pen.primaryAction !== 'scrollable' && (
          <>
            {mode('strokeColor', 'palette')}
            {hasInside(pen) && mode('fillColor', 'fill')}
            {mode('strokeWidth', 'lineWidth')}
          </>
        )}
        <ToolButton
          icon="broom"
          label={this.say('empty')}
          color={color}
          onPress={() => this.ask('sureEmpty', () => sketch.empty())}
        />
      </>
    );
  }
  private choices(isAcross: boolean) {
    const choices = <Choices pen={this.state.pen} onChange={this.change} />;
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
    if (sheet) return <Surface sketch={this.sketch} sheet={sheet} hand={this.hand} />;
    return (
      <View style={styles.wait} onLayout={({ nativeEvent }) => this.measure(nativeEvent.layout)}>
        {hasFailed ? <Txt center>{this.say('noPaper')}</Txt> : <Spinner />}
      </View>
    );
  }
  private pager(isAcross: boolean) {
    const { page } = this.sketch;
    const { count } = this.state;
    const arrow = (icon: 'back' | 'forward', label: DrawingText, to: number) => (
      <RoundButton
        icon={icon}
        label={this.say(label)}
        size={childTouch}
        color={colors.white}
        fill={this.props.color}
        disabled={to < 1 || to > count}
        onPress={() => this.turnTo(to)}
      />
    );
    return (
      <View style={[styles.pager, isAcross && styles.column]}>
        {arrow('back', 'previousPage', page - 1)}
        <Txt bold kind="large">{`${page}/${count}`}</Txt>
        {arrow('forward', 'nextPage', page + 1)}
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
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.l },
});
