import { createRef } from 'react';
import type { Id } from '../api/records';
import { textOf } from '../app/pack';
import { askPerson, say as wordOf } from '../app/talk';
import { BackButton, DoneButton, Header } from '../ui/Header';
import { pictures } from '../ui/pictures';
import { colors } from '../ui/theme';
import { Board } from './drawing/Board';
import type { Pages } from './drawing/Sketch';
import { type DrawingText, drawingTexts } from './drawing/texts';
import type { Background } from './sources/Backgrounds';
import { Tool, type ToolParams } from './Tool';
import { underRing } from './Underway';
import type { Work } from './work';

interface Params extends ToolParams<Work> {
  background?: Background;
  /** For which lesson it is. */
  resourceId?: Id;
  /** What is drawn goes off at once. */
  isSentAtOnce?: boolean;
  /** A teacher marks what a child has handed in, on top of what she has drawn there before. */
  earlier?: Pages;
}
declare module '../app/navigation' {
  interface RouteParams {
    DragAndDrop: Params;
  }
}

export class DragAndDrop extends Tool<Work, Params> {
  private readonly board = createRef<Board>();
  private isFinishing = false;

  say = (key: DrawingText): string => textOf(drawingTexts, this.language, key);
  private ask = (message: DrawingText, answers?: DrawingText[]) =>
    askPerson(this.app, drawingTexts, message, answers, { language: this.language });

  protected onBackPress(): boolean {
    void this.leave();
    return true;
  }
  leave = async (): Promise<void> => {
    const board = this.board.current;
    // What is drawn stays for the next time: not everybody who says yes can read the question.
    if (!board?.isChanged) await board?.discard();
    else if ((await this.ask('sureExit', ['yes', 'no'])) !== 'yes') return;
    this.navigation.goBack();
  };

  done = async (): Promise<void> => {
    const board = this.board.current;
    if (board?.state.hasFailed) return void this.ask('noPaper');
    if (!board?.isReady || this.isFinishing) return;
    if (!board.sketch.isDrawn) return void this.ask('noContent');
    if (!board.isChanged) return this.navigation.goBack();
    this.isFinishing = true;
    const isSure = !this.params.isSentAtOnce || (await this.ask('sureSubmit', ['yes', 'no'])) === 'yes';
    this.isFinishing = isSure;
    if (!isSure) return;
    const { count } = board.state;
    const caption = textOf(drawingTexts, this.language, 'checkPage', { pages: count > 1 ? `1-${count}` : 1 });
    const what = { caption, picture: pictures.toolDrawing as number };
    try {
      this.finish(await underRing(this.app, what, (tell) => board.finish(tell)));
    } catch {
      this.isFinishing = false;
      if (!this.isClosed) void this.ask('noPicture');
    }
  };

  /** Lies in the board, which takes the touches beside a hand that rests on it. */
  static navigationOptions = () => ({ hidden: true });
  private header() {
    const { app, params, say } = this;
    return (
      <Header
        height={app.state.navBarHeight}
        title={say(params.earlier ? 'markingTool' : 'sketchboard')}
        left={<BackButton text={wordOf(app, app._langPack, 'backText')} onPress={this.leave} />}
        right={<DoneButton text={say('done')} onPress={this.done} />}
      />
    );
  }

  render() {
    const { background, resourceId, earlier } = this.params;
    return (
      <Board
        ref={this.board}
        app={this.app}
        header={this.header()}
        background={background}
        resourceId={resourceId}
        earlier={earlier}
        language={this.language}
        color={earlier ? colors.plum : colors.blueDark}
      />
    );
  }
}
