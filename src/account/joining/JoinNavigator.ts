import { isSignedIn } from '../../app/users';
import { FormNavigator } from '../form/FormNavigator';

/** Holds the steps of a family on its way in. Whoever is signed in already begins with the children. */
export abstract class JoinNavigator<
  Params extends object,
  State extends object = object,
> extends FormNavigator<Params, State> {
  protected readonly isSignedInAlready = isSignedIn(this.app.state.asyncStorage);
}
