import { Screen } from '../../app/Screen';
import { isSignedIn } from '../../app/users';
import { makeRoomForKeyboard } from '../../platform/page';
import { screen } from '../../platform/screen';

/** Holds the steps of a family on its way in. Whoever is signed in already begins with the children. */
export abstract class JoinNavigator<Params extends object, State extends object = object> extends Screen<
  Params,
  State
> {
  protected readonly isSignedInAlready = isSignedIn(this.app.state.asyncStorage);

  protected onMount() {
    screen.lock('portrait');
    this.atClose(screen.unlock);
    this.atClose(makeRoomForKeyboard());
  }
  /** The steps have their own ways back. */
  protected onBackPress = () => false;
}
