import type { Language } from '../api/records';
import type { App } from '../app/App';
import type { ParamsOf } from '../app/navigation';
import { Screen } from '../app/Screen';

export interface ToolParams<Made> {
  /** Called once, when the tool has closed: with what was made, or with nothing. */
  give?: (made?: Made) => void;
  /** Lessons speak their own language, not the app's. */
  language?: Language;
}
/** A screen that makes or picks something for whoever opens it. */
export abstract class Tool<
  Made,
  Params extends ToolParams<Made>,
  State extends object = object,
> extends Screen<Params, State> {
  private made?: Made;

  get language(): Language {
    return this.params.language ?? this.app.state.language;
  }
  protected finish(made: Made): void {
    this.made = made;
    this.navigation.goBack();
  }
  componentWillUnmount(): void {
    super.componentWillUnmount();
    this.params.give?.(this.made);
  }
}

type ToolRoute = 'PhotoLibrary' | 'VideoLibrary' | 'VoiceRecorder' | 'DragAndDrop' | 'ImageCropper';
type MadeBy<To> = ParamsOf<To> extends ToolParams<infer Made> ? Made : never;

/** Opens a tool and waits for what is made there; nothing when it was left without. */
export const openTool = <To extends ToolRoute>(
  app: App,
  route: To,
  params: ParamsOf<To>,
): Promise<MadeBy<To> | undefined> =>
  new Promise((give) => app.state.navigator?.navigate(route, ...([{ ...params, give }] as never)));
