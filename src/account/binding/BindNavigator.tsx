import { RouteStack } from '../../stack/RouteStack';
import { ChoiceStep } from '../joining/ChoiceStep';
import { CodeStep } from '../joining/CodeStep';
import { JoinNavigator } from '../joining/JoinNavigator';
import { accountKnownBy, type FromSignIn } from '../joining/parentAccount';
import { Bind1 } from './Bind1';
import { Bind2B } from './Bind2B';
import { Bind3 } from './Bind3';
import type { BindFlow, NewPupil } from './flow';

interface Params extends FromSignIn, NewPupil {
  /** The first sign-in of a school account begins with its parent, a family that is signed in with another account. */
  initialView: 'Bind1' | 'Bind3';
}
declare module '../../app/navigation' {
  interface RouteParams {
    BindNavigator: Params;
  }
}
const steps = { Bind1, Bind2A: CodeStep, Bind2B, Bind3, Bind4: ChoiceStep };

/** How a school account comes into a family, a step at a time. */
export class BindNavigator extends JoinNavigator<Params> {
  private readonly given = { ...this.props, flow: this.flowOf(this.params) };

  private flowOf({ initialView, kidData, kidToken, parentEmail, ...typed }: Params): BindFlow {
    return {
      isNewFamily: initialView === 'Bind1' && !this.isSignedInAlready,
      isBinding: true,
      steps: { parent: 'Bind1', code: 'Bind2A', family: 'Bind3', choice: 'Bind4' },
      close: () => this.navigation.goBack(),
      known: { ...accountKnownBy(typed), ...(parentEmail && { emailPhone: parentEmail }) },
      parentEmail,
      kidData,
      kidToken,
    };
  }
  render() {
    const initial = this.isSignedInAlready ? 'Bind3' : 'Bind1';
    return <RouteStack routes={steps} initial={initial} context={this.given} />;
  }
}
