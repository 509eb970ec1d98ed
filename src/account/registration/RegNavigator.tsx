import { ChoiceStep } from '../joining/ChoiceStep';
import { CodeStep } from '../joining/CodeStep';
import { JoinNavigator } from '../joining/JoinNavigator';
import type { JoinFlow } from '../joining/JoinStep';
import { accountKnownBy, type FromSignIn } from '../joining/parentAccount';
import { Reg1 } from './Reg1';
import { Reg3 } from './Reg3';
import { RegSteps } from './RegSteps';

interface Params extends FromSignIn {
  /** A new family begins with the parent, one that is signed in with another child. */
  initialView: 'Reg1' | 'Reg3';
}
declare module '../../app/navigation' {
  interface RouteParams {
    RegNavigator: Params;
  }
}
const steps = { Reg1, Reg2: CodeStep, Reg3, Reg4: ChoiceStep };

/** How a new family registers, a step at a time. */
export class RegNavigator extends JoinNavigator<Params> {
  private readonly given = {
    ...this.props,
    flow: {
      isNewFamily: this.params.initialView === 'Reg1',
      isBinding: false,
      steps: { parent: 'Reg1', code: 'Reg2', family: 'Reg3', choice: 'Reg4' },
      close: () => this.navigation.goBack(),
      known: accountKnownBy(this.params),
    } satisfies JoinFlow,
  };

  render() {
    const initial = this.isSignedInAlready ? 'Reg3' : 'Reg1';
    return <RegSteps steps={steps} initial={initial} given={this.given} />;
  }
}
