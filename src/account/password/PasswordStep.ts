/*
 * Holds what the password screens share: the `flow` that is handed in beside the usual props, the
 * line for faults and the texts.
 */
import { bannerHeader } from '../../app/bannerHeader';
import { Screen, type ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { writeFault } from '../form/ErrorLine';
import { passwordTexts } from './texts';

/** What a step is given besides the usual. */
interface PasswordFlow {
  emailPhone: string;
  onReset: () => void;
  close: () => void;
}
/** One screen on the way to a new password. */
export abstract class PasswordStep<
  Params extends object,
  State extends { exceptionText: string },
> extends Screen<Params, State> {
  static navigationOptions = bannerHeader;

  protected get flow(): PasswordFlow {
    return (this.props as ScreenProps & { flow: PasswordFlow }).flow;
  }
  /**
   * An empty text clears the line, which is how the steps take back an earlier fault.
   */
  protected say = (text: string): void =>
    writeFault(text, (exceptionText, then) =>
      this.setState({ exceptionText } as Pick<State, 'exceptionText'>, then),
    );
  /**
   * An arrow function, because `render` takes it out of `this` and calls it bare.
   */
  protected text = (key: keyof typeof passwordTexts): string => say(this.app, passwordTexts, key);
}
