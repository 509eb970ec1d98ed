import { RouteStack } from '../../stack/RouteStack';
import { FormNavigator } from '../form/FormNavigator';
import { Password1 } from './Password1';
import { Password2 } from './Password2';
import { Password3 } from './Password3';

interface Params {
  /** A forgotten password begins with `Password1`, a change with `Password3`. */
  initialView: 'Password1' | 'Password3';
  emailPhone: string;
  /** The forgotten password is another one now. */
  onReset?: () => void;
}
declare module '../../app/navigation' {
  interface RouteParams {
    PasswordNavigator: Params;
  }
}
const steps = { Password1, Password2, Password3 };

/** The way to a new password, a step at a time. */
export class PasswordNavigator extends FormNavigator<Params> {
  private readonly given = {
    ...this.props,
    flow: {
      emailPhone: this.params.emailPhone ?? '',
      onReset: () => this.params.onReset?.(),
      close: () => this.navigation.goBack(),
    },
  };

  render() {
    return <RouteStack routes={steps} initial={this.params.initialView} context={this.given} />;
  }
}
