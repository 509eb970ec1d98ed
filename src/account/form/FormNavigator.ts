import { Screen } from '../../app/Screen';
import { makeRoomForKeyboard } from '../../platform/page';
import { screen } from '../../platform/screen';

/** Holds forms that follow each other, upright and with room for the keyboard. */
export abstract class FormNavigator<Params extends object, State extends object = object> extends Screen<
  Params,
  State
> {
  protected onMount() {
    screen.lock('portrait');
    this.atClose(screen.unlock);
    this.atClose(makeRoomForKeyboard());
  }
  /** The steps have their own ways back. */
  protected onBackPress = () => false;
}
