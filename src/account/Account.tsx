import { ownFamilyRow } from '../app/users';
import { kinshipOf } from './family/kinships';
import { ChoiceStep } from './joining/ChoiceStep';
import { CodeStep } from './joining/CodeStep';
import { JoinNavigator } from './joining/JoinNavigator';
import type { JoinFlow } from './joining/JoinStep';
import { accountKnownBy, type FromSignIn } from './joining/parentAccount';
import { NewFamily } from './mainland/NewFamily';
import { NewParent } from './mainland/NewParent';
import { RegSteps } from './registration/RegSteps';

declare module '../app/navigation' {
  interface RouteParams {
    Account: FromSignIn;
  }
}
const views = {
  visitorRegistration: NewParent,
  actRegVerify: CodeStep,
  addVisitorKid: NewFamily,
  accountList: ChoiceStep,
};

/** How a new family registers in mainland China. */
export class Account extends JoinNavigator<FromSignIn> {
  private readonly given = {
    ...this.props,
    flow: {
      isNewFamily: true,
      isBinding: false,
      steps: {
        parent: 'visitorRegistration',
        code: 'actRegVerify',
        family: 'addVisitorKid',
        choice: 'accountList',
      },
      close: () => this.navigation.goBack(),
      known: accountKnownBy(this.params),
      kinship: kinshipOf(ownFamilyRow(this.params.parentData ?? {})),
    } satisfies JoinFlow,
  };

  render() {
    return <RegSteps steps={views} initial="visitorRegistration" given={this.given} />;
  }
}
