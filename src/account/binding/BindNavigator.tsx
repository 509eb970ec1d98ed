import type { ParentAccount } from '../../api/joining';
import type { AccountRecord } from '../../api/records';
import { RouteStack } from '../../stack/RouteStack';
import { ChoiceStep } from '../joining/ChoiceStep';
import { CodeStep } from '../joining/CodeStep';
import { JoinNavigator } from '../joining/JoinNavigator';
import type { JoinFlow } from '../joining/JoinStep';
import { accountKnownBy, type FromSignIn } from '../joining/parentAccount';
import { Bind1 } from './Bind1';
import { Bind2B } from './Bind2B';
import { Bind3 } from './Bind3';

interface Params extends FromSignIn {
  /** The first sign-in of a school account begins with its parent, a family that is signed in with another account. */
  initialView: 'Bind1' | 'Bind3';
  /** Whose first sign-in it is. */
  kidData?: Pick<AccountRecord, 'name' | 'sex'> | null;
  kidToken?: string | null;
  /** Under which the companion parents' app knows the parent. */
  parentEmail?: string | null;
}
declare module '../../app/navigation' {
  interface RouteParams {
    BindNavigator: Params;
  }
}
export interface BindFlow extends JoinFlow {
  /** What is known of the parent's account. */
  known: ParentAccount;
  parentEmail?: string | null;
  kidData?: Params['kidData'];
  kidToken?: string | null;
}
const steps = { Bind1, Bind2A: CodeStep, Bind2B, Bind3, Bind4: ChoiceStep };

/** The companion app's parents are registered at once, before anything is asked; they give a name later. */
const fromCompanion = (email: string, password = ''): ParentAccount => ({
  emailPhone: email,
  password,
  first_name: 'Temp Parents Name',
});

/** How a school account comes into a family, a step at a time. */
export class BindNavigator extends JoinNavigator<Params> {
  private readonly given = { ...this.props, flow: this.flowOf(this.params) };

  private flowOf({ initialView, kidData, kidToken, parentEmail, ...typed }: Params): BindFlow {
    return {
      isNewFamily: initialView === 'Bind1',
      isBinding: true,
      steps: { parent: 'Bind1', code: 'Bind2A', family: 'Bind3', choice: 'Bind4' },
      close: () => this.navigation.goBack(),
      known: parentEmail
        ? fromCompanion(parentEmail, typed.userAccPassword ?? undefined)
        : accountKnownBy(typed),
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
