import type { Language } from '../api/records';
import { Screen } from '../app/Screen';

export interface ToolParams<Made> {
  /** Called once, when the tool has closed: with what was made, or with nothing. */
  give?: (made?: Made) => void;
  /** Lessons speak their own language, not the app's. */
  language?: Language;
}
/**
 * A screen that makes or picks something for whoever opens it:
 *
 *   const photos = await new Promise((give) => navigation.navigate('PhotoLibrary', { most: 20, give }));
 */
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
