import { Screen } from '../../app/Screen';
import { screen } from '../../platform/screen';

/** Holds forms that follow each other, upright. */
export abstract class FormNavigator<Params extends object, State extends object = object> extends Screen<
  Params,
  State
> {
  protected onMount() {
    screen.lock('portrait');
    this.atClose(screen.unlock);
  }
  /** The steps have their own ways back. */
  protected onBackPress = () => false;
}
